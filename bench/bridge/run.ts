/*
 * Serves the bridge benchmark page with Vite, opens it in Chromium and runs its `measure` there.
 * Each route's speed is then divided by that of the bare port, sent on as a figure and printed
 * with its delays.
 */
import { chromium } from 'playwright';
import { createServer } from 'vite';
import { executablePath } from '../../build/chromium.ts';
import { figure } from '../figure.ts';

/** `npx tsx bench/bridge/run.ts`: the bridge against a bare port that carries the same texts. */
const server = await createServer({ server: { port: 0, host: '127.0.0.1' }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({
  executablePath,
});
const page = await browser.newPage();
await page.goto(`${server.resolvedUrls?.local[0]}bench/bridge/index.html`);
// The page's module sets `measure` only once it and its imports have run, so calling it earlier
// could fail.
await page.waitForFunction(() => 'measure' in window);
const results = await page.evaluate(() => window.measure());

const bare = results['bare port'];
for (const [name, { callsPerSecond, p99DelayMs, longestTaskMs }] of Object.entries(results)) {
  const ratio = callsPerSecond / (bare?.callsPerSecond ?? 1);
  // The bare port is the yardstick, so its own ratio of 1 is printed but not reported.
  if (name !== 'bare port') figure(`${name}: calls a second / bare port`, ratio);
  console.log(
    `${name.padEnd(10)} ${Math.round(callsPerSecond)} calls/s (${ratio.toFixed(2)} of the bare port), ` +
      `99 % within ${p99DelayMs.toFixed(1)} ms, longest task ${longestTaskMs.toFixed(1)} ms`,
  );
}
await browser.close();
await server.close();
