import { createHash, randomUUID } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, extname, join, posix, resolve, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import { compileFunction } from 'node:vm';
import { build } from 'esbuild';
import sharp from 'sharp';

/** The media type of each kind of picture, by its extension. */
export const pictureTypes: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
};

const cache = fileURLToPath(new URL('../node_modules/.cache/pictures', import.meta.url));
const encoding = {
  jpeg: { quality: 85 },
  // Full scenes have no transparent parts. Plates and icons do, and their colours must be exact.
  scene: { quality: 78, smartSubsample: true, effort: 4 },
  cutOut: { lossless: true, effort: 1 },
};

/**
 * A folder of drawings, read as the pictures that they give: `x.webp.svg` is rendered to `x.webp`,
 * `y.svg` stands as it is, and a TypeScript file outside `parts/` is a family, whose default export
 * maps names (from its own folder on) to SVG texts.
 */
export class Art {
  readonly #folder: string;
  #drawings?: Promise<Map<string, string>>;

  /** `kin` gives the further drawings that are made of one. */
  constructor(
    folder: string,
    private readonly kin: (name: string, svg: string) => [name: string, svg: string][] = () => [],
  ) {
    this.#folder = resolve(folder);
  }

  async names(): Promise<string[]> {
    return [...(await this.#all()).keys()].sort();
  }

  async read(name: string): Promise<Buffer | undefined> {
    const svg = (await this.#all()).get(name);
    if (svg === undefined) return undefined;
    if (extname(name) === '.svg') return Buffer.from(svg);
    return cached(svg, extname(name)).catch((cause) => {
      throw new Error(`${name} can't be rendered: ${cause}`, { cause });
    });
  }

  /** The folder has changed: it is read anew when it is next needed. */
  refresh(): void {
    this.#drawings = undefined;
  }

  #all() {
    this.#drawings ??= drawingsIn(this.#folder).then(
      (drawings) => new Map([...drawings].flatMap((drawing) => [drawing, ...this.kin(...drawing)])),
    );
    return this.#drawings;
  }
}

async function drawingsIn(folder: string): Promise<Map<string, string>> {
  const files = existsSync(folder) ? await readdir(folder, { recursive: true }) : [];
  const drawings = new Map<string, string>();
  await Promise.all(
    files.map(async (file) => {
      for (const [name, svg] of await drawingsOf(folder, file.split(sep).join('/'))) {
        if (!pictureTypes[extname(name)]) throw new Error(`${file}: ${name} is no picture's name`);
        if (drawings.has(name)) throw new Error(`${file}: ${name} is drawn twice`);
        drawings.set(name, svg);
      }
    }),
  );
  return drawings;
}

async function drawingsOf(folder: string, file: string): Promise<[name: string, svg: string][]> {
  if (/(^|\/)parts\//.test(file)) return [];
  if (file.endsWith('.svg')) {
    const name = file.replace(/(\.(?:webp|png|jpg))\.svg$/, '$1');
    return [[name, await readFile(join(folder, file), 'utf8')]];
  }
  if (!file.endsWith('.ts')) return [];
  const members = Object.entries(await family(join(folder, file)));
  return members.map(([name, svg]) => [posix.join(posix.dirname(file), name), svg]);
}

/** Bundled, not imported: Node runs no TypeScript, and would keep a part that has changed. */
async function family(file: string): Promise<Record<string, string>> {
  const { outputFiles } = await build({
    entryPoints: [file],
    bundle: true,
    packages: 'external',
    platform: 'node',
    write: false,
    logLevel: 'silent',
  });
  const module: { exports: { default?: Record<string, string> } } = { exports: {} };
  const run = compileFunction(outputFiles[0]?.text ?? '', ['module', 'require', '__dirname'], {
    filename: file,
  });
  run(module, createRequire(import.meta.url), dirname(file));
  if (!module.exports.default) throw new Error(`${file} exports no pictures: is it one of parts/?`);
  return module.exports.default;
}

async function cached(svg: string, type: string): Promise<Buffer> {
  // Other settings or another renderer make another picture of the same source.
  const recipe = JSON.stringify([sharp.versions.sharp, encoding]);
  const file = join(cache, createHash('sha256').update(recipe).update(svg).digest('hex') + type);
  if (existsSync(file)) return readFile(file);
  const picture = await render(svg, type);
  await mkdir(cache, { recursive: true });
  // Many may ask at once: a picture appears in the cache whole or not at all.
  const draft = `${file}.${randomUUID()}`;
  await writeFile(draft, picture);
  await rename(draft, file);
  return picture;
}

async function render(svg: string, type: string): Promise<Buffer> {
  const drawing = sharp(Buffer.from(svg));
  if (type === '.png') return drawing.png().toBuffer();
  if (type === '.jpg') return drawing.jpeg(encoding.jpeg).toBuffer();
  const { data, info } = await drawing.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  let alpha = 3;
  while (data[alpha] === 255) alpha += 4;
  return sharp(data, { raw: { width: info.width, height: info.height, channels: 4 } })
    .webp(alpha >= data.length ? encoding.scene : encoding.cutOut)
    .toBuffer();
}
