/** Where the limits contradict each other, the lower one holds. */
export const clampBet = (bet: number, min: number, max: number) =>
  Math.max(Math.min(bet, max), min);
