/**
 * Splits a reward line into its VG amount and the words around it, and picks the lines worth
 * showing.
 */
export interface VelnoDawnRewardText {
  /** Like "+35 VG". */
  readonly amountText?: string;
  readonly label: string;
}

/**
 * `\b` keeps longer words such as "VGA" from matching.
 */
const amountPattern = /([+-]?)\s*(\d+(?:[.,]\d+)?)\s*VG\b/i;

/** The offer's reward lines are free text, with an amount anywhere in them. */
export const VelnoDawnRewardText = {
  parse(line: string): VelnoDawnRewardText {
    const match = amountPattern.exec(line);
    if (!match) return { label: line.trim() };
    // "+35 VG - every day" leaves " - every day", and the last step strips the dash and spaces at
    // the ends.
    const label = line
      .replace(amountPattern, ' ')
      .replace(/\s+/g, ' ')
      .replace(/^[\s:;,.\-–—]+|[\s:;,.\-–—]+$/g, '');
    return { amountText: `${match[1]}${match[2]} VG`, label };
  },

  // Filtered before the cut, so that dropped lines don't use up the three places.
  parseVisible: (lines: readonly string[], excludedAmount: string): VelnoDawnRewardText[] =>
    lines
      .map(VelnoDawnRewardText.parse)
      .filter(({ amountText }) => amountText && amountText !== excludedAmount)
      .slice(0, 3),
};
