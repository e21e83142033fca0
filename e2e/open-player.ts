import { onTestFinished } from 'vitest';
import { Player, type PlayerOptions } from './player.ts';

/** A player for the running test, which fails if the application did unexpectedly. */
export async function openPlayer(options?: PlayerOptions): Promise<Player> {
  const player = await Player.open(options);
  onTestFinished(() => player.close());
  return player;
}
