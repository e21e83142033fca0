import { BehaviorSubject, ReplaySubject } from 'rxjs';
import { CasinoService } from '../../core/domain/casino-service.ts';
import type { DicePlayerEntity, DiceTableStateEntity } from './dice-entities.ts';

/** Far more than a table has; each is drawn, so a wild number would end the application. */
const mostSeats = 100;

/** The dice table as the client tells it. Every state counts, also one equal to the last. */
export class CasinoDiceInteractor extends CasinoService {
  protected override readonly logSource = 'casinoDice';
  readonly #table = new ReplaySubject<DiceTableStateEntity>(1);
  readonly #players = new BehaviorSubject<readonly DicePlayerEntity[]>([]);
  readonly #seatCount = new ReplaySubject<number>(1);

  readonly tableStateStream = this.#table.asObservable();
  readonly playersStream = this.#players.asObservable();
  readonly seatCountStream = this.#seatCount.asObservable();

  onTableState(table: DiceTableStateEntity): void {
    this.#table.next(table);
  }

  onPlayer(player: DicePlayerEntity): void {
    const others = this.#players.value.filter(({ seatId }) => seatId !== player.seatId);
    this.#players.next([...others, player]);
  }

  clearPlayers(): void {
    this.#players.next([]);
  }

  onSeatCount(count: number): void {
    this.#seatCount.next(Math.min(count, mostSeats));
  }

  // The names of these three calls follow blackjack's; no real client has confirmed them.

  placeBet(bet: number): void {
    void this.call('placeDiceBet', [bet]);
  }

  roll(): void {
    void this.call('rollDice');
  }

  exit(): void {
    void this.call('exitDice');
  }

  dispose(): void {
    for (const it of [this.#table, this.#players, this.#seatCount]) it.complete();
  }
}
