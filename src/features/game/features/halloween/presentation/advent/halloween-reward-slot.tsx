/*
 * Draws one day of the advent track as a button built from layered images. Status and milestone
 * together choose the background and decide whether the gift comes before or after the ribbon in
 * the markup; the check, lock and frame depend on status alone.
 */
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import type { HalloweenAdventDay } from '../../domain/halloween-advent-interactor.ts';
import { Lettering } from '../widgets/lettering.tsx';
import { Piece } from '../widgets/piece.tsx';
import styles from './advent.module.css';

/**
 * Also serves claimed milestones, which therefore lose their special look once taken.
 */
const plain = 'assets/images/halloween/halloween_reward_slot_bg.webp';
const special = 'assets/images/halloween/halloween_reward_slot_bg_special.webp';

/** Of an ordinary day and of a milestone. */
const backgrounds = {
  claimed: [plain, plain],
  claimable: [
    'assets/images/halloween/halloween_reward_slot_bg_claimable.webp',
    'assets/images/halloween/halloween_reward_slot_bg_special_gold.webp',
  ],
  current: [plain, special],
  locked: [plain, special],
} as const;

export function HalloweenRewardSlot(
  props: HalloweenAdventDay & { label: string; onPressed?: () => void },
) {
  const { status, isMilestone, label, onPressed } = props;
  // A claimed gift goes behind the ribbon, and so does the current day's unless it is a milestone.
  // Claimable and locked gifts come after it.
  const isBehindRibbon = status === 'claimed' || (status === 'current' && !isMilestone);
  // Built once and placed at one of two points below, so exactly one copy is rendered.
  const reward = (
    <span className={styles.reward}>
      <Piece
        src={
          isMilestone
            ? 'assets/images/halloween/halloween_gift_pumpkin.webp'
            : 'assets/images/halloween/halloween_gift.webp'
        }
        at={[28, 46, 264, 264]}
      />
    </span>
  );
  // The order of the children is the layering: moving one changes what covers what. A current
  // milestone, for example, gets the special background, ribbon, label, gift and then the frame.
  return (
    <BaseButton className={styles.slot} data-status={status} onPressed={onPressed}>
      <Piece src={backgrounds[status][isMilestone ? 1 : 0]} at={[4, 2, 312, 396]} />
      {isBehindRibbon && reward}
      {status === 'claimed' && (
        <Piece src="assets/images/halloween/halloween_check.webp" at={[60, 64, 200, 200]} />
      )}
      <span className={styles.ribbon} />
      <span className={styles.label}>
        <AutoSizeText>
          <Lettering>{label}</Lettering>
        </AutoSizeText>
      </span>
      {status === 'locked' && (
        <Piece src="assets/images/halloween/halloween_lock.webp" at={[244, -14, 64, 72]} />
      )}
      {!isBehindRibbon && reward}
      {status === 'current' && (
        <Piece
          src="assets/images/halloween/halloween_reward_slot_current_frame.webp"
          at={[-7, 3, 333, 392]}
        />
      )}
    </BaseButton>
  );
}
