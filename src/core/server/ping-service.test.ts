/*
 * Blocks the page with eight synchronous requests while a ping is under way, and expects a latency
 * below the whole time that passed until its result was read.
 */
import { expect, test } from 'vitest';
import { PingService } from './ping-service.ts';

test('a page that is busy when the answer comes makes no server look slow', async () => {
  const address = `${location.origin}/favicon.ico`;
  await fetch(address);
  const ping = new PingService().getHttpLatency(address);
  const start = performance.now();
  for (let request = 0; request < 8; request++) {
    const blocking = new XMLHttpRequest();
    blocking.open('GET', address, false);
    blocking.send();
  }
  expect(await ping).toBeLessThan(performance.now() - start);
});
