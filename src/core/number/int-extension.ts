const format = new Intl.NumberFormat('ru-RU', { maximumFractionDigits: 0 });

export const IntExtension = {
  /** 1 234 567, with no-break spaces */
  separated(value: number): string {
    // Adding 0 keeps a -0 from being written as such.
    return format.format(value + 0);
  },

  /** For money that nobody has told yet, too: a 0 would be untrue. */
  separatedOrUnknown(value: number | undefined): string {
    return value === undefined ? '…' : IntExtension.separated(value);
  },
};
