/*
 * The same number, 1, goes to the phone's options and to the monkey that plays.
 */
import { test } from 'vitest';
import { Monkey } from '../bench/monkey/monkey.ts';
import { openPlayer } from './open-player.ts';

test('random taps, calls and purchases on a bad line find no crash, no dead end and nothing paid twice', async () => {
  await new Monkey(await openPlayer(Monkey.phoneFor(1)), 1).play(200);
});
