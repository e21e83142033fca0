const offset = 0xe100;

/**
 * Keeps a value, such as a player's name, from being read as markup. `protect` it before it is put
 * into a text with marks; `StyledText` shows it as it was.
 */
export const LiteralValue = {
  protect(value: string): string {
    return value
      .replace(/[\uE000\uE001]/g, '')
      .replace(/[*'~<>]/g, (mark) => String.fromCharCode(mark.charCodeAt(0) + offset));
  },

  restore(text: string): string {
    return text.replace(/[\uE100-\uE17F]/g, (standIn) =>
      String.fromCharCode(standIn.charCodeAt(0) - offset),
    );
  },
};
