import type { PointerEvent } from 'react';
import { cubic } from '#core/animation/easing.ts';
import { type MotionTrack, valueAt } from '#core/animation/motion-scene.ts';
import type { HapticMode } from '#core/haptic/haptic-mode.ts';
import { useHaptic } from '#core/haptic/use-haptic.ts';
import { BaseButton, type BaseButtonProps } from './base-button.tsx';

export interface PressMotion {
  /** In milliseconds. */
  duration: number;
  scale: MotionTrack;
}

const inOut = cubic(0.5, 0, 0.5, 1);

/** That of the button which opens the phone. */
const openPress: PressMotion = {
  duration: 418,
  scale: [
    [0, 1, inOut],
    [0.23937, 0.8, inOut],
    [0.478442, 1],
  ],
};

const steps = 50;

/** A button that dips and pulses as soon as a finger is on it, whether or not a tap comes of it. */
export function MenuMotionPress(
  props: BaseButtonProps & { motion?: PressMotion; haptic?: HapticMode },
) {
  const { motion = openPress, haptic, ...button } = props;
  const vibrate = useHaptic();
  const press = ({ currentTarget }: PointerEvent<HTMLElement>) => {
    vibrate(haptic);
    const scale = Array.from({ length: steps + 1 }, (_, step) =>
      valueAt(motion.scale, step / steps),
    );
    currentTarget.animate({ scale }, motion.duration);
  };
  return <BaseButton {...button} onPointerDown={press} />;
}
