import { type ReactNode, useLayoutEffect, useState } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PageSafeArea } from '#shared/widgets/overlay-scaffold/page-safe-area.tsx';
import { RewardBackground } from '#shared/widgets/rewards/reward-background.tsx';
import type { CaseOpenRewardEntity } from '../../domain/case-entities.ts';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { useClock } from './motion/motion-clock.ts';
import { MotionLayer, RepeatingLayer } from './motion/motion-layer.tsx';
import { SceneCanvas } from './motion/scene-canvas.tsx';
import {
  CaseRewardEntrance,
  paintRewardHalo,
  paintRewardRays,
  raysSpin,
} from './scenes/case-reward-scene.ts';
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
  const [entered, setEntered] = useState<number>();
  useLayoutEffect(() => {
    entry.forward({ from: 0, onEnd: () => setEntered(rewardIndex) });
    cubit.playRewardReveal(rewardIndex);
  }, [cubit, entry, rewardIndex]);

  const { nodes } = entrance;
  return (
    <>
      <RewardBackground />
      <SceneCanvas
        side={1500}
        density={0.25}
        paint={(context) => paintRewardHalo(context, reward.rarity)}
      />
      <MotionLayer clock={entry} node={nodes.halftone} className={styles.light}>
        <AppImage
          src="assets/images/shop/case_reward_halftone_ring.webp"
          fit="fill"
          width={534}
          height={533}
          className={styles.ring}
        />
      </MotionLayer>
      <MotionLayer clock={entry} node={nodes.rays} className={styles.light}>
        <RepeatingLayer
          duration={raysSpin.duration}
          node={raysSpin.nodes.rays}
          className={styles.light}
        >
          <SceneCanvas side={1008} paint={paintRewardRays} />
        </RepeatingLayer>
      </MotionLayer>
      {/* Its blending would go on costing after it. */}
      {entered !== rewardIndex && (
        <MotionLayer clock={entry} node={nodes.splash} className={styles.splash} />
      )}
      <PageSafeArea>
        <MotionLayer clock={entry} node={nodes.art} className={styles.hero}>
          <SingleRewardHero reward={reward} footer={footer} />
        </MotionLayer>
      </PageSafeArea>
    </>
  );
}
