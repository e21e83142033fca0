import { easeInOut } from '#core/animation/easing.ts';
import type { MotionScene } from '#core/animation/motion-scene.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { CaseRewardStage } from './case-reward-stage.tsx';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { RepeatingLayer } from './motion/motion-layer.tsx';
import { flare } from './motion/tracks.ts';
import styles from './rewards-flow.module.css';

export function CaseRewardRevealPage() {
  const texts = useLocalizations();
  const cubit = useBloc(CaseRewardsCubit);
  const { index, rewards } = useBlocState(CaseRewardsCubit, (state) => ({
    index: state.revealIndex,
    rewards: state.result.rewards,
  }));
  const reward = rewards[index];
  if (!reward) return null;
  return (
    <>
      <CaseRewardStage
        reward={reward}
        rewardIndex={index}
        // The room of the buttons keeps the reward where the summary of a single one has it.
        footer={<div style={{ flex: 'none', height: reward.canDust ? 152 : 88 }} />}
      />
      <BaseButton className={styles.tapAnywhere} onPressed={() => cubit.advanceReveal()}>
        <p className={styles.hint}>{texts.shopCaseRewardTapToContinue}</p>
      </BaseButton>
      <BaseButton className={styles.skip} onPressed={() => cubit.skipReveal()}>
        <AppTextWithBorder>{`${texts.shopCaseRewardSkip} >>`}</AppTextWithBorder>
      </BaseButton>
      <div className={styles.remaining}>
        <AppTextWithBorder>{texts.shopCaseRewardRemaining}</AppTextWithBorder>
        <div className={styles.badge} data-testid="remaining">
          {rewards[index + 1]?.rarity === 'legendary' && <LegendaryTease />}
          <AppTextWithBorder className={styles.count} position="outside">
            {rewards.length - index - 1}
          </AppTextWithBorder>
        </div>
      </div>
    </>
  );
}

const goldPulse = {
  duration: 600,
  nodes: { gold: { opacity: flare([0, 0.5, 1], easeInOut) } },
} satisfies MotionScene;

const caseSpecialFrameFlickerMotion = {
  duration: 400,
  nodes: {
    frame: {
      opacity: [
        [0, 0],
        [0.0245, 0.05],
        [0.2745, 0.561],
        [0.4895, 1],
        [0.5245, 0.932],
        [0.7745, 0.442],
        [0.999, 0.002],
        [1, 1],
      ],
    },
  },
} satisfies MotionScene;

function LegendaryTease() {
  return (
    <>
      <RepeatingLayer
        duration={goldPulse.duration}
        node={goldPulse.nodes.gold}
        className={styles.gold}
      />
      <RepeatingLayer
        duration={caseSpecialFrameFlickerMotion.duration}
        node={caseSpecialFrameFlickerMotion.nodes.frame}
        className={styles.specialFrame}
      >
        <AppImage
          src="assets/images/shop/case_reward_special_frame.webp"
          fit="fill"
          width={114.3352}
          height={114.3352}
        />
      </RepeatingLayer>
    </>
  );
}
