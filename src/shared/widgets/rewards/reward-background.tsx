import type { ReactNode } from 'react';
import { classNames } from '../class-names.ts';
import styles from './reward-background.module.css';

export type RewardRevealBackground = 'standard' | 'gold' | 'casinoGold';

/** The scene behind a reward, over the whole screen. */
export function RewardBackground(props: { type?: RewardRevealBackground; children?: ReactNode }) {
  return (
    <div className={classNames(styles.background, styles[props.type ?? 'standard'])}>
      {props.children}
    </div>
  );
}
