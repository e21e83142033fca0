export const DistanceFormatter = {
  /** 999m, 1km or 1.9km: kilometres are cut, not rounded, to one decimal. */
  formatMeters(meters: number): string {
    return meters < 1000 ? `${meters}m` : `${Math.floor(meters / 100) / 10}km`;
  },
};
