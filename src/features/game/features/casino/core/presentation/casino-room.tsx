import type { ReactNode } from 'react';
import { useButtonRoom } from '#game/core/action-label/use-button-room.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { GradientLoadingOverlay } from '#shared/widgets/loading/gradient-loading-overlay.tsx';
import styles from './casino-room.module.css';

interface CasinoRoomProps {
  background: string;
  topBar: ReactNode;
  /** At the left: the table, the machine or the wheel. */
  game: ReactNode;
  /** At the right, from the bottom up. */
  controls: ReactNode;
  /** Covers all but the top bar, so that a game that never comes can be left. */
  isLoading?: boolean;
  /** Lie over everything. */
  children: ReactNode;
}

/** The layout that all four games share. */
export function CasinoRoom({
  background,
  topBar,
  game,
  controls,
  isLoading,
  children,
}: CasinoRoomProps) {
  useButtonRoom({ right: '1032px' });
  return (
    <AppResponsiveWrapper>
      <div className={styles.room}>
        <AppImage src={background} alignment="bottom" className={styles.background} />
        <div className={styles.shade} />
        <div className={styles.backdrop} />
        <div className={styles.section} />
        <div className={styles.game}>{game}</div>
        {isLoading && <GradientLoadingOverlay />}
        <div className={styles.topBar}>{topBar}</div>
        <div className={styles.controls}>{controls}</div>
        {children}
      </div>
    </AppResponsiveWrapper>
  );
}
