import { LiteralValue } from './literal-value.ts';
import type { StyledRun } from './text-runs.tsx';

/** Gives what it matches in a text a class; of a pattern with a group, only the group is shown. */
export interface StyledPattern {
  readonly pattern: RegExp;
  readonly className: string | undefined;
}

const withClass = (pattern: RegExp) => (className: string | undefined) => ({ pattern, className });

/** The patterns there are. None is ever made of a text from outside. */
export const StyledPattern = {
  /** *text* */
  stars: withClass(/\*([^*]*)\*/g),
  /** 'text' */
  quotes: withClass(/'([^']*)'/g),
  /** ~text~ */
  tildes: withClass(/~([^~]*)~/g),
  /** <accent>text</accent> */
  accent: withClass(/<accent>(.*?)<\/accent>/g),
  /** What `marked` has put between two characters that no keyboard has. */
  value: withClass(/\uE000(.*?)\uE001/g),

  /** Every occurrence of a phrase. */
  phrase(phrase: string, className: string | undefined): StyledPattern {
    // An empty phrase occurs nowhere.
    const source = phrase.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&') || '(?!)';
    return { pattern: new RegExp(source, 'g'), className };
  },
};

/** A value for a message, which `StyledPattern.value` finds wherever the language puts it. */
export const marked = (value: string | number) =>
  `\uE000${LiteralValue.protect(String(value))}\uE001`;

/**
 * Cuts a text into the pieces that the patterns match and those between them. Every pattern sees
 * the whole text; of matches that overlap, the one that starts first is kept.
 */
export function styledRuns(text: string, patterns: readonly StyledPattern[]): StyledRun[] {
  const matches = patterns
    .flatMap(({ pattern, className }) =>
      [...text.matchAll(pattern)].map((match) => ({
        start: match.index,
        end: match.index + match[0].length,
        text: match[1] ?? match[0],
        className,
      })),
    )
    .sort((a, b) => a.start - b.start);

  const runs: StyledRun[] = [];
  let end = 0;
  for (const match of matches) {
    if (match.start < end) continue;
    if (match.start > end) runs.push({ text: text.slice(end, match.start) });
    runs.push({ text: match.text, className: match.className });
    end = match.end;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs.map((run) => ({ ...run, text: LiteralValue.restore(run.text) }));
}
