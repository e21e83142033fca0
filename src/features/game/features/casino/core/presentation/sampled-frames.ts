/**
 * A motion as key frames, one for each frame of the screen. The compositor plays them, so that
 * neither a component nor a script runs while it moves.
 */
export function sampledFrames(duration: number, frameAt: (time: number) => Keyframe): Keyframe[] {
  const steps = Math.ceil(duration / 16);
  return Array.from({ length: steps + 1 }, (_, step) => ({
    ...frameAt(step / steps),
    offset: step / steps,
  }));
}

/** The remainder that is never negative. */
export const modulo = (value: number, period: number) => ((value % period) + period) % period;
