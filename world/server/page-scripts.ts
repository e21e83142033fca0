import { fileURLToPath } from 'node:url';
import { build, type Format } from 'esbuild';

/** The world's scripts for the page, by the path under which they are served. */
export async function bundlePageScripts(): Promise<Map<string, string>> {
  const [page, library] = await Promise.all([
    bundle('../page/main.ts', 'iife'),
    bundle('../page/client/libvelno.ts', 'esm'),
  ]);
  return new Map([
    ['/world/page.js', page],
    ['/world/libvelno.so', library],
  ]);
}

async function bundle(source: string, format: Format): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [fileURLToPath(new URL(source, import.meta.url))],
    bundle: true,
    write: false,
    format,
    target: 'es2022',
    sourcemap: 'inline',
  });
  return outputFiles.map((file) => file.text).join('');
}
