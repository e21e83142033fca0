/**
 * Paths of the currency icons, kept here so that counters, notices and dialogs show the same ones.
 */
export const chipPicture = 'assets/images/casino/casino_chip.webp';
export const realsPicture = 'assets/images/reals_currency.webp';
