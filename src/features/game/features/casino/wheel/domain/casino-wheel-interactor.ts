/*
 * Gathers the wheel's prizes, state, results and info from the client and offers them as streams,
 * and sends the player's requests the other way. Prizes arrive one at a time and are enriched
 * separately, so they are collected by sector and published as one sorted list when the batch is
 * over and each is enriched. It also tells the client when the player leaves the wheel's screen.
 * After dispose the streams are complete.
 */
import { BehaviorSubject, ReplaySubject, Subject } from 'rxjs';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { CasinoService } from '../../core/domain/casino-service.ts';
import type { CasinoWheelRepository } from '../data/casino-wheel-repository.ts';
import type { WheelInfoEntity, WheelItemEntity, WheelStateEntity } from './wheel-entities.ts';

/** The fortune wheel as the client tells it, sector by sector. It is published whole. */
export class CasinoWheelInteractor extends CasinoService {
  protected override readonly logSource = 'casinoWheel';
  readonly #items = new BehaviorSubject<readonly WheelItemEntity[]>([]);
  /**
   * Replays the last state to a late subscriber, whereas results and infos reach only those
   * listening at that moment.
   */
  readonly #state = new ReplaySubject<WheelStateEntity>(1);
  readonly #results = new Subject<WheelItemEntity>();
  readonly #infos = new Subject<WheelInfoEntity>();
  /** What the client last named for each sector. */
  readonly #sectors = new Map<number, { item: WheelItemEntity; isEnriched: boolean }>();
  #batchTimer: ReturnType<typeof setTimeout> | undefined;

  readonly itemsStream = this.#items.asObservable();
  readonly stateStream = this.#state.asObservable();
  readonly resultStream = this.#results.asObservable();
  readonly infoStream = this.#infos.asObservable();
  readonly #dismissals;

  constructor(
    client: PlayerClient,
    private readonly repository: CasinoWheelRepository,
    navigation: GameNavigationInteractor,
  ) {
    super(client);
    this.#dismissals = navigation.screenDismissedStream.subscribe((screenId) => {
      if (screenId !== 'casinoWheel') return;
      this.logDebug('[casino] fortuneWheelClosed (user)');
      void this.call('fortuneWheelClosed');
    });
  }

  async onItem(item: WheelItemEntity): Promise<void> {
    this.logDebug(`[casino] sendFortuneWheelItem: ${JSON.stringify(item)}`);
    // A new object for each call also marks which call is the latest. If the sector is named again
    // or cleared during enrichment, the check at the end no longer finds this object and doesn't
    // publish.
    const sector = { item, isEnriched: false };
    this.#sectors.set(item.sectorId, sector);
    clearTimeout(this.#batchTimer);
    // Each item starts the wait anew: items at 0, 100 and 200 ms let it end at 500 ms. The timer
    // is unset before publishing, because a set timer means that more items may come.
    this.#batchTimer = setTimeout(() => {
      this.#batchTimer = undefined;
      this.#publishIfReady();
    }, 300);
    sector.item = await this.repository.enrich(item);
    sector.isEnriched = true;
    if (this.#sectors.get(item.sectorId) === sector) this.#publishIfReady();
  }

  clearItems(): void {
    this.#sectors.clear();
    this.#items.next([]);
  }

  onState(state: WheelStateEntity): void {
    this.#state.next(state);
  }

  onResult(sectorId: number): void {
    const sector = this.#sectors.get(sectorId);
    // Hands over the prize as far as it is enriched by now, so a very early result may still have
    // an unknown rarity.
    if (sector) this.#results.next(sector.item);
    else this.logWarning(`[casino] result sector ${sectorId} not in items`);
  }

  showInfo(json: string): void {
    this.logDebug('[casino] showFortuneWheelInfo');
    try {
      this.#infos.next(this.repository.parseInfo(json));
    } catch (error) {
      this.logHandle(error, '[casino] showFortuneWheelInfo: parse failed');
    }
  }

  spin(): void {
    void this.call('spinFortuneWheel');
  }

  requestInfo(): void {
    void this.call('requestFortuneWheelInfo');
  }

  async requestState(): Promise<void> {
    await this.call('requestFortuneWheelState');
  }

  dispose(): void {
    this.#dismissals.unsubscribe();
    clearTimeout(this.#batchTimer);
    for (const it of [this.#items, this.#state, this.#results, this.#infos]) it.complete();
  }

  #publishIfReady(): void {
    const sectors = [...this.#sectors.values()];
    // Called by both the timer and the enrichments, and whichever comes last gets through. A
    // single slow lookup therefore holds back the whole list.
    if (this.#batchTimer !== undefined || sectors.some(({ isEnriched }) => !isEnriched)) return;
    this.#items.next(sectors.map(({ item }) => item).sort((a, b) => a.sectorId - b.sectorId));
  }
}
