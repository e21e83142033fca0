/*
 * Gathers what differs between builds into one configuration object. `buildConfigOf` picks a
 * subclass by the definition FLAVOR; the subclass hands its deployment and channel to the base
 * constructor, which lays defaults over the channel and then the readable definitions over both.
 * The settings are complete once the constructor returns, and the getters derive the debug flag
 * and version texts from them and from the package info.
 */
import { parseInteger } from '#core/number/parse-integer.ts';
import type { PackageInfo } from '#platform/device/package-info.ts';
import type { AppFlavor } from './app-flavor.ts';

/** For whom the back end resolves the purchase providers of a shop item. */
export type PlatformType = 'apple' | 'google' | 'web';

/** The fields that a build definition can replace. */
interface Settings {
  /** The build is distributed through the store, which then updates it. */
  isPlay: boolean;
  /** The package updates and checks itself. */
  checkApk: boolean;
  /** The package's metadata is asked for without a channel code. */
  isDefaultUtm: boolean;
  utm: string;
  fileUrl: string;
  branchCacheUrl: string;
  checkMultiplayer: boolean;
  apiUrl: string;
  pushNotificationsUrl: string;
  /**
   * In milliseconds, like the receive timeout below; the default of 15_000 is 15 seconds.
   */
  connectionTimeout: number;
  receiveTimeout: number;
  retryCount: number;
  /**
   * The waits between attempts in order; by default 1, 2 and 4 seconds, one for each of the three
   * retries.
   */
  retryDelaysMs: readonly number[];
  maxRetryTotalMs: number;
  checkAppUpdate: boolean;
  checkGameUpdate: boolean;
}

/** Texts fixed when the application is built, by key. */
export type BuildDefinitions = Readonly<Record<string, string | undefined>>;

/**
 * Both deployments need the same keys, since the constructor reads them through whichever name it
 * is given.
 */
const deployments = {
  prod: {
    apiUrl: 'https://api.tavermo.example/',
    shopUrl: 'https://shop.tavermo.example/',
    pushNotificationsUrl: 'https://push.tavermo.example',
    filesUrl: 'https://files.tavermo.example/',
  },
  dev: {
    apiUrl: 'https://dev-api.tavermo.example/',
    shopUrl: 'https://dev-shop.tavermo.example/',
    pushNotificationsUrl: 'https://dev-push.tavermo.example',
    filesUrl: 'https://dev-files.tavermo.example/',
  },
};

type Environment = keyof typeof deployments;

/**
 * Anything but the exact text 'true' counts as false, so 'TRUE' or '1' switches a flag off even
 * where its default is on.
 */
const flag = (text: string) => text === 'true';
/**
 * An unreadable number gives 0, and that 0 does replace the default: 'soon' as CONNECTION_TIMEOUT
 * sets the timeout to 0, not to 15_000.
 */
const integer = (text: string) => parseInteger(text) ?? 0;
/**
 * Unreadable pieces are left out, since `flatMap` flattens their empty array to nothing: ' 500, x,
 * 1500 ' gives [500, 1500]. With no readable piece the result is undefined, which keeps the
 * default list.
 */
const integers = (text: string) => {
  const numbers = text.split(',').flatMap((piece) => parseInteger(piece) ?? []);
  return numbers.length > 0 ? numbers : undefined;
};

/** Which definition replaces which field, and how its text is read. */
function overrides(definitions: BuildDefinitions): Partial<Settings> {
  // Tells a missing definition from an empty one: a missing key gives undefined without calling
  // the reader, while an empty text is read like any other.
  const read = <T>(key: string, reader: (text: string) => T) => {
    const text = definitions[key];
    return text === undefined ? undefined : reader(text);
  };
  const text = (value: string) => value;
  const settings: Partial<Settings> = {
    isPlay: read('IS_PLAY', flag),
    checkApk: read('CHECK_APK', flag),
    isDefaultUtm: read('IS_DEFAULT_UTM', flag),
    utm: read('UTM', text),
    fileUrl: read('FILE_URL', text),
    branchCacheUrl: read('BRANCH_CACHE_URL', text),
    checkMultiplayer: read('CHECK_MULTIPLAYER', flag),
    apiUrl: read('API_URL', text),
    pushNotificationsUrl: read('PUSH_NOTIFICATIONS_URL', text),
    connectionTimeout: read('CONNECTION_TIMEOUT', integer),
    receiveTimeout: read('RECEIVE_TIMEOUT', integer),
    retryCount: read('RETRY_COUNT', integer),
    retryDelaysMs: read('RETRY_DELAYS_MS', integers),
    maxRetryTotalMs: read('MAX_RETRY_TOTAL_MS', integer),
    checkAppUpdate: read('CHECK_APP_UPDATE', flag),
    checkGameUpdate: read('CHECK_GAME_UPDATE', flag),
  };
  // Undefined values have to go, because the constructor spreads this object over its defaults and
  // a key holding undefined would wipe out the default.
  return Object.fromEntries(Object.entries(settings).filter(([, value]) => value !== undefined));
}

/** Which deployment a build talks to, how, and through which channel it is distributed. */
export abstract class BuildConfig {
  /**
   * Subclasses set this and the platform type after `super` returns, so the constructor below
   * can't read either of them.
   */
  abstract readonly flavor: AppFlavor;
  abstract readonly platformType: PlatformType;

  readonly settings: Readonly<Settings>;
  /**
   * Follows the deployment alone; no definition replaces it, unlike `apiUrl`.
   */
  readonly shopUrl: string;

  constructor(
    readonly packageInfo: PackageInfo,
    readonly cacheEnvType: Environment,
    channel: Pick<Settings, 'isPlay' | 'checkApk'>,
    definitions: BuildDefinitions,
  ) {
    const deployment = deployments[cacheEnvType];
    this.shopUrl = deployment.shopUrl;
    // Later entries win: the channel comes first, then the defaults, then the definitions. So
    // IS_PLAY or CHECK_APK in the definitions overrides what the subclass passed.
    this.settings = {
      ...channel,
      isDefaultUtm: true,
      utm: '541',
      fileUrl: deployments.prod.filesUrl,
      // Branches of the game's files are kept on the development host alone.
      branchCacheUrl: deployments.dev.filesUrl,
      checkMultiplayer: true,
      apiUrl: deployment.apiUrl,
      pushNotificationsUrl: deployment.pushNotificationsUrl,
      connectionTimeout: 15_000,
      receiveTimeout: 15_000,
      retryCount: 3,
      retryDelaysMs: [1000, 2000, 4000],
      maxRetryTotalMs: 60_000,
      checkAppUpdate: true,
      checkGameUpdate: true,
      ...overrides(definitions),
    };
  }

  /**
   * Goes by the deployment, not by the flavor: a market build on the development host is a debug
   * build too.
   */
  get isDebug(): boolean {
    return this.cacheEnvType === 'dev';
  }

  /**
   * The whole build number must be digits: '120' gives 120, while '12a' or an empty text gives 1.
   */
  get versionCode(): number {
    return /^\d+$/.test(this.packageInfo.buildNumber) ? Number(this.packageInfo.buildNumber) : 1;
  }

  get versionName(): string {
    return this.packageInfo.version;
  }

  /** The launcher's version as players report it to support. */
  get diagnosticLabel(): string {
    // 'direct' becomes DIR and 'market' MAR, so version 1.4.2 with build 120 from the direct
    // channel reads A_DIR_R_1.4.2_120_64.
    const flavor = this.flavor.slice(0, 3).toUpperCase();
    const kind = this.isDebug ? 'D' : 'R';
    return ['A', flavor, kind, this.versionName, this.versionCode, '64'].join('_');
  }
}

export class DevBuildConfig extends BuildConfig {
  readonly flavor = 'direct';
  readonly platformType = 'web';

  constructor(packageInfo: PackageInfo, definitions: BuildDefinitions = {}) {
    super(packageInfo, 'dev', { isPlay: false, checkApk: true }, definitions);
  }

  /**
   * Replaces the package's build number, also inside `diagnosticLabel`, which reads this getter.
   */
  override get versionCode(): number {
    return 40936;
  }
}

export class MarketBuildConfig extends BuildConfig {
  readonly flavor = 'market';
  readonly platformType = 'google';

  constructor(packageInfo: PackageInfo, definitions: BuildDefinitions = {}) {
    super(packageInfo, 'prod', { isPlay: true, checkApk: false }, definitions);
  }
}

/**
 * Shares flavor and platform type with the market build but talks to the development deployment,
 * and is neither updated by the store nor checks its own package.
 */
export class DevMarketBuildConfig extends BuildConfig {
  readonly flavor = 'market';
  readonly platformType = 'google';

  constructor(packageInfo: PackageInfo, definitions: BuildDefinitions = {}) {
    super(packageInfo, 'dev', { isPlay: false, checkApk: false }, definitions);
  }
}

export class DirectBuildConfig extends BuildConfig {
  readonly flavor = 'direct';
  readonly platformType = 'web';

  constructor(packageInfo: PackageInfo, definitions: BuildDefinitions = {}) {
    super(packageInfo, 'prod', { isPlay: false, checkApk: true }, definitions);
  }
}

/** The configuration that the definition FLAVOR names. */
export function buildConfigOf(
  packageInfo: PackageInfo,
  definitions: BuildDefinitions,
): BuildConfig {
  // The market build for development is spelled 'dev-market' here, with a hyphen. A missing or
  // unfamiliar name gives the direct production build.
  switch (definitions.FLAVOR) {
    case 'market':
      return new MarketBuildConfig(packageInfo, definitions);
    case 'dev':
      return new DevBuildConfig(packageInfo, definitions);
    case 'dev-market':
      return new DevMarketBuildConfig(packageInfo, definitions);
    default:
      return new DirectBuildConfig(packageInfo, definitions);
  }
}
