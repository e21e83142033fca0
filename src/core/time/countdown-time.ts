const tolerance = 2000;
/** A date can't be further from 1970 than this. */
const latest = 8.64e15;

export const CountdownTime = {
  /**
   * The instant at which a countdown ends. Keeps the previous one while the two differ by no more
   * than the tolerance, so that a countdown fed with whole seconds does not jitter.
   */
  fromRemaining(
    remainingSeconds: number,
    previousEnd?: Date,
    { now = () => new Date() }: { now?: () => Date } = {},
  ): Date {
    const end = Math.min(Math.max(now().getTime() + remainingSeconds * 1000, -latest), latest);
    return previousEnd && Math.abs(previousEnd.getTime() - end) <= tolerance
      ? previousEnd
      : new Date(end);
  },
};
