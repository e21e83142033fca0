/*
 * Answers the Halloween pages in place of a server, with one game's event state held in the
 * closure of `client`. A claim or purchase first changes that state, then goes through `grant`,
 * which adds any pumpkins, sends the result and has `tellProgress` send the new totals. Times are
 * kept as seconds since the client began and are turned into seconds left only when sent. Two tabs
 * end while the player watches: `endSoon` changes their status on a timer and `tellAll` sends
 * everything again.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { player } from '../player/client.ts';

const [hour, day] = [3600, 86_400];
/**
 * The statuses of a tab. A tab that `categories` doesn't know is sent as hidden.
 */
const [hidden, upcoming, active, finished] = [0, 1, 2, 3];
/**
 * These ids are also the keys of `categories` and the indices of `rules`, where 0 is left for the
 * event as a whole, so a new tab needs an entry in both.
 */
const tabs = {
  event: 1,
  rating: 2,
  anomalies: 3,
  witching: 4,
  night: 5,
  advent: 6,
  wars: 7,
  duel: 8,
  race: 9,
};
const eventButton = 13;

/** Type, id and amount. */
type Reward = [number, number, number];
/**
 * Type 9 is what `grant` looks for when it adds to the balance, so pumpkins must keep that type.
 */
const pumpkins = (amount: number): Reward => [9, 4, amount];

/**
 * Splitting at any whitespace lets the list run over several lines without line breaks or indents
 * ending up in a name.
 */
const names = `Bruna_Sombra Caio_Lobo Vera_Cruz Nico_Fantasma Lia_Morcego Davi_Torres Iris_Luna
  Teo_Ramos Maya_Brisa Enzo_Prado Rita_Neves Gil_Tavares Noa_Campos Ivo_Serra`.split(/\s+/);

/** Of the event as a whole, then of each tab. */
const rules = [
  'Take part in the activities and earn {FF8A34}pumpkins{FFFFFF}. Spend them in the shop at the cemetery.',
  'Press {FF8A34}Go{FFFFFF} to be taken to the shop at the cemetery.',
  'Every pumpkin that you earn is a point. The best {FF8A34}12 places{FFFFFF} get a gift.',
  'Find {FF8A34}all the pumpkins{FFFFFF} of a wave before the next one begins.',
  'Be in the city {FF8A34}on the hour{FFFFFF}: the witch picks her favourites.',
  'Be in the game {FF8A34}at midnight{FFFFFF}.',
  'Play for {FF8A34}30 minutes{FFFFFF} a day. Every fifth day has a special gift.',
  'Hold the streets with your family to earn {FF8A34}influence{FFFFFF}.',
  'The {FF8A34}last one standing{FFFFFF} takes the pumpkins.',
  'Pass every checkpoint. The {FF8A34}last driver{FFFFFF} is eliminated.',
];

/** Reward, price of a step, kind of limit (1 for the event, 2 daily), left, total, step. */
// biome-ignore format: a table
const catalogue = (): [Reward, number, number, number, number, number][] => [
  [[0, 2002, 1], 20, 2, 20, 20, 5], [[3, 131, 1], 900, 1, 1, 1, 1], [[3, 132, 1], 750, 1, 1, 1, 1],
  [[4, 442, 1], 5000, 1, 1, 1, 1], [[0, 1912, 1], 300, 1, 2, 2, 1], [[0, 1911, 1], 450, 1, 0, 1, 1],
  [[10, 2, 1], 250, 2, 3, 3, 1], [[1, 0, 3 * day], 400, 0, 0, 0, 1], [[0, 2001, 1], 8, 0, 0, 0, 1],
  [[2, 0, 1000], 15, 2, 0, 10, 1], [[0, 2003, 1], 30, 0, 0, 0, 2], [[0, 1921, 1], 1500, 1, 1, 1, 1],
];

export const client: ClientFeature = (game) => {
  const begun = Date.now();
  // Turns a second of the game into seconds from now: an end at 18000 is sent as 17990 ten seconds
  // after the start. It goes below zero once the end has passed, and an end of -1 is below zero
  // from the outset.
  const left = (seconds: number) => seconds - Math.floor((Date.now() - begun) / 1000);
  /** Status, the second of the game at which it ends, and the level that it needs. */
  const categories = new Map<number, [number, number, number]>([
    [tabs.event, [active, 12 * day + 5 * hour, 0]],
    [tabs.rating, [active, 2 * day + 7 * hour, 0]],
    [tabs.anomalies, [active, 6 * day + hour, 3]],
    [tabs.witching, [active, 5 * hour, 0]],
    [tabs.night, [upcoming, 4 * day + 9 * hour, 0]],
    [tabs.advent, [active, 12 * day + 5 * hour, 2]],
    [tabs.wars, [finished, -1, 0]],
    [tabs.duel, [active, 20 * hour, 5]],
    [tabs.race, [active, 9 * day + 3 * hour, 15]],
  ]);
  // 0 locked, 1 today's, 2 claimable, 3 claimed.
  const days: number[] = Array.from({ length: 15 }, (_, index) => [3, 3, 2, 2, 2, 1][index] ?? 0);
  // Of the rewards: 0 not yet, 1 claimable, 2 claimed.
  let wave = { found: 8, total: 8, reward: 1 };
  let ratingReward = 0;
  let [balance, score] = [1240, 3400];
  // A fresh copy for this game, because a purchase lowers the amount left in its rows.
  const products = catalogue();
  // Tabs whose end has been set going, so that opening one again starts no second timer.
  const ending = new Set<number>();

  function tellTab(id: number) {
    const [status, end, level] = categories.get(id) ?? [hidden, 0, 0];
    game.tell('halloweenHub:sendTab', [id, status, left(end), level]);
  }

  // Sends whatever a claim or purchase may have changed, so callers must update the state first. A
  // badge is lit while its tab has something to claim.
  function tellProgress() {
    game.tell('halloweenHub:sendCurrency', [balance]);
    game.tell('halloweenHub:sendTabBadge', [tabs.advent, days.includes(2)]);
    game.tell('halloweenHub:sendTabBadge', [tabs.anomalies, wave.reward === 1]);
    game.tell('halloweenHub:sendTabBadge', [tabs.rating, ratingReward === 1]);
    game.tell('halloweenAdvent:sendConfig', [days.length]);
    for (const [index, status] of days.entries()) {
      // The last value marks every fifth day: indices 4, 9 and 14.
      game.tell('halloweenAdvent:sendDay', [index, status, index % 5 === 4]);
    }
    game.tell('halloweenAdvent:sendTimer', [left(7 * hour + 1500)]);
    game.tell('halloweenAnomalies:sendWave', [wave.found, wave.total, wave.reward, left(3 * hour)]);

    // Kept as an object of its own so that `indexOf` can find the player's row by identity after
    // the sort, even if a rival has the same name or score.
    const me = { name: game.state(player).name, score };
    const table = [
      me,
      ...names.map((name, index) => ({ name, score: Math.round(12_480 * 0.8 ** index) })),
    ];
    // The sort works in place, so `table` and `rows` stay in the same order. The rivals' scores
    // fall by a fifth each: 12480, 9984, 7987, 6390, 5112, 4089, 3272. With 3400 the player is
    // seventh and gets gift 5; places after the twelfth get 0.
    const rows = table
      .sort((a, b) => b.score - a.score)
      .map((row, index) => [
        index + 1,
        row.name,
        row.score,
        [1, 2, 3, 4, 4, 5, 5, 5, 6, 6, 6, 6][index] ?? 0,
      ]);
    game.tell('halloweenRating:sendTable', [rows]);
    // The player's own row with the state of the reward added, at first place 7, the name, 3400,
    // gift 5 and 0.
    game.tell('halloweenRating:sendPlayer', [...(rows[table.indexOf(me)] ?? []), ratingReward]);
  }

  function tellAll() {
    for (const id of categories.keys()) tellTab(id);
    tellProgress();
  }

  // Sends the result with code 0, for success, and then the progress. Whoever calls it must
  // already have marked the reward as claimed or taken the price, or the old state would be sent.
  function grant(method: string, rewards: Reward[]) {
    for (const [type, , amount] of rewards) {
      if (type !== 9) continue;
      balance += amount;
      // Pumpkins count as points only while the rating runs. Once its reward can be claimed the
      // score stands still, so later gifts can't move the player's place.
      if (ratingReward === 0) score += amount;
    }
    game.tell(method, [0, rewards]);
    tellProgress();
  }

  // Serves one day or all of them, since days that aren't claimable are filtered out. At the
  // start, claiming all takes indices 2, 3 and 4: 80 and 120 pumpkins and the special gift. If
  // nothing is due, or the index doesn't exist, the answer is code 2.
  function claimDays(indices: number[]) {
    const due = indices.filter((index) => days[index] === 2);
    if (due.length === 0) return game.tell('halloweenAdvent:sendClaimResult', [2, []]);
    // Marked before `grant`, so that the badge and the days it sends already show the claim.
    for (const index of due) days[index] = 3;
    const gift = (index: number): Reward => (index % 5 === 4 ? [0, 1912, 1] : pumpkins(40 * index));
    grant('halloweenAdvent:sendClaimResult', due.map(gift));
  }

  /** A visitor sees these two come to their ends, a little after first looking at them. */
  function endSoon(id: number) {
    if (ending.has(id) || (id !== tabs.rating && id !== tabs.witching)) return;
    ending.add(id);
    game.after(8000, () => {
      // The rating stays visible as finished, for its reward to be claimed, while the witching tab
      // goes away.
      categories.set(id, [id === tabs.rating ? finished : hidden, -1, 0]);
      // Set before `tellAll`, so that the badge arrives together with the new status.
      if (id === tabs.rating) ratingReward = 1;
      tellAll();
    });
  }

  const openShop = () => game.tell('navigation:push', ['/halloween/shop']);

  return {
    answers: {
      'halloweenHub:onOpen': tellAll,
      'halloweenHub:onTabOpen': endSoon,
      'halloweenHub:requestInfo': (id: number) =>
        game.tell('halloweenHub:showInfo', [id, 'How it works', rules[id] ?? '']),
      'halloweenHub:onAction'(id: number) {
        // The hub is closed first, so that the shop or the game doesn't open on top of it.
        game.tell('navigation:close', ['/halloween']);
        if (id === tabs.event) openShop();
        else game.play(id === tabs.duel ? 'duel' : 'race');
      },
      'halloweenAdvent:claim': (index: number) => claimDays([index]),
      'halloweenAdvent:claimAll': () => claimDays([...days.keys()]),
      'halloweenRating:claim'() {
        // Code 1 means already claimed and 2 not yet claimable. The anomalies' claim uses the same
        // codes.
        if (ratingReward !== 1)
          return game.tell('halloweenRating:sendClaimResult', [ratingReward ? 1 : 2, []]);
        ratingReward = 2;
        grant('halloweenRating:sendClaimResult', [[10, 1, 2], pumpkins(500)]);
      },
      'halloweenAnomalies:claim'() {
        if (wave.reward !== 1)
          return game.tell('halloweenAnomalies:sendClaimResult', [wave.reward ? 1 : 2, []]);
        wave.reward = 2;
        grant('halloweenAnomalies:sendClaimResult', [[0, 1911, 1], pumpkins(200)]);
        // The next wave begins fifteen seconds after the claim, with 3 of 10 found and its reward
        // not yet due.
        game.after(15_000, () => {
          wave = { found: 3, total: 10, reward: 0 };
          tellProgress();
        });
      },
      'halloweenShop:onOpen'() {
        game.tell('halloweenHub:sendCurrency', [balance]);
        // A product's id is its index in `products`, which is how a purchase finds it again.
        game.tell('halloweenShop:sendShop', [
          left(13 * day),
          products.map((product, id) => [id, ...product]),
        ]);
      },
      'halloweenShop:purchase'(id: number, quantity: number) {
        const refuse = (code: number) => game.tell('halloweenShop:sendPurchaseResult', [code, []]);
        const product = products[id];
        if (!product) return refuse(6);
        const [[type, object, amount], price, limitKind, remaining, , step] = product;
        // The price is for one step, not for one piece: 10 of the first product, sold in steps of
        // 5 at 20, cost 40.
        const cost = (quantity / step) * price;
        // Limit kind 0 means no limit. Those rows have 0 left, so the kind must be tested before
        // the amount.
        if (limitKind > 0 && quantity > remaining) return refuse(1);
        if (cost > balance) return refuse(2);
        balance -= cost;
        if (limitKind > 0) product[3] -= quantity;
        // Sent after the amount left was lowered, so the page gets the new number. `grant` then
        // sends the lowered balance.
        game.tell('halloweenShop:sendProduct', [[id, ...product]]);
        grant('halloweenShop:sendPurchaseResult', [[type, object, amount * quantity]]);
      },
    },
    scenes: {
      halloween() {
        game.tell('hud:toggle', [eventButton, true]);
        tellAll();
      },
      'halloween-shop': openShop,
    },
  };
};
