/*
 * Shows the rewards received: a single one on a page of its own, otherwise a grid of cards. Each
 * reward is first turned into a look with localized texts, from which both layouts draw. Closing
 * goes through pop.
 */
import { useEffect } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import type { GameRewardDetails } from '#game/core/rewards/game-reward.ts';
import { lookOf } from '#game/core/rewards/game-reward-look.ts';
import { giftPicture } from '#shared/widgets/item-picture.tsx';
import { RewardRevealCard } from '#shared/widgets/rewards/reward-reveal-card.tsx';
import { RewardRevealGrid } from '#shared/widgets/rewards/reward-reveal-grid.tsx';
import { RewardRevealScaffold } from '#shared/widgets/rewards/reward-reveal-scaffold.tsx';
import { GameRewardsCubit } from './game-rewards-cubit.ts';
import RewardReceivedPage from './reward-received-page.tsx';

interface Props {
  /**
   * The effect below compares this list by identity, so a fresh copy of the same rewards would
   * play the sound again.
   */
  rewards: readonly GameRewardDetails[];
  pop: Pop;
}

export default function GameRewardsReceivedPage({ rewards, pop }: Props) {
  const texts = useLocalizations();
  const cubit = useBloc(GameRewardsCubit);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next rewards may take this page over
  useEffect(() => cubit.onShown(), [cubit, rewards]);
  // The index serves as the key, since two equal rewards in one list would otherwise be hard to
  // tell apart.
  const looks = rewards.map((details, key) => ({ ...lookOf(details, texts), key }));
  // Undefined for an empty list too, which then falls through to a grid without cards.
  const single = looks.length === 1 ? looks[0] : undefined;
  if (single) {
    return <RewardReceivedPage reward={{ ...single, image: { url: single.image } }} pop={pop} />;
  }
  // A look without an image gets giftPicture, and only a currency is given its amount as a label.
  return (
    <RewardRevealScaffold title={texts.shopCaseRewardYouReceived} onClose={() => pop()}>
      <RewardRevealGrid>
        {looks.map((look) => (
          <RewardRevealCard
            key={look.key}
            caption={look.title}
            src={look.image ?? giftPicture}
            rarity={look.rarity}
            quantity={look.quantity}
            duration={look.hours}
            label={look.isCurrency ? look.amountLabel : undefined}
          />
        ))}
      </RewardRevealGrid>
    </RewardRevealScaffold>
  );
}
