// Each list is in the order of the client's codes.
export const blackjackPhases = [
  'waiting',
  'betting',
  'playerTurns',
  'dealerTurn',
  'result',
] as const;
export const blackjackPlayerStates = [
  'empty',
  'waiting',
  'betting',
  'betPlaced',
  'acting',
  'standing',
  'busted',
  'spectating',
  'left',
] as const;
export const blackjackRoundResults = ['none', 'win', 'lose', 'push', 'bust'] as const;
export const cardSuits = ['spades', 'hearts', 'diamonds', 'clubs'] as const;
export const blackjackActions = ['stand', 'hit'] as const;

export type BlackjackPhase = (typeof blackjackPhases)[number];
export type BlackjackRoundResult = (typeof blackjackRoundResults)[number];
export type BlackjackAction = (typeof blackjackActions)[number];

export interface BlackjackTableStateEntity {
  readonly phase: BlackjackPhase;
  readonly minBet: number;
  readonly maxBet: number;
  readonly betStep: number;
  /** In seconds. */
  readonly phaseTimeLeft: number;
  readonly activeSeatId: number;
  readonly dealerPoints: number;
  readonly dealerHasHiddenCard: boolean;
  /** The table can still take the player. */
  readonly isAvailable: boolean;
}

export interface BlackjackPlayerEntity {
  readonly seatId: number;
  readonly charId: number;
  readonly name: string;
  readonly bet: number;
  readonly points: number;
  readonly state: (typeof blackjackPlayerStates)[number];
  readonly result: BlackjackRoundResult;
  readonly winChips: number;
  readonly isMe: boolean;
}

export interface BlackjackCardEntity {
  readonly ownerType: 'dealer' | 'player';
  readonly seatId: number;
  readonly cardIndex: number;
  readonly suit: (typeof cardSuits)[number];
  /** 2 to 10, then jack, queen and king; any other is an ace. */
  readonly rank: number;
  readonly isHidden: boolean;
}

export interface BlackjackRoundResultEntity {
  readonly seatId: number;
  readonly result: BlackjackRoundResult;
  readonly bet: number;
  readonly winChips: number;
  readonly playerPoints: number;
  readonly dealerPoints: number;
}

/** The cards of a seat or of the dealer, in the order in which they were dealt. */
export const handOf = (cards: readonly BlackjackCardEntity[], owner: number | 'dealer') =>
  cards
    .filter(({ ownerType, seatId }) => owner === (ownerType === 'dealer' ? 'dealer' : seatId))
    .sort((a, b) => a.cardIndex - b.cardIndex);

export const isBlackjack = (points: number, hand: readonly unknown[]) =>
  points === 21 && hand.length === 2;
