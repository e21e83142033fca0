/*
 * Shows one reward on a reveal scaffold: its picture, its title with an optional amount, and its
 * rarity label. The rarity also picks the backdrop, and closing the scaffold pops the page. The
 * page keeps no state of its own, so what it shows follows from the reward it is given.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { inCapitals } from '#i18n/app-localizations.ts';
import type { RarityType } from '#shared/models/rarity-type.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { ItemPicture } from '#shared/widgets/item-picture.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { RewardRevealScaffold } from '#shared/widgets/rewards/reward-reveal-scaffold.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './reward-received-page.module.css';

/**
 * `unknown` gets no backdrop, so the page then creates no image element for it. Whatever is
 * neither `epic` nor `legendary` falls through to the common picture, and so would a value newly
 * added to `RarityType`.
 */
function backdropOf(rarity: RarityType) {
  if (rarity === 'unknown') return undefined;
  if (rarity === 'epic') return 'assets/images/shop/shop_case_reward_rarity_epic.webp';
  return rarity === 'legendary'
    ? 'assets/images/shop/shop_case_reward_rarity_legendary.webp'
    : 'assets/images/shop/shop_case_reward_rarity_common.webp';
}

export interface RewardItemEntity {
  readonly title: string;
  readonly rarity: RarityType;
  readonly image?: { readonly url?: string };
  /**
   * Joined to the title by one space and not put through `inCapitals`. When it is absent or empty,
   * the filter drops it and no trailing space is left.
   */
  readonly amountLabel?: string;
}

export default function RewardReceivedPage({
  reward,
  pop,
}: {
  reward: RewardItemEntity;
  pop: Pop;
}) {
  const texts = useLocalizations();
  const backdrop = backdropOf(reward.rarity);
  return (
    <RewardRevealScaffold
      title={texts.shopCaseRewardYouReceived}
      onClose={() => pop()}
      backdrop={backdrop && <AppImage src={backdrop} fit="contain" className={styles.backdrop} />}
    >
      <div className={styles.single}>
        <ItemPicture
          src={reward.image?.url}
          className={styles.picture}
          placeholder={<CardImageLoadingPlaceholder />}
        />
        <div className={styles.name}>
          <AppTextWithBorder className={styles.title}>
            {[inCapitals(reward.title, texts), reward.amountLabel].filter(Boolean).join(' ')}
          </AppTextWithBorder>
          <RarityLabel rarity={reward.rarity} />
        </div>
      </div>
    </RewardRevealScaffold>
  );
}
