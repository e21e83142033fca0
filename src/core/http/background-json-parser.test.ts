/*
 * Runs the parser with real workers, to see that values and errors both come back from them as
 * settled promises.
 */
import { expect, test } from 'vitest';
import { parseListInBackground, parseMapInBackground } from './background-json-parser.ts';

const startWorker = () =>
  new Worker(new URL('./test-fixtures/level.worker.ts', import.meta.url), { type: 'module' });
/**
 * This script throws while it loads, so the failure comes through `onerror` and not as an answer.
 */
const startBrokenWorker = () => new Worker('data:text/javascript,throw new Error("broken")');

test('an answer is decoded and read in the worker', async () => {
  // The fixture's reader multiplies the level by ten; for a list it does so element by element.
  expect(await parseMapInBackground('{"level":2}', startWorker)).toBe(20);
  expect(await parseListInBackground('[{"level":1},{"level":3}]', startWorker)).toEqual([10, 30]);
});

// The refusals come from different places: the shape of the whole text or of one element, the
// reader itself, the JSON decoder, and last a worker that never gets to answer.
test.each([
  [parseMapInBackground, '[]', 'Expected a JSON object response, got array.'],
  [parseMapInBackground, 'null', 'Expected a JSON object response, got null.'],
  [parseListInBackground, '{}', 'Expected a JSON array response, got object.'],
  [
    parseListInBackground,
    '[{"level":1},3]',
    'Expected a JSON object at array index 1, got number.',
  ],
  [parseMapInBackground, '{"level":"x"}', 'level is no number'],
  [parseMapInBackground, '{', 'JSON'],
  [parseMapInBackground, '{}', 'broken', startBrokenWorker],
])('%o refuses %s', async (parse, text, message, start = startWorker) => {
  await expect(parse(text, start)).rejects.toThrow(message);
});
