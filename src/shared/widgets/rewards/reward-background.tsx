/*
 * Puts one of three fixed pictures behind the children it is given, after a hook has turned the
 * path into a URL.
 */
import type { ReactNode } from 'react';
import { useImageUrl } from '../use-image-url.ts';
import styles from './reward-background.module.css';

const pictures = {
  standard: 'assets/images/shop/case_bg_rewardscreen.webp',
  gold: 'assets/images/shop/case_bg_reward_gold.webp',
  casinoGold: 'assets/images/casino/casino_bg_reward_gold.webp',
};

/**
 * Follows the keys of `pictures`, so a new entry there is a new choice here.
 */
export type RewardRevealBackground = keyof typeof pictures;

/** The scene behind a reward, over the whole screen. */
export function RewardBackground(props: { type?: RewardRevealBackground; children?: ReactNode }) {
  const url = useImageUrl(pictures[props.type ?? 'standard']);
  return (
    <div className={styles.background} style={{ backgroundImage: `url(${url})` }}>
      {props.children}
    </div>
  );
}
