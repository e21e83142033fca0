/*
 * Drives the casino's games and the chips exchange through a started app, with the test playing
 * the client. Most tests call enter, which starts the app, takes over the clock and sends 1,000
 * chips. They then feed client messages through tell, act on a cubit as its screen would, and move
 * time with pass. Results are read from the cubit's state, the shared events array and app.sent,
 * which calls and sounds filter. Messages sent before a cubit is opened test what it picks up on
 * opening, later ones how it reacts.
 */
import type { Observable } from 'rxjs';
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import type { StateHolder } from '#core/bloc/base-bloc.ts';
import { getIt } from '#core/di/get-it.ts';
import type { ClassToken } from '#core/di/locator.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { CasinoBlackjackCubit } from './blackjack/presentation/casino-blackjack-cubit.ts';
import { hasActiveBet } from './blackjack/presentation/casino-blackjack-state.ts';
import {
  ChipsPurchaseCubit,
  ChipsSellCubit,
  canContinue,
} from './chips-exchange/presentation/chips-exchange-cubits.ts';
import { CasinoBalanceGateInteractor } from './core/domain/casino-balance-gate-interactor.ts';
import { CasinoChipsBalanceCubit } from './core/presentation/balance-cubits.ts';
import { CasinoDiceCubit } from './dice/presentation/casino-dice-cubit.ts';
import { reelMotion } from './slots/presentation/reel-motion.ts';
import { SlotsCubit } from './slots/presentation/slots-cubit.ts';
import { CasinoWheelRepository } from './wheel/data/casino-wheel-repository.ts';
import { CasinoWheelInteractor } from './wheel/domain/casino-wheel-interactor.ts';
import type { WheelItemEntity } from './wheel/domain/wheel-entities.ts';
import { CasinoWheelCubit } from './wheel/presentation/casino-wheel-cubit.ts';
import { wheelMotion } from './wheel/presentation/wheel-motion.ts';

/**
 * The async form also lets pending promises run, so pass(0) settles finished work without moving
 * the clock.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

/** The casino with 1,000 chips and a clock that the test moves. */
async function enter(options?: Parameters<typeof startApp>[0]) {
  const app = await startApp(options);
  // Installed after the app has started, so that start-up cannot hang on a timer nobody advances.
  vi.useFakeTimers();
  const tell = (method: string, ...args: unknown[]) => app.call(`casino:${method}`, ...args);
  await tell('sendChipsBalance', 1000);
  const events: unknown[] = [];
  return {
    app,
    tell,
    events,
    counter: getIt.get(CasinoChipsBalanceCubit),
    // Collects the events of opened cubits in one array, in order, and closes the cubit when the
    // test finishes, passed or failed.
    open<C extends StateHolder<unknown> & { eventStream: Observable<unknown> }>(
      type: ClassToken<C>,
    ) {
      const cubit = getIt.get(type);
      cubit.eventStream.subscribe((event) => events.push(event));
      onTestFinished(() => cubit.close());
      return cubit;
    },
    calls: () => app.sent.filter((call) => call.startsWith('casino:')),
    // Keeps the first number of a playScriptSound call; for other calls the empty array makes
    // flatMap add nothing.
    sounds: () =>
      app.sent.flatMap((call) => /playScriptSound \[(\d+)/.exec(call)?.[1] ?? []).map(Number),
  };
}

test('the gate lets a balance fall, holds a rise back, and gives way 7 s after the last hold', async () => {
  const { tell, counter } = await enter();
  const gate = getIt.get(CasinoBalanceGateInteractor);
  gate.hold();
  await tell('sendChipsBalance', 900);
  await tell('sendChipsBalance', 1500);
  await pass(3000);
  // The second hold, at 3,000 ms, moves the end from 7,000 to 10,000 ms. So 1,500 still waits at
  // 9,999 ms, though PlayerCurrencyInteractor already has it.
  gate.hold();
  await pass(6999);
  expect(counter.state).toBe(900);
  expect(getIt.get(PlayerCurrencyInteractor).current.casinoChips).toBe(1500);
  await pass(1);
  expect(counter.state).toBe(1500);
});

describe('blackjack', () => {
  async function sit(phase: number) {
    const casino = await enter();
    const table = (phase: number, dealerPoints = 0) =>
      casino.tell(
        'sendBlackjackTableState',
        phase,
        100,
        5000,
        600,
        10,
        0,
        dealerPoints,
        false,
        true,
      );
    const me = (points: number, state: number, result = 0) =>
      casino.tell('sendBlackjackPlayer', 1, 7, 'Ana', 100, points, state, result, 0, true);
    const card = (index: number) => casino.tell('sendBlackjackCard', 1, 1, index, 0, 7, false);
    await table(phase);
    await me(0, 2);
    const cubit = casino.open(CasinoBlackjackCubit);
    await pass(32);
    return { ...casino, table, me, card, cubit };
  }

  // Two cards end the wait by the landed signal, three by the time limit. The last sound differs
  // because only 21 in two cards is a blackjack.
  test.each([
    { cards: 2, settles: true, sound: 7302 },
    { cards: 3, settles: false, sound: 7313 },
  ])('21 in $cards cards is told only once they have landed', async ({ cards, settles, sound }) => {
    const { tell, table, me, card, cubit, events, sounds } = await sit(2);
    await tell('showBlackjackResult', 1, 1, 100, 250, 21, 18);
    await tell('showBlackjackResult', 0, 2, 100, 0, 12, 18);
    await pass(100);
    for (let index = 0; index < cards; index++) await card(index);
    await me(21, 5, 1);
    await table(4, 18);
    // An earlier card lands before the table has been given these.
    cubit.onCardsSettled();
    // The wait lasts 5,000 ms. One millisecond earlier the cards are on the seat, but status,
    // points, result and dealer total are still the old ones and no win is told.
    await pass(4999);
    expect(cubit.state?.seats[1]?.cards).toHaveLength(cards);
    expect(cubit.state?.seats[1]).toMatchObject({
      status: 'betPlaced',
      player: { points: 0, result: 'none' },
    });
    expect([cubit.state?.dealer.points, events]).toEqual([0, []]);

    if (settles) cubit.onCardsSettled();
    await pass(settles ? 0 : 1);
    expect(cubit.state?.seats[1]).toMatchObject({ status: 'inRound', player: { points: 21 } });
    expect(cubit.state?.dealer.points).toBe(18);
    expect(events).toEqual([{ kind: 'win', isBlackjack: cards === 2, chips: 250 }]);
    expect(sounds()).toEqual([...Array(cards).fill(7304), sound]);
  });

  test('bets within the chips, counts on through a repeated state, and explains idle taps', async () => {
    const { tell, table, me, cubit, events, calls, sounds } = await sit(1);
    cubit.onBetStep(1);
    cubit.onBetStep(1);
    cubit.onBetTap();
    await pass(5000);
    // Sent again halfway through, the same phase must not restart its ten seconds, so 00:05 is
    // expected below and not 00:10.
    await table(1);
    await pass(40);
    expect(cubit.state && hasActiveBet(cubit.state)).toBe(true);
    await me(0, 3);
    await pass(40);
    expect(cubit.state).toMatchObject({ phaseTimeLeft: '00:05', isTimerEnding: true });
    cubit.onBetTap();
    cubit.onAction('hit');
    await table(2);
    await me(18, 5);
    await pass(40);
    cubit.onAction('hit');
    await pass(0);
    expect(events).toMatchObject(
      ['betAlreadyPlaced', 'waitNewGame', 'maxCardsTaken'].map((message) => ({ message })),
    );

    // After leaving, a result must make no sound. The exact list of calls also shows that the idle
    // taps sent nothing and that two steps up stopped at the balance of 1,000.
    cubit.onExitTap();
    await tell('showBlackjackResult', 1, 2, 100, 0, 18, 19);
    await pass(200);
    expect(sounds()).toEqual([]);
    expect(calls()).toEqual([
      'casino:requestChipsBalance null',
      'casino:placeBlackjackBet [1000]',
      'casino:exitBlackjack null',
    ]);
  });

  test('a double tap takes one card; the next tap counts when it has landed, or after 2 s', async () => {
    const { tell, card, cubit, calls } = await sit(2);
    await tell('sendBlackjackTableState', 2, 100, 5000, 600, 10, 1, 0, false, true);
    await pass(40);
    const hits: number[] = [];
    // Totals after each step: 1 for the first double tap, still 1 while the dealt card is moving,
    // 2 once it has landed, still 2 at 1,999 ms without a card, and 3 at 2,000 ms.
    for (const wait of [
      () => pass(0),
      async () => {
        card(0);
        await pass(100);
      },
      async () => cubit.onCardsSettled(),
      () => pass(1999),
      () => pass(1),
    ]) {
      await wait();
      cubit.onAction('hit');
      cubit.onAction('hit');
      await pass(0);
      hits.push(calls().filter((it) => it === 'casino:makeBlackjackAction [1]').length);
    }
    expect(hits).toEqual([1, 1, 2, 2, 3]);
  });
});

describe('dice', () => {
  async function sit() {
    const casino = await enter();
    await casino.tell('sendDiceSeatCount', 3);
    return {
      ...casino,
      // The 12 is the countdown in seconds, and 1500 is the bet shown while the player has placed
      // none.
      table: (phase: number) =>
        casino.tell('sendDiceTableState', phase, 100, 200, 1500, 12, 0, true),
      player: (seat: number, state: number, result = 0) =>
        casino.tell(
          'sendDicePlayer',
          seat,
          seat,
          `P${seat}`,
          100,
          3,
          4,
          7,
          state,
          result,
          300,
          seat === 0,
        ),
    };
  }

  test("the action area and the seat follow the table's phase and the player's state", async () => {
    const { table, player, open } = await sit();
    const cubit = open(CasinoDiceCubit);
    // One cubit goes through the rows in order, so a row also tests the change from the one
    // before. Phase 2 gives three areas, depending on the player's state alone.
    for (const [phase, state, area, status] of [
      [0, 1, { kind: 'betting', isEditable: true, bet: 100 }, 'betPlaced'],
      [1, 0, { kind: 'betting', isEditable: false, bet: 1500 }, 'empty'],
      [1, 1, { kind: 'betAccepted', bet: 100 }, 'betPlaced'],
      [2, 1, { kind: 'inProgress' }, 'waiting'],
      [2, 2, { kind: 'rolling' }, 'notRolled'],
      [2, 3, { kind: 'rolled', points: 7 }, 'rolled'],
      [3, 3, { kind: 'finished' }, 'rolled'],
    ] as const) {
      await table(phase);
      await player(0, state);
      expect([cubit.state?.phase, cubit.state?.seats[0]?.status]).toEqual([area, status]);
    }
  });

  test('a double tap throws once, until the table has answered', async () => {
    const { table, player, open, calls } = await sit();
    await table(2);
    await player(0, 2);
    const cubit = open(CasinoDiceCubit);
    for (const throws of [1, 2]) {
      cubit.onRollTap();
      cubit.onRollTap();
      await pass(0);
      expect(calls()).toEqual(Array(throws).fill('casino:rollDice null'));
      // A repeated, unchanged state is answer enough: it frees the next throw, so the second
      // double tap brings the total to two.
      await table(2);
    }
  });

  test('a wild number of seats leaves a table that can be drawn', async () => {
    const { tell, table, player, open } = await sit();
    // An array holds at most 2 ** 32 - 1 elements, so this count has to be cut before seats are
    // laid out.
    await tell('sendDiceSeatCount', 2 ** 40);
    await table(0);
    await player(0, 1);
    expect(open(CasinoDiceCubit).state?.seats).toHaveLength(100);
  });

  test('a repeated state restarts the countdown, a player does not; a win is told once', async () => {
    const { table, player, open, events, sounds, calls } = await sit();
    await table(1);
    await player(0, 0, 1);
    const cubit = open(CasinoDiceCubit);
    await pass(5000);
    // Twelve seconds less the five that passed leaves 7, and messages about another seat keep it
    // there. The repeated table state sets it back to 12.
    await player(1, 1);
    await player(1, 1);
    expect(cubit.state?.timeLeftSeconds).toBe(7);
    await table(1);
    expect(cubit.state?.timeLeftSeconds).toBe(12);
    expect([events, sounds()]).toEqual([[{ kind: 'win', chips: 300 }], [7313, 7306]]);

    // The bet of 1,500 exceeds the 1,000 chips by 500, so the tap sends nothing and opens the chip
    // purchase with the missing amount.
    cubit.onBetTap();
    expect(calls()).toEqual([]);
    expect(`${getIt.get(GameNavigationInteractor).stack.top}`).toBe(
      '/casino/chips/buy?{missing: 500}',
    );
  });
});

describe('slots', () => {
  async function sit() {
    const casino = await enter();
    await casino.tell('sendSlotsState', 50, 100, 50, true);
    return { ...casino, cubit: casino.open(SlotsCubit) };
  }

  test.each([
    [1, 'standard', 7313],
    [3, 'superWin', 7313],
    [4, 'jackpot', 7315],
  ])(
    'a late line of symbol %i is spun, and counted when the reels stop',
    async (symbol, tier, sound) => {
      const { app, tell, cubit, counter, events, sounds, calls } = await sit();
      // Multipliers come in tenths: 100 stands for 10 and 15 for 1.5. Symbol 4 is sent first but
      // expected last, so the paytable does not keep the order of arrival.
      await tell('sendSlotsSymbol', 4, 100);
      await tell('sendSlotsSymbol', 0, 15);
      expect(cubit.state?.paytable.map(({ multiplier }) => multiplier)).toEqual([1.5, 10]);
      await cubit.onSpinTap();
      // The answer is awaited for 10,000 ms. A tap at 9,999 sends nothing and yields a wait event;
      // one millisecond later the phase is idle again.
      await pass(9999);
      await cubit.onSpinTap();
      expect(calls()).toEqual(['casino:spinSlots [50]']);
      await pass(1);
      expect(cubit.state?.spinPhase).toBe('idle');
      // The result comes after that limit and is still played. Its codes are three times 0,
      // symbol, 2, which puts the symbol in the middle of each triple.
      await tell('sendSlotsResult', [0, symbol, 2, 0, symbol, 2, 0, symbol, 2], true, 500);
      await tell('sendChipsBalance', 1500);
      await cubit.onSpinTap();
      // The new balance is held back while the reels turn, so the counter does not give the win
      // away before onSpinComplete.
      expect(counter.state).toBe(1000);
      cubit.onSpinComplete();
      await pass(0);
      expect(counter.state).toBe(1500);
      expect(events).toMatchObject([
        { kind: 'wait' },
        { kind: 'spin' },
        { kind: 'wait' },
        { tier, winChips: 500 },
      ]);
      expect(sounds()).toEqual([7301, 7314, sound]);
      expect(app.events).toEqual([
        ['MachineSlotsPressTwist', { level_id: 0, remains_chips: 1000 }],
      ]);
    },
  );

  test.each(['fails', 'is left'])('a spin that %s frees the counter', async (fate) => {
    const { tell, cubit, counter, events } = await sit();
    if (fate === 'fails')
      getIt.get(ClientInteraction).callMethod = () => Promise.reject(new Error('gone'));
    await cubit.onSpinTap();
    if (fate === 'is left') await cubit.close();
    await tell('sendChipsBalance', 1500);
    // No time passes, so it is not the gate's seven seconds that lets 1,500 through: the failure
    // or the closing has to release the hold.
    await pass(0);
    expect([counter.state, events]).toEqual([1500, fate === 'fails' ? [{ kind: 'error' }] : []]);
  });

  // The end is not wrapped, while the drawn offset wraps at 1080 px. 4752 is 4 × 1080 + 432 and is
  // drawn at 432 px; starting from there, grapes end at 5616, which is 5 × 1080 + 216.
  test.each([
    [0, 0, 'seven', 4752],
    [2, 0, 'seven', 7992],
    [1, 0, 'apple', 6480],
    [0, 4752, 'grapes', 5616],
  ] as const)('reel %i runs from %i to %s at %i', (reel, rest, symbol, end) => {
    expect(reelMotion(reel, rest, symbol).frames.at(-1)?.transform).toBe(
      `translateY(${end % 1080}px)`,
    );
    expect(reelMotion(reel, rest, symbol).end).toBe(end);
  });
});

describe('the wheel', () => {
  test('is published once, without the answers about prizes that are gone', async () => {
    // The reward id doubles as the delay in milliseconds, so send can choose when the answer about
    // a prize comes.
    const enrich = (item: WheelItemEntity) =>
      new Promise((resolve) => setTimeout(resolve, item.rewardId, { ...item, rarity: 'rare' }));
    const { tell, open, events, sounds } = await enter({
      standIns: [[CasinoWheelRepository, { enrich }]],
    });
    const send = (sector: number, takesMs: number, title: string) =>
      tell('sendFortuneWheelItem', sector, 4, takesMs, 1, title);
    await send(5, 900, 'cleared');
    await tell('clearFortuneWheelItems');
    const published: string[][] = [];
    getIt
      .get(CasinoWheelInteractor)
      .itemsStream.subscribe((items) => published.push(items.map(({ title }) => title)));
    await send(2, 800, 'replaced');
    await send(2, 500, 'Car');
    await send(0, 10, 'Bike');
    await pass(499);
    // Bike is ready at 10 ms, but the list waits for Car at 500. The outdated answers at 800 and
    // 900 ms add no further list, and the prizes come out by sector, 0 before 2.
    expect(published).toEqual([[]]);
    await pass(1000);
    expect(published).toEqual([[], ['Bike', 'Car']]);

    await tell('sendFortuneWheelState', 0, 1000, 3600, false, 0, true);
    // The 3,600 seconds count from the message. A cubit opened a minute later must show the same
    // end time, not one counted from its own start.
    const freeSpinAt = new Date(Date.now() + 3_600_000);
    await pass(60_000);
    const cubit = open(CasinoWheelCubit);
    await tell('sendChipsBalance', 999);
    expect(cubit.state).toMatchObject({ freeSpinAt, canAffordPaid: false });
    // Sector 5 was cleared above, so its result is passed over and the first event is for sector
    // 2.
    await tell('sendFortuneWheelResult', 5);
    await tell('sendFortuneWheelResult', 2);
    cubit.onSpinComplete();
    await pass(0);
    expect(events).toMatchObject([
      { sectorId: 2 },
      { reward: { title: 'Car', rarity: 'rare', isBigWin: true } },
    ]);
    expect(sounds()).toEqual([7316, 7311]);
  });

  test('is paid for after a free spin only by who has stopped tapping', async () => {
    const { tell, open, calls } = await enter();
    await tell('sendFortuneWheelState', 1, 1000, 0, false, 0, true);
    const cubit = open(CasinoWheelCubit);
    const spins = async (pause: number) => {
      await pass(pause);
      cubit.onSpinTap();
      return calls().filter((call) => call.startsWith('casino:spinFortuneWheel')).length;
    };
    expect(await spins(0)).toBe(1);
    await tell('sendFortuneWheelState', 0, 1000, 3600, false, 0, true);
    expect(await spins(4000)).toBe(1);
    cubit.onSpinComplete();
    expect(await spins(999)).toBe(1);
    await pass(999);
    // Restarts the second of quiet. Without it the next tap would come 1,998 ms after the previous
    // one, long enough to start a paid spin.
    cubit.noteTap();
    expect(await spins(999)).toBe(1);
    expect(await spins(1000)).toBe(2);
    cubit.onSpinComplete();
    expect(await spins(0)).toBe(3);
  });

  // The entry with the reward's id 9 is picked over the first one, a lone entry with another id is
  // used all the same, and an answer that is no list leaves the item common and without pictures.
  test.each([
    [
      [{ zezEdeduvAd: 1 }, { zezEdeduvAd: 9, rarity: 'very_rare', icon: { url: 'i' } }],
      { rarity: 'epic', iconUrl: 'i' },
    ],
    [[{ zezEdeduvAd: 1, productImage: { url: 'p' } }], { rarity: 'common', imageUrl: 'p' }],
    [{ broken: true }, { rarity: 'common' }],
  ])('takes rarity and pictures from the content %j', async (content, expected) => {
    const app = await startApp({ backEnd: { 'GET /api/v1/content/game_objects': () => content } });
    const item = {
      sectorId: 0,
      rewardType: 'item',
      rewardId: 9,
      rewardAmount: 1,
      title: '',
      rarity: 'unknown',
    } as const;
    expect(await getIt.get(CasinoWheelRepository).enrich(item)).toEqual({ ...item, ...expected });
    expect(app.requests.at(-1)?.url).toContain('content_object_type=3&zez_ededuv_ad=9');
  });

  // Values are in turns. A sector is a twelfth of one, counted backwards: sector 3 stops at 3 -
  // 3/12 = 2.75, and sector 11 from there at 7 - 11/12 = 6 + 1/12.
  test.each([
    [0, 0, 3],
    [0, 3, 2.75],
    [2.75, 3, 5.75],
    [2.75, 11, 6 + 1 / 12],
  ])('turns from %f turns to sector %i at %f', (rest, sector, end) => {
    const { angleAt } = wheelMotion(rest * 2 * Math.PI, sector);
    expect(angleAt(1) / (2 * Math.PI)).toBeCloseTo(end);
  });
});

describe('the exchange', () => {
  // The info is rate, least and most chips; the player has 5,000 reals and 1,000 chips. At 7 reals
  // a chip and no upper limit, 2,147,483,647 / 7 gives 306,783,378 and 5,000 / 7 gives 714.
  test.each([
    [ChipsPurchaseCubit, [7, 0, 0], 306_783_378, 714],
    [ChipsPurchaseCubit, [7, 0, 200], 200, 200],
    [ChipsPurchaseCubit, [0, 0, 0], 0, 0],
    [ChipsSellCubit, [7, 0, 200], 200, 200],
    [ChipsSellCubit, [7, 0, 5000], 1000, 1000],
  ])('limit %#', async (type, info, limit, maxButtonChips) => {
    const { app, tell } = await enter();
    await app.call('player:sendInfo', 0, 5000);
    await tell('sendChipsExchangeInfo', ...info);
    const cubit = getIt.get<ChipsPurchaseCubit | ChipsSellCubit>(type);
    await pass(0);
    expect(cubit.state).toMatchObject({ limit, maxButtonChips });
    expect(canContinue(cubit.state)).toBe(false);
  });

  test('stays open after silence and after a refusal, and closes after a sale', async () => {
    const { app, tell, calls } = await enter();
    await app.call('navigation:push', '/casino/chips/sell');
    const cubit = getIt.get(ChipsSellCubit);
    await tell('sendChipsExchangeInfo', 10, 0, 0);
    cubit.setChips(60);
    // The 60 chips stay entered after silence or a refusal, so the same order can go out again. In
    // the answers, 1 is the code of a sale and -1 matches no kind.
    for (const [outcome, answer] of [
      ['unknown', () => pass(10_000)],
      ['refused', () => tell('sendChipsExchangeResult', -1, 0, 0)],
      ['done', () => tell('sendChipsExchangeResult', 1, 60, 600)],
    ] as const) {
      expect(canContinue(cubit.state)).toBe(true);
      // The first call sets the loading state before it waits, so the second returns undefined and
      // sends nothing.
      const orders = [cubit.submit(), cubit.submit()];
      await answer();
      expect(await Promise.all(orders)).toEqual([outcome, undefined]);
    }
    expect(calls()).toEqual([
      'casino:requestChipsExchangeInfo [1]',
      ...Array(3).fill('casino:sellChips [60]'),
      'casino:closeChipsExchange [1]',
    ]);
    expect(getIt.get(GameNavigationInteractor).stack.top.screenId).toBe('hud');
  });

  test('opened again, it waits for the order that is under way, and stays open after it', async () => {
    const { app, tell, calls } = await enter();
    // Sent before a screen is open: the interactor keeps the info, so both cubits start with it.
    await tell('sendChipsExchangeInfo', 10, 0, 0);
    const open = async () => {
      await app.call('navigation:push', '/casino/chips/sell');
      const cubit = getIt.get(ChipsSellCubit);
      cubit.setChips(60);
      return cubit;
    };
    const first = await open();
    const order = first.submit();
    first.hide();
    await first.close();
    const second = await open();
    // Returns at once without sending, because the first cubit's order still counts as waiting.
    await second.submit();
    await tell('sendChipsExchangeResult', 1, 60, 600);
    // The first cubit now tries to hide its screen, but it is closed, so the new screen with the
    // same id stays.
    await order;
    expect(canContinue(second.state)).toBe(true);
    expect(getIt.get(GameNavigationInteractor).stack.top.screenId).toBe('casinoChipsSell');
    expect(calls()).toEqual([
      'casino:requestChipsExchangeInfo [1]',
      'casino:sellChips [60]',
      'casino:closeChipsExchange [1]',
      'casino:requestChipsExchangeInfo [1]',
    ]);
  });
});
