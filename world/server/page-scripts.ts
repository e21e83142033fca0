/*
 * Bundles four small entry sources in memory and hands them out under the paths that the page asks
 * for. The entry for the page is generated: it requires the `device.ts` and `client.ts` of the
 * features that have one, and passes both lists to `openWorld`.
 */
import { fileURLToPath } from 'node:url';
import { build, type Format } from 'esbuild';
import { featureFiles } from './feature-files.ts';

/** The world's scripts for the page, by the path under which they are served. */
export async function bundlePageScripts(): Promise<Map<string, string>> {
  const [page, backEnd, library, picture] = await Promise.all([
    bundle(`require('./main.ts').openWorld(${all('device')}, ${all('client')});`, 'iife'),
    bundle(`require('./back-end.ts')`, 'iife'),
    bundle(`export * from './client/libvelno.ts';`, 'esm'),
    bundle(`import './client/picture.worker.ts';`, 'iife'),
  ]);
  return new Map([
    ['/world/page.js', page],
    ['/world/back-end.js', backEnd],
    ['/world/libvelno.so', library],
    ['/world/picture.js', picture],
  ]);
}

/** The source of a list of every feature's side. */
const all = (side: string) =>
  `[${featureFiles(`${side}.ts`).map((file) => `require(${JSON.stringify(file)}).${side}`)}]`;

async function bundle(contents: string, format: Format): Promise<string> {
  // The source has no file of its own, so `resolveDir` is what its relative imports start from.
  // With `write: false` the result comes back as text, its source map inside.
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: fileURLToPath(new URL('../page', import.meta.url)) },
    bundle: true,
    write: false,
    format,
    target: 'es2022',
    sourcemap: 'inline',
  });
  return outputFiles.map((file) => file.text).join('');
}
