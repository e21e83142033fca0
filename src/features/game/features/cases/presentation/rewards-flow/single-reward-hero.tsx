import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { useModalTitleId } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { CaseOpenRewardEntity } from '../../domain/case-entities.ts';
import { artOf } from './case-rewards-state.ts';
import styles from './single-reward-hero.module.css';

export const rewardArtSize = 752;

export function ReceivedHeading() {
  return (
    <h1 id={useModalTitleId()} className={styles.heading}>
      <AppTextWithBorder>{useLocalizations().shopCaseRewardYouReceived}</AppTextWithBorder>
    </h1>
  );
}

export function SingleRewardHero(props: { reward: CaseOpenRewardEntity; footer: ReactNode }) {
  const { reward, footer } = props;
  const picture = { fit: 'contain', className: styles.picture } as const;
  return (
    <div className={styles.column}>
      <ReceivedHeading />
      <div className={styles.reward}>
        <div className={styles.art}>
          <AppImage
            {...picture}
            src={artOf(reward)}
            targetSize={rewardArtSize}
            priority="high"
            placeholder={<CardImageLoadingPlaceholder size={96} />}
            fallback={<AppImage {...picture} src="assets/svg/gift_placeholder.svg" />}
          />
        </div>
        <div className={styles.caption}>
          <AppTextWithBorder className={styles.name}>
            {reward.title.toUpperCase() + (reward.quantity > 1 ? ` ${reward.quantity}` : '')}
          </AppTextWithBorder>
          <RarityLabel rarity={reward.rarity} />
        </div>
      </div>
      {footer}
    </div>
  );
}
