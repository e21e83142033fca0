import { startWorld } from './world.ts';

// Who plays by hand gets a game that is worth a progress bar.
process.env.WORLD_GAME_MB ??= '30';

const world = await startWorld({ appDir: process.argv[2], port: Number(process.env.PORT ?? 0) });
console.log(`${world.address}/`);
