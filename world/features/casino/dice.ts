/*
 * Runs a dice table where the player and three simulated guests throw two dice each for a common
 * bank. A round gathers the seats, fixes one bet for all, waits for the throws and shares the bank
 * among the highest. The player's bet and throw arrive as events and reach the round through
 * `Turn` objects. Each step tells the client at once, and a new round follows when one is over.
 */
import type { Game } from '../../page/client/game.ts';
import type { Span } from '../../page/client/span.ts';
import type { Random } from '../../random.ts';
import { addChips, stake, Turn, visit } from './purse.ts';

const phases = { gathering: 0, betting: 1, match: 2, result: 3 };
const states = { betPlaced: 1, waitingRoll: 2, rolled: 3 };
const results = { none: 0, win: 1, lose: 2 };
const [minBet, maxBet] = [100, 5000];
const mySeat = 0;
/**
 * Indexed by seat id. The rounds seat ids 0, 1, 2 and 4, so place 3 only keeps the last name at
 * its index.
 */
const names = ['Me', 'Bruno_Teles', 'Nina_Rocha', '', 'Caio_Duarte'];

/** Who bets first sets the bet. The highest throw takes the bank; equal ones share it. */
export async function dice(game: Game, scene: Span, random: Random) {
  const bets = new Turn<number>(scene);
  const rolls = new Turn<true>(scene);
  scene.on('casino:placeDiceBet', (bet: number) => {
    if (bet >= minBet && bet <= maxBet) bets.offer(bet);
  });
  scene.on('casino:rollDice', () => rolls.offer(true));

  async function round() {
    const seats: { id: number; first: number; second: number; state: number }[] = [];
    type Seat = (typeof seats)[number];
    // Reads the dice from the seat, so points are 0 until a throw is written into it.
    const pointsOf = ({ first, second }: Seat) => first + second;
    let bet = 0;

    function tellTable(phase: number, seconds: number) {
      // The bank is the bet times the seats taken so far, so it grows as each one joins.
      game.tell('casino:sendDiceTableState', [
        phase,
        minBet,
        maxBet,
        bet,
        seconds,
        bet * seats.length,
        true,
      ]);
    }
    function change(seat: Seat, values: Partial<Seat>, result = results.none, won = 0) {
      const { id, first, second, state } = Object.assign(seat, values);
      game.tell('casino:sendDicePlayer', [
        id,
        900 + id,
        names[id],
        bet,
        first,
        second,
        pointsOf(seat),
        state,
        result,
        won,
        id === mySeat,
      ]);
    }
    // The seat is added before the table is told, so that the bank already counts it.
    function join(id: number, seconds: number) {
      const seat = { id, first: 0, second: 0, state: states.betPlaced };
      seats.push(seat);
      change(seat, {});
      tellTable(phases.betting, seconds);
    }

    game.tell('casino:clearDicePlayers');
    tellTable(phases.gathering, 15);
    const opening = await bets.wait(15);
    // A bet whose stake fails is treated like no bet: a guest then opens the round.
    if (opening && stake(game, opening)) {
      bet = opening;
      join(mySeat, 3);
      await scene.wait(1000);
      join(1, 2);
    } else {
      // The guest opens with 100 to 500, in hundreds.
      bet = minBet * random.int(1, 5);
      join(1, 10);
      // The amount that the player sends here only says that they join; the table's bet is what
      // they stake. Without it the round goes on with three seats.
      if ((await bets.wait(10)) && stake(game, bet)) join(mySeat, 2);
    }
    join(2, 2);
    await scene.wait(1000);
    join(4, 1);
    await scene.wait(1000);

    for (const seat of seats) change(seat, { state: states.waitingRoll });
    tellTable(phases.match, 15);
    await Promise.all(
      seats.map(async (seat) => {
        // The dice are drawn before any waiting, in the order of the seats, so how fast the player
        // throws has no effect on the numbers.
        const thrown = { first: random.int(1, 6), second: random.int(1, 6), state: states.rolled };
        // Guests 1, 2 and 4 show their dice after 700, 1400 and 2800 ms, while the player's throw
        // is awaited beside them.
        await (seat.id === mySeat ? rolls.wait(15) : scene.wait(700 * seat.id));
        change(seat, thrown);
      }),
    );
    await scene.wait(1200);

    const best = Math.max(...seats.map(pointsOf));
    const winners = seats.filter((seat) => pointsOf(seat) === best);
    // Rounded down: four seats at 100 make a bank of 400, and three equal winners get 133 each.
    const share = Math.floor((bet * seats.length) / winners.length);
    tellTable(phases.result, 5);
    for (const seat of seats) {
      const won = winners.includes(seat) ? share : 0;
      // There are never more winners than seats, so a share is at least the bet and 0 marks a
      // loser.
      change(seat, {}, won ? results.win : results.lose, won);
      if (seat.id === mySeat) addChips(game, won);
    }
    await scene.wait(5000);
  }

  game.tell('casino:sendDiceSeatCount', [6]);
  // The table is told before it is shown, or the last visit's would be seen.
  const first = round();
  visit(game, scene, '/casino/dice', 'exitDice');
  await first;
  // The next round starts only after the last has ended, since both would read the same bets and
  // throws.
  for (;;) await round();
}
