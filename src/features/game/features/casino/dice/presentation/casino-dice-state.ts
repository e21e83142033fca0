/*
 * Derives the whole screen state from the latest inputs and the state before, without side
 * effects. The table's phase and the player's own state together decide what the player can do.
 * Three things are carried over from the previous state, as the inputs don't hold them: the bet
 * being chosen, the mark of a sent bet and the winner's name.
 */
import { clampBet } from '../../core/domain/clamp-bet.ts';
import type { Countdown } from '../../core/presentation/with-countdown.ts';
import type { DicePlayerEntity, DiceTableStateEntity } from '../domain/dice-entities.ts';

/** What the player can do at the moment. */
export type DiceGamePhase =
  | { kind: 'betting'; isEditable: boolean; bet: number }
  | { kind: 'betAccepted'; bet: number }
  | { kind: 'rolled'; points: number }
  | { kind: 'inProgress' | 'rolling' | 'finished' };

export interface DiceSeatModel {
  readonly seatId: number;
  readonly player: DicePlayerEntity | undefined;
  readonly status: 'empty' | 'waiting' | 'betPlaced' | 'notRolled' | 'rolled';
}

export interface CasinoDiceData extends Countdown {
  readonly table: DiceTableStateEntity;
  readonly seats: readonly DiceSeatModel[];
  readonly me: DicePlayerEntity | undefined;
  /** In this phase. The table shows a bet only once it has taken it. */
  readonly isBetSent: boolean;
  readonly phase: DiceGamePhase;
  readonly chips: number;
  /** Only while the result is shown. */
  readonly winnerName: string | undefined;
}

/**
 * In the order of the combineLatest list in the cubit.
 */
type DiceInputs = readonly [
  { table: DiceTableStateEntity; countdown: Countdown },
  players: readonly DicePlayerEntity[],
  chips: number,
  seatCount: number,
];

/**
 * A sent bet counts at once, before the table shows it. Otherwise the player must hold a seat that
 * isn't empty, have no result yet, and the round must not be in its result phase.
 */
export const hasActiveBet = ({ me, table, isBetSent }: CasinoDiceData) =>
  isBetSent ||
  (me !== undefined && me.state !== 'empty' && me.result === 'none' && table.phase !== 'result');

export function buildDiceData(
  [{ table, countdown }, players, chips, seatCount]: DiceInputs,
  previous: CasinoDiceData | undefined,
): CasinoDiceData {
  // A sorted copy, as the list belongs to the players stream. It also settles ties: if seats 4 and
  // 2 both have a win, the name of seat 2 is taken.
  const sorted = players.toSorted((a, b) => a.seatId - b.seatId);
  const me = sorted.find(({ isMe }) => isMe);
  const winner = sorted.find(({ result }) => result === 'win');
  const isBetting = table.phase === 'gathering' || table.phase === 'betting';
  const statuses = {
    empty: 'empty',
    betPlaced: isBetting ? 'betPlaced' : 'waiting',
    waitingRoll: 'notRolled',
    rolled: 'rolled',
  } as const;
  // isBetSent lasts only as long as the table's phase, so a new phase drops it. The winner's name
  // outlives the players: if they are cleared during the result phase, the previous name stays
  // until the phase changes.
  return {
    ...countdown,
    table,
    seats: Array.from({ length: seatCount }, (_, seatId) => {
      // Seats count from 0: a seatCount of 4 gives ids 0 to 3, and a seat without a player still
      // gets its model.
      const player = players.find((it) => it.seatId === seatId);
      return { seatId, player, status: statuses[player?.state ?? 'empty'] };
    }),
    me,
    isBetSent: previous?.table.phase === table.phase && previous.isBetSent,
    phase: phaseOf(table, me, previous?.phase),
    chips,
    winnerName: table.phase === 'result' ? (winner?.name ?? previous?.winnerName) : undefined,
  };
}

function phaseOf(
  { phase, minBet, maxBet, currentBet }: DiceTableStateEntity,
  me: DicePlayerEntity | undefined,
  previous: DiceGamePhase | undefined,
): DiceGamePhase {
  switch (phase) {
    case 'gathering': {
      // Table states keep arriving while the player chooses. A bet stepped up from 50 to 150 stays
      // at 150, and clamping fits it to limits that may have changed.
      const bet = previous?.kind === 'betting' ? previous.bet : minBet;
      return { kind: 'betting', isEditable: true, bet: clampBet(bet, minBet, maxBet) };
    }
    case 'betting':
      // Whoever hasn't joined by now can only match the running bet, so it isn't editable.
      if (!me || me.state === 'empty')
        return { kind: 'betting', isEditable: false, bet: currentBet };
      return me.state === 'betPlaced'
        ? { kind: 'betAccepted', bet: me.bet }
        : { kind: 'inProgress' };
    case 'match':
      if (me?.state === 'rolled') return { kind: 'rolled', points: me.points };
      // Those who aren't waiting to roll, onlookers included, just see the game in progress.
      return { kind: me?.state === 'waitingRoll' ? 'rolling' : 'inProgress' };
    case 'result':
      return { kind: 'finished' };
  }
}
