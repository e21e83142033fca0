/*
 * Checks the order in which waiting downloads get their slots, with a gate that holds the first
 * five until everything is queued.
 */
import { expect, test } from 'vitest';
import { ImageLoadQueue } from './image-load-queue.ts';

test('waiting downloads start by priority, the newest first; a joiner can only raise one', async () => {
  const queue = new ImageLoadQueue();
  const started: string[] = [];
  const gate = Promise.withResolvers<void>();
  const loads = (
    [
      ...[...'12345'].map((key) => [key, 'low'] as const),
      ['raised', 'low'],
      ['low', 'low'],
      ['old', 'normal'],
      ['high', 'high'],
      ['new', 'normal'],
      ['raised', 'normal'],
      ['old', 'normal'],
      ['high', 'low'],
    ] as const
  ).map(([key, priority]) =>
    queue.scheduleNetwork(key, priority, () => {
      started.push(key);
      return gate.promise;
    }),
  );
  expect(started).toHaveLength(5);
  gate.resolve();
  await Promise.all(loads);
  // The joiner lifts "raised" to normal after "new" was queued, so it goes ahead of it; the low
  // joiner leaves "high" first.
  expect(started.slice(5)).toEqual(['high', 'raised', 'new', 'old', 'low']);
});
