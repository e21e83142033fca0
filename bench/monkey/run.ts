import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { Monkey } from './monkey.ts';

// `npx tsx bench/monkey/run.ts [steps] [seed]`: four monkeys share the steps. A failure names the
// seed that repeats its moves; with a seed given, that one monkey plays.
const [steps = 20_000, given] = process.argv.slice(2).map(Number);
const seeds = given ? [given] : [0, 1, 2, 3].map((index) => (Date.now() % 1_000_000) + index);

const players: Player[] = [];
for (const seed of seeds) players.push(await Player.open(Monkey.phoneFor(seed)));
await Promise.all(
  players.map(async (player, index) => {
    const seed = seeds[index] ?? 0;
    try {
      await new Monkey(player, seed).play(steps / seeds.length);
      figure(`seed ${seed}: steps without a failure`, steps / seeds.length);
      console.log(`seed ${seed}: ${steps / seeds.length} steps without a failure`);
    } catch (error) {
      await player.screenshot(`dist/monkey-${seed}.png`);
      console.error(error);
      process.exitCode = 1;
    } finally {
      await player.close();
    }
  }),
);
