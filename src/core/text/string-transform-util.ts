/** A colour tag such as {FF0000}. */
export const colorPattern = /\{([0-9A-F]{6})\}/gi;

export const StringTransformUtil = {
  removeColors(text: string): string {
    return text.replaceAll(colorPattern, '');
  },
};
