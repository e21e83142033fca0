/*
 * Connects the banner queue with its sources and its listeners. Banners come in through show, for
 * single requests of the client, and through onServerEntered, for the list of a server entry; the
 * player's reactions go out to the client, the analytics and the back end. Since each source waits
 * for the network, it reads the queue's generation before the wait, and the queue drops what a
 * reset has overtaken. A run, from the first banner shown until the queue drains, is told with
 * onQueueStarted and onQueueFinished.
 */
import { Subscription } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerSessionInteractor } from '#core/server/server-session-interactor.ts';
import type { BannerRepository } from '../data/banner-repository.ts';
import { analyticsOf, BannerLoadNonFatalException, type QueuedBanner } from './banner.ts';
import type { BannerQueueInteractor } from './banner-queue-interactor.ts';

class BannerImpressionNonFatalException extends NonFatalException {}

const tag = '[BannerInteractor]';

/** Feeds the queue, and tells client and back end what came of it. None of its operations fails. */
export class BannerInteractor extends Loggable {
  protected override readonly logSource = 'banner';
  /**
   * Owns the three subscriptions made in the constructor; dispose ends them together.
   */
  readonly #subscriptions = new Subscription();
  /** The client's requests whose banner is being fetched. */
  readonly #requests = new Set<{ code: string }>();
  /**
   * Numbers the server entries. An older entry finds after a wait that its number is no longer the
   * latest, and stops.
   */
  #serverEntryCount = 0;
  /** Of the latest one, once its banners are in the queue. */
  #enteredGeneration: number | undefined;
  /**
   * The generation whose run has been announced, or undefined between runs. It keeps the second
   * banner of a run from announcing it again.
   */
  #queueStartedGeneration: number | undefined;
  /**
   * Held while one #reportDrain waits, so that a run that was both started and entered is told
   * finished once.
   */
  #isWaitingForDrain = false;

  constructor(
    private readonly repository: BannerRepository,
    private readonly queue: BannerQueueInteractor,
    private readonly analytics: AnalyticsInteractor,
    initData: GameInitDataInteractor,
    session: ServerSessionInteractor,
  ) {
    super();
    // The stream of the current banner also emits undefined when nothing is shown, hence the check
    // before #onShown.
    for (const subscription of [
      session.enteredStream.subscribe(() => void this.onServerEntered()),
      initData.watchLanguageAndGender().subscribe(() => void queue.onPlayerConfigChanged()),
      queue.currentStream.subscribe((shown) => shown && this.#onShown(shown.code)),
    ]) {
      this.#subscriptions.add(subscription);
    }
  }

  async show(code: string): Promise<void> {
    this.logDebug(`${tag} show: code=${code}`);
    const { generation } = this.queue;
    // A new object for each call: two requests for one code stay apart, and the membership test
    // after the fetch is by identity.
    const request = { code };
    this.#requests.add(request);
    try {
      const banner = await this.repository.getBanner(code);
      // hide has withdrawn the request during the fetch, so the banner must not be queued any
      // more.
      if (!this.#requests.has(request)) return;
      if (!banner)
        return this.logInfo(`${tag} banner code=${code} is not available for this player`);
      const { priority, image, kind } = banner;
      // The banner travels with its content, so the queue needn't fetch it again, and fromOmp lets
      // it survive the clearing at a server entry.
      await this.queue.enqueue(
        { code: banner.code, priority, imageUrl: image?.url, banner, fromOmp: true },
        generation,
      );
      this.logInfo(`${tag} banner queued: code=${code}, layout=${kind}`);
    } catch (original) {
      this.logHandle(
        new BannerLoadNonFatalException({ original }),
        `${tag} error loading banner code=${code}`,
      );
    } finally {
      this.#requests.delete(request);
    }
  }

  hide(code: string): Promise<void> {
    this.logDebug(`${tag} hide: code=${code}`);
    // Withdraws requests still at their fetch; the dismissal after it covers banners that are
    // already queued, prepared or shown.
    for (const request of this.#requests) if (request.code === code) this.#requests.delete(request);
    return this.queue.dismiss(code);
  }

  async onServerEntered(): Promise<void> {
    this.logDebug(`${tag} onServerEntered`);
    const entry = ++this.#serverEntryCount;
    // Forgotten until the new list is queued; otherwise a drain in between could be told as the
    // end of this entry.
    this.#enteredGeneration = undefined;
    this.queue.clearPending();
    const { generation } = this.queue;
    try {
      const list = await this.repository.getAvailableBanners();
      this.logInfo(`${tag} ${list.length} banners available on server entry`);
      // One by one: with a free slot the first of the list shows first, whatever its priority.
      for (const item of list) {
        // Checked for each item, since enqueue may wait for a whole banner to be prepared, and a
        // newer entry can arrive during that time.
        if (entry !== this.#serverEntryCount) return;
        await this.queue.enqueue({ ...item, fromOmp: false }, generation);
      }
    } catch (original) {
      this.logHandle(
        new BannerLoadNonFatalException({ original }),
        `${tag} error loading available banners`,
      );
    }
    // Reached after a failed load too: an entry without banners still gets its onQueueFinished,
    // unless a newer entry has taken over.
    if (entry !== this.#serverEntryCount) return;
    this.#enteredGeneration = generation;
    void this.#reportDrain();
  }

  /**
   * Told and logged only; unlike the other two reactions, it leaves the banner on screen.
   */
  async onTapBanner(code: string): Promise<void> {
    this.#noteReaction('onTapBanner', code, AnalyticsEventType.bannerPressBanner);
    await this.repository.tell('onClickBanner', code);
  }

  async onAction(code: string): Promise<void> {
    // Taken before the first wait, because the shown banner can change while the client is being
    // told.
    const shown = this.#noteReaction('onAction', code, AnalyticsEventType.bannerPressButton);
    // The client gets the payload as a JSON string in a second argument, or the code alone when
    // there is no payload or the banner is no longer shown.
    const payload = shown?.banner?.payload;
    await this.repository.tell(
      'onClickButton',
      code,
      ...(payload ? [JSON.stringify(payload)] : []),
    );
    await this.#dismiss(code, shown);
  }

  async onClose(code: string): Promise<void> {
    const shown = this.#noteReaction('onClose', code, AnalyticsEventType.bannerClose);
    await this.repository.tell('onClose', code);
    await this.#dismiss(code, shown);
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
  }

  /** Gives the banner if it is still the one on screen; only then does the reaction count. */
  #noteReaction(name: string, code: string, event: AnalyticsEventType): QueuedBanner | undefined {
    this.logDebug(`${tag} ${name}: code=${code}`);
    const { current } = this.queue;
    if (current?.code !== code) return undefined;
    this.analytics.logEvent(event, analyticsOf(current));
    return current;
  }

  /**
   * Takes the banner away and, if the reaction counted, records the impression. That request isn't
   * waited for, so a slow back end doesn't hold up the caller, and its failure is only logged.
   */
  async #dismiss(code: string, shown: QueuedBanner | undefined): Promise<void> {
    await this.queue.dismiss(code);
    if (!shown) return;
    this.repository.recordImpression(code).catch((original: unknown) => {
      this.logHandle(
        new BannerImpressionNonFatalException({ original }),
        `${tag} error recording impression code=${code}`,
      );
    });
  }

  #onShown(code: string): void {
    const { generation, current } = this.queue;
    // The stream delivers with a delay, so the banner may be gone by now; a run is then not
    // announced.
    if (this.#queueStartedGeneration === generation || current?.code !== code) return;
    this.#queueStartedGeneration = generation;
    this.logInfo(`${tag} banner queue started: code=${code}`);
    void this.repository.tell('onQueueStarted');
    void this.#reportDrain();
  }

  /**
   * Waits for the queue to empty and tells the client if that ends a run. One waiter is enough, as
   * it judges by the state it finds after the wait.
   */
  async #reportDrain(): Promise<void> {
    if (this.#isWaitingForDrain) return;
    this.#isWaitingForDrain = true;
    await this.queue.whenDrained();
    this.#isWaitingForDrain = false;

    // Read after the wait on purpose. A run started in generation 0 and cut off by a reset finds 1
    // here, doesn't match, and ends untold.
    const { generation } = this.queue;
    const counts =
      this.#queueStartedGeneration === generation || this.#enteredGeneration === generation;
    // Both are cleared before the client is told, so the next banner shown begins a new run, even
    // in the same generation.
    this.#enteredGeneration = undefined;
    this.#queueStartedGeneration = undefined;
    if (counts) {
      this.logInfo(`${tag} banner queue finished`);
      await this.repository.tell('onQueueFinished');
    } else {
      this.logDebug(
        `${tag} queue drained by a reset or a stale server entry, onQueueFinished skipped`,
      );
    }
  }
}
