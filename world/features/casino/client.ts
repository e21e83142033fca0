/*
 * Runs the casino on the client's side: the exchange of chips, the slots and the wheel are played
 * here, while blackjack and dice have their own modules. Answers react to the player's requests,
 * and scenes send a game's data and then open its screen through `visit`. Reals live in the
 * player's state and chips in the purse, so each game that moves chips goes through `stake` and
 * `addChips`.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { Random } from '../../random.ts';
import { player, tellMoney } from '../player/client.ts';
import { blackjack } from './blackjack.ts';
import { dice } from './dice.ts';
import { prizes, prizeTypes } from './prizes.ts';
import { addChips, purse, stake, visit } from './purse.ts';

const realsPerChip = 10;
const leastChips = 10;

/** By symbol: what three of it pay, in tenths of the bet, and in how many spins of 100 they come. */
const symbols = [
  { tenths: 15, chance: 14 },
  { tenths: 20, chance: 9 },
  { tenths: 35, chance: 5 },
  { tenths: 50, chance: 3 },
  { tenths: 250, chance: 1 },
];

const spinPrice = 1000;
const freeSpinMs = 2 * 3_600_000;

/** The place of the entry that a draw from 100 falls on, or -1 for none. */
function draw(random: Random, entries: readonly { chance: number }[]): number {
  // Chances are taken off the draw one by one until it falls below zero. For the symbols, a draw
  // of 20 becomes 6 and then -3, so entry 1 is chosen. Their chances add up to 32, so draws from
  // 32 to 99 match none.
  let left = random.int(0, 99);
  return entries.findIndex(({ chance }) => {
    left -= chance;
    return left < 0;
  });
}

export const client: ClientFeature = (game) => {
  const me = game.state(player);
  // Each game has its own chance, so that it plays the same whatever was played before.
  const chance = {
    cards: new Random(1),
    dice: new Random(1),
    slots: new Random(1),
    wheel: new Random(1),
  };
  // Zero is a time long past, so both free spins are ready at the start.
  const freeAt = { daily: 0, vip: 0 };

  const tellRate = () => game.tell('casino:sendChipsExchangeInfo', [realsPerChip, leastChips, 0]);

  function exchange(kind: 0 | 1, chips: number) {
    const bought = kind === 0 ? chips : -chips;
    // Buying makes `bought` positive and selling makes it negative, so one test serves both ways.
    // Selling 50 chips asks for at least 50 in the purse, and the line below that takes reals then
    // adds 500 instead.
    const isCovered = me.reals >= bought * realsPerChip && game.state(purse).chips >= -bought;
    if (chips < leastChips || !isCovered)
      return game.tell('casino:sendChipsExchangeResult', [-1, 0, 0]);
    me.reals -= bought * realsPerChip;
    tellMoney(game);
    addChips(game, bought);
    game.tell('casino:sendChipsExchangeResult', [kind, chips, chips * realsPerChip]);
  }

  function spinSlots(bet: number) {
    if (!stake(game, bet)) return;
    const any = () => chance.slots.int(0, 4);
    const won = draw(chance.slots, symbols);
    const [first, second] = won < 0 ? [any(), any()] : [won, won];
    // Without a win the third symbol is the first moved on by 1 to 4 places out of five. It can't
    // equal the first, so a lost spin never shows three alike.
    const line = [first, second, won < 0 ? (first + chance.slots.int(1, 4)) % 5 : won];
    // Each symbol of the line stands between its two neighbours in the list: 0 is sent as 4, 0, 1.
    const grid = line.flatMap((symbol) => [(symbol + 4) % 5, symbol, (symbol + 1) % 5]);
    // Payouts are in tenths, rounded down to whole chips: a bet of 50 at 15 tenths gives 75. A
    // lost spin has no symbol, so it pays 0.
    const chips = Math.floor((bet * (symbols[won]?.tenths ?? 0)) / 10);
    game.tell('casino:sendSlotsResult', [grid, won >= 0, chips]);
    addChips(game, chips);
  }

  // Rounded up and never negative, so 0 means that the time has really come.
  const secondsTo = (time: number) => Math.max(Math.ceil((time - Date.now()) / 1000), 0);
  const hasVipSpin = () => me.vipSeconds > 0 && secondsTo(freeAt.vip) === 0;

  function tellWheel() {
    const [daily, vip] = [secondsTo(freeAt.daily), secondsTo(freeAt.vip)];
    game.tell('casino:sendFortuneWheelState', [
      daily ? 0 : 1,
      spinPrice,
      daily,
      hasVipSpin(),
      vip,
      true,
    ]);
  }

  function spinWheel() {
    // The VIP spin goes first, then the daily one, and chips are staked only when neither is free.
    // The VIP spin returns after 3 hours, the daily one after 2.
    if (hasVipSpin()) freeAt.vip = Date.now() + 1.5 * freeSpinMs;
    else if (secondsTo(freeAt.daily) === 0) freeAt.daily = Date.now() + freeSpinMs;
    else if (!stake(game, spinPrice)) return;
    const sector = draw(chance.wheel, prizes);
    // If the draw falls past all the chances, the sector is -1 and the empty object keeps every
    // payout below from running.
    const { type, amount = 0 } = prizes[sector] ?? {};
    game.tell('casino:sendFortuneWheelResult', [sector]);
    if (type === 'chips') addChips(game, amount);
    if (type === 'reals' || type === 'coins') me[type] += amount;
    tellMoney(game);
    tellWheel();
  }

  return {
    // Adding 0 leaves the purse as it is and serves to send the balance, as in the answer to a
    // balance request.
    opening: () => addChips(game, 0),
    answers: {
      'casino:requestChipsBalance': () => addChips(game, 0),
      'casino:requestChipsExchangeInfo': tellRate,
      'casino:buyChips': (chips: number) => exchange(0, chips),
      'casino:sellChips': (chips: number) => exchange(1, chips),
      'casino:spinSlots': spinSlots,
      'casino:spinFortuneWheel': spinWheel,
      'casino:requestFortuneWheelState': tellWheel,
      'casino:requestFortuneWheelInfo'() {
        const rewards = prizes.map(({ title, chance }) => ({ name: title, chance: `${chance}%` }));
        game.tell('casino:showFortuneWheelInfo', [JSON.stringify({ rewards })]);
      },
    },
    scenes: {
      chips(scene) {
        // The rate is sent before the screen opens.
        tellRate();
        visit(game, scene, '/casino/chips/buy?withInfo=true', 'closeChipsExchange');
      },
      'chips-sell': (scene) => visit(game, scene, '/casino/chips/sell', 'closeChipsExchange'),
      blackjack: (scene) => blackjack(game, scene, chance.cards),
      dice: (scene) => dice(game, scene, chance.dice),
      slots(scene) {
        game.tell('casino:clearSlotsSymbols');
        // The index is the symbol's id, the same number that the grid of a spin uses, so the order
        // of `symbols` matters to both.
        for (const [id, { tenths }] of symbols.entries())
          game.tell('casino:sendSlotsSymbol', [id, tenths]);
        game.tell('casino:sendSlotsState', [50, 1000, 50, true]);
        visit(game, scene, '/casino/slots', 'slotsClosed');
      },
      wheel(scene) {
        game.tell('casino:clearFortuneWheelItems');
        // A sector is the place in `prizes`; a spin reports the same number, so both must use the
        // same list in the same order.
        for (const [sector, { type, object, amount, title }] of prizes.entries()) {
          game.tell('casino:sendFortuneWheelItem', [
            sector,
            prizeTypes[type],
            object?.id ?? 0,
            amount,
            title,
          ]);
        }
        tellWheel();
        visit(game, scene, '/casino/wheel', 'fortuneWheelClosed');
      },
    },
  };
};
