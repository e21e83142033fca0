// Each list is in the order of the client's codes.
export const dicePhases = ['gathering', 'betting', 'match', 'result'] as const;
export const dicePlayerStates = ['empty', 'betPlaced', 'waitingRoll', 'rolled'] as const;
export const diceResults = ['none', 'win', 'lose'] as const;

export interface DiceTableStateEntity {
  readonly phase: (typeof dicePhases)[number];
  readonly minBet: number;
  readonly maxBet: number;
  /** The bet that a round runs with, which the others must support. */
  readonly currentBet: number;
  /** In seconds. */
  readonly phaseTimeLeft: number;
  readonly bank: number;
  readonly isAvailable: boolean;
}

export interface DicePlayerEntity {
  readonly seatId: number;
  readonly charId: number;
  readonly name: string;
  readonly bet: number;
  readonly dice1: number;
  readonly dice2: number;
  readonly points: number;
  readonly state: (typeof dicePlayerStates)[number];
  readonly result: (typeof diceResults)[number];
  readonly winChips: number;
  readonly isMe: boolean;
}
