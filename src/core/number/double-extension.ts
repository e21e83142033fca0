/**
 * Formats numbers the American way, with one formatter for all calls.
 */
const format = new Intl.NumberFormat('en-US', { maximumFractionDigits: 2 });

export const DoubleExtension = {
  /** 1,234.5 */
  separated(value: number): string {
    return format.format(value);
  },
};
