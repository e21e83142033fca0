/*
 * Lays out one received reward as a column: the heading, the picture, a caption with name and
 * rarity, and then whatever footer the caller passes. The heading is a component of its own and
 * takes its id from the modal host, which ties it to the modal as its title.
 */
import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import { useModalTitleId } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { ItemPicture } from '#shared/widgets/item-picture.tsx';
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
  // The quantity joins the name only above 1: three of an item titled "Box" read as the
  // capitalised title followed by " 3", while a single one shows the title alone.
  const { reward, footer } = props;
  const texts = useLocalizations();
  return (
    <div className={styles.column}>
      <ReceivedHeading />
      <div className={styles.reward}>
        <div className={styles.art}>
          <ItemPicture
            src={artOf(reward)}
            targetSize={rewardArtSize}
            priority="high"
            className={styles.picture}
          />
        </div>
        <div className={styles.caption}>
          <AppTextWithBorder className={styles.name}>
            {inCapitals(reward.title, texts) + (reward.quantity > 1 ? ` ${reward.quantity}` : '')}
          </AppTextWithBorder>
          <RarityLabel rarity={reward.rarity} />
        </div>
      </div>
      {footer}
    </div>
  );
}
