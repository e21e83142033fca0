/*
 * Frames a `CustomOfferBody` in a banner popup with a close button. The props are split here: the
 * popup takes the background and the dimming, the rest is spread into the body, and `onTap` goes
 * to both.
 */
import type { ComponentProps } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppCloseCross } from '#shared/widgets/app-dialog/app-close-cross.tsx';
import type { AppModalDim } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { AppBannerPopup } from '#shared/widgets/notifications/app-banner-popup.tsx';
import styles from './custom-offer-banner-view.module.css';
import { CustomOfferBody } from './offer-parts.tsx';

/**
 * Follows the props of the body, so a new one passes through without a change here.
 * `availabilityText` is left out because it is built from `availability`.
 */
interface Props extends Omit<ComponentProps<typeof CustomOfferBody>, 'availabilityText'> {
  /** Fills the whole frame; `imageUrl` only the body. */
  bannerUrl?: string;
  /**
   * Put after the localized label and a space; without it no label is shown either.
   */
  availability?: string;
  /**
   * Serves both the popup's own dismissal and the cross.
   */
  onClose?: () => void;
  dim: AppModalDim;
}

/** An offer as a popup of its own. */
export function CustomOfferBannerView({ bannerUrl, availability, onClose, dim, ...body }: Props) {
  const texts = useLocalizations();
  return (
    <AppBannerPopup
      background={bannerUrl}
      placeholder="assets/images/promo_banner_fallback.webp"
      onTap={body.onTap}
      onDismiss={onClose}
      dim={dim}
    >
      <div className={styles.body}>
        <CustomOfferBody
          {...body}
          availabilityText={availability && `${texts.ftubStatusAvailable} ${availability}`}
        />
      </div>
      <BaseButton
        className={styles.close}
        aria-label={texts.shopPurchaseCloseButton}
        onPressed={onClose}
      >
        <AppCloseCross />
      </BaseButton>
    </AppBannerPopup>
  );
}
