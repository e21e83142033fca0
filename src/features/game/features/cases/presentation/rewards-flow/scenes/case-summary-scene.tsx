/*
 * Brings the cards of the summary in one after another, each under a falling light, and then the
 * buttons. One clock, handed in by the caller, drives the slots and has to run for the duration
 * given here, since the tracks are shares of it.
 */
import type { ReactNode } from 'react';
import { cubic, decelerate, smooth } from '#core/animation/easing.ts';
import type { MotionNode, MotionScene } from '#core/animation/motion-scene.ts';
import type { MotionClock } from '../motion/motion-clock.ts';
import { MotionLayer } from '../motion/motion-layer.tsx';
import { flare, tween } from '../motion/tracks.ts';
import styles from './card-lights.module.css';

const duration = 920;
/**
 * The last slot starts at 9 * 40 = 360 ms and ends 300 ms later, at 660, which is when the buttons
 * begin. A change to the slots' count or pace has to be carried over to this number and to the
 * duration.
 */
const tail = [660 / duration, 1] as const;

export const caseSummaryMotion = {
  duration,
  nodes: {
    selectAll: { opacity: tween([tail[0], 918 / duration], [0, 1], smooth) },
    buttons: {
      opacity: tween(tail, [0, 1], cubic(0, 0, 0.037, 1)),
      y: tween(tail, [42, 0], decelerate),
    },
  },
} satisfies MotionScene;

/** Light that falls onto a card and is brightest after a third of its way. */
export const fallingPillar = (start: number, end: number): MotionNode => ({
  height: tween([start, end], [800, 328]),
  y: tween([start, end], [-74, 186]),
  opacity: flare([start, start + (end - start) / 3, end], smooth),
});

/**
 * The card begins to show 100 ms into its slot, just when the pillar is brightest, and the
 * highlight peaks 50 ms later.
 */
const slots = Array.from({ length: 10 }, (_, index) => {
  const after = (ms: number) => (40 * index + ms) / duration;
  return {
    pillar: fallingPillar(after(0), after(300)),
    card: { opacity: tween([after(100), after(300)], [0, 1], smooth) },
    highlight: { opacity: flare([after(0), after(150), after(300)], smooth) },
  };
});

/** Cards after the tenth come in together with it. */
export function CaseSummarySlotEntrance(props: {
  clock: MotionClock;
  index: number;
  children: ReactNode;
}) {
  const { clock, index, children } = props;
  // Index 12 takes the tracks of slot 9. A negative index finds no slot, and nothing is rendered.
  const slot = slots[Math.min(index, slots.length - 1)];
  if (!slot) return null;
  return (
    <li className={styles.slot}>
      <MotionLayer clock={clock} node={slot.pillar} className={styles.beam} />
      <MotionLayer clock={clock} node={slot.card} className={styles.layer}>
        {children}
      </MotionLayer>
      <MotionLayer clock={clock} node={slot.highlight} className={styles.highlight} />
    </li>
  );
}
