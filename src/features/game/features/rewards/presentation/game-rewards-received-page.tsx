import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import type { GameRewardDetails } from '#game/core/rewards/game-reward.ts';
import { lookOf } from '#game/core/rewards/game-reward-look.ts';
import type { RarityType } from '#shared/models/rarity-type.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { CardImageLoadingPlaceholder } from '#shared/widgets/loading/card-image-loading-placeholder.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { RewardRevealCard } from '#shared/widgets/rewards/reward-reveal-card.tsx';
import { RewardRevealGrid } from '#shared/widgets/rewards/reward-reveal-grid.tsx';
import { RewardRevealScaffold } from '#shared/widgets/rewards/reward-reveal-scaffold.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './game-rewards-received-page.module.css';

const gift = 'assets/svg/gift_placeholder.svg';

function backdropOf(rarity: RarityType) {
  if (rarity === 'unknown') return undefined;
  if (rarity === 'epic') return 'assets/images/shop/shop_case_reward_rarity_epic.webp';
  return rarity === 'legendary'
    ? 'assets/images/shop/shop_case_reward_rarity_legendary.webp'
    : 'assets/images/shop/shop_case_reward_rarity_common.webp';
}

interface Props {
  rewards: readonly GameRewardDetails[];
  pop: Pop;
}

export default function GameRewardsReceivedPage({ rewards, pop }: Props) {
  const texts = useLocalizations();
  const looks = rewards.map((details, key) => ({ ...lookOf(details, texts), key }));
  const single = looks.length === 1 ? looks[0] : undefined;
  const backdrop = single && backdropOf(single.rarity);
  return (
    <RewardRevealScaffold
      title={texts.shopCaseRewardYouReceived}
      onClose={() => pop()}
      backdrop={backdrop && <AppImage src={backdrop} fit="contain" className={styles.backdrop} />}
    >
      {single ? (
        <div className={styles.single}>
          <AppImage
            src={single.image ?? gift}
            fit="contain"
            className={styles.picture}
            placeholder={<CardImageLoadingPlaceholder />}
            fallback={<AppImage src={gift} fit="contain" className={styles.picture} />}
          />
          <div className={styles.name}>
            <AppTextWithBorder className={styles.title}>
              {[single.title.toUpperCase(), single.amountLabel].filter(Boolean).join(' ')}
            </AppTextWithBorder>
            <RarityLabel rarity={single.rarity} />
          </div>
        </div>
      ) : (
        <RewardRevealGrid>
          {looks.map((look) => (
            <RewardRevealCard
              key={look.key}
              caption={look.title}
              src={look.image ?? gift}
              rarity={look.rarity}
              quantity={look.quantity}
              duration={look.hours}
              label={look.isCurrency ? look.amountLabel : undefined}
            />
          ))}
        </RewardRevealGrid>
      )}
    </RewardRevealScaffold>
  );
}
