const tolerance = 2000;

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
    const end = now().getTime() + remainingSeconds * 1000;
    return previousEnd && Math.abs(previousEnd.getTime() - end) <= tolerance
      ? previousEnd
      : new Date(end);
  },
};
