import { useEffect, useState } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { vipDurationHours } from '#game/core/catalogue/product.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { RewardBackground } from '#shared/widgets/rewards/reward-background.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { CaseOpenRewardEntity } from '../../domain/case-entities.ts';
import { ShopCasesCubit } from '../shop-cases-cubit.ts';
import { CaseRewardStage } from './case-reward-stage.tsx';
import styles from './case-reward-summary-page.module.css';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import {
  allSprayableSelected,
  dustOf,
  hasSprayableRewards,
  totalSprayDust,
} from './case-rewards-state.ts';
import { CaseSummaryButtons } from './case-summary-buttons.tsx';
import { DustSidebar } from './dust-sidebar.tsx';
import { useClock } from './motion/motion-clock.ts';
import { MotionLayer } from './motion/motion-layer.tsx';
import { CaseSalvageSelection } from './scenes/case-salvage-scene.tsx';
import { CaseSummarySlotEntrance, caseSummaryMotion } from './scenes/case-summary-scene.tsx';
import { ReceivedHeading } from './single-reward-hero.tsx';

/** The layout is chosen once: a grid stays one, however few rewards are left in it. */
export function CaseRewardSummaryPage() {
  const [dropped] = useState(useBloc(CaseRewardsCubit).state.result.rewards);
  const single = dropped.length === 1 ? dropped[0] : undefined;
  if (!single) return <RewardsGrid dropped={dropped} />;
  return (
    <>
      <CaseRewardStage reward={single} rewardIndex={0} footer={<CaseSummaryButtons isSingle />} />
      <RewardsDustSidebar className={styles.besideHero} />
    </>
  );
}

/** Two rows are what the screen has room for. */
const cardsInView = 12;

function RewardsGrid({ dropped }: { dropped: readonly CaseOpenRewardEntity[] }) {
  const cubit = useBloc(CaseRewardsCubit);
  const rewards = useBlocState(CaseRewardsCubit, (state) => state.result.rewards);
  const clock = useClock(caseSummaryMotion);
  useEffect(() => {
    if (dropped.length > 1) cubit.play('rewardList');
    clock.forward();
  }, [cubit, clock, dropped]);

  const { nodes } = caseSummaryMotion;
  return (
    <RewardBackground>
      <div className={styles.column}>
        <ReceivedHeading />
        <MotionLayer clock={clock} node={nodes.selectAll} className={styles.selectAllRow}>
          <SelectAllCheckbox />
        </MotionLayer>
        <ul className={classNames(styles.grid, rewards.length > cardsInView && styles.scrolls)}>
          {rewards.map((reward, index) => (
            <CaseSummarySlotEntrance key={dropped.indexOf(reward)} clock={clock} index={index}>
              {reward.canDust ? (
                <SelectableRewardCard reward={reward} index={index} />
              ) : (
                <RewardCard reward={reward} />
              )}
            </CaseSummarySlotEntrance>
          ))}
        </ul>
        <MotionLayer clock={clock} node={nodes.buttons}>
          <CaseSummaryButtons />
        </MotionLayer>
      </div>
      <RewardsDustSidebar className={styles.besideGrid} />
    </RewardBackground>
  );
}

function RewardCard({ reward }: { reward: CaseOpenRewardEntity }) {
  return (
    <div className={classNames(styles.card, reward.canDust && styles.dustable)}>
      <ItemSlotWidget
        src={reward.icon?.url}
        rarity={reward.rarity}
        quantity={reward.quantity}
        duration={vipDurationHours(reward)}
        className={styles.tile}
      />
      <p className={styles.title}>{reward.title}</p>
    </div>
  );
}

function SelectableRewardCard({ reward, index }: { reward: CaseOpenRewardEntity; index: number }) {
  const cubit = useBloc(CaseRewardsCubit);
  const selected = useBlocState(CaseRewardsCubit, (state) => state.selectedForSpray.has(index));
  return (
    <BaseButton
      className={styles.selectable}
      aria-pressed={selected}
      onPressed={() => cubit.toggleSpraySelection(index)}
    >
      <CaseSalvageSelection
        selected={selected}
        overlay={
          <div className={styles.dustFace}>
            <AppTextWithBorder>{`+${dustOf(reward)}`}</AppTextWithBorder>
          </div>
        }
      >
        <RewardCard reward={reward} />
      </CaseSalvageSelection>
      <Checkbox
        isActive={selected}
        className={classNames(styles.corner, selected && styles.chosen)}
      />
    </BaseButton>
  );
}

const Checkbox = ({ isActive, className }: { isActive: boolean; className?: string }) => (
  <AppImage
    src={`assets/images/shop/checkbox_${isActive ? 'active' : 'inactive'}.webp`}
    width={48}
    height={48}
    className={className}
  />
);

function SelectAllCheckbox() {
  const texts = useLocalizations();
  const cubit = useBloc(CaseRewardsCubit);
  const isShown = useBlocState(CaseRewardsCubit, hasSprayableRewards);
  const isActive = useBlocState(CaseRewardsCubit, allSprayableSelected);
  if (!isShown) return null;
  return (
    <BaseButton
      className={styles.selectAll}
      aria-pressed={isActive}
      onPressed={() => cubit.toggleSelectAll()}
    >
      <Checkbox isActive={isActive} />
      <span>{texts.shopCaseRewardSelectAll}</span>
    </BaseButton>
  );
}

function RewardsDustSidebar({ className }: { className?: string }) {
  const progress = useBlocState(ShopCasesCubit, (state) => state.specialCaseProgress);
  const previewDust = useBlocState(CaseRewardsCubit, totalSprayDust);
  const gauge = progress && progress.requiredDust > 0 ? progress : undefined;
  return (
    <DustSidebar
      currentDust={gauge?.currentDust ?? 0}
      requiredDust={gauge?.requiredDust ?? 0}
      previewDust={previewDust}
      className={className}
    />
  );
}
