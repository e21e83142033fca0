/*
 * Draws one fetched banner and sends what the player does with it to the banner interactor by the
 * banner's code. The button, the badge and the frame's settings are built once and shared by both
 * layouts. A promo is laid out here over its picture; the other three kinds go into the custom
 * offer view, with a card chosen by kind. No state is kept here, so what is shown follows from the
 * banner passed in.
 */
import type { ReactNode } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import {
  BannerFrame,
  CustomOfferBannerView,
} from '#game/core/catalogue/widgets/custom-offer-banner-view.tsx';
import {
  BannerTimerBadge,
  OfferRewardsInfo,
  OfferSaleBadge,
} from '#game/core/catalogue/widgets/offer-parts.tsx';
import { FtubCardBody } from '#game/features/first-top-up-bonus/presentation/ftub-card.tsx';
import { VelnoDawnCard } from '#game/features/velno-dawn/presentation/velno-dawn-card.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BannerActionButton } from '#shared/widgets/buttons/banner-action-button.tsx';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import type { BannerEntity, BannerOf } from '../domain/banner.ts';
import styles from './banner-modal-page.module.css';
import { BannerQueueCubit } from './banner-queue-cubit.ts';

/** The page of all four layouts. It never closes itself: it goes when the queue moves on. */
export default function BannerModalPage({ banner }: { banner: BannerEntity }) {
  const texts = useLocalizations();
  const { banners } = useBloc(BannerQueueCubit);
  const { code, endsAt } = banner;
  // Spread into whichever frame is drawn, so that tapping, closing and the delay before closing
  // work alike in both.
  const frame = {
    bannerUrl: banner.image?.url,
    closableAfterSec: banner.closableAfterSec,
    // The handlers are not awaited; void marks the promise as dropped on purpose. The outcome
    // reaches the player through the queue and not through this page.
    onTap: () => void banners.onTapBanner(code),
    onClose: () => void banners.onClose(code),
    dim: 'overGame',
  } as const;
  // The stock label stands in for an absent one only: ?? keeps an empty string as it is.
  const cta = (
    <BannerActionButton onPressed={() => void banners.onAction(code)}>
      {banner.ctaLabel ?? texts.promoBannerDetails}
    </BannerActionButton>
  );
  // The schema lets through two names or undefined. After super_sale is ruled out, a badge that is
  // set can only be last_chance, so a third name in the schema would show the wrong picture until
  // it gets a branch here. Without a badge the value is undefined and React draws nothing.
  const badge =
    banner.badge === 'super_sale' ? (
      <OfferSaleBadge text={texts.bannerSuperSaleBadge} percent={banner.discountPercent} />
    ) : (
      banner.badge && (
        <AppImage
          src="assets/images/promo_banner/promo_banner_last_chance_badge.webp"
          fit="contain"
          width={360}
          height={152}
        />
      )
    );

  // This check also narrows the type: past it, cardOf accepts the banner, and the code below deals
  // with a promo alone.
  if (banner.kind !== 'promo') {
    return (
      <CustomOfferBannerView
        {...frame}
        {...{ cta, badge, endsAt }}
        availability={banner.availability}
      >
        {cardOf(banner)}
      </CustomOfferBannerView>
    );
  }
  // The title and text are drawn here for a promo; an offer passes its own to the card instead.
  // The timer is compared with undefined, so that an endsAt of 0 would still count as an end.
  return (
    <BannerFrame {...frame}>
      <div className={styles.action}>
        {cta}
        {badge && <div className={styles.badge}>{badge}</div>}
      </div>
      <div className={styles.texts}>
        <AutoSizeText className={styles.title}>{banner.title}</AutoSizeText>
        {banner.text && (
          <AutoSizeText lines={2} className={styles.text}>
            {banner.text}
          </AutoSizeText>
        )}
      </div>
      {endsAt !== undefined && <BannerTimerBadge className={styles.timer} endsAt={endsAt} />}
    </BannerFrame>
  );
}

/**
 * Picks the card by kind. The parameter type leaves promo out, and once the two early returns are
 * past, only an offer remains, which is what makes items available below. A new kind has to be
 * added to the type and given a branch.
 */
function cardOf(banner: BannerOf<'offer' | 'velnoDawn' | 'ftub'>): ReactNode {
  if (banner.kind === 'ftub') return <FtubCardBody />;
  if (banner.kind === 'velnoDawn') return <VelnoDawnCard source={banner} />;
  return (
    <OfferRewardsInfo title={banner.title} text={banner.text} items={banner.items}>
      {({ imageUrl, rarity, quantity }) => (
        <ItemSlotWidget src={imageUrl} rarity={rarity} label={quantity} isCompact />
      )}
    </OfferRewardsInfo>
  );
}
