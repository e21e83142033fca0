export interface PlaceholderPart {
  text: string;
  /** Which of the values this part is; absent for the words around them. */
  placeholderIndex?: number;
}

const firstMark = 0xe000;

export const PlaceholderSentence = {
  /**
   * Cuts a sentence of the message catalogue around its values, so that each can have a style of
   * its own. The sentence is built with private-use characters in place of the values, which may
   * themselves hold any text. A value that the sentence leaves out comes at its end.
   */
  split(build: (texts: string[]) => string, values: readonly string[]): PlaceholderPart[] {
    const parts: PlaceholderPart[] = [];
    const unused = new Map(values.entries());
    let words = '';
    const endWords = () => {
      if (words) parts.push({ text: words });
      words = '';
    };
    for (const character of build(values.map((_, i) => String.fromCharCode(firstMark + i)))) {
      const placeholderIndex = character.charCodeAt(0) - firstMark;
      const text = values[placeholderIndex];
      if (text === undefined) {
        words += character;
        continue;
      }
      endWords();
      parts.push({ text, placeholderIndex });
      unused.delete(placeholderIndex);
    }
    endWords();
    for (const [placeholderIndex, text] of unused) {
      parts.push({ text: ' ' }, { text, placeholderIndex });
    }
    return parts;
  },
};
