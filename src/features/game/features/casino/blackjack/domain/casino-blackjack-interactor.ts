/*
 * Gathers the client's messages into the table, the players and the cards, and sends the player's
 * bets and actions back. The three are kept as current values that a new subscriber gets at once,
 * whereas a round's result is an event that reaches only those already listening. Messages are
 * compared by value with what is held, so a repeat neither logs nor emits.
 */
import { dequal } from 'dequal';
import { BehaviorSubject, filter, Subject } from 'rxjs';
import { CasinoService } from '../../core/domain/casino-service.ts';
import {
  type BlackjackAction,
  type BlackjackCardEntity,
  type BlackjackPlayerEntity,
  type BlackjackRoundResultEntity,
  type BlackjackTableStateEntity,
  blackjackActions,
  blackjackPlayerStates,
  blackjackRoundResults,
} from './blackjack-entities.ts';

/** The blackjack table as the client tells it; what it merely repeats is dropped. */
export class CasinoBlackjackInteractor extends CasinoService {
  protected override readonly logSource = 'casinoBlackjack';
  readonly #table = new BehaviorSubject<BlackjackTableStateEntity | undefined>(undefined);
  readonly #players = new BehaviorSubject<readonly BlackjackPlayerEntity[]>([]);
  readonly #cards = new BehaviorSubject<readonly BlackjackCardEntity[]>([]);
  readonly #results = new Subject<BlackjackRoundResultEntity>();

  /**
   * The subject starts with undefined, which is held back here: subscribers hear nothing until the
   * client has described the table.
   */
  readonly tableStateStream = this.#table.pipe(filter((table) => table !== undefined));
  readonly playersStream = this.#players.asObservable();
  readonly cardsStream = this.#cards.asObservable();
  readonly resultStream = this.#results.asObservable();

  onTableState(table: BlackjackTableStateEntity): void {
    // Each call brings a new object, so comparing references would let every repeat through.
    if (dequal(table, this.#table.value)) return;
    this.logDebug(`[casino] sendBlackjackTableState: ${JSON.stringify(table)}`);
    this.#table.next(table);
  }

  onPlayer(player: BlackjackPlayerEntity): void {
    const players = this.#players.value;
    const known = players.find(({ seatId }) => seatId === player.seatId);
    if (dequal(player, known)) return;
    const state = blackjackPlayerStates.indexOf(player.state);
    const result = blackjackRoundResults.indexOf(player.result);
    this.logDebug(
      `[casino] sendBlackjackPlayer: seat=${player.seatId} state=${state} result=${result}`,
    );
    // A changed player moves to the end: with seats 1, 2 and 3, news of seat 1 gives 2, 3, 1.
    // Readers must go by seatId and not by position.
    this.#players.next([...players.filter((it) => it !== known), player]);
  }

  onCard(card: BlackjackCardEntity): void {
    const { ownerType, seatId, cardIndex, isHidden } = card;
    const cards = this.#cards.value;
    // Owner, seat and index together identify a card. When a hidden card is turned over it comes
    // again under the same three and replaces the hidden one.
    const known = cards.find(
      (it) => it.ownerType === ownerType && it.seatId === seatId && it.cardIndex === cardIndex,
    );
    if (dequal(card, known)) return;
    const owner = ownerType === 'dealer' ? 0 : 1;
    this.logDebug(
      `[casino] sendBlackjackCard: owner=${owner} seat=${seatId} i=${cardIndex} hidden=${isHidden}`,
    );
    this.#cards.next([...cards.filter((it) => it !== known), card]);
  }

  clearPlayers(): void {
    // Emptying an empty list would emit a new array and wake the subscribers for nothing.
    if (this.#players.value.length === 0) return;
    this.logDebug('[casino] clearBlackjackPlayers');
    this.#players.next([]);
  }

  clearCards(): void {
    if (this.#cards.value.length === 0) return;
    this.logDebug('[casino] clearBlackjackCards');
    this.#cards.next([]);
  }

  onResult(round: BlackjackRoundResultEntity): void {
    this.logDebug(
      `[casino] showBlackjackResult: seat=${round.seatId} result=${round.result} ` +
        `win=${round.winChips} points=${round.playerPoints} dealer=${round.dealerPoints}`,
    );
    // Not checked for repeats, as two rounds may well end alike, with the same bet and points.
    this.#results.next(round);
  }

  requestChipsBalance(): void {
    void this.call('requestChipsBalance');
  }

  placeBet(bet: number): void {
    this.logDebug(`[casino] placeBlackjackBet: ${bet}`);
    void this.call('placeBlackjackBet', [bet]);
  }

  makeAction(action: BlackjackAction): void {
    this.logDebug(`[casino] makeBlackjackAction: ${action}`);
    // The client expects a code, which is the action's place in its list: 'stand' sends 0 and
    // 'hit' sends 1. Reordering that list would change what is sent.
    void this.call('makeBlackjackAction', [blackjackActions.indexOf(action)]);
  }

  exit(): void {
    void this.call('exitBlackjack');
  }

  dispose(): void {
    // Completing the subjects ends the public streams derived from them, so subscribers are
    // released and get no later values.
    for (const it of [this.#table, this.#players, this.#cards, this.#results]) it.complete();
  }
}
