import { useState } from 'react';
import { ftueOutroCinematic } from '#core/cinematics/ftue-cinematics.ts';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { AppCinematic } from './app-cinematic.tsx';

export function WithVoiceOverAndSubtitles() {
  const texts = useLocalizations();
  const [isPlaying, setIsPlaying] = useState(false);
  const end = () => setIsPlaying(false);
  if (!isPlaying) {
    return <DialogActionButton onPressed={() => setIsPlaying(true)}>Watch</DialogActionButton>;
  }
  const cinematic = ftueOutroCinematic(getIt.get(LocaleController).locale, texts);
  return (
    <div style={{ position: 'fixed', inset: 0, zIndex: 1 }}>
      <AppCinematic cinematic={cinematic} onCompleted={end} onFailed={end} />
    </div>
  );
}
