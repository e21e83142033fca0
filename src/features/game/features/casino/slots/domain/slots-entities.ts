/** In the order of the client's ids, and of every reel. */
export const slotsSymbols = ['grapes', 'apple', 'watermelon', 'lemon', 'seven'] as const;

export type SlotsSymbol = (typeof slotsSymbols)[number];
export type SlotsWinTier = 'standard' | 'superWin' | 'jackpot';

export interface SlotsStateEntity {
  readonly minBet: number;
  readonly maxBet: number;
  readonly betStep: number;
  readonly isAvailable: boolean;
}

/** The smallest multiplier first. */
export type SlotsPaytable = readonly { symbol: SlotsSymbol; multiplier: number }[];

export interface SlotsResultEntity {
  /** Reel by reel, each from top to bottom. */
  readonly grid: readonly SlotsSymbol[];
  readonly isWin: boolean;
  readonly winChips: number;
}

export function slotsSymbolOf(id: unknown): SlotsSymbol {
  const symbol = typeof id === 'number' && slotsSymbols[id];
  if (!symbol) throw new RangeError(`No SlotsSymbol with systemId ${id}`);
  return symbol;
}

/** The middle row. */
export const payLineOf = (grid: readonly SlotsSymbol[]) => [grid[1], grid[4], grid[7]];

export function winTierOf({ grid }: SlotsResultEntity): SlotsWinTier {
  const [first, , last] = payLineOf(grid);
  if (!last || first === 'grapes' || first === 'apple') return 'standard';
  return first === 'seven' ? 'jackpot' : 'superWin';
}

export const isBigWin = ({ grid }: SlotsResultEntity) =>
  payLineOf(grid).every((symbol) => symbol === 'seven');
