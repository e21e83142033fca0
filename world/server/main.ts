import { startWorld } from './world.ts';

const world = await startWorld({ appDir: process.argv[2], port: Number(process.env.PORT || 4173) });
console.log(`${world.address}/`);
