/*
 * Carries the client's calls about the dice table over to the dice interactor, which holds the
 * state; nothing is kept here. Codes for phase, player state and result are turned into names
 * through the lists of the domain, so the order of those lists is part of the contract with the
 * client.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { memberOf } from '../../../core/domain/member-of.ts';
import { CasinoDiceInteractor } from '../../domain/casino-dice-interactor.ts';
import { dicePhases, dicePlayerStates, diceResults } from '../../domain/dice-entities.ts';

/**
 * Resolved at each call and not when the module loads, so importing it doesn't need the interactor
 * to be registered yet.
 */
const dice = () => getIt.get(CasinoDiceInteractor);

@ClientCallableClass('casino')
export class CasinoDiceWrapper {
  @ClientCallable(int)
  sendDiceSeatCount(count: number) {
    dice().onSeatCount(count);
  }

  /**
   * The parameter kinds stand in the order of the arguments below, so both lists have to change
   * together.
   */
  @ClientCallable(int, int, int, int, int, int, flag)
  sendDiceTableState(
    phase: number,
    minBet: number,
    maxBet: number,
    currentBet: number,
    phaseTimeLeft: number,
    bank: number,
    isAvailable: boolean,
  ) {
    dice().onTableState({
      phase: memberOf(dicePhases, phase),
      minBet,
      maxBet,
      currentBet,
      phaseTimeLeft,
      bank,
      isAvailable,
    });
  }

  @ClientCallable()
  clearDicePlayers() {
    dice().clearPlayers();
  }

  /**
   * Players come one at a time. The interactor replaces the entry with the same seatId, so a
   * second call for a seat updates it.
   */
  @ClientCallable(int, int, text, int, int, int, int, int, int, int, flag)
  sendDicePlayer(
    seatId: number,
    charId: number,
    name: string,
    bet: number,
    dice1: number,
    dice2: number,
    points: number,
    state: number,
    result: number,
    winChips: number,
    isMe: boolean,
  ) {
    dice().onPlayer({
      seatId,
      charId,
      name,
      bet,
      dice1,
      dice2,
      points,
      state: memberOf(dicePlayerStates, state),
      result: memberOf(diceResults, result),
      winChips,
      isMe,
    });
  }
}
