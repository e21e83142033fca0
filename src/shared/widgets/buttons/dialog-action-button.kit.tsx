import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppIcon } from '../app-icon.tsx';
import { DialogActionButton } from './dialog-action-button.tsx';

const press = () => {};

export function Styles() {
  const { buy, cancel, tryAgain } = useLocalizations();
  return (
    <>
      <DialogActionButton onPressed={press}>{buy}</DialogActionButton>
      <DialogActionButton dialogStyle="blue" onPressed={press}>
        {cancel}
      </DialogActionButton>
      <DialogActionButton dialogStyle="green" onPressed={press}>
        {tryAgain}
      </DialogActionButton>
      <DialogActionButton>{buy}</DialogActionButton>
    </>
  );
}

export function Sizes() {
  const { closeApp, buy } = useLocalizations();
  return (
    <>
      <DialogActionButton width={544} onPressed={press}>
        {closeApp}
      </DialogActionButton>
      <DialogActionButton dialogStyle="blue" width={264} height={136} onPressed={press}>
        {buy}
      </DialogActionButton>
      <DialogActionButton dialogStyle="green" width={325} height={196} onPressed={press}>
        <AppIcon src="assets/svg/play_icon.svg" size={96} />
      </DialogActionButton>
    </>
  );
}

export function Loading() {
  const { buy } = useLocalizations();
  const [isLoading, setLoading] = useState(true);
  return (
    <DialogActionButton isLoading={isLoading} onPressed={() => setLoading(true)}>
      {buy}
    </DialogActionButton>
  );
}
