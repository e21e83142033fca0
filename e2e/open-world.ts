/*
 * Starts a world's server and a Chromium beside it, and gives one close for both.
 */
import type { AddressInfo } from 'node:net';
import { chromium } from 'playwright';
import { createWorld } from '../world/server/world.ts';

/** A world that serves an application, and a browser to look at it. */
export async function openWorld(appDir: string) {
  const server = createWorld({ appDir });
  // Port 0 lets the system pick a free one, so the address can be read only after listening has
  // begun.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
  });
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    browser,
    async close() {
      await browser.close();
      server.closeAllConnections();
      server.close();
    },
  };
}
