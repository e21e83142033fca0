import { execFile } from 'node:child_process';
import { setTimeout } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { chromium, type Locator, type Page } from 'playwright';
import { executablePath } from '../build/chromium.ts';
import { type CallArguments, readCall } from '../world/page/client/game-client.ts';
import type { DeviceSettings } from '../world/page/device.ts';
import type { AnswerScript, RecordedRequest } from '../world/server/back-end-hosts.ts';
import { startWorld } from '../world/server/world.ts';

export interface PlayerOptions {
  locale?: string;
  /** In force from the first moment, as if an earlier run had fetched it. */
  remoteConfig?: object;
  /** These three are set before the application's first start. */
  device?: Partial<DeviceSettings>;
  deviceAnswers?: [channel: string, method: string, value: unknown][];
  answers?: AnswerScript[];
  /** Prepares the page before it is first loaded. */
  prepare?(page: Page): Promise<unknown>;
  /** Where to begin, such as "/kit". */
  path?: string;
  viewport?: { width: number; height: number };
  pixelRatio?: number;
  browserArgs?: string[];
  /** Of the build; with `dev`, FLAVOR in the environment chooses it. */
  flavor?: 'direct' | 'market' | 'dev' | 'dev-market';
  /** Serves the sources instead of a build. */
  dev?: boolean;
  /** Serves this folder instead of a build. */
  appDir?: string;
  /** Plays in a world that runs already, as it is. */
  address?: string;
  /** A folder that keeps the phone's storage. Storage belongs to an address: give `port` too. */
  profile?: string;
  port?: number;
}

type Text = string | RegExp;

/** Somebody with a phone and a world of their own, who can also speak for the world's parts. */
export class Player {
  readonly #failures: string[] = [];
  readonly #expected: Text[] = [];
  #account: DeviceSettings['account'] = 'veteran';
  #tappedAt = 0;

  private constructor(
    readonly page: Page,
    readonly address: string,
    private readonly release: () => Promise<void>,
  ) {}

  static async open(options: PlayerOptions = {}): Promise<Player> {
    const world = await worldFor(options);
    // Without a folder, the storage lies in a temporary one.
    const context = await chromium
      .launchPersistentContext(options.profile ?? '', {
        executablePath,
        viewport: options.viewport ?? { width: 915, height: 412 },
        deviceScaleFactor: options.pixelRatio ?? 1,
        hasTouch: true,
        // As a phone's web view does: what was stored outlives a killed browser.
        args: ['--enable-aggressive-domstorage-flushing', ...(options.browserArgs ?? [])],
      })
      .catch(async (error: unknown) => {
        await world.close();
        throw error;
      });
    const page = context.pages()[0] ?? (await context.newPage());
    const player = new Player(page, world.address, async () => {
      await context.close();
      await world.close();
    });
    await player.#start(options).catch(async (error: unknown) => {
      await player.release();
      throw error;
    });
    return player;
  }

  async #start({ locale, remoteConfig, deviceAnswers = [], ...options }: PlayerOptions) {
    const { page } = this;
    this.#account = options.device?.account ?? this.#account;
    page.on('pageerror', (error) => this.#failures.push(error.stack || String(error)));
    await page.exposeFunction('reportFatal', (error: string) => this.#failures.push(error));
    const device: Partial<DeviceSettings> = {
      stillPicture: true,
      sceneTab: false,
      locales: locale ? [locale] : undefined,
      activeRemoteConfig: remoteConfig,
      ...options.device,
    };
    await page.addInitScript(`
      // tsx wraps named functions in this, also those that are sent to the page.
      window.__name = (it) => it;
      addEventListener('worldfatal', ({ detail }) => reportFatal(detail));
      addEventListener('worldready', () => {
        if (sessionStorage.getItem('player.started')) return;
        sessionStorage.setItem('player.started', 'yes');
        world.device.set(${JSON.stringify(device)});
        for (const answer of ${JSON.stringify(deviceAnswers)}) world.device.answer(...answer);
      });`);
    if (remoteConfig) await this.backEnd.remoteConfig(remoteConfig);
    for (const answer of options.answers ?? []) await this.backEnd.answer(answer);
    await options.prepare?.(page);
    await page.goto(this.address + (options.path ?? '/'));
  }

  /**
   * From the first screen to the main one, unless somebody is signed in already. Who signs in is the
   * device's `account`, or else the veteran.
   */
  async signIn(account = this.#account): Promise<void> {
    const google = this.route('AuthRoute').locator('button[name="google"]');
    const inside = this.route('AuthenticatedFlowRouteWrapper');
    await google.or(inside).first().waitFor({ state: 'attached' });
    if ((await inside.count()) === 0) {
      await this.device.set({ account });
      // A tap would wait for the screen's entrance to end.
      await google.dispatchEvent('click');
    }
    await inside.waitFor({ state: 'attached' });
    await this.route('SplashRoute')
      .or(this.route('AuthRoute'))
      .first()
      .waitFor({ state: 'detached' });
  }

  /** From the first screen into the running game. Nobody else knows the way. */
  async enterGame(): Promise<void> {
    await this.launchGame();
    await this.passGameStart();
  }

  /** The way up to the last tap, for who expects the launch to fail. */
  async launchGame(): Promise<void> {
    await this.signIn();
    // A tap would wait for the screen's entrance to end, and look but seldom whether it is covered.
    await this.page.waitForFunction(() => {
      const play = document.querySelector<HTMLElement>('[data-testid="play"]:enabled');
      const { x = 0, y = 0, width = 0, height = 0 } = play?.getBoundingClientRect() ?? {};
      if (!play?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) return false;
      play.click();
      return true;
    });
  }

  /** Creates the character that is offered, skips the intro and declines the tutorial, where they come. */
  async passGameStart(): Promise<void> {
    // A new account gets no offer to decline.
    await this.device.set({ noTutorial: true });
    await this.page.waitForFunction(() => {
      const press = (selector: string, index = 0) =>
        [...document.querySelectorAll<HTMLElement>(selector)].at(index)?.click();
      press('[data-testid="create"]');
      press('[data-route="IntroVideoRoute"] button', -1);
      press('[data-route="TutorialOfferRoute"] button');
      return window.world.client.isLoaded();
    });
  }

  async waitForGame(): Promise<void> {
    await this.page.waitForFunction(() => window.world.client.isLoaded());
  }

  /** What shows this text or has this label. A string is the whole of it. */
  find(text: Text): Locator {
    const pattern = typeof text === 'string' ? wholeText(text) : text;
    return this.page.getByText(pattern).or(this.page.getByLabel(pattern)).filter({ visible: true });
  }

  /** Taps the button of this name, or else the text; of several, the last, which lies on top. */
  async tap(what: Text | Locator, options?: Parameters<Locator['tap']>[0]): Promise<void> {
    const isText = typeof what === 'string' || what instanceof RegExp;
    const target = isText ? await this.#named(what) : what;
    await target.waitFor();
    await this.#look();
    await target.tap(options);
    this.#tappedAt = Date.now();
  }

  async tapAt(x: number, y: number): Promise<void> {
    await this.#look();
    await this.page.touchscreen.tap(x, y);
    this.#tappedAt = Date.now();
  }

  /**
   * A person takes a moment to see what has come, and a longer one for what a tap has brought: a
   * quicker one counts as a double tap.
   */
  async #look(): Promise<void> {
    await setTimeout(Math.max(300, this.#tappedAt + 400 - Date.now()));
  }

  async #named(text: Text): Promise<Locator> {
    const name = typeof text === 'string' ? wholeText(text) : text;
    const button = this.page.getByRole('button', { name });
    await button.or(this.find(text)).first().waitFor();
    return ((await button.count()) > 0 ? button : this.find(text)).last();
  }

  route = (name: string) => this.page.locator(`[data-route="${name}"]`);
  see = (text: Text) => this.find(text).first().waitFor();
  seeNo = (text: Text) => this.find(text).first().waitFor({ state: 'detached' });
  back = () => this.device.set({ back: true });
  /** Starts the application anew on the same phone. */
  restart = () => this.page.reload();
  scene = (name: string) => this.page.evaluate((name) => window.world.scene(name), name);
  screenshot = (path: string) => this.page.screenshot({ path });
  telemetry = () => this.page.evaluate(() => window.world.telemetry());

  readonly client = {
    /** Arguments in a text are JSON already: '[40.0]'. */
    call: (method: string, args?: CallArguments) => this.#call(method, args, false),
    /** Gives the text of the application's answer. */
    ask: (method: string, args?: CallArguments) => this.#call(method, args, true),
    mute: (flag = true) => this.page.evaluate((flag) => window.world.client.mute(flag), flag),
    /** Every text that the application handed to the client. */
    texts: () => this.page.evaluate(() => window.world.client.received()),
    /** The arguments of each call of one method, so far. */
    received: async (method: string) =>
      (await this.client.texts())
        .map(readCall)
        .flatMap((call) => (call?.method === method ? [call.args] : [])),
  };

  readonly device = {
    set: (values: Partial<DeviceSettings>) =>
      this.page.evaluate((values) => window.world.device.set(values), values),
    answer: (...answer: [channel: string, method: string, value: unknown]) =>
      this.page.evaluate((answer) => window.world.device.answer(...answer), answer),
    calls: () => this.page.evaluate(() => window.world.device.calls()),
    /** The arguments of each call of one method, so far. */
    received: async (channel: string, method: string) =>
      (await this.device.calls())
        .filter((call) => call.channel === channel && call.method === method)
        .map(({ args }) => args),
  };

  readonly backEnd = {
    answer: (answer: AnswerScript) => this.#door('POST', 'answers', answer),
    /** What the application's next fetch gives. */
    remoteConfig: (values: object) => this.#door('PUT', 'remote-config', values),
    /** To the seed: it knows nobody's session any more. */
    reset: () => this.#door('POST', 'reset'),
    /** All of them, or those to one path. */
    requests: async (path?: string) => {
      const all: RecordedRequest[] = await (await this.#door('GET', 'requests')).json();
      return all.filter(({ url }) => !path || new URL(url).pathname === path);
    },
  };

  /** Page errors and fatal reports that contain this are part of the play. */
  expectFailure(text: Text): void {
    this.#expected.push(text);
  }

  /** Throws when the application failed in a way that nobody expected. */
  async close(): Promise<void> {
    // Reports that are on their way arrive before this answer.
    await this.page.evaluate('0').catch(() => {});
    await this.release();
    this.throwIfFailed();
  }

  /** For a long play that should stop early. Each failure is told once. */
  throwIfFailed(): void {
    const unexpected = this.#failures
      .splice(0)
      .filter((failure) =>
        this.#expected.every(
          (it) => !(typeof it === 'string' ? failure.includes(it) : it.test(failure)),
        ),
      );
    if (unexpected.length > 0) throw new Error(`The application failed:\n${unexpected.join('\n')}`);
  }

  #call(method: string, args: CallArguments | undefined, reply: boolean) {
    return this.page.evaluate(
      ({ method, args, reply }) => window.world.client.call(method, args, { reply }),
      { method, args, reply },
    );
  }

  async #door(method: string, name: string, body?: object): Promise<Response> {
    const response = await fetch(`${this.address}/world/${name}`, {
      method,
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(await response.text());
    return response;
  }
}

/** Blind to capitals and to the marks that keep a text's direction. */
function wholeText(text: string): RegExp {
  const marks = '[\\u200e\\u200f\\u2066-\\u2069]*';
  const letters = [...text].map((it) =>
    it.replace(/[.*+?^${}()|[\]\\]/, '\\$&').replace(/\s/, '\\s'),
  );
  return new RegExp(`^\\s*${marks}${letters.join(marks)}${marks}\\s*$`, 'i');
}

async function worldFor({ address, appDir, dev, flavor, port }: PlayerOptions) {
  if (address) return { address: address.replace(/\/$/, ''), close: async () => {} };
  return startWorld({ appDir: dev ? undefined : (appDir ?? (await freshBuild(flavor))), port });
}

async function freshBuild(flavor = process.env.FLAVOR): Promise<string> {
  const script = fileURLToPath(new URL('../build/app.sh', import.meta.url));
  const { stdout } = await promisify(execFile)(script, { env: { ...process.env, FLAVOR: flavor } });
  return stdout.trim();
}
