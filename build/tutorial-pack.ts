/*
 * Packs a folder into a compressed tar and describes it in a small JSON manifest with version and
 * size. A build emits both files; the development server makes them at the first request and
 * answers from memory.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { compress, init } from '@bokuweb/zstd-wasm';
import { packTar } from 'modern-tar';
import type { Plugin } from 'vite';

const sources = fileURLToPath(new URL('./tutorial-pack', import.meta.url));
const base = 'assets/game_cache/hard_tutorial';

/** The version is the content's digest: a changed source is installed anew by itself. */
async function makeAssets(): Promise<Map<string, string | Uint8Array>> {
  // Sorted names and a fixed time below make the tar depend on names and contents alone. Otherwise
  // the digest, and with it the version, could differ between machines for the same files.
  const entries = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((name) => statSync(join(sources, name)).isFile())
    .sort()
    .map((name) => {
      const body = readFileSync(join(sources, name));
      return { header: { name, size: body.length, mtime: new Date(0) }, body };
    });
  const tar = await packTar(entries);
  // The WebAssembly module has to be loaded before `compress` is called.
  await init();
  const manifest = {
    version: createHash('sha256').update(tar).digest('hex').slice(0, 12),
    unpacked_bytes: entries.reduce((sum, { body }) => sum + body.length, 0),
    source_branch: 'main',
  };
  return new Map<string, string | Uint8Array>([
    [`${base}.json`, JSON.stringify(manifest)],
    [`${base}.tar.zst`, compress(tar, 10)],
  ]);
}

/** Packs the hard tutorial's game cache, the folder beside this file, into the application's assets. */
export function tutorialPack(): Plugin {
  return {
    name: 'tutorial-pack',
    configureServer(server) {
      let assets: ReturnType<typeof makeAssets> | undefined;
      server.middlewares.use(({ url = '' }, response, next) => {
        if (!url.startsWith(`/${base}`)) return next();
        // The promise is kept, so requests that come together share one packing, and later changes
        // to the folder show only after a restart of the server.
        assets ??= makeAssets();
        assets.then((made) => response.end(made.get(url.slice(1))), next);
      });
    },
    async generateBundle() {
      for (const [fileName, source] of await makeAssets()) {
        this.emitFile({ type: 'asset', fileName, source });
      }
    },
  };
}
