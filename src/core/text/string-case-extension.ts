export const StringCaseExtension = {
  toSentenceCase(text: string): string {
    return text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();
  },

  /** Cuts a price at its first point or, when it has none, at its first comma. */
  removeDecimalPart(text: string): string {
    const point = text.indexOf('.');
    const end = point === -1 ? text.indexOf(',') : point;
    return end === -1 ? text : text.slice(0, end);
  },
};
