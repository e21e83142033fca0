/*
 * Searches the raw text of style sheets and scripts for colour, gradient and text tokens, and
 * fails with the path and name of those that no source defines.
 */
import { expect, test } from 'vitest';

const sources = import.meta.glob<string>('/src/**/*.{css,ts,tsx}', {
  eager: true,
  import: 'default',
  query: '?raw',
});

test('every token that is read exists', () => {
  const all = Object.values(sources).join('\n');
  // A name counts as defined where a colon follows it directly.
  const defined = new Set(all.match(/--[\w-]+(?=:)/g));
  const missing = Object.entries(sources).flatMap(([path, source]) =>
    [...source.matchAll(/--(?:color|gradient|text)-[\w-]+/g)]
      // A name that the code completes needs a family of that beginning.
      .filter(([token]) =>
        token.endsWith('-') ? !all.includes(`\n  ${token}`) : !defined.has(token),
      )
      .map(([token]) => `${path} reads ${token}`),
  );
  expect(missing).toEqual([]);
});
