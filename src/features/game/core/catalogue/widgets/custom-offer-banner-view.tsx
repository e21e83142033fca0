/*
 * Shows banners as popups, with a cross that may have to count down before it works. `BannerFrame`
 * owns the countdown and the ways to close, and `CustomOfferBannerView` fills it with the standard
 * offer body. Callers that draw their own content can use the frame alone.
 */
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { interval, take } from 'rxjs';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { AppCloseCross } from '#shared/widgets/app-dialog/app-close-cross.tsx';
import type { AppModalDim } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { AppBannerPopup } from '#shared/widgets/notifications/app-banner-popup.tsx';
import styles from './custom-offer-banner-view.module.css';
import { CustomOfferBody } from './offer-parts.tsx';

interface BannerFrameProps {
  children: ReactNode;
  /** Fills the whole frame. */
  bannerUrl?: string;
  /**
   * A tap on the banner itself; the countdown doesn't hold it back.
   */
  onTap?: () => void;
  onClose?: () => void;
  /** So long the cross counts down, and nothing closes the banner. */
  closableAfterSec?: number;
  dim: AppModalDim;
}

/** The picture and the cross that every banner has. */
export function BannerFrame({ closableAfterSec: delay = 0, ...props }: BannerFrameProps) {
  const texts = useLocalizations();
  const [remaining, setRemaining] = useState(delay);
  useEffect(() => {
    // The initial state counts only on mounting, so a changed delay has to restart the number
    // here.
    setRemaining(delay);
    // The ticks count from 0, so a delay of 3 shows 3, then 2, 1 and 0, one second apart. With a
    // delay of 0 `take` completes at once and the state stays as it is.
    const ticker = interval(1000)
      .pipe(take(delay))
      .subscribe((tick) => setRemaining(delay - tick - 1));
    // Stops the old ticker when the delay changes or the banner goes; otherwise two tickers would
    // write to the same state.
    return () => ticker.unsubscribe();
  }, [delay]);
  // One value locks every way out: the back gesture, the dismissal and the cross all use it, and
  // it stays undefined until the countdown reaches 0.
  const close = remaining < 1 ? props.onClose : undefined;
  useBackGesture(() => close?.());
  return (
    <AppBannerPopup
      background={props.bannerUrl}
      placeholder="assets/images/promo_banner_fallback.webp"
      onTap={props.onTap}
      onDismiss={close}
      dim={props.dim}
    >
      {props.children}
      <BaseButton
        className={styles.close}
        aria-label={texts.shopPurchaseCloseButton}
        onPressed={close}
      >
        <AppCloseCross />
        {remaining > 0 && <span className={styles.countdown}>{remaining}</span>}
      </BaseButton>
    </AppBannerPopup>
  );
}

/**
 * `availability` is just the variable part; the view puts the localized wording in front of it and
 * passes the whole as `availabilityText`.
 */
type Props = BannerFrameProps &
  Omit<ComponentProps<typeof CustomOfferBody>, 'availabilityText'> & { availability?: string };

/** An offer as a popup of its own. */
export function CustomOfferBannerView({ availability, ...props }: Props) {
  const texts = useLocalizations();
  return (
    <BannerFrame {...props}>
      <div className={styles.body}>
        <CustomOfferBody
          {...props}
          availabilityText={availability && `${texts.ftubStatusAvailable} ${availability}`}
        />
      </div>
    </BannerFrame>
  );
}
