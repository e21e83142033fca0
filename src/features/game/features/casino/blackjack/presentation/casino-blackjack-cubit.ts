/*
 * Turns the client's table, player, card and chip streams into the state and events of the
 * blackjack screen. Inputs are stored as they arrive, but the state is rebuilt once a burst is
 * over. When the number of cards grows, the cubit counts as animating: scores stay frozen and a
 * result waits until the table calls `onCardsSettled` or a fallback timer does. Taps go the other
 * way, through `move`, to the interactor.
 */
import { auditTime, combineLatest, merge, pairwise, tap, timer } from 'rxjs';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { CasinoChipsInteractor } from '../../core/domain/casino-chips-interactor.ts';
import { clampBet } from '../../core/domain/clamp-bet.ts';
import { CasinoGameCubit } from '../../core/presentation/casino-game-cubit.ts';
import { withCountdown } from '../../core/presentation/with-countdown.ts';
import {
  type BlackjackAction,
  type BlackjackRoundResultEntity,
  handOf,
  isBlackjack,
} from '../domain/blackjack-entities.ts';
import type { CasinoBlackjackInteractor } from '../domain/casino-blackjack-interactor.ts';
import {
  type BlackjackInputs,
  buildBlackjackData,
  type CasinoBlackjackData,
  meOf,
} from './casino-blackjack-state.ts';

export type BlackjackEvent =
  | { kind: 'info'; message: 'betAlreadyPlaced' | 'maxCardsTaken' | 'waitNewGame' }
  | { kind: 'result'; result: 'lose' | 'push' | 'bust' }
  | { kind: 'win'; isBlackjack: boolean; chips: number };

/** The client runs the table; this decides what is shown when, so that nothing precedes its cards. */
export class CasinoBlackjackCubit extends CasinoGameCubit<CasinoBlackjackData, BlackjackEvent> {
  protected override readonly logSource = 'casinoBlackjack';
  /**
   * The latest inputs, newer than the state for as long as a burst lasts.
   */
  #inputs: BlackjackInputs | undefined;
  #isAnimating = false;
  /** Cards have come that the table has not been given yet. */
  #hasUnseenCards = false;
  /**
   * The player's own result, held until no card is in flight and cleared when it is shown.
   */
  #pendingResult: BlackjackRoundResultEntity | undefined;

  constructor(
    private readonly blackjack: CasinoBlackjackInteractor,
    { chipsStream }: CasinoChipsInteractor,
    sounds: SoundInteractor,
  ) {
    super(sounds);
    const { tableStateStream, playersStream, cardsStream, resultStream } = blackjack;
    // The client tells a table call by call: it is shown when a burst of them is over.
    const bursts = combineLatest([
      withCountdown(tableStateStream),
      playersStream,
      cardsStream,
      chipsStream,
    ]).pipe(
      tap((inputs) => this.#take(inputs)),
      auditTime(32),
    );
    this.listen('casinoBlackjackData', bursts, () => this.#rebuild());
    // The card that an answer deals may be just behind, and a tap counts once it has landed.
    const answers = merge(tableStateStream, playersStream, cardsStream).pipe(auditTime(32));
    // While cards fly the move stays open, and `onCardsSettled` ends it instead.
    this.listen('casinoBlackjackAnswer', answers, () => this.#isAnimating || this.endMove());
    this.listen('casinoBlackjackResult', resultStream, (result) => this.#onResult(result));
    // Only growth makes a sound; clearing the table shortens the list and stays silent.
    this.listen('casinoBlackjackDealSound', cardsStream.pipe(pairwise()), ([before, now]) => {
      if (now.length > before.length) this.play('cardsDeal');
    });
    this.listen('casinoBlackjackFlipSound', tableStateStream.pipe(pairwise()), ([before, now]) => {
      if (before.dealerHasHiddenCard && !now.dealerHasHiddenCard) this.play('cardFlip');
    });
    blackjack.requestChipsBalance();
  }

  onBetTap(): void {
    const { state } = this;
    if (!state) return;
    const { phase, isBetPlaced, currentBet, chips } = state;
    if (phase !== 'betting' || isBetPlaced) {
      this.addEvent({ kind: 'info', message: isBetPlaced ? 'betAlreadyPlaced' : 'waitNewGame' });
      return;
    }
    this.move(() => {
      this.logDebug(`CasinoBlackjackCubit.onBetTap bet=${currentBet}`);
      this.blackjack.placeBet(currentBet);
      // Marked as sent only if the chips cover it: a bet of 100 with 80 chips is still passed on
      // but does not count as sent. `hasActiveBet` reads this mark before the table has confirmed
      // the bet.
      this.safeEmit({ ...state, isBetSent: chips >= currentBet });
    });
  }

  onBetStep(direction: 1 | -1): void {
    if (!this.state || this.state.isBetPlaced) return;
    const { currentBet, betStep, minBet, maxBet, chips } = this.state;
    // The chips limit the bet as well as the table does: with 120 chips and a maximum of 500, the
    // upper bound is 120.
    const bet = clampBet(currentBet + direction * betStep, minBet, Math.min(chips, maxBet));
    this.safeEmit({ ...this.state, currentBet: bet });
  }

  onAction(action: BlackjackAction): void {
    if (!this.state) return;
    if (this.state.isMyTurn) {
      this.move(() => {
        this.logDebug(`CasinoBlackjackCubit.onAction ${action}`);
        this.blackjack.makeAction(action);
      });
      return;
    }
    const mine = meOf(this.state)?.state;
    // Out of turn there are two answers: a player who has stood or busted in the turns phase has
    // taken all their cards, and anyone else is told to wait for a new game.
    const isDone = this.state.phase === 'playerTurns' && (mine === 'standing' || mine === 'busted');
    this.addEvent({ kind: 'info', message: isDone ? 'maxCardsTaken' : 'waitNewGame' });
  }

  onExitTap(): void {
    this.logDebug('CasinoBlackjackCubit.onExitTap');
    this.hasLeft = true;
    this.blackjack.exit();
  }

  /** No card is in flight any more. */
  onCardsSettled(): void {
    // New cards may arrive while older ones are landing. Ending the animation before the table has
    // been given them would reveal their scores too early, so this call is ignored and the next
    // one counts.
    if (!this.#isAnimating || this.#hasUnseenCards) return;
    this.#isAnimating = false;
    this.endMove();
    this.#rebuild();
    this.#showPendingResult();
  }

  /**
   * Runs for each input, ahead of the 32 ms pause, so the animating flag is already set when the
   * state is rebuilt. The first inputs have nothing before them, so cards found on entering do not
   * count as dealt.
   */
  #take(inputs: BlackjackInputs): void {
    const before = this.#inputs?.[2];
    this.#inputs = inputs;
    if (!before || inputs[2].length <= before.length) return;
    this.#isAnimating = true;
    this.#hasUnseenCards = true;
    // Ends the wait if the table never reports, for instance because no animation ran. After a
    // normal report the first check in `onCardsSettled` makes it harmless.
    this.listen('settleFallback', timer(5000), () => this.onCardsSettled());
  }

  #rebuild(): void {
    // The stored inputs hold all cards received so far, so with this update the table has them
    // all.
    this.#hasUnseenCards = false;
    if (this.#inputs)
      this.safeEmit(buildBlackjackData(this.#inputs, this.state, this.#isAnimating));
  }

  #onResult(round: BlackjackRoundResultEntity): void {
    // Results of other seats are dropped, and so is any that comes before the first state.
    if (round.seatId !== this.state?.mySeatId) return;
    this.logDebug(`CasinoBlackjackCubit.onResult ${round.result} win=${round.winChips}`);
    this.#pendingResult = round;
    // The card that decides it may be just behind.
    this.listen('resultDelay', timer(150), () => this.#showPendingResult());
  }

  #showPendingResult(): void {
    // Called after the 150 ms delay and again when cards settle. If a card came within the delay,
    // the first call returns and the second one shows the result. Taking it out of the field keeps
    // it from being shown twice.
    if (this.#isAnimating || !this.#pendingResult) return;
    const { result, seatId, playerPoints, winChips } = this.#pendingResult;
    this.#pendingResult = undefined;
    if (result === 'win') {
      // The hand comes from the inputs and not from the state, so it includes the latest cards.
      const isNatural = isBlackjack(playerPoints, handOf(this.#inputs?.[2] ?? [], seatId));
      this.play(isNatural ? 'blackjackWin' : 'rewardSmall');
      this.addEvent({ kind: 'win', isBlackjack: isNatural, chips: winChips });
    } else if (result !== 'none') {
      this.play('lose');
      this.addEvent({ kind: 'result', result });
    }
  }
}
