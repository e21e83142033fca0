/*
 * Draws the window that reveals the daily case reward, with one button to claim it. It keeps no
 * state of its own: the texts come from the localizations, and a press only calls onClaim, so the
 * parent decides what claiming does and when the window goes away.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { RewardRevealScaffold } from '#shared/widgets/rewards/reward-reveal-scaffold.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './ftue-windows.module.css';

export function DailyCaseRewardView({ onClaim }: { onClaim: () => void }) {
  const texts = useLocalizations();
  // The rays and the button go in as props, the case and its caption as children, so the scaffold
  // decides where each goes.
  return (
    <RewardRevealScaffold
      title={texts.ftueDailyCaseRewardTitle}
      backdrop={
        <AppImage
          src="assets/images/shop/shop_case_reward_rarity_common.webp"
          className={styles.rays}
        />
      }
      action={
        <PictureActionButton type="newGreen" className={styles.claim} onPressed={onClaim}>
          {texts.ftueDailyCaseRewardClaim}
        </PictureActionButton>
      }
    >
      <AppImage
        src="assets/images/shop/daily_case_full.webp"
        fit="contain"
        className={styles.case}
      />
      <div className={styles.caption}>
        <p>{texts.ftueDailyCaseRewardSubtitle}</p>
        <AppTextWithBorder className={styles.caseName}>
          {texts.ftueDailyCaseRewardName}
        </AppTextWithBorder>
      </div>
    </RewardRevealScaffold>
  );
}
