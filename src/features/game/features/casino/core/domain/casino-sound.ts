/** The client's numbers of the casino's sounds. */
export const casinoSoundIds = {
  arcadeButton: 7301,
  blackjackWin: 7302,
  cardFlip: 7303,
  cardsDeal: 7304,
  diceBet: 7305,
  diceBetOpponent: 7306,
  diceNewRound: 7307,
  diceThrow: 7308,
  diceThrowOpponent: 7309,
  lose: 7310,
  rewardBig: 7311,
  rewardMedium: 7312,
  rewardSmall: 7313,
  slotsSpin: 7314,
  slotsWinBig: 7315,
  wheelSpin: 7316,
};

/**
 * Derived from the keys of the table, so a new entry there is at once a valid name, and a name
 * without a number doesn't compile.
 */
export type CasinoSound = keyof typeof casinoSoundIds;
