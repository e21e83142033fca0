import { type ReactNode, useLayoutEffect } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { PageSafeArea } from '#shared/widgets/overlay-scaffold/page-safe-area.tsx';
import { RewardBackground } from '#shared/widgets/rewards/reward-background.tsx';
import type { CaseOpenRewardEntity } from '../../domain/case-entities.ts';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { useClock, useRepeatingClock } from './motion/motion-clock.ts';
import { MotionLayer } from './motion/motion-layer.tsx';
import { SceneCanvas } from './motion/scene-canvas.tsx';
import { CaseRewardEntrance, paintRewardBurst, raysSpin } from './scenes/case-reward-scene.ts';
import styles from './single-reward-hero.module.css';
import { SingleRewardHero } from './single-reward-hero.tsx';

/** Presents one reward after the other, each with an entrance; the rays never stop turning. */
export function CaseRewardStage(props: {
  reward: CaseOpenRewardEntity;
  rewardIndex: number;
  footer: ReactNode;
}) {
  const { reward, rewardIndex, footer } = props;
  const cubit = useBloc(CaseRewardsCubit);
  const entrance = CaseRewardEntrance[rewardIndex === 0 ? 'first' : 'next'];
  const entry = useClock(entrance);
  const spin = useRepeatingClock(raysSpin);
  useLayoutEffect(() => {
    entry.forward({ from: 0 });
    cubit.playRewardReveal(rewardIndex);
  }, [cubit, entry, rewardIndex]);

  return (
    <>
      <RewardBackground />
      <SceneCanvas
        clocks={[entry, spin]}
        paint={(context, size) =>
          paintRewardBurst(context, size, {
            entrance,
            entry: entry.value,
            spinTurns: spin.turns,
            rarity: reward.rarity,
          })
        }
      />
      <PageSafeArea>
        <MotionLayer clock={entry} node={entrance.nodes.art} className={styles.hero}>
          <SingleRewardHero reward={reward} footer={footer} />
        </MotionLayer>
      </PageSafeArea>
    </>
  );
}
