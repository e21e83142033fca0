/*
 * Shows cards being picked for salvage, the pop of the total and the motions of the salvage bar.
 * The selection and the total share the tracks of `salvageStep`, but each component has a clock of
 * its own, so one card can turn while others rest. A change of a prop starts the clock, and the
 * layers follow it.
 */
import type { ReactNode } from 'react';
import { cubic, decelerate, easeOut, smooth } from '#core/animation/easing.ts';
import type { MotionScene } from '#core/animation/motion-scene.ts';
import { useChange, useClock } from '../motion/motion-clock.ts';
import { MotionLayer } from '../motion/motion-layer.tsx';
import { flare, pulses, tween } from '../motion/tracks.ts';
import styles from './card-lights.module.css';
import { fallingPillar } from './case-summary-scene.tsx';

/**
 * The card's tracks end here, after 300 of the 500 ms; those of the total use the full time.
 */
const cardInEnd = 0.6;

/**
 * Beam and pillar are brightest together: the pillar peaks after a third of its way, 0.6 / 3 =
 * 0.2, which is also the top of the beam.
 */
const salvageStep = {
  duration: 500,
  nodes: {
    overlay: { opacity: tween([0, cardInEnd], [0, 1], smooth) },
    pillar: fallingPillar(0, cardInEnd),
    beam: {
      opacity: flare([0, 0.2, cardInEnd], smooth),
      scaleX: tween([0, cardInEnd], [1, 0.14], smooth),
    },
    total: { scale: tween([0, 1], [1.2, 1], easeOut) },
    totalGlow: {
      opacity: flare([0, 0.4, 1], smooth),
      scale: [
        [0, 1, decelerate],
        [0.178, 1.2],
        [0.4836, 1],
      ],
    },
  },
} satisfies MotionScene;

export const salvageBarFill = { duration: 500, easing: cubic(0, 0, 0, 1.034) };

export const salvageBar = {
  duration: 200,
  nodes: { glow: { opacity: tween([0, 1], [0, 1], smooth) } },
} satisfies MotionScene;

/**
 * An even count of turns brings `pulses` back to its low value, where it began, so the motion can
 * repeat without a jump. Six turns make three pulses.
 */
const beats = [0.166114, 0.336044, 0.502157, 0.671922, 0.838284, 1];

export const salvageBarPulse = {
  duration: 2410,
  nodes: { glow: { opacity: pulses(0, 1, beats) }, picture: { scale: pulses(1, 1.1, beats) } },
} satisfies MotionScene;

const { nodes } = salvageStep;

/** Turns a card into its `overlay` under passing light, and back. */
export function CaseSalvageSelection(props: {
  selected: boolean;
  /**
   * Rendered for an unselected card too, where its opacity of 0 hides it.
   */
  overlay: ReactNode;
  children: ReactNode;
}) {
  const { selected, overlay, children } = props;
  // A card that is already selected when it appears starts at the end, with its overlay shown.
  const pick = useClock(salvageStep, selected ? 1 : 0);
  useChange(selected, () => {
    // Between 0.6 and 1 no track of the card changes, so going back from 1 would begin with a
    // pause. A pick undone midway, say at 0.3, goes back from 0.3.
    if (selected) pick.forward();
    else pick.reverse(Math.min(pick.value, cardInEnd), cardInEnd * pick.duration);
  });
  return (
    <>
      {children}
      <MotionLayer clock={pick} node={nodes.overlay} className={styles.layer}>
        {overlay}
      </MotionLayer>
      <MotionLayer clock={pick} node={nodes.beam} className={styles.beam} />
      <MotionLayer clock={pick} node={nodes.pillar} className={styles.beam} />
    </>
  );
}

/** Around a row that begins with the dust icon; it pops whenever the total changes. */
export function CaseSalvageTotalPop({ total, children }: { total: number; children: ReactNode }) {
  // Starts at the end, where the scale is 1 and the glow is gone, so the first total doesn't pop.
  // A later change starts from 0 even during a pop.
  const pop = useClock(salvageStep, 1);
  useChange(total, () => pop.forward({ from: 0 }));
  return (
    <div className={styles.total}>
      <MotionLayer clock={pop} node={nodes.totalGlow} className={styles.totalGlow} />
      <MotionLayer clock={pop} node={nodes.total}>
        {children}
      </MotionLayer>
    </div>
  );
}
