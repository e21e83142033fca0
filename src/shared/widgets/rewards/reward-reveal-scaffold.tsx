import type { ReactNode } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppModalDismissArea } from '../app-modal/app-modal-dismiss-area.tsx';
import { AppModalHost, useModalTitleId } from '../app-modal/app-modal-host.tsx';
import { OverlaySafeArea } from '../overlay-scaffold/overlay-safe-area.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { RewardBackground, type RewardRevealBackground } from './reward-background.tsx';
import styles from './reward-reveal-scaffold.module.css';

interface RewardRevealScaffoldProps {
  title: string;
  /** A `RewardRevealGrid`, or one reward. */
  children: ReactNode;
  /** Called for a tap anywhere. */
  onClose?: () => void;
  /** Invites that tap, in other words than the usual ones. */
  hint?: string;
  /** The button that the player has to press instead. */
  action?: ReactNode;
  background?: RewardRevealBackground;
  /** Moves or shines behind the content, such as a `RewardBurst`. */
  backdrop?: ReactNode;
}

/** The screen that hands over what the player has got. */
export function RewardRevealScaffold({
  title,
  children,
  action,
  onClose,
  hint,
  background,
  backdrop,
}: RewardRevealScaffoldProps) {
  const { shopCaseRewardTapToContinue } = useLocalizations();
  return (
    <AppModalHost onDismiss={action ? undefined : onClose}>
      <RewardBackground type={background}>
        <AppModalDismissArea>
          <OverlaySafeArea className={styles.frame}>
            <div className={styles.backdrop}>{backdrop}</div>
            <Title>{title}</Title>
            <div className={styles.content}>{children}</div>
            {action ? (
              <div className={styles.action}>{action}</div>
            ) : (
              <p className={styles.hint}>{hint ?? shopCaseRewardTapToContinue}</p>
            )}
          </OverlaySafeArea>
        </AppModalDismissArea>
      </RewardBackground>
    </AppModalHost>
  );
}

function Title({ children }: { children: string }) {
  return (
    <h1 id={useModalTitleId()}>
      <AppTextWithBorder className={styles.title}>{children}</AppTextWithBorder>
    </h1>
  );
}
