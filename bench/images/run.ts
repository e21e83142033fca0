import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { loadavg, tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import react from '@vitejs/plugin-react';
import { chromium } from 'playwright';
import sharp from 'sharp';
import { build } from 'vite';
import { films, frameOf } from '../../art/parts/films.ts';
import { executablePath } from '../../build/chromium.ts';
import { contentTypes } from '../../world/server/static-files.ts';
import { figure } from '../figure.ts';

/** `npx tsx bench/images/run.ts`: a grid of network pictures against plain `<img>` elements. */
const count = 300;
const scratch = mkdtempSync(join(tmpdir(), 'bench-images-'));
const mebibytes = (bytes: number) => (bytes / 2 ** 20).toFixed(1);

await build({
  configFile: false,
  publicDir: false,
  logLevel: 'error',
  plugins: [react()],
  build: { outDir: join(scratch, 'app'), rolldownOptions: { input: 'bench/images/index.html' } },
});

const drawings = await Promise.all(
  Object.values(films).map((film) =>
    sharp(Buffer.from(frameOf(film, 3)))
      .resize(2000, 1500)
      .jpeg({ quality: 75 })
      .toBuffer(),
  ),
);
// A tail of its own keeps any cache from taking two for one.
const pictures = Array.from({ length: count }, (_, index) =>
  Buffer.concat([drawings[index % drawings.length] ?? Buffer.alloc(0), Buffer.from(`${index}`)]),
);

let bodies = 0;
const server = createServer(({ url = '' }, response) => {
  const picture = pictures[Number(/^\/picture\/(\d+)$/.exec(url)?.[1])];
  if (picture) {
    bodies++;
    response.setHeader('etag', `"${url}"`).setHeader('cache-control', 'max-age=86400').end(picture);
  } else if (url === '/favicon.ico') {
    response.end();
  } else {
    response.setHeader('content-type', contentTypes[extname(url)] ?? '');
    response.end(readFileSync(join(scratch, 'app', url)));
  }
});
await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
const urls = pictures.map((_, index) => `${address}/picture/${index}`);

/** One start of the browser, on the disk that its earlier start has left. */
async function run(isPlain: boolean) {
  const browser = await chromium.launchPersistentContext(join(scratch, `profile-${isPlain}`), {
    executablePath,
    viewport: { width: 915, height: 412 },
    deviceScaleFactor: 2.625,
  });
  try {
    const page = await browser.newPage();
    page.on('console', (message) => console.log(message.text()));
    await page.goto(`${address}/bench/images/index.html`);
    bodies = 0;
    const result = await page.evaluate(([urls, isPlain]) => window.scrollGrid(urls, isPlain), [
      urls,
      isPlain,
    ] as [string[], boolean]);
    return { ...result, bodies };
  } finally {
    await browser.close();
  }
}

try {
  const total = pictures.reduce((sum, { length }) => sum + length, 0);
  console.log(`${count} pictures, ${mebibytes(total)} MiB; load average ${loadavg()[0]}`);
  for (const name of ['cold', 'restarted']) {
    const [plain, ours] = [await run(true), await run(false)];
    const against = (key: 'firstScreenMs' | 'wholeGridMs') =>
      `${Math.round(ours[key])} ms (${(ours[key] / plain[key]).toFixed(2)} of plain)`;
    figure(
      `${name}: first screen / plain pictures`,
      ours.firstScreenMs / plain.firstScreenMs,
      name === 'cold' ? undefined : { atMost: 1 },
    );
    figure(`${name}: decoded / budget`, ours.decodedBytes / ours.budgetBytes, { atMost: 1 });
    figure(`${name}: longest task above 50 ms, ms`, ours.longestTaskMs, { atMost: 50 });
    console.log(
      `${name.padEnd(10)} first screen ${against('firstScreenMs')}, whole grid ${against('wholeGridMs')}, ` +
        `${ours.bodies} bodies, ${mebibytes(ours.decodedBytes)} of ${mebibytes(ours.budgetBytes)} MiB decoded, ` +
        `longest task above 50 ms: ${ours.longestTaskMs || 'none'} (plain: ${plain.longestTaskMs || 'none'})`,
    );
  }
} finally {
  server.close();
  rmSync(scratch, { recursive: true });
}
