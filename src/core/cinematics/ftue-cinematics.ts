/*
 * Describes the two FTUE cinematics as plain data. The intro is a fixed video without voice-over
 * or subtitles, while the outro is built per call from the locale and the texts.
 */
import type { AppLocale, AppLocalizations } from '#i18n/app-localizations.ts';
import { type Cinematic, CinematicVoice } from './cinematic.ts';

/**
 * The Record type makes a voice without an asset a compile error.
 */
const outroVoiceOvers: Record<CinematicVoice, string> = {
  ptBr: 'assets/audio/cinematics/ftue_outro_pt_br.m4a',
  es: 'assets/audio/cinematics/ftue_outro_es.m4a',
  id: 'assets/audio/cinematics/ftue_outro_id.m4a',
  en: 'assets/audio/cinematics/ftue_outro_en.m4a',
};

export const ftueIntroCinematic: Cinematic = { videoAsset: 'assets/video/ftue_intro.mp4' };

/**
 * Locales without their own voice hear English, but subtitles still come from `texts`.
 */
export const ftueOutroCinematic = (locale: AppLocale, texts: AppLocalizations): Cinematic => ({
  videoAsset: 'assets/video/ftue_outro.mp4',
  voiceOverAsset: outroVoiceOvers[CinematicVoice.forLocale(locale)],
  subtitles: [
    { start: 500, end: 2000, text: texts.ftueCinematicOutroLine1 },
    { start: 4000, end: 5000, text: texts.ftueCinematicOutroLine2 },
  ],
});
