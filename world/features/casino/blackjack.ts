/*
 * Runs a blackjack table with the player between two simulated guests and a dealer. Each round
 * goes through betting, dealing, the turns of the seats, the dealer's draw and the payout, and
 * tells the client of each change as it happens. The player's events reach the round through two
 * `Turn` objects, one for bets and one for actions. Chips leave the purse by `stake` before the
 * deal and come back by `addChips` at the end.
 */
import type { Game } from '../../page/client/game.ts';
import type { Span } from '../../page/client/span.ts';
import type { Random } from '../../random.ts';
import { addChips, stake, Turn, visit } from './purse.ts';

const phases = { betting: 1, playerTurns: 2, dealerTurn: 3, result: 4 };
const states = { waiting: 1, betting: 2, betPlaced: 3, acting: 4, standing: 5, busted: 6 };
const results = { none: 0, win: 1, lose: 2, push: 3, bust: 4 };
const [minBet, maxBet, betStep] = [100, 5000, 100];
const mySeat = 1;

type Hand = { suit: number; rank: number }[];

/**
 * Aces, rank 14, count 1 at first, and one of them is raised to 11 if the total stays within 21.
 * Ace and king: 1 + 10 = 11, so 21. Two aces and a nine: 1 + 1 + 9 = 11, so 21 too. A second ace
 * could never be raised.
 */
function pointsOf(hand: Hand): number {
  const low = hand.reduce((sum, { rank }) => sum + (rank === 14 ? 1 : Math.min(rank, 10)), 0);
  return low <= 11 && hand.some(({ rank }) => rank === 14) ? low + 10 : low;
}

const isNatural = (hand: Hand) => hand.length === 2 && pointsOf(hand) === 21;

function resultOf(hand: Hand, dealer: Hand): keyof typeof results {
  // Checked before the dealer's hand is looked at, so a busted seat loses even when the dealer
  // busts too.
  if (pointsOf(hand) > 21) return 'bust';
  // A natural is worth 22 so that it beats a 21 of three cards, and two naturals still push. A
  // busted dealer is worth 0, below any standing hand.
  const worth = (it: Hand) => (isNatural(it) ? 22 : pointsOf(it) > 21 ? 0 : pointsOf(it));
  if (worth(hand) === worth(dealer)) return 'push';
  return worth(hand) > worth(dealer) ? 'win' : 'lose';
}

/** The dealer draws to 17; a win pays one to one, a blackjack three to two. */
export async function blackjack(game: Game, scene: Span, random: Random) {
  const bets = new Turn<number>(scene);
  const actions = new Turn<number>(scene);
  scene.on('casino:placeBlackjackBet', (bet: number) => {
    // Bets outside the limits are dropped here, so the round can rely on the range.
    if (bet >= minBet && bet <= maxBet) bets.offer(bet);
  });
  scene.on('casino:makeBlackjackAction', (action: number) => actions.offer(action));

  async function round() {
    const seats = ['Rafa_Moreno', 'Me', 'Lia_Campos'].map((name, id) => ({
      id,
      name,
      bet: 0,
      hand: [] as Hand,
      state: states.betting,
      result: results.none,
      won: 0,
    }));
    type Seat = (typeof seats)[number];
    const dealer: Hand = [];
    let isHidden = false;

    function tellTable(phase: number, seconds: number, activeSeat = -1) {
      // While the second card is hidden, only the first is counted, or the total would give it
      // away.
      const points = pointsOf(isHidden ? dealer.slice(0, 1) : dealer);
      game.tell('casino:sendBlackjackTableState', [
        phase,
        minBet,
        maxBet,
        betStep,
        seconds,
        activeSeat,
        points,
        isHidden,
        true,
      ]);
    }
    function change(seat: Seat, values: Partial<Seat>) {
      // The values are written into the seat before it is told, so later steps of the round read
      // the new state from the same object.
      const { id, name, bet, hand, state, result, won } = Object.assign(seat, values);
      game.tell('casino:sendBlackjackPlayer', [
        id,
        900 + id,
        name,
        bet,
        pointsOf(hand),
        state,
        result,
        won,
        id === mySeat,
      ]);
    }
    function tellCard(seat: Seat | undefined, index: number) {
      // No seat means the dealer.
      const { suit = 0, rank = 0 } = (seat?.hand ?? dealer)[index] ?? {};
      // A face-down card is sent with suit and rank 0; its real values are told only when the card
      // is sent again after `isHidden` is off.
      const isDown = !seat && isHidden && index === 1;
      game.tell('casino:sendBlackjackCard', [
        seat ? 1 : 0,
        seat?.id ?? -1,
        index,
        isDown ? 0 : suit,
        isDown ? 0 : rank,
        isDown,
      ]);
    }
    function deal(seat?: Seat) {
      const count = (seat?.hand ?? dealer).push({
        suit: random.int(0, 3),
        rank: random.int(2, 14),
      });
      tellCard(seat, count - 1);
    }

    game.tell('casino:clearBlackjackCards');
    tellTable(phases.betting, 20);
    for (const seat of seats) {
      const bet = seat.id === mySeat ? 0 : betStep * random.int(1, 10);
      change(seat, { bet, state: bet ? states.betPlaced : states.betting });
    }
    const bet = await bets.wait(20);
    const me = seats[mySeat] as Seat;
    // Without a bet, or if the stake fails, the player's bet stays 0. The filter below then leaves
    // the seat out, and the round goes on with the guests.
    change(
      me,
      bet && stake(game, bet) ? { bet, state: states.betPlaced } : { state: states.waiting },
    );
    tellTable(phases.betting, 2);
    await scene.wait(2000);

    const playing = seats.filter((seat) => seat.bet > 0);
    // Set before the deal, since `deal` tells each card at once and the dealer's second must go
    // out face down.
    isHidden = true;
    // One card to each seat and one to the dealer, twice over; `undefined` stands for the dealer.
    for (const seat of [...playing, undefined, ...playing, undefined]) deal(seat);
    for (const seat of playing) change(seat, { state: states.waiting });
    tellTable(phases.playerTurns, 0);
    await scene.wait(1200);

    for (const seat of playing) {
      // At 21 or more the turn ends by itself, so a natural is never asked for an action.
      while (pointsOf(seat.hand) < 21) {
        change(seat, { state: states.acting });
        tellTable(phases.playerTurns, 15, seat.id);
        if (seat !== me) await scene.wait(1000);
        // For the player only action 1 draws a card, and anything else stands. Guests draw up to
        // 15 and stand from 16.
        const hits = seat === me ? (await actions.wait(15)) === 1 : pointsOf(seat.hand) < 16;
        if (!hits) break;
        deal(seat);
        change(seat, {});
        tellTable(phases.playerTurns, 0, seat.id);
        await scene.wait(800);
      }
      change(seat, { state: pointsOf(seat.hand) > 21 ? states.busted : states.standing });
    }

    isHidden = false;
    tellCard(undefined, 1);
    tellTable(phases.dealerTurn, 0);
    await scene.wait(900);
    // An ace counted as 11 is enough to stop the dealer: ace and six make 17.
    while (pointsOf(dealer) < 17) {
      deal();
      tellTable(phases.dealerTurn, 0);
      await scene.wait(900);
    }

    for (const seat of playing) {
      const result = resultOf(seat.hand, dealer);
      // The payout includes the stake: a bet of 500 returns 1000, or 1250 with a natural.
      const won = result === 'win' ? Math.floor(seat.bet * (isNatural(seat.hand) ? 2.5 : 2)) : 0;
      change(seat, { result: results[result], won });
      game.tell('casino:showBlackjackResult', [
        seat.id,
        seat.result,
        seat.bet,
        won,
        pointsOf(seat.hand),
        pointsOf(dealer),
      ]);
      // A push shows a win of 0 but gives the stake back; a lost hand adds 0.
      if (seat === me) addChips(game, result === 'push' ? seat.bet : won);
    }
    tellTable(phases.result, 5);
    await scene.wait(5000);
  }

  game.tell('casino:clearBlackjackPlayers');
  // The table is told before it is shown, or the last visit's would be seen.
  const first = round();
  visit(game, scene, '/casino/blackjack', 'exitBlackjack');
  await first;
  // Rounds run strictly one after another, because they share the two turns and the one table on
  // the screen.
  for (;;) await round();
}
