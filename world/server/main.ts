import type { AddressInfo } from 'node:net';
import { fileURLToPath } from 'node:url';
import { createWorld } from './world.ts';

const appDir = fileURLToPath(new URL('../../dist/app', import.meta.url));

const server = createWorld({ appDir });
server.listen(Number(process.env.PORT || 4173), '127.0.0.1', () => {
  const { port } = server.address() as AddressInfo;
  console.log(`http://127.0.0.1:${port}/`);
});
