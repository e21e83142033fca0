import { test } from 'vitest';
import { Monkey } from '../bench/monkey/monkey.ts';
import { openPlayer } from './open-player.ts';

test('random taps and calls find no crash, no dead end and no stuck client', async () => {
  await new Monkey(await openPlayer(Monkey.phoneFor(1)), 1).play(300);
});
