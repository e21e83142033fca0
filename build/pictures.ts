import { createHash, randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { extname, join, relative, sep } from 'node:path';
import sharp from 'sharp';
import type { Plugin } from 'vite';

const types: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
};
const named = /["'`(]\/?(assets\/[\w./-]+\.(?:webp|png|svg|jpg))["'`)]/g;

/**
 * Gives the application its pictures under their fixed names: `art/images/x.webp.svg` is rendered
 * to `assets/images/x.webp`, `art/svg/y.svg` is `assets/svg/y.svg` as it stands.
 */
export function pictures(): Plugin {
  let root = '';
  const sourceOf = (name: string) =>
    join(root, 'art', name.slice('assets/'.length) + (extname(name) === '.svg' ? '' : '.svg'));

  async function read(name: string): Promise<Uint8Array> {
    const svg = await readFile(sourceOf(name));
    return extname(name) === '.svg' ? svg : cached(svg, extname(name));
  }

  async function cached(svg: Buffer, type: string): Promise<Uint8Array> {
    const folder = join(root, 'node_modules/.cache/pictures');
    // Other settings or another renderer make another picture of the same source.
    const recipe = sharp.versions.sharp + render;
    const key = createHash('sha256').update(recipe).update(svg).digest('hex');
    const file = join(folder, key + type);
    if (existsSync(file)) return readFile(file);
    const picture = await render(svg, type);
    await mkdir(folder, { recursive: true });
    // Many may ask at once: a picture appears in the cache whole or not at all.
    const draft = `${file}.${randomUUID()}`;
    await writeFile(draft, picture);
    await rename(draft, file);
    return picture;
  }

  return {
    name: 'pictures',
    configResolved(config) {
      root = config.root;
    },
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        const [name = ''] = request.url?.slice(1).split('?') ?? [];
        const type = types[extname(name)];
        if (!type || !name.startsWith('assets/')) return next();
        if (!existsSync(sourceOf(name))) {
          response.statusCode = 404;
          return response.end();
        }
        try {
          const picture = await read(name);
          response.setHeader('Content-Type', type);
          response.end(picture);
        } catch (error) {
          next(error);
        }
      });
    },
    transform: {
      filter: { id: { include: /\/src\//, exclude: /node_modules/ }, code: /assets\// },
      handler(code, module) {
        if (this.environment.mode !== 'build') return;
        for (const [, name = ''] of code.matchAll(named)) {
          if (existsSync(sourceOf(name))) continue;
          const needed = relative(root, sourceOf(name));
          this.error(`${relative(root, module)} shows ${name}, but there is no ${needed}`);
        }
      },
    },
    async generateBundle() {
      const art = join(root, 'art');
      const files = await readdir(art, { recursive: true });
      const sources = files.filter((file) => file.endsWith('.svg'));
      await Promise.all(
        sources.map(async (file) => {
          const path = file
            .split(sep)
            .join('/')
            .replace(/(\.(?:webp|png|jpg))\.svg$/, '$1');
          const fileName = `assets/${path}`;
          this.emitFile({ type: 'asset', fileName, source: await read(fileName) });
        }),
      );
    },
  };
}

async function render(svg: Buffer, type: string): Promise<Buffer> {
  const picture = sharp(svg);
  if (type === '.png') return picture.png().toBuffer();
  if (type === '.jpg') return picture.jpeg({ quality: 85 }).toBuffer();
  // Full scenes have no transparent parts. Plates and icons do, and their colours must be exact.
  const { isOpaque } = await picture.stats();
  return picture
    .webp(isOpaque ? { quality: 78, smartSubsample: true, effort: 6 } : { lossless: true })
    .toBuffer();
}
