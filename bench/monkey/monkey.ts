import type { Page } from 'playwright';
import type { Player } from '../../e2e/player.ts';
import { Random } from '../../world/random.ts';
import { BadLine } from './bad-line.ts';
import { clientMethods } from './client-methods.ts';

const pausingScreens = [
  '/shop',
  '/velnopass',
  '/velnopass/subscriptions',
  '/halloween',
  '/halloween/shop',
  '/casino/wheel',
  '/casino/slots',
  '/casino/blackjack',
];

export const screens = [
  ...pausingScreens,
  ...['/casino/dice', '/casino/chips/buy', '/casino/chips/sell', '/styling', '/tire', '/dealer'],
  ...['/spawn-select', '/camera', '/map', '/players', '/actions', '/phone', '/binder'],
];

/** Ways to spend: a place in the shop, and the buttons that are pressed there in turn. */
const errands: [place: string, ...buttons: RegExp[]][] = [
  ['category=transport&sub=Car_Mid', /^350$/, /^350$/],
  ['category=currencies&sub=rs', /^50$/, /^50$/],
  [
    'section=cases',
    ...[
      /^street case$/i,
      /open ×1(?!0)/i,
      /^(100|open)$/i,
      /tap to open/i,
      /disenchant/i,
      /^dust$/i,
    ],
  ],
  ['section=cases', /^\+$/, /^\+$/, /continue/i, /^\d+$/],
  ['section=storage', /first-aid/i, /^take$/i, /^take$/i],
  ['section=storage', /first-aid/i, /^dust$/i, /^dust$/i],
];

/** The client's own: only it takes them away. */
const heldByClient =
  /^(?:MainHud|CasinoDiceFlow|CasinoBlackjackFlow|SpawnSelect|Death|Cinematic|OmpDialog)/;

/** These end the game on purpose. */
const spared =
  /^(?:fileCheck:|loadGameScreen:|launcher:onCacheValidationFailed|ftue:requestTutorialEntry)/;

export const harmlessScenes = async ({ page }: Player) =>
  (await page.evaluate(() => window.world.scenes())).filter(
    (name) => !['cache-rejected', 'file-check'].includes(name),
  );

const texts = [
  '',
  'a',
  '{FF0000}Ana_Lima',
  "*it's* <b>",
  'مرحبا \u202e',
  'W'.repeat(1000),
  '[]',
  '{}',
  '[[1,2,3]]',
  'null',
  '7',
];
const junk = [null, -1, 2 ** 53, 0.5, true, '', 'x', [], [[null]], {}, { a: [] }];

const usesWorker = (seed: number) => seed % 2 === 1;
/** The main thread's transport throws on what a malformed call raises, by design, and so as fatal. */
const refusedCall = 'at handleLegacyCall';

/** A player with no plan, and a client with no manners. The same seed makes the same moves. */
export class Monkey {
  /** The seed chooses the transport too. */
  static readonly phoneFor = (seed: number) => ({
    remoteConfig: { omp_inbound_worker_enabled: usesWorker(seed) },
    async prepare(page: Page) {
      await page.addInitScript('Error.stackTraceLimit = 50');
      await BadLine.prepare(page);
    },
  });

  readonly #random: Random;
  readonly #methods = clientMethods.filter(({ method }) => !spared.test(method));
  /** The last moves, for whoever reads a failure. */
  readonly #moves: string[] = [];

  constructor(
    private readonly player: Player,
    private readonly seed: number,
  ) {
    this.#random = new Random(seed);
    if (!usesWorker(seed)) player.expectFailure(refusedCall);
  }

  async play(steps: number): Promise<void> {
    const line = new BadLine(this.player);
    await line.begin(this.#random, Math.ceil(steps / 10));
    await this.player.enterGame();
    // Who has read the help is spared it from now on.
    await this.player.client.call('navigation:push', ['/shop?section=cases']);
    await this.player.see('Cases help');
    await this.player.back();
    const scenes = await harmlessScenes(this.player);
    let step = 0;
    try {
      while (++step <= steps) {
        await this.#move(scenes);
        if (step % 100 !== 0 && step !== steps) continue;
        await this.#check();
        for (let errand = 0; errand < 3; errand++) await this.#goShopping(line);
      }
      const unconfirmed = await line.unconfirmed();
      if (unconfirmed.length > 0)
        throw new Error(`Spent without the player's will:\n${unconfirmed.join('\n')}`);
    } catch (cause) {
      throw new Error(
        `Seed ${this.seed} failed by step ${step}, after:\n${this.#moves.slice(-15).join('\n')}`,
        { cause },
      );
    }
  }

  #move(scenes: string[]): Promise<unknown> {
    const { client, device, page, scene, back } = this.player;
    const random = this.#random;
    const moves: [weight: number, make: () => Promise<unknown>][] = [
      [30, () => this.#do('press', this.#press, random.next())],
      [
        12,
        () =>
          this.#do(
            'tap',
            (x, y) => page.touchscreen.tap(x, y),
            random.int(30, 914),
            random.int(0, 411),
          ),
      ],
      [5, () => this.#do('back', back)],
      [25, () => this.#call((kind) => this.#valueOf(kind))],
      [10, () => this.#call(() => random.pick(junk), random.int(-1, 1))],
      [
        4,
        () =>
          this.#do(
            'call',
            client.call,
            'navigation:push',
            [random.pick(screens), '{}'].slice(0, random.int(1, 2)),
          ),
      ],
      // There may be no game just now; the next check finds the way back.
      [4, () => this.#do('scene', scene, random.pick(scenes)).catch(() => {})],
      [
        2,
        () =>
          this.#do('set', device.set, {
            lifecycle: random.pick(['paused', 'resumed', 'resumed'] as const),
          }),
      ],
      [2, () => this.#do('set', device.set, { online: random.next() > 0.3 })],
      [
        1,
        () =>
          this.#do('call', client.call, 'lang:sendInfo', [
            random.pick(['en', 'de', 'ar', 'pt_BR']),
          ]),
      ],
      [5, () => this.#do('wait', (ms) => page.waitForTimeout(ms), 120)],
    ];
    let left = random.next() * 100;
    for (const [weight, make] of moves) {
      left -= weight;
      if (left < 0) return make();
    }
    return Promise.resolve();
  }

  #do<A extends unknown[]>(name: string, action: (...args: A) => Promise<unknown>, ...args: A) {
    this.#moves.push(`${name} ${JSON.stringify(args).slice(0, 200)}`);
    return action(...args);
  }

  /** Often presses the last button again, and sometimes leaves in the middle. */
  async #goShopping(line: BadLine): Promise<void> {
    const { client, page, back } = this.player;
    const random = this.#random;
    const [place, ...buttons] = random.pick(errands);
    await client.call('navigation:close', ['/shop']);
    await page.waitForTimeout(500);
    await this.#do('call', client.call, 'navigation:push', [`/shop?${place}`]);
    const again = buttons.slice(-1).flatMap((last) => [last, last].slice(random.int(0, 2)));
    const presses = [...buttons, ...again].slice(0, random.int(1, 12));
    for (const name of presses) {
      if (random.next() < 0.1) await line.spendElsewhere(random);
      const button = page.getByRole('button', { name }).and(page.locator(':not([inert] *)'));
      const press = () => button.first().tap({ timeout: 5000 });
      await this.#do(`press ${name}`, press).catch(back); // Something else came up.
      if (random.next() < 0.3) await page.waitForTimeout(1000);
    }
    if (random.next() < 0.2) await this.#do('restart', this.#restart);
  }

  readonly #restart = async () => {
    await this.player.restart();
    await this.player.enterGame();
  };

  /** One of the buttons that a finger can reach. */
  readonly #press = async (share: number) => {
    const point = await this.player.page.evaluate((share) => {
      const points = [...document.querySelectorAll('button:enabled')].flatMap((button) => {
        const { x, y, width, height } = button.getBoundingClientRect();
        const middle = [x + width / 2, y + height / 2] as const;
        return button.contains(document.elementFromPoint(...middle)) ? [middle] : [];
      });
      return points[Math.floor(share * points.length)];
    }, share);
    if (point) await this.player.page.touchscreen.tap(...point);
  };

  #call(valueFor: (kind: string) => unknown, surplus = 0) {
    const { method, kinds } = this.#random.pick(this.#methods);
    const args = [...kinds, 'any'].slice(0, Math.max(kinds.length + surplus, 0)).map(valueFor);
    return this.#do('call', this.player.client.call, method, args);
  }

  #valueOf(kind: string): unknown {
    const random = this.#random;
    if (kind === 'text') return random.pick(texts);
    if (kind === 'flag') return random.next() < 0.5;
    if (kind === 'double') return random.next() * 120 - 10;
    if (kind.startsWith('int'))
      return random.pick([-1, 0, 1, 1, 2, 3, 5, 9, 60, 1000, 2 ** 31 - 1]);
    const element = random.pick(['int', 'text', 'list']);
    return Array.from({ length: random.int(0, element === 'list' ? 2 : 4) }, () =>
      this.#valueOf(element),
    );
  }

  async #check(): Promise<void> {
    const { player } = this;
    const { page } = player;
    await player.device.set({ online: true, lifecycle: 'resumed' });
    player.throwIfFailed();
    // Some buttons sign out, and others end the application.
    if (!(await page.locator('[data-route="GameRouteWrapper"]').count())) {
      return this.#restart();
    }

    await this.#expect(
      'a client that is paused exactly while a pausing screen is open',
      async () => {
        const [stack] = (await player.client.received('navigation:onStackChanged')).at(-1) ?? [];
        const [isPaused] = Object(
          (await player.device.received('client', 'game:setClientPaused')).at(-1) ?? [false],
        );
        return (
          isPaused === pausingScreens.some((path) => Array.isArray(stack) && stack.includes(path))
        );
      },
    );

    await this.#expect('no finger that is still down', async () => {
      const touches = (await player.device.received('client', 'game:touchEvent')) as number[][];
      return [0, 1, 2].every(
        (slot) => ![2, 3].includes(touches.findLast((it) => it[1] === slot)?.[0] ?? 1),
      );
    });

    await player.client.mute();
    await player.client.call('lang:sendInfo', ['en']);
    // Its loading screen and the tutorial's steps are the client's own too.
    await player.client.call('ftue:toggleUIForStep', [0, false]);
    await player.client.call('loadGameScreen:toggle', [false]);
    await this.#expect('a way out of every screen', async () => {
      const top = await page.evaluate(() => {
        const topOf = (name: string) =>
          document
            .querySelector<HTMLElement>(`[data-route="${name}"] [data-route]`)
            ?.parentElement?.querySelector<HTMLElement>(':scope > :not([inert])')?.dataset.route;
        const inGame = topOf('GameRouteWrapper');
        return inGame === 'HudRouteWrapper' ? topOf(inGame) : inGame;
      });
      if (!top || heldByClient.test(top)) return true;
      this.#moves.push(`leaving ${top}`);
      await player.back();
      await page.touchscreen.tap(457, 400);
      return false;
    });
    await player.client.mute(false);
    await player.client.call('launcher:setOverlayToDefault');
    await player.client.call('hud:toggle', [0, true]);
  }

  async #expect(what: string, holds: () => Promise<boolean>): Promise<void> {
    const end = Date.now() + 30_000;
    while (!(await holds())) {
      if (Date.now() > end) throw new Error(`Expected ${what}`);
      await this.player.page.waitForTimeout(150);
    }
  }
}
