import { Player } from '../../e2e/player.ts';
import { Monkey } from './monkey.ts';

// `npx tsx bench/monkey/run.ts [steps] [seed]`: a failure names the seed that repeats its moves.
const steps = Number(process.argv[2] ?? 20_000);
const seed = Number(process.argv[3] ?? Date.now() % 1_000_000);

console.log(`seed ${seed}`);
const player = await Player.open(Monkey.phone);
try {
  await new Monkey(player, seed).play(steps);
  console.log(`${steps} steps without a failure`);
} catch (error) {
  await player.screenshot('dist/monkey.png');
  console.error(error);
  process.exitCode = 1;
} finally {
  await player.close();
}
