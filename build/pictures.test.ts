/*
 * Builds tiny applications in temporary folders with the real Vite and the `pictures` plugin, then
 * looks at the error or at the files in `dist`. `project` writes the sources and hands back
 * `write` and `run`, so that a test can change a file before it builds, or between two builds.
 */
import { mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { build } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { pictures } from './pictures.ts';

/**
 * The text of a module whose default export is an empty SVG of this size, by which a test can
 * recognise it in the output.
 */
const square = (size: number) =>
  `export default '<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}"/>';`;

/** An application that shows one picture, and has a family of one card. */
async function project(shown: string) {
  const root = await mkdtemp(join(tmpdir(), 'pictures-'));
  onTestFinished(() => rm(root, { recursive: true }));
  async function write(file: string, text: string) {
    await mkdir(dirname(join(root, file)), { recursive: true });
    await writeFile(join(root, file), text);
  }
  await write('index.html', '<script type="module" src="/src/main.ts"></script>');
  await write('src/main.ts', `document.title = \`assets/${shown}\`;`);
  await write('art/parts/square.ts', square(4));
  await write(
    'art/cards/cards.ts',
    `import square from '../parts/square.ts'; export default { 'ace.webp': square };`,
  );
  // Without a config file only this plugin is at work, and builds that are meant to fail don't
  // fill the log.
  const run = () => build({ root, configFile: false, logLevel: 'silent', plugins: [pictures()] });
  return { root, write, run };
}

/**
 * Writes a template's hole as text, so that it is the built source that holds `${name}`, not this
 * test's own string.
 */
const hole = (code: string) => `\${${code}}`;

// In the last row the ace is drawn and the king is not, so the choice between them is reported by
// the king alone.
test.each([
  ['moon.webp', 'moon.webp'],
  [`dice/${hole('name')}.webp`, `dice/${hole('name')}.webp`],
  [`cards/${hole(`name ? 'ace' : 'king'`)}.webp`, 'cards/king.webp'],
])('%s, which nobody has drawn, stops the build', async (shown, missing) => {
  const { run } = await project(shown);
  await expect(run()).rejects.toThrow(`src/main.ts shows assets/${missing}`);
});

test('a picture that is drawn twice stops the build', async () => {
  const { write, run } = await project('cards/ace.webp');
  await write('art/cards/ace.webp.svg', '<svg/>');
  await expect(run()).rejects.toThrow('cards/ace.webp is drawn twice');
});

test('a family is rendered, and anew when one of its parts has changed', async () => {
  const { root, write, run } = await project(`cards/${hole('name')}.webp`);
  // Only the imported part changes, not the family's own module; a stale result would still be 4
  // wide in the second round.
  for (const width of [4, 6]) {
    await write('art/parts/square.ts', square(width));
    await run();
    const ace = await readFile(join(root, 'dist/assets/cards/ace.webp'));
    expect(await sharp(ace).metadata()).toMatchObject({ format: 'webp', width });
  }
});

test('a phone gets the end of a scene that its screen shows', async () => {
  const { root, write, run } = await project('cards/ace.webp');
  // Only the lowest 20 of 1920 units are painted. The phone's 1600×800 show 2560×1280 of them,
  // from 640 down, so the last value is 255 only if the lower end was kept.
  const rim = '<path d="M0 1900h2560v20H0z" fill="#fff"/>';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="2560" height="1920">${rim}</svg>`;
  await write('art/casino_dice_bg.webp.svg', svg);
  await run();
  const scene = sharp(await readFile(join(root, 'dist/assets/casino_dice_bg.1600.webp')));
  const { data, info } = await scene.raw().toBuffer({ resolveWithObject: true });
  expect([info.width, info.height, data.at(-1)]).toEqual([1600, 800, 255]);
});
