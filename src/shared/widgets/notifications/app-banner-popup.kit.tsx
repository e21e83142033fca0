/*
 * Opens a banner with a background that loads, with none, or with one that cannot be reached. A
 * button puts its name into `shown`, which mounts the popup; the button inside it and a tap beside
 * the picture both clear `shown` and so unmount it.
 */
import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppButton } from '../buttons/app-button.tsx';
import { BannerActionButton } from '../buttons/banner-action-button.tsx';
import { AppBannerPopup } from './app-banner-popup.tsx';

/**
 * Names under `.invalid` never resolve, so `broken` always ends with the placeholder.
 */
const backgrounds = {
  picture: 'assets/images/casino/casino_bg_reward_gold.webp',
  none: undefined,
  broken: 'https://no.such.host.invalid/picture.webp',
};
/**
 * `as const` keeps the names as literals, which `show` needs to accept them as keys of
 * `backgrounds`.
 */
const names = ['picture', 'none', 'broken'] as const;

export function Backgrounds() {
  const { promoBannerDetails } = useLocalizations();
  const [shown, show] = useState<keyof typeof backgrounds>();
  const close = () => show(undefined);
  return (
    <>
      {names.map((name) => (
        <AppButton key={name} onPressed={() => show(name)}>
          {name}
        </AppButton>
      ))}
      {shown && (
        <AppBannerPopup
          background={backgrounds[shown]}
          placeholder="assets/images/spawn_background.webp"
          onDismiss={close}
        >
          <div style={{ position: 'absolute', left: 1592, top: 888 }}>
            <BannerActionButton onPressed={close}>{promoBannerDetails}</BannerActionButton>
          </div>
        </AppBannerPopup>
      )}
    </>
  );
}
