/*
 * Collects matching pictures from both art folders, renders each into a square with its file name
 * below, and lays the squares out row by row on one coloured ground. Without a word nothing
 * matches, and the usage is printed instead.
 */
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { Art } from './art.ts';

// Puts the pictures whose paths hold one of the given words on one sheet, for looking at.
const { values, positionals: words } = parseArgs({
  allowPositionals: true,
  options: {
    out: { type: 'string', default: 'sheet.png' },
    size: { type: 'string', default: '256' },
    ground: { type: 'string', default: '#27407f' },
  },
});
const size = Number(values.size);
/**
 * Leaves 8 pixels on each side and above; below the picture come 20 for the caption and 4 spare.
 */
const cell = { width: size + 16, height: size + 32 };

const chosen = [];
for (const folder of ['art', 'world/art']) {
  const art = new Art(folder);
  for (const name of await art.names()) {
    // One matching word is enough, and the folder is part of the path, so "world/" picks all of
    // the second folder.
    if (words.some((word) => `${folder}/${name}`.includes(word))) chosen.push({ art, name });
  }
}
if (!chosen.length) {
  console.error(
    'No such picture. npm run sheet -- WORD... [--out PNG] [--size PX] [--ground #RGB]',
  );
  process.exit(1);
}

/**
 * At the default size a cell is 272 wide, so 7 fit into 2,000 pixels. Fewer pictures make a
 * narrower sheet, and huge ones still get one column.
 */
const columns = Math.min(chosen.length, Math.max(1, Math.floor(2000 / cell.width)));
const layers = await Promise.all(
  chosen.map(async ({ art, name }, index) => {
    const left = (index % columns) * cell.width + 8;
    const top = Math.floor(index / columns) * cell.height + 8;
    const picture = await sharp(await art.read(name))
      .resize(size, size, { fit: 'contain', background: '#0000' })
      .png()
      .toBuffer();
    const caption = `<svg width="${size}" height="20"><text x="50%" y="14" text-anchor="middle"
      font-family="sans-serif" font-size="12" fill="#fff">${name.split('/').at(-1)}</text></svg>`;
    return [
      { input: picture, left, top },
      { input: Buffer.from(caption), left, top: top + size },
    ];
  }),
);
const width = columns * cell.width;
const height = Math.ceil(chosen.length / columns) * cell.height;
await sharp({ create: { width, height, channels: 3, background: values.ground } })
  .composite(layers.flat())
  .toFile(values.out);
console.log(`${chosen.length} pictures on ${values.out}`);
