/*
 * Tests the cases feature from the price rules up to the cubit, mostly against an app started with
 * a fake back end. Small builders make valid answers, and a test overrides just what it is about.
 * Where the order of answers matters, repository methods are replaced by promises that the test
 * settles by hand. The opening tests change gems and prices inside the fake back end, so that
 * later look-ups see what the request did.
 */
import * as v from 'valibot';
import { expect, onTestFinished, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { PlayerBalanceInteractor } from '#game/core/currency/player-balance-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { CasesRepository } from './data/cases-repository.ts';
import {
  type CaseEntity,
  type CasesCatalogEntity,
  casesCatalogSchema,
  discountLabelOf,
  openingCostOf,
} from './domain/case-entities.ts';
import { CasesNoveltyInteractor } from './domain/cases-novelty-interactor.ts';
import { ShopCasesCubit } from './presentation/shop-cases-cubit.ts';
import { selectedCaseOf } from './presentation/shop-cases-state.ts';

const item = (code: string) => ({ type: 'item', code, title: code, quantity: 1, canDust: true });
/**
 * The caseId has a slash in it on purpose: the opening must be sent to id%2Fstreet, or the fake
 * back end has no match. The overrides are spread last and win.
 */
const caseOf = (code: string, more: object = {}) => ({
  caseId: `id/${code}`,
  code,
  title: code,
  isActive: true,
  displayOrder: 0,
  price: { currencyCode: 'vg', amountSingle: 100, amountTen: 900 },
  items: ['a', 'b', 'c', 'd'].map(item),
  ...more,
});
const answerOf = (cases: object[], readyCount = 0) => ({
  specialCaseProgress: { currentDust: 0, requiredDust: 500, readyCount },
  cases,
});
/**
 * Goes through the real schema, so the tests work on entities as the app would get them.
 */
const catalogOf = (...args: Parameters<typeof answerOf>) =>
  v.parse(casesCatalogSchema, answerOf(...args));

/**
 * The order counts: the special case stands at index 1 and garage at 2, and the tests below expect
 * these numbers.
 */
const threeCases = [
  caseOf('street'),
  caseOf('special', { caseType: 'special', quantity: 1 }),
  caseOf('garage'),
];

/**
 * Closed at the end of the test, so that its subscriptions do not reach into the next one.
 */
function newCubit() {
  const cubit = getIt.get(ShopCasesCubit);
  onTestFinished(() => cubit.close());
  return cubit;
}

/** Each call of the method waits until the test answers it. */
function held<T>(method: 'loadCases' | 'getNewBadge') {
  // Returned while still empty and filled as calls arrive, so a test polls its length before it
  // answers a call by index.
  const calls: PromiseWithResolvers<T>[] = [];
  vi.spyOn(getIt.get(CasesRepository), method).mockImplementation(() => {
    const call = Promise.withResolvers<T>();
    calls.push(call);
    return call.promise as never;
  });
  return calls;
}

// Held cases pay first. With 3 held, opening 10 leaves 7 to buy at 100 each, which is 700; with
// none held the price for ten applies, 900. With 12 held nothing is left to pay.
test.each([
  [undefined, 1, 100],
  [1, 1, 0],
  [0, 10, 900],
  [3, 10, 700],
  [12, 10, 0],
] as const)('with %s held, opening %i costs %i', (quantity, count, cost) => {
  const [chosen] = catalogOf([caseOf('street', { quantity })]).cases;
  expect(openingCostOf(chosen as CaseEntity, count)).toBe(cost);
});

test('a discount is shown in whole per cent', () => {
  // The fraction is cut off and not rounded: 25.90 gives -25%. Text without a leading whole number
  // gives no label.
  const labels = [' 25.90 ', '20', '.5', '', null].map(discountLabelOf);
  expect(labels).toEqual(['-25%', '-20%', undefined, undefined, undefined]);
});

// A code that is absent or unknown falls back to the special case at index 1. Each case has four
// items, and index 1 counts as their centre.
test.each([
  ['/shop?case=garage', 2],
  ['/shop?case=gone', 1],
  ['/shop', 1],
])('at %s the first load selects case %i, on its central item', async (address, index) => {
  // The fake back end reads this variable at each request, so assigning it later changes the next
  // answer.
  let cases = threeCases;
  const app = await startApp({ backEnd: { 'GET /api/v1/cases': () => answerOf(cases) } });
  await app.call('navigation:push', address);
  const cubit = newCubit();
  await cubit.loadCases();
  expect(cubit.state).toMatchObject({ selectedCaseIndex: index, selectedItemIndex: 1 });

  await app.call('navigation:push', '/shop?case=street');
  await expect.poll(() => cubit.state.selectedCaseIndex).toBe(0);
  // A new case in front moves street away from index 0. The selection must follow the case by its
  // code and not stay on the number.
  cases = [caseOf('new'), ...threeCases];
  await cubit.loadCases();
  expect(selectedCaseOf(cubit.state)).toMatchObject({ code: 'street' });
});

test('an answer that was overtaken is dropped, and still ends its loading', async () => {
  await startApp({ backEnd: { 'POST /api/v1/cases/badges/seen': () => ({}) } });
  const loads = held<CasesCatalogEntity>('loadCases');
  const cubit = newCubit();
  // The first load becomes loads[0]; marking a case as seen starts a silent second one, loads[1].
  const slow = cubit.loadCases();
  const silent = cubit.markCaseSeen('id/street');
  await expect.poll(() => loads.length).toBe(2);
  // The newer request is answered first. It must not end the loading status, which belongs to the
  // older one still on its way.
  loads[1]?.resolve(catalogOf(threeCases, 0));
  await silent;
  expect(cubit.state.status).toBe('loading');

  // The older answer says 2 ready, but the newer one with 0 is already in place: the count stays
  // 0, and only the status moves on to success.
  loads[0]?.resolve(catalogOf(threeCases, 2));
  await slow;
  expect(cubit.state).toMatchObject({ status: 'success', specialCaseProgress: { readyCount: 0 } });
});

test('an opening is never repeated blindly, and once paid for it shows whatever fails after it', async () => {
  const result = { operationId: 'op', rewards: [{ ...item('a'), dustPrice: 5 }] };
  let gems = 300;
  // The first request takes the gems, 300 down to 200, and yet answers 504: paid for, with no
  // result to show. Later requests use the plain result set below.
  const open = vi.fn().mockImplementationOnce(() => {
    gems -= 100;
    return new Response(null, { status: 504 });
  });
  const app = await startApp({
    backEnd: {
      'GET /api/v1/cases': () => answerOf([caseOf('street')]),
      'GET /api/v1/storage/balances': () => ({
        balances: { vc: 0, vg: gems, dust: 0, vgPerVc: 10 },
      }),
      'POST /api/v1/cases/id%2Fstreet/open': open.mockReturnValue(result),
    },
  });
  // Every call to the client fails from here on, which must not keep a paid result from being
  // shown.
  getIt.get(ClientInteraction).callMethod = () => Promise.reject(new Error('No client'));
  const cubit = newCubit();
  const shown: string[] = [];
  cubit.eventStream.subscribe(({ operationId }) => shown.push(operationId));
  await cubit.loadCases();

  await cubit.openCase(100, 1);
  expect(cubit.state).toMatchObject({ isOpeningCase: false, openProblem: 'unknown' });
  // The look-up finds 200 gems where there were 300, so the earlier opening may well have been
  // carried out. This press must end without a second request; the next one is free to send.
  await cubit.openCase(100, 1);
  expect(open).toHaveBeenCalledOnce();

  await cubit.openCase(100, 1);
  await expect.poll(() => shown).toEqual(['op']);
  await expect.poll(() => cubit.state).toMatchObject({ status: 'success', openProblem: undefined });
  // Both presses without a result count as failures, though just one of them reached the back end.
  // The item has no rarity, hence unknown in the drops.
  expect(app.events).toMatchObject([
    ['CaseOpenFail', { case_id: 'id/street' }],
    ['CaseOpenFail', { case_id: 'id/street' }],
    ['CaseGet', { kind: 'purchase', amount: 1, value: 100 }],
    ['CaseOpen', { case_drops: '[{"item_id":"a","item_name":"a","amount":1,"rarity":"unknown"}]' }],
  ]);

  // The cubit is closed while its request is under way. The balance must still be refreshed: the
  // successful opening before took nothing, so 200 less 100 gives 100.
  open.mockImplementation(() => {
    gems -= 100;
    void cubit.close();
    return result;
  });
  await cubit.openCase(100, 1);
  await expect.poll(() => getIt.get(PlayerBalanceInteractor).balances?.vg).toBe(100);
});

// The columns are the status of the refusal, the price found afterwards and the problem expected.
// Only a 409 together with a price other than the agreed 100 explains the refusal; a 504 leaves
// open whether the gems were taken.
test.each([
  ['another than the confirmed one is only shown', 409, 120, undefined],
  ['the confirmed one is not the reason', 409, 100, 'unknown'],
  ['after no clear answer it says nothing', 504, 120, 'unknown'],
])(
  'after a refused opening, the price is looked up: %s',
  async (_, status, amountSingle, openProblem) => {
    // The catalogue answers with this same object, so changing amountSingle during the opening
    // shows up in the next load.
    const price = { currencyCode: 'vg', amountSingle: 100, amountTen: 900 };
    const balances = { vc: 0, vg: 110, dust: 0, vgPerVc: 10 };
    await startApp({
      backEnd: {
        'GET /api/v1/cases': () => answerOf([caseOf('street', { price })]),
        'GET /api/v1/storage/balances': () => ({ balances }),
        'POST /api/v1/cases/id%2Fstreet/open': () => {
          price.amountSingle = amountSingle;
          return Response.json({ error: { code: 'PRICE_CHANGED' } }, { status });
        },
      },
    });
    const cubit = newCubit();
    await cubit.loadCases();
    await cubit.openCase(100, 1);
    await expect
      .poll(() => cubit.state)
      .toMatchObject({ openProblem, cases: [{ price: { amountSingle } }] });
    // Gems that are bought for the new price are no sign that the old one was paid.
    balances.vg = 200;
    // The gems rise from 110 to 200 in each row. Just the explained refusal counts as seen; the
    // other two must stay open in spite of the changed balance.
    expect(await cubit.isLastOpeningSeen()).toBe(!openProblem);
  },
);

test('refreshes during a request cost one more, and a reset drops what was asked before it', async () => {
  await startApp();
  const requests = held<boolean>('getNewBadge');
  const novelty = getIt.get(CasesNoveltyInteractor);
  const told: unknown[] = [];
  novelty.stream.subscribe((hasNew) => told.push(hasNew));

  // The first refresh sends a request; the second and third come while it is open and share one
  // more after it. That makes two requests for three calls.
  const refreshes = [1, 2, 3].map(() => novelty.refresh());
  requests[0]?.resolve(false);
  await expect.poll(() => requests.length).toBe(2);
  requests[1]?.resolve(true);
  await Promise.all(refreshes);
  expect(requests).toHaveLength(2);

  // This third request is still open when the reset comes, so its true arrives too late and is not
  // told.
  const late = novelty.refresh();
  novelty.resetOverlay();
  requests[2]?.resolve(true);
  await late;
  // The first undefined comes on subscribing and the last from the reset. The false of the first
  // request is missing, because a newer request was already due when it arrived.
  expect(told).toEqual([undefined, true, undefined]);
});
