const arabic = /\p{Script=Arabic}/u;
const startsInArabic = /^\P{L}*\p{Script=Arabic}/u;
const isolated = /\u2068.*?\u2069/g;

/** Bare numbers keep their order anyway, and have to stay one with a sign beside them: 3/10, 5%. */
const isolate = (value: unknown) =>
  typeof value === 'string' && /[^\d.,:\u00A0]/.test(value) ? `\u2068${value}\u2069` : value;

/** A line runs as its first letter does, so an Arabic one that begins otherwise gets a mark. */
const marked = (text: string) =>
  text.replace(/^([#\- ]*)(.+)/gm, (line, bullet: string, words: string) =>
    arabic.test(words) && !startsInArabic.test(words.replace(isolated, ''))
      ? `${bullet}\u200F${words}`
      : line,
  );

/** Makes sentences run right to left, while what is inserted into them keeps its own order. */
export function rightToLeft<Messages extends object>(messages: Messages): Messages {
  const entries = Object.entries(messages).map(([key, message]) => [
    key,
    typeof message === 'string'
      ? marked(message)
      : (...values: unknown[]) => {
          const plain: string = message(...values);
          return arabic.test(plain) ? marked(message(...values.map(isolate))) : plain;
        },
  ]);
  return Object.fromEntries(entries);
}
