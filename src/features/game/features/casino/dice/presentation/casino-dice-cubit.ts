/*
 * Joins the table, the players, the chips and the seat count into one screen state, and turns taps
 * into calls on the dice interactor. What happens once, such as a hint, a win or a loss, leaves as
 * an event instead of state. A bet or a roll runs inside a move, which the next table state ends.
 * The taps read the current state first and do nothing while there is none.
 */
import {
  asapScheduler,
  combineLatest,
  distinctUntilKeyChanged,
  filter,
  map,
  observeOn,
  pairwise,
} from 'rxjs';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { ScreenAddress } from '#game/core/navigation/screen-address.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { CasinoChipsInteractor } from '../../core/domain/casino-chips-interactor.ts';
import { clampBet } from '../../core/domain/clamp-bet.ts';
import { CasinoGameCubit } from '../../core/presentation/casino-game-cubit.ts';
import { withCountdown } from '../../core/presentation/with-countdown.ts';
import type { CasinoDiceInteractor } from '../domain/casino-dice-interactor.ts';
import type { DicePlayerEntity } from '../domain/dice-entities.ts';
import { buildDiceData, type CasinoDiceData } from './casino-dice-state.ts';

type DiceInfoMessage =
  'minBetReached' | 'maxBetReached' | 'betAlreadyPlaced' | 'alreadyRolled' | 'gameFinished';

export type DiceEvent =
  | { kind: 'info'; message: DiceInfoMessage }
  | { kind: 'gameOver' }
  | { kind: 'win'; chips: number };

export class CasinoDiceCubit extends CasinoGameCubit<CasinoDiceData, DiceEvent> {
  protected override readonly logSource = 'casinoDice';

  constructor(
    private readonly dice: CasinoDiceInteractor,
    { chipsStream }: CasinoChipsInteractor,
    private readonly navigation: GameNavigationInteractor,
    sounds: SoundInteractor,
  ) {
    super(sounds);
    const { tableStateStream, playersStream, seatCountStream } = dice;
    // The table and the seat count have no starting value, so combineLatest stays silent and the
    // state undefined until the client has sent both. The previous state is passed along because
    // the chosen bet and the sent mark live only there.
    this.listen(
      'casinoDiceData',
      combineLatest([withCountdown(tableStateStream), playersStream, chipsStream, seatCountStream]),
      (inputs) => this.safeEmit(buildDiceData(inputs, this.state)),
    );
    // Players are sent again for many reasons, so only a changed result passes: win, win gives one
    // event, while win, none, win gives two.
    const myResults = playersStream.pipe(
      map((players) => players.find(({ isMe }) => isMe)),
      filter((me) => me !== undefined),
      distinctUntilKeyChanged('result'),
      // A result that is there already waits for the screen to listen.
      observeOn(asapScheduler),
    );
    this.listen('casinoDiceResult', myResults, (me) => this.#onResult(me));
    // The current list is the first half of the first pair, so players who sat there before the
    // screen opened make no sound. Later a seat sounds only if its state differs from the one in
    // the list before.
    this.listen('casinoDiceOpponentSound', playersStream.pipe(pairwise()), ([before, now]) => {
      for (const { seatId, state, isMe } of now) {
        if (isMe || before.some((it) => it.seatId === seatId && it.state === state)) continue;
        if (state === 'betPlaced') this.play('diceBetOpponent');
        if (state === 'rolled') this.play('diceThrowOpponent');
      }
    });
    // Listens to the raw stream without a distinct step, since an answer that repeats the same
    // table must end the move too.
    this.listen('casinoDiceAnswer', tableStateStream, () => this.endMove());
    const phases = tableStateStream.pipe(distinctUntilKeyChanged('phase'));
    this.listen('casinoDiceNewRoundSound', phases, ({ phase }) => {
      if (phase === 'gathering') this.play('diceNewRound');
    });
  }

  /**
   * The order matters: a finished round and a bet already placed are explained first, and only
   * then may a bet go out. In the other phases a tap has no effect.
   */
  onBetTap(): void {
    if (!this.state) return;
    const { phase, me, table } = this.state;
    if (phase.kind === 'finished') this.#tell('gameFinished');
    else if (me?.state === 'betPlaced') this.#tell('betAlreadyPlaced');
    else if (phase.kind === 'betting' && table.isAvailable) this.#bet(phase.bet, this.state);
  }

  onRollTap(): void {
    const kind = this.state?.phase.kind;
    if (kind === 'rolled') this.#tell('alreadyRolled');
    if (kind !== 'rolling') return;
    this.move(() => {
      this.play('diceThrow');
      this.dice.roll();
    });
  }

  /** The table names no step: its smallest bet serves as one. */
  onBetStep(direction: 1 | -1): void {
    if (!this.state) return;
    const { phase, table } = this.state;
    if (phase.kind !== 'betting' || !phase.isEditable) return;
    // The 1 keeps the step from being zero when minBet is 0. With minBet 50 and a bet of 100, a
    // step up asks for 150. If clamping gives back the same bet, the limit was reached before, so
    // a hint is shown in place of a new state.
    const step = direction * Math.max(table.minBet, 1);
    const bet = clampBet(phase.bet + step, table.minBet, table.maxBet);
    if (bet === phase.bet) this.#tell(direction > 0 ? 'maxBetReached' : 'minBetReached');
    else this.safeEmit({ ...this.state, phase: { ...phase, bet } });
  }

  onExitTap(): void {
    this.hasLeft = true;
    this.dice.exit();
  }

  /**
   * With 30 chips and a bet of 50 the purchase screen opens with missing set to 20, and no bet is
   * sent.
   */
  #bet(bet: number, state: CasinoDiceData): void {
    if (state.chips < bet) {
      const params = new Map([['missing', String(bet - state.chips)]]);
      this.navigation.pushAddress(new ScreenAddress('casinoChipsBuy', params));
      return;
    }
    this.move(() => {
      this.play('diceBet');
      this.dice.placeBet(bet);
      // Marks the bet until the table confirms it, so that leaving in between already counts as
      // leaving with an active bet.
      this.safeEmit({ ...state, isBetSent: true });
    });
  }

  #tell(message: DiceInfoMessage): void {
    this.addEvent({ kind: 'info', message });
  }

  /**
   * The result none passes through without an event, so the reset between two rounds stays silent.
   */
  #onResult({ result, winChips }: DicePlayerEntity): void {
    if (result === 'lose') {
      this.logDebug('CasinoDiceCubit.onResult lose');
      this.play('lose');
      this.addEvent({ kind: 'gameOver' });
    } else if (result === 'win') {
      this.logDebug(`CasinoDiceCubit.onResult win=${winChips}`);
      this.play('rewardSmall');
      this.addEvent({ kind: 'win', chips: winChips });
    }
  }
}
