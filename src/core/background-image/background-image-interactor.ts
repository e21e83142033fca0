/*
 * Downloads the configured backgrounds and lifts those needed soon into memory, one after another.
 * The splash warm-up starts the downloads; the secondary warm-up then opens the lift queue,
 * starting the downloads itself if the splash step was skipped. From then on a new configuration
 * or a change of session runs through the same steps again, and maps keyed by URL keep repeated
 * runs from doubling the work. `dispose` ends it for good.
 */
import { distinctUntilChanged, filter, map, merge, type Observable, type Subscription } from 'rxjs';
import type { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import type { ImagePriority } from '#core/image/image-entity.ts';
import type { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import type {
  ServerBackground,
  ServerConfigRepository,
} from '#core/server-config/server-config-repository.ts';

/** A picture that the back end has chosen, and the application's own that stands in for it. */
export interface BackgroundImageEntity {
  /**
   * Absent when the configuration names no picture for the slot; the asset is there in either
   * case.
   */
  readonly url?: string;
  readonly asset: string;
}

export type BackgroundImageViewType = 'splash' | 'auth' | 'main' | 'loadGame' | 'loadFiles';

export interface BackgroundAssets extends Record<'splash' | 'auth' | 'main' | 'loadGame', string> {
  loadFiles: readonly string[];
  dialog: string;
  /** What the game's first screens show, in the order of their warm-up. */
  inGame: readonly string[];
}

/**
 * Translates slots into the configuration's own names; the `Record` type makes the compiler demand
 * an entry for each new slot.
 */
const configured: Record<BackgroundImageViewType, ServerBackground> = {
  splash: 'splash',
  auth: 'auth',
  main: 'main',
  loadGame: 'load_game',
  loadFiles: 'load_files',
};

/** Has the backgrounds on the disk, and those of the next screens in memory, before they are shown. */
export class BackgroundImageInteractor extends Loggable {
  protected override readonly logSource = 'imageCache';

  /**
   * Moves only forward. Events merely update the session flag in `idle`, start downloads from
   * `downloading` on, and also queue lifts in `lifting`.
   */
  #phase: 'idle' | 'downloading' | 'lifting' | 'disposed' = 'idle';
  #isSignedIn = false;
  /**
   * Holds only downloads in flight: an entry goes when its download settles, so a later run asks
   * the loader again.
   */
  readonly #downloads = new Map<string, Promise<void>>();
  readonly #lifts: (() => Promise<unknown>)[] = [];
  /**
   * Never emptied, so a picture is not queued again even after its lift has ended, for instance
   * when the player signs out and back in.
   */
  readonly #everQueued = new Set<string>();
  #isDraining = false;
  readonly #subscription: Subscription;

  constructor(
    private readonly config: ServerConfigRepository,
    isSignedIn: Observable<boolean>,
    private readonly loader: Pick<ImageLoadInteractor, 'prefetch' | 'deviceCap'>,
    private readonly memory: Pick<AppImageProviderFactory, 'warmUpFromDisk'>,
    private readonly assets: BackgroundAssets,
  ) {
    super();
    // Both sources share one handler: `undefined` stands for a new configuration, a boolean for a
    // change of session.
    this.#subscription = merge(
      config.events.pipe(
        filter((event) => event === 'updatedBackgrounds'),
        map(() => undefined),
      ),
      isSignedIn.pipe(distinctUntilChanged()),
    ).subscribe((session) => {
      // `??` keeps the former session on a configuration event, yet lets `false` through, so a
      // sign-out is stored.
      this.#isSignedIn = session ?? this.#isSignedIn;
      if (this.#phase !== 'idle') this.#startDownloads();
      // Only a change of session puts its picture at the head of the queue; a new configuration
      // adds at the end.
      if (this.#phase === 'lifting') this.#enqueueStartupLifts(session !== undefined);
    });
  }

  backgroundFor(slot: BackgroundImageViewType): BackgroundImageEntity {
    const asset = slot === 'loadFiles' ? this.#loadFilesAsset(0) : this.assets[slot];
    return { url: this.#urlOf(slot), asset };
  }

  /** The slides of the game files' loading screen. */
  get loadingFilesPool(): BackgroundImageEntity[] {
    const urls = this.config.getLoadFilesBackgroundUrls();
    if (urls.length > 0) return urls.map((url, at) => ({ url, asset: this.#loadFilesAsset(at) }));
    if (this.#urlOf('loadFiles')) return [this.backgroundFor('loadFiles')];
    return this.assets.loadFiles.map((asset) => ({ asset }));
  }

  /**
   * Lifts the picture only if an earlier start has left it on the disk. The next screen's begins
   * beside it, since a quick splash would be over before that one's turn.
   */
  async warmUpSplashBackground(): Promise<void> {
    if (this.#phase === 'disposed') return;
    if (this.#phase === 'idle') this.#phase = 'downloading';
    this.#startDownloads();
    // Both lifts start before the wait, but only the splash is awaited, so the next screen's
    // picture cannot hold the caller up.
    const splash = this.memory.warmUpFromDisk(this.#urlOf('splash'));
    void this.memory.warmUpFromDisk(this.#sessionUrl);
    await splash;
  }

  warmUpSecondaryBackgrounds(): void {
    if (this.#phase === 'disposed') return;
    if (this.#phase === 'idle') this.#startDownloads();
    this.#phase = 'lifting';
    this.#enqueueStartupLifts(false);
  }

  async warmUpDialogBackground(): Promise<void> {
    await this.memory.warmUpFromDisk(this.assets.dialog);
  }

  dispose(): void {
    this.#phase = 'disposed';
    // Emptying the array in place lets `#drain` stop after the lift it is waiting for.
    this.#lifts.length = 0;
    this.#subscription.unsubscribe();
  }

  #urlOf(slot: BackgroundImageViewType): string | undefined {
    return this.config.getBackgroundUrl(configured[slot]) || undefined;
  }

  #loadFilesAsset(index: number): string {
    const { loadFiles, loadGame } = this.assets;
    // Assets repeat when there are more slides than files: with two files, slide 2 takes file 0.
    // With no files the index is `NaN`, the lookup gives `undefined`, and the `loadGame` picture
    // steps in.
    return loadFiles[index % loadFiles.length] ?? loadGame;
  }

  get #sessionUrl(): string | undefined {
    return this.#urlOf(this.#isSignedIn ? 'main' : 'auth');
  }

  #startDownloads(): void {
    // The URLs are `undefined` when the pool consists of assets alone; `#download` passes over
    // them.
    const [firstSlide, ...otherSlides] = this.loadingFilesPool.map(({ url }) => url);
    void this.#download(this.#sessionUrl, 'high');
    void this.#download(firstSlide, 'normal');
    const later = [this.#urlOf('splash'), this.#urlOf(this.#isSignedIn ? 'auth' : 'main')];
    for (const url of [...later, ...otherSlides]) void this.#download(url, 'low');
  }

  async #download(url: string | undefined, priority: ImagePriority): Promise<void> {
    if (!url) return;
    // A URL in flight is joined, not requested twice, and keeps its first priority even if this
    // call asks for a higher one.
    const download =
      this.#downloads.get(url) ??
      this.loader
        .prefetch([url], this.loader.deviceCap, priority)
        .finally(() => this.#downloads.delete(url));
    this.#downloads.set(url, download);
    await download;
  }

  #enqueueStartupLifts(sessionFirst: boolean): void {
    const liftFromNetwork = async (url: string) => {
      await this.#download(url, 'high');
      // The holder may have been disposed of while the download was awaited.
      if (this.#phase !== 'disposed') await this.memory.warmUpFromDisk(url);
    };
    this.#enqueue(this.#sessionUrl, liftFromNetwork, sessionFirst);
    this.#enqueue(this.loadingFilesPool[0]?.url, liftFromNetwork);
    for (const asset of this.assets.inGame) {
      this.#enqueue(asset, (path) => this.memory.warmUpFromDisk(path));
    }
  }

  /** Once for a picture, and one at a time: a full-screen decode is heavy. */
  #enqueue(key: string | undefined, lift: (key: string) => Promise<unknown>, isUrgent = false) {
    if (!key || this.#everQueued.has(key)) return;
    this.#everQueued.add(key);
    // An urgent lift goes before those that wait, but does not interrupt the one that runs.
    this.#lifts[isUrgent ? 'unshift' : 'push'](() => lift(key));
    if (!this.#isDraining) void this.#drain();
  }

  async #drain(): Promise<void> {
    this.#isDraining = true;
    // Reads the length anew after each lift, so pictures queued meanwhile are taken in the same
    // run.
    while (this.#lifts.length > 0) await this.#lifts.shift()?.();
    this.#isDraining = false;
  }
}
