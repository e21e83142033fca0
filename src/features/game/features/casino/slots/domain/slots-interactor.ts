/*
 * Holds the limits and the paytable of the slot machine as the client sends them, passes on the
 * results of spins and sends the player's requests back. It also tells the client when the slots
 * screen is dismissed.
 */
import { BehaviorSubject, ReplaySubject, Subject } from 'rxjs';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { CasinoService } from '../../core/domain/casino-service.ts';
import type {
  SlotsPaytable,
  SlotsResultEntity,
  SlotsStateEntity,
  SlotsSymbol,
} from './slots-entities.ts';

/** The slot machine as the client tells it. */
export class SlotsInteractor extends CasinoService {
  protected override readonly logSource = 'casinoSlots';
  readonly #state = new ReplaySubject<SlotsStateEntity>(1);
  readonly #paytable = new BehaviorSubject<SlotsPaytable>([]);
  /**
   * Not replayed, unlike the state: a result reaches only those who listen when it arrives, so a
   * reopened screen doesn't show an old spin again.
   */
  readonly #results = new Subject<SlotsResultEntity>();

  readonly stateStream = this.#state.asObservable();
  readonly paytableStream = this.#paytable.asObservable();
  readonly resultStream = this.#results.asObservable();
  readonly #dismissals;

  constructor(client: PlayerClient, navigation: GameNavigationInteractor) {
    super(client);
    // The stream reports every dismissed screen, so the others are skipped.
    this.#dismissals = navigation.screenDismissedStream.subscribe((screenId) => {
      if (screenId !== 'casinoSlots') return;
      this.logDebug('[casino] slotsClosed (user)');
      void this.call('slotsClosed');
    });
  }

  onState(state: SlotsStateEntity): void {
    this.#state.next(state);
  }

  onSymbol(symbol: SlotsSymbol, multiplier: number): void {
    // One entry per symbol: a repeated one replaces the old multiplier. With grapes at 2 and seven
    // at 10, apple at 5 lands between them.
    const others = this.#paytable.value.filter((it) => it.symbol !== symbol);
    this.#paytable.next(
      [...others, { symbol, multiplier }].sort((a, b) => a.multiplier - b.multiplier),
    );
  }

  clearSymbols(): void {
    this.#paytable.next([]);
  }

  onResult(result: SlotsResultEntity): void {
    this.#results.next(result);
  }

  /** Whether the request went out. */
  spin(bet: number): Promise<boolean> {
    return this.call('spinSlots', [bet]);
  }

  /**
   * The subscription goes first, so a screen dismissed later sends no more calls.
   */
  dispose(): void {
    this.#dismissals.unsubscribe();
    for (const it of [this.#state, this.#paytable, this.#results]) it.complete();
  }
}
