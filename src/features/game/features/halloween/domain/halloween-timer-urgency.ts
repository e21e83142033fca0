/**
 * Grades remaining milliseconds; exactly one day or three days still counts as medium.
 */
const day = 86_400_000;

export type HalloweenTimerUrgency = 'low' | 'medium' | 'high';

export const HalloweenTimerUrgency = {
  forRemaining: (remaining: number): HalloweenTimerUrgency =>
    remaining < day ? 'high' : remaining > 3 * day ? 'low' : 'medium',
};
