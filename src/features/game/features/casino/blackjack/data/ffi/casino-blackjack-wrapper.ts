/*
 * Receives the game client's calls about the blackjack table and hands them on to the interactor
 * as typed entities. The client sends plain numbers, and codes for phases, states, results and
 * suits become names through the domain's lists. It keeps no state: players and cards arrive one
 * by one and gather in the interactor until a clear call empties them.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { memberOf } from '../../../core/domain/member-of.ts';
import {
  blackjackPhases,
  blackjackPlayerStates,
  blackjackRoundResults,
  cardSuits,
} from '../../domain/blackjack-entities.ts';
import { CasinoBlackjackInteractor } from '../../domain/casino-blackjack-interactor.ts';

/**
 * Looked up on each call, so that the interactor isn't needed when this class is loaded.
 */
const blackjack = () => getIt.get(CasinoBlackjackInteractor);

@ClientCallableClass('casino')
export class CasinoBlackjackWrapper {
  /**
   * The kinds stand in the order of the parameters, one for each, so both lists must change
   * together. Phase 2, for instance, becomes 'playerTurns'.
   */
  @ClientCallable(int, int, int, int, int, int, int, flag, flag)
  sendBlackjackTableState(
    phase: number,
    minBet: number,
    maxBet: number,
    betStep: number,
    phaseTimeLeft: number,
    activeSeatId: number,
    dealerPoints: number,
    dealerHasHiddenCard: boolean,
    isAvailable: boolean,
  ) {
    blackjack().onTableState({
      phase: memberOf(blackjackPhases, phase),
      minBet,
      maxBet,
      betStep,
      phaseTimeLeft,
      activeSeatId,
      dealerPoints,
      dealerHasHiddenCard,
      isAvailable,
    });
  }

  @ClientCallable()
  clearBlackjackPlayers() {
    // onPlayer only adds or replaces a seat, so a seat that has emptied leaves the list through
    // this call.
    blackjack().clearPlayers();
  }

  @ClientCallable(int, int, text, int, int, int, int, int, flag)
  sendBlackjackPlayer(
    seatId: number,
    charId: number,
    name: string,
    bet: number,
    points: number,
    state: number,
    result: number,
    winChips: number,
    isMe: boolean,
  ) {
    blackjack().onPlayer({
      seatId,
      charId,
      name,
      bet,
      points,
      state: memberOf(blackjackPlayerStates, state),
      result: memberOf(blackjackRoundResults, result),
      winChips,
      isMe,
    });
  }

  @ClientCallable()
  clearBlackjackCards() {
    blackjack().clearCards();
  }

  @ClientCallable(int, int, int, int, int, flag)
  sendBlackjackCard(
    ownerType: number,
    seatId: number,
    cardIndex: number,
    suit: number,
    rank: number,
    isHidden: boolean,
  ) {
    // Only code 0 means the dealer; any other number is taken as a player.
    blackjack().onCard({
      ownerType: ownerType === 0 ? 'dealer' : 'player',
      seatId,
      cardIndex,
      suit: memberOf(cardSuits, suit),
      rank,
      isHidden,
    });
  }

  @ClientCallable(int, int, int, int, int, int)
  showBlackjackResult(
    seatId: number,
    result: number,
    bet: number,
    winChips: number,
    playerPoints: number,
    dealerPoints: number,
  ) {
    blackjack().onResult({
      seatId,
      result: memberOf(blackjackRoundResults, result),
      bet,
      winChips,
      playerPoints,
      dealerPoints,
    });
  }
}
