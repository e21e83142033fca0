function inSecondsCeil(duration: number): number {
  // Adding 0 makes 0 of the -0 that rounding up a small negative number gives.
  return Math.ceil(duration / 1000) + 0;
}

/** Durations are in milliseconds. */
export const DurationExtension = {
  inSecondsCeil,

  ceilToSecond(duration: number): number {
    return inSecondsCeil(duration) * 1000;
  },
};
