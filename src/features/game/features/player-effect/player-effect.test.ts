/*
 * Checks how descriptions are cut at their highlight markers, and which calls from the client or
 * the countdown may end an effect.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { parseDescription } from './domain/player-effect.ts';
import { PlayerEffectCubit } from './presentation/player-effect-cubit.ts';

test.each([
  ['A {highlight}B{/highlight} C', 'A [B] C'],
  ['{highlight}A{/highlight}{highlight}B{/highlight}', '[A][B]'],
  ['{highlight}A{highlight}B', 'AB'],
  ['A{/highlight}B{highlight}', 'AB'],
  ['{highlight}A{/highlight}{highlight}B', 'AB'],
])('%s reads %s', (text, expected) => {
  // Brackets mark the highlighted parts, so one string shows both the text and the cuts.
  const parts = parseDescription(text).map((it) => (it.highlighted ? `[${it.text}]` : it.text));
  expect(parts.join('')).toBe(expected);
});

test('an effect outlives invalid requests and an early expiry, not one that is over', async () => {
  const app = await startApp();
  const cubit = getIt.get(PlayerEffectCubit);
  const now = Math.floor(Date.now() / 1000);
  await app.call('playerEffect:set', 10, 'Hunger', '', now + 600);
  cubit.toggleDetails();
  // 24 is one past the last icon id, and the -1 below fails the time check; neither may touch the
  // effect or close its card.
  await app.call('playerEffect:set', 24, 'Unknown', '', now + 600);
  await app.call('playerEffect:set', 0, 'Never', '', -1);
  // The deadline is still ten minutes off, so this expiry must change nothing.
  if (cubit.state.effect) cubit.expire(cubit.state.effect);
  expect(cubit.state).toMatchObject({
    effect: { title: 'Hunger', tone: 'red' },
    detailsVisible: true,
  });
  await app.call('playerEffect:set', 0, 'Over', '', now - 1);
  // toEqual skips keys that hold undefined, so an effect key without a value still matches.
  expect(cubit.state).toEqual({ detailsVisible: false });
});
