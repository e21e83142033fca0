import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { chapters, notices } from '../world/features/tutorial/story.ts';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

const said = 'meet me at the old pier';
const password = 'hunter-two-2';

/** Keeps what the application writes about itself, and the tokens that it is given. */
class Witness {
  readonly #written: string[] = [];
  readonly #tokens: string[] = [];

  watch(page: Page): void {
    page.on('console', (message) => this.#written.push(message.text()));
    page.on('response', async (response) => {
      if (!response.url().endsWith('/api/v1/authenticate')) return;
      const tokens = (await response.text()).matchAll(/"(?:access|refresh)_token":"(.+?)"/g);
      for (const [, token = ''] of tokens) this.#tokens.push(token);
    });
  }

  /** Before a restart too, at which the device forgets. The client and the sign-in may know secrets. */
  async collect(player: Player): Promise<void> {
    const calls = (await player.device.calls()).filter(
      ({ channel }) => !/^(client|firebase\/auth)$/.test(channel),
    );
    const events = await player.backEnd.requests('/api/v1/analytics/events');
    this.#written.push(
      ...calls.map((it) => JSON.stringify(it)),
      ...events.map((it) => `${it.body}`),
    );
  }

  expectNoSecret(): void {
    expect(this.#tokens).toHaveLength(4);
    // A source that is silent by default.
    expect(this.#written.some((line) => line.includes('[downloads] |'))).toBe(true);
    const secrets = [...this.#tokens, '-token-of-', 'key-of-', password, said];
    expect(this.#written.filter((line) => secrets.some((it) => line.includes(it)))).toEqual([]);
  }
}

const open = (player: Player, screen: string) => player.client.call('navigation:push', [screen]);
const isPaused = async ({ device }: Player) =>
  (await device.received('client', 'game:setClientPaused')).flat().at(-1);

/** A mark follows its target, which may still be sliding in. Runs in the page. */
async function restingPlace(mark: Element) {
  let [last, framesAtRest] = ['', 0];
  while (framesAtRest < 5) {
    await new Promise(requestAnimationFrame);
    const place = `${mark.getAttribute('style')}`;
    [last, framesAtRest] = [place, place === last ? framesAtRest + 1 : 0];
  }
  const { x, y, width, height } = mark.getBoundingClientRect();
  return [x + width / 2, y + height / 2] as const;
}

/** Does what each step shows: a tap in the middle of its mark, or anywhere. */
async function followTutorial(player: Player) {
  const { page, client } = player;
  await player.launchGame();
  await player.tap(page.getByTestId('create'));
  await player.route('IntroVideoRoute').waitFor();
  await page.waitForFunction(() => {
    const intro = document.querySelectorAll<HTMLElement>('[data-route="IntroVideoRoute"] button');
    [...intro].at(-1)?.click();
    return window.world.client.isLoaded();
  });
  const follow = async (id: number) => {
    const step = page.locator(`[data-step="${id}"]`);
    await step.locator('button').first().waitFor();
    if (notices.includes(id)) return player.tapAt(22, 214);
    const [x, y] = await step.locator('[class*=_mark_], [class*=_track_]').evaluate(restingPlace);
    await player.tapAt(x, y);
  };
  // The closing video's step is over as soon as it is shown.
  for (const id of chapters.flatMap(([, steps]) => steps).filter((id) => id !== 114)) {
    await follow(id);
    if (id === 112) await player.tap(player.route('OmpDialogRoute').getByRole('button').last());
    if (id === 1110) {
      await page.getByRole('textbox').fill('hello');
      await page.keyboard.press('Enter');
    }
  }
  // The game's files arrive behind the tutorial.
  await expect.poll(() => client.received('game:onFullCacheReady')).not.toEqual([]);
  await expect.poll(() => client.received('game:requestModeChange')).toHaveLength(1);
  await player.tap('Claim');
  for (const id of [1002, 1003, 1005]) await follow(id);
  await player.tap(player.route('PurchaseConfirmationRoute').getByRole('button', { name: 'Open' }));
  await player.tap('TAP TO OPEN THE CASE');
  await player.tap('CLAIM ALL');
  await player.see('Rewards added to storage!');
  await follow(1007);
  await player.see(/Select one or more items/);
}

async function buyCar(player: Player) {
  await open(player, '/shop?category=transport&sub=Car_Mid');
  await player.tap('350');
  await player.tap(
    player.route('ProductDetailsModalRoute').getByRole('button', { name: '350' }).last(),
  );
  await player.see(/You successfully purchased Corsario LX/);
}

async function chatAndTypePassword(player: Player) {
  const { page, client } = player;
  await player.tap(page.getByRole('log'));
  await page.getByRole('textbox').fill(said);
  await page.keyboard.press('Enter');
  await player.see(new RegExp(said));
  await player.scene('dialog');
  await player.tap('Begin');
  await player.see('Your home town');
  await page.locator('input[type=text]').fill('Rio');
  await player.tap('Next');
  await page.locator('input[type=password]').fill(password);
  await player.tap('Save');
  await player.see('Docker');
  expect(await client.received('dialog:response')).toContainEqual([1, -1, password]);
}

test.each([
  { transport: 'the main thread', isWorker: false },
  { transport: 'a worker', isWorker: true },
])(
  'a newcomer plays, comes back and is signed out, and a veteran takes over, over $transport',
  async ({ isWorker }) => {
    const witness = new Witness();
    const player = await openPlayer({
      device: { account: 'newcomer' },
      remoteConfig: { omp_inbound_worker_enabled: isWorker, log_filter_mode: 'disabled' },
      // A banner would cover the HUD at a moment of its own.
      answers: [{ method: 'GET', path: '/api/v1/banners/ids', body: [] }],
      prepare: async (page) => witness.watch(page),
    });
    const { backEnd, client, page } = player;
    await followTutorial(player);
    await buyCar(player);
    await witness.collect(player);

    await player.restart();
    await player.enterGame();
    expect(page.workers().some((worker) => worker.url().includes('inbound'))).toBe(isWorker);
    await chatAndTypePassword(player);

    // The session ends in the middle of things.
    await client.call('hud:toggle', [15, true]);
    await client.call('questWidget:setQuest', ['Special delivery', 'To the harbour', 0]);
    await player.see('Special delivery');
    await open(player, '/shop?section=cases');
    await player.see('0/1000');
    await expect.poll(() => isPaused(player)).toBe(true);
    await client.call('banner:show', ['racer']);
    await client.call('ftue:toggleUIForStep', [9, true]);
    await page.locator('[data-step]').waitFor({ state: 'attached' });
    const refused = { status: 401, times: 1 };
    await backEnd.answer({ method: 'POST', path: '/api/v1/authenticate/refresh', ...refused });
    // One without a stored answer, which would serve in its place.
    await backEnd.answer({ method: 'GET', path: '/api/v1/banners/ids', ...refused });
    await client.call('launcher:onServerEntered');
    await player.route('AuthenticatedFlowRouteWrapper').waitFor({ state: 'detached' });
    // The client talks on, and nobody else may pay for what it offers.
    await client.ask('actionLabel:show', [6, '', 'A car wash?', 60, 1, 'Accept', 'Decline']);
    await player.tap(/English/i);
    expect(await player.find('Accept').count()).toBe(0);

    await player.signIn('veteran');
    await player.launchGame();
    await player.route('GameRouteWrapper').waitFor({ state: 'attached' });
    await player.see('HP 100');
    expect(await isPaused(player)).toBe(false);
    expect(await page.locator('[data-step]').count()).toBe(0);
    await client.call('hud:toggle', [15, true]);
    await player.scene('wounded');
    await player.see('HP 40');
    expect(await page.locator('#root').textContent()).not.toMatch(
      new RegExp(`${said}|Special delivery|Docker|Street racer`),
    );
    await client.call('banner:show', ['showroom']);
    await player.tap('Go!');
    // Its own way into the shop must not come after the next one.
    await player.route('ShopContentRouteWrapper').waitFor();
    await open(player, '/shop?section=cases');
    await player.route('CasesHelpModalRoute').waitFor();
    await player.back();
    await player.see('340/1000');
    await player.scene('storage');
    await page.getByRole('button', { name: 'Fuego GT' }).waitFor();

    await witness.collect(player);
    witness.expectNoSecret();
  },
);
