/*
 * Defines what the blackjack screen shows and builds it from the raw inputs. `buildBlackjackData`
 * is a pure function of the inputs, the previous state and whether cards are in flight; it seats
 * the players, hands out the cards and holds back points and results during a deal. The small
 * helpers answer questions that the views and the cubit share, such as who the player is.
 */
import { clampBet } from '../../core/domain/clamp-bet.ts';
import type { Countdown } from '../../core/presentation/with-countdown.ts';
import {
  type BlackjackCardEntity,
  type BlackjackPhase,
  type BlackjackPlayerEntity,
  type BlackjackTableStateEntity,
  handOf,
} from '../domain/blackjack-entities.ts';

export interface BlackjackSeatVm {
  readonly seatId: number;
  readonly player: BlackjackPlayerEntity | undefined;
  readonly cards: readonly BlackjackCardEntity[];
  readonly isActive: boolean;
  readonly status: 'empty' | 'inRound' | 'betPlaced' | 'noBet' | 'waiting';
}

export interface BlackjackDealerVm {
  readonly points: number;
  readonly cards: readonly BlackjackCardEntity[];
}

export interface CasinoBlackjackData extends Countdown {
  readonly phase: BlackjackPhase;
  readonly seats: readonly BlackjackSeatVm[];
  readonly dealer: BlackjackDealerVm;
  /** What the stepper shows. */
  readonly currentBet: number;
  readonly minBet: number;
  readonly maxBet: number;
  readonly betStep: number;
  /** In this phase. The table shows a bet only once it has taken it. */
  readonly isBetSent: boolean;
  readonly isBetPlaced: boolean;
  readonly isMyTurn: boolean;
  readonly chips: number;
  /** -1 for a spectator. */
  readonly mySeatId: number;
  readonly isAvailable: boolean;
}

/**
 * The order must match the `combineLatest` list in the cubit, which also reads the cards by their
 * position, index 2.
 */
export type BlackjackInputs = readonly [
  { table: BlackjackTableStateEntity; countdown: Countdown },
  players: readonly BlackjackPlayerEntity[],
  cards: readonly BlackjackCardEntity[],
  chips: number,
];

export const meOf = ({ seats }: CasinoBlackjackData) =>
  seats.find(({ player }) => player?.isMe)?.player;

/**
 * Counts the dealer's hand too: two cards there and two at each of two seats make 6. The deck
 * shrinks by this number.
 */
export const cardsDealt = ({ dealer, seats }: CasinoBlackjackData) =>
  [dealer, ...seats].reduce((count, { cards }) => count + cards.length, 0);

export function hasActiveBet(data: CasinoBlackjackData): boolean {
  // A bet on its way counts before the table confirms it. After that the player's own entry
  // decides: a bet of 1 or more whose result is still open.
  if (data.isBetSent) return true;
  const me = meOf(data);
  return me !== undefined && me.bet >= 1 && data.phase !== 'result' && me.result === 'none';
}

/** While cards are in flight, all that they decide stays as it was in `previous`. */
export function buildBlackjackData(
  [{ table, countdown }, players, cards, chips]: BlackjackInputs,
  previous: CasinoBlackjackData | undefined,
  isAnimating: boolean,
): CasinoBlackjackData {
  const { phase, minBet, maxBet, betStep, isAvailable } = table;
  // With no previous state there is nothing to hold on to, so the values go out as they are even
  // during a deal.
  const frozen = isAnimating ? previous : undefined;
  const me = players.find(({ isMe }) => isMe);
  const isTurnOf = (seatId?: number) => phase === 'playerTurns' && table.activeSeatId === seatId;

  function seat(seatId: number): BlackjackSeatVm {
    const hand = handOf(cards, seatId);
    // Seats are built from 0 to 3 in order, so a seat's id is also its index.
    const before = frozen?.seats[seatId];
    let player = players.find((it) => it.seatId === seatId);
    // The old values are kept for the same character only; someone who has just taken the seat
    // does not inherit the points of the one before. Bet and name stay current either way.
    if (player && before?.player?.charId === player.charId) {
      const { points, state, result } = before.player;
      player = { ...player, points, state, result };
    }
    const status = before?.status ?? statusOf(player, hand, phase);
    return { seatId, player, cards: hand, isActive: isTurnOf(seatId), status };
  }

  // The chosen bet survives rebuilds but is clamped again each time: after a choice of 200, a drop
  // to 150 chips lowers the upper bound to 150. The sent mark lasts for one phase and falls away
  // when the next begins.
  return {
    ...countdown,
    phase,
    seats: [0, 1, 2, 3].map(seat),
    dealer: { points: frozen?.dealer.points ?? table.dealerPoints, cards: handOf(cards, 'dealer') },
    currentBet: clampBet(previous?.currentBet ?? minBet, minBet, Math.min(chips, maxBet)),
    minBet,
    maxBet,
    betStep,
    isBetSent: previous?.phase === phase && previous.isBetSent,
    isBetPlaced: me?.state === 'betPlaced',
    isMyTurn: isTurnOf(me?.seatId),
    chips,
    mySeatId: me?.seatId ?? -1,
    isAvailable,
  };
}

function statusOf(
  player: BlackjackPlayerEntity | undefined,
  hand: readonly BlackjackCardEntity[],
  phase: BlackjackPhase,
): BlackjackSeatVm['status'] {
  if (!player) return 'empty';
  // Cards outrank the bet: a player with a bet of 100 reads `betPlaced` until the first card comes
  // and `inRound` from then on.
  if (hand.length > 0) return 'inRound';
  if (player.bet >= 1) return 'betPlaced';
  return phase === 'betting' ? 'noBet' : 'waiting';
}
