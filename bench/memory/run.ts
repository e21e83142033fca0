import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { Player } from '../../e2e/player.ts';
import { figure } from '../figure.ts';
import { harmlessScenes, screens } from '../monkey/monkey.ts';

/**
 * `npx tsx bench/memory/run.ts [folder]`: opens every screen and scene on a phone's screen, and
 * counts the renderer's own memory and the pictures that each screen shows. With the folder of
 * another build, that one plays the same first.
 */
const otherBuild = process.argv[2];
const pixelRatio = 2.625;
const size = { width: 915, height: 412 };
/** A player's pace: the browser forgets pictures that nobody has seen for five minutes. */
const stayMs = 6000;

/** The dots of all raster pictures that the page shows, for each dot of the screen. */
const shownPictures = `(async () => {
  const urls = new Set();
  for (const element of document.querySelectorAll('body *')) {
    if (!element.checkVisibility()) continue;
    if (element.currentSrc) urls.add(element.currentSrc);
    for (const part of [null, '::before', '::after']) {
      const { backgroundImage, maskImage, borderImageSource } = getComputedStyle(element, part);
      const pictures = backgroundImage + maskImage + borderImageSource;
      for (const [, url] of pictures.matchAll(/url\\("([^"]+)"\\)/g)) urls.add(url);
    }
  }
  const areaOf = (url) => new Promise((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(picture.naturalWidth * picture.naturalHeight);
    picture.onerror = () => resolve(0);
    picture.src = url;
  });
  const areas = await Promise.all([...urls].filter((url) => !/\\.svg$|^data:/.test(url)).map(areaOf));
  return areas.reduce((sum, area) => sum + area, 0) / (innerWidth * innerHeight * devicePixelRatio ** 2);
})()`;

async function evening(appDir?: string) {
  const player = await Player.open({
    appDir,
    pixelRatio,
    // Where the ratio is only emulated, the browser decodes large pictures once more at half the size.
    browserArgs: [
      `--force-device-scale-factor=${pixelRatio}`,
      `--window-size=${size.width},${size.height}`,
    ],
  });
  try {
    const { page, client } = player;
    const browser = await page.context().browser()?.newBrowserCDPSession();
    const processes = (await browser?.send('SystemInfo.getProcessInfo'))?.processInfo ?? [];
    const renderer = processes.find(({ type }) => type === 'renderer')?.id;
    /** Without the browser's own code, which all its processes share. */
    const privateMegabytes = () => {
      const status = readFileSync(`/proc/${renderer}/status`, 'utf8');
      const parts = [...status.matchAll(/^Rss(?:Anon|Shmem):\s+(\d+)/gm)];
      return parts.reduce((sum, [, kilobytes]) => sum + Number(kilobytes), 0) / 1024;
    };
    const peak = { megabytes: 0, at: '' };
    const fullest = { pictures: 0, at: '' };
    const look = async (at: string) => {
      await sleep(stayMs);
      await page.requestGC();
      const megabytes = privateMegabytes();
      if (megabytes > peak.megabytes) Object.assign(peak, { megabytes, at });
      const pictures = await page.evaluate<number>(shownPictures);
      if (pictures > fullest.pictures) Object.assign(fullest, { pictures, at });
    };

    await player.device.set({ noPicture: true });
    await player.signIn();
    await look('the main screen');
    await player.enterGame();
    const visit = async (name: string, open: () => Promise<unknown>) => {
      await client.call('hud:toggle', [0, true]);
      await open();
      await look(name);
      await client.call('launcher:setOverlayToDefault');
      await player.back();
    };
    for (const path of screens) {
      await visit(path, () => client.call('navigation:push', [path, '{}']));
    }
    for (const name of await harmlessScenes(player)) await visit(name, () => player.scene(name));
    return { peak, fullest };
  } finally {
    await player.close();
  }
}

function print(name: string, { peak, fullest }: Awaited<ReturnType<typeof evening>>) {
  console.log(
    `${name}: at most ${Math.round(peak.megabytes)} MB (${peak.at}), and pictures of ` +
      `${fullest.pictures.toFixed(1)} times the screen's dots (${fullest.at})`,
  );
}

const other = otherBuild ? await evening(otherBuild) : undefined;
if (other) print('other build', other);
const own = await evening();
print('this build', own);
figure('peak of the renderer, MB', own.peak.megabytes);
if (other) {
  figure("peak / the other build's", own.peak.megabytes / other.peak.megabytes, { atMost: 0.6 });
}
figure("shown pictures / the screen's dots", own.fullest.pictures, { atMost: 3 });
