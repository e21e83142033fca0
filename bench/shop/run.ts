/*
 * Times two taps in the shop, one that opens it and one that changes its category, first with 40
 * products and then with 2,000. Each tap is timed until its card shows; then plain cards with the
 * same boxes and pictures are drawn in the same page and timed the same way, so the result is a
 * ratio between two times from one machine. The longest task while the store loads is taken before
 * the rounds. Both stores are printed, but only the larger one gives figures.
 */
import { Player } from '../../e2e/player.ts';
import { catalogue } from '../../world/features/shop/catalogue.ts';
import { figure } from '../figure.ts';

// `npx tsx bench/shop/run.ts`: the shop with few and with 2,000 products on a processor slowed four
// times, against drawing as many plain cards as it shows.

const rounds = 5;
const page = '[data-route="ShopCategoryRoute"]';

/** Two categories of different layouts, each with half of the products. */
function storeOf(count: number) {
  const { currencies, categories } = catalogue();
  const grown = (name: string) => {
    const category = categories.find(({ code }) => code === name);
    const models = category?.items ?? [];
    // The models repeat in turn: with 3 models, item 4 copies model 1. The index keeps codes, ids
    // and titles unique, and the titles "other 0" and "weapons 0" are the cards that the timing
    // waits for.
    const items = Array.from({ length: count / 2 }, (_, index) => ({
      ...models[index % models.length],
      code: `${name}-${index}`,
      storeItemId: `${name}-${index}`,
      title: `${name} ${index}`,
    }));
    return { ...category, items };
  };
  return { currencies, categories: [grown('other'), grown('weapons')] };
}

/**
 * With five rounds this is the third smallest value; an even count gives the upper of the middle
 * two, and an empty list 0.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0;

const player = await Player.open({
  pixelRatio: 2.625,
  remoteConfig: { modern_hud_enabled: false },
});

/** From a tap to the end of the frame that shows a card, and the same for plain cards in its place. */
const measure = (button: string, card: string) =>
  player.page.evaluate(
    async ({ button, card, page }) => {
      // This function runs inside the page and sees nothing of the module, so its three strings
      // are passed as an argument.
      const frame = () => new Promise(requestAnimationFrame);
      const rest = () => new Promise((resolve) => setTimeout(resolve, 600));
      const time = async (act: () => void, isDone: () => unknown) => {
        await rest();
        await frame();
        const start = performance.now();
        act();
        // At least one frame passes, even for the plain cards, whose check is true at once.
        do await frame();
        while (!isDone());
        // Frame callbacks run before the painting, so a further task is awaited to count the
        // frame's layout and paint too.
        await new Promise((resolve) => setTimeout(resolve));
        return performance.now() - start;
      };
      const named = (label: string) =>
        document.querySelector<HTMLElement>(`[aria-label="${label}"]`);
      const shop = await time(
        () => named(button)?.click(),
        () => named(card)?.checkVisibility({ visibilityProperty: true }),
      );

      await rest();
      // Only cards that begin on the screen count: at a height of 800, one whose top is at 739
      // stays and one at 740 is dropped.
      const shown = [...document.querySelectorAll(`${page} button[aria-label]`)]
        .map((it) => ({ box: it.getBoundingClientRect(), pictures: it.querySelectorAll('img') }))
        .filter(({ box }) => box.top < innerHeight - 60);
      const sheet = document.createElement('div');
      sheet.style.cssText = 'position:fixed;inset:0;background:navy;color:white';
      const plain = await time(
        () => {
          sheet.innerHTML = shown
            .map(
              ({ box: { x, y, width, height }, pictures }, index) =>
                `<div style="position:absolute;left:${x}px;top:${y}px"><img src="${pictures[1]?.src}" width="${width}" height="${height}"><p>Card ${index}</p><button>100</button></div>`,
            )
            .join('');
          document.body.append(sheet);
        },
        () => true,
      );
      sheet.remove();
      return { shop, plain };
    },
    { button, card, page },
  );

try {
  await player.enterGame();
  const session = await player.page.context().newCDPSession(player.page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  for (const count of [40, 2000]) {
    await player.backEnd.answer({
      method: 'GET',
      path: '/api/v1/shop/store',
      body: storeOf(count),
    });
    // The observer reports only tasks of 50 ms or more, so 0 means that none was that long. The
    // first pause keeps earlier work out of the count, the second gives the load time to end.
    const longest = await player.page.evaluate(async () => {
      await new Promise((resolve) => setTimeout(resolve, 4000));
      const tasks: number[] = [];
      const observer = new PerformanceObserver((list) =>
        tasks.push(...list.getEntries().map(({ duration }) => duration)),
      );
      observer.observe({ type: 'longtask' });
      await window.world.client.call('newShop:refresh');
      await new Promise((resolve) => setTimeout(resolve, 4000));
      observer.disconnect();
      return Math.max(0, ...tasks);
    });
    const runs = { 'first cards': [], 'change of category': [] } as Record<
      string,
      { shop: number; plain: number }[]
    >;
    for (let round = 0; round < rounds; round++) {
      // The first opening for each store is left untimed.
      if (round === 0) {
        await player.client.call('navigation:push', ['/shop']);
        await player.tap('Close');
      }
      runs['first cards']?.push(await measure('Store', 'other 0'));
      // Needs the shop that the tap before has left open.
      runs['change of category']?.push(await measure('Weapons', 'weapons 0'));
      await player.tap('Close');
      // Cards of a page that is still leaving could pass for those of the next opening.
      await player.page.locator(page).waitFor({ state: 'detached' });
    }
    if (count > 40) figure('longest task above 50 ms in a load, ms', longest, { atMost: 50 });
    console.log(
      `${count} products: longest task of a load ${longest ? `${longest} ms` : 'under 50 ms'}`,
    );
    for (const [name, times] of Object.entries(runs)) {
      const [shop, plain] = [
        median(times.map((it) => it.shop)),
        median(times.map((it) => it.plain)),
      ];
      if (count > 40) figure(`${name} / plain cards`, shop / plain, { atMost: 3 });
      console.log(
        `  ${name.padEnd(18)} ${shop.toFixed(0)} ms, ${(shop / plain).toFixed(1)} times plain cards (${plain.toFixed(0)} ms)`,
      );
    }
  }
} finally {
  await player.close();
}
