import { type AppLocale, canonicalLocale } from '#i18n/app-localizations.ts';

/** Times are milliseconds from the video's start; `end` is the first without it. */
export interface CinematicSubtitle {
  readonly start: number;
  readonly end: number;
  readonly text: string;
}

export interface Cinematic {
  readonly videoAsset: string;
  readonly voiceOverAsset?: string;
  readonly subtitles?: readonly CinematicSubtitle[];
}

/** One sample of the video, in milliseconds. */
export interface VideoPlayback {
  readonly position: number;
  readonly duration: number;
  readonly isPlaying: boolean;
}

export type CinematicVoice = 'ptBr' | 'es' | 'id' | 'en';

const voices: Record<string, CinematicVoice> = { pt: 'ptBr', es: 'es', id: 'id' };

export const CinematicVoice = {
  forLocale: (locale: AppLocale): CinematicVoice =>
    voices[canonicalLocale(locale).language] ?? 'en',
};

export const subtitleAt = ({ subtitles }: Cinematic, position: number) =>
  subtitles?.find(({ start, end }) => start <= position && position < end);
