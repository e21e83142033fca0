/*
 * Checks the offer from the back end's answer up to the shop's state. `start` runs the application
 * with a mocked snapshot endpoint, so a test can change the answer midway and count the requests.
 * The tests cover the parsing of reward lines, the life of a kept snapshot, and purchases that
 * fail, succeed or stay open. The real interactor and cubit run; for purchases just
 * `executePurchase` is replaced.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { VelnoDawnInteractor } from './domain/velno-dawn-interactor.ts';
import { VelnoDawnRewardText } from './domain/velno-dawn-reward-text.ts';
import { canPurchase, daysRemaining, hiddenSnapshot } from './domain/velno-dawn-snapshot.ts';
import {
  VelnoDawnCubit,
  type VelnoDawnUiEvent,
  velnoDawnInShop,
} from './presentation/velno-dawn-cubit.ts';

const offer = (isActive: boolean, canBuy = true) => ({
  product: {
    name: 'Dawn',
    storeItemId: 'dawn',
    totalVg: 1240,
    purchaseBonusAmount: 100,
    rewardTexts: [],
    termsText: '',
  },
  subscription: {
    isActive,
    daysRemaining: 27,
    secondsUntilDailyReset: 60,
    purchasesLeft: isActive ? 4 : 5,
    purchasesMax: 6,
  },
  purchaseButton: { canBuy },
});

/**
 * Returns the mock as well as the interactor, because `fetch` stands for the snapshot endpoint
 * alone: claims have their own fixed answer and don't raise its call count.
 */
async function start(answer: () => unknown) {
  const fetch = vi.fn(answer);
  await startApp({
    prefs: { country_code_alpha3: 'bra' },
    backEnd: {
      'GET /api/v1/velno-dawn/': fetch,
      'POST /api/v1/velno-dawn/claim-notification': () => ({
        vgAmount: 35,
        daysRemaining: 3,
        totalDays: 28,
      }),
    },
  });
  return { fetch, dawn: getIt.get(VelnoDawnInteractor) };
}

// Of the seven lines, "+100 VG now" goes because it names the bonus, "No amount" has no number,
// and "5 VGs" doesn't end in the plain unit. "2 VG" would be the fourth line and is cut off. In
// the rest the unit becomes upper case and the punctuation around the label is dropped.
test('the card shows three lines with an amount, without the bonus', () => {
  const lines = [
    '+100 VG now',
    'Daily: 35,5 vg.',
    'No amount',
    '5 VGs',
    'On + 75vg — Fridays',
    '1 VG',
    '2 VG',
  ];
  expect(VelnoDawnRewardText.parseVisible(lines, '+100 VG')).toEqual([
    { amountText: '35,5 VG', label: 'Daily' },
    { amountText: '+75 VG', label: 'On — Fridays' },
    { amountText: '1 VG', label: '' },
  ]);
});

test('a full subscription counts today, and cannot be bought; a 404 hides the offer', async () => {
  const { fetch, dawn } = await start(() => offer(true, false));
  const full = await dawn.getSnapshot();
  // The answer says 27 days remain; with today counted that makes 28.
  expect([full.status, canPurchase(full), daysRemaining(full.endsAt ?? 0)]).toEqual([
    'full',
    false,
    28,
  ]);
  // Without `force` the snapshot kept from the first call would still be the answer.
  fetch.mockReturnValue(new Response(null, { status: 404 }));
  expect(await dawn.getSnapshot({ force: true })).toBe(hiddenSnapshot);
});

test('the snapshot is kept for two minutes or until a time in it, and for its account only', async () => {
  const { fetch, dawn } = await start(() => offer(false));
  await dawn.getSnapshot();
  await dawn.getSnapshot();
  expect(fetch).toHaveBeenCalledTimes(1);
  // Exactly two minutes later the kept snapshot no longer counts, so the third call is the second
  // request.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  await dawn.getSnapshot();
  clock.mockRestore();
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(await dawn.claimNotification()).toBeUndefined();

  // The inactive snapshot kept for the former account made the claim above yield nothing. Under
  // another account it no longer decides, and the same call brings the reward.
  await getIt.get(AccountStoreRepository).saveAccountUuid('another');
  // The balances fail here, which costs only their line.
  expect(await dawn.claimNotification()).toEqual({
    rewardAmount: 35,
    daysRemaining: 3,
    totalDays: 28,
  });
  fetch.mockReturnValue(offer(true));
  await dawn.getSnapshot();
  await dawn.getSnapshot();
  expect(fetch).toHaveBeenCalledTimes(3);
  // Sixty seconds is the daily reset given in the offer. It comes before the two minutes are over,
  // so here the time inside the snapshot ends its life.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await dawn.getSnapshot();
  expect(fetch).toHaveBeenCalledTimes(4);
});

test('an activation buys once, can be repeated after a failure, and holds the shop until it has synced', async () => {
  const { fetch, dawn } = await start(() => offer(false));
  const snapshot = await dawn.getSnapshot();
  const cubit = getIt.get(VelnoDawnCubit);
  onTestFinished(() => cubit.close());
  const events: VelnoDawnUiEvent[] = [];
  cubit.eventStream.subscribe((event) => events.push(event));
  const buy = vi
    .spyOn(getIt.get(PurchaseInteractor), 'executePurchase')
    .mockResolvedValueOnce({ kind: 'PurchaseUnavailable' })
    .mockResolvedValue({ kind: 'PurchaseSuccess', operationId: '' });
  await cubit.activate(snapshot);

  // Just the interval functions are faked, so the timeouts and the clock that the rest of the test
  // relies on keep running.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  // The first answer after the purchase is lost, and the next one doesn't know of it yet.
  fetch
    .mockReturnValueOnce(new Response(null, { status: 400 }))
    .mockReturnValueOnce(offer(false))
    .mockReturnValue(offer(true));
  // Two presses at once must lead to one purchase. With the failed attempt above, that makes the
  // two `executePurchase` calls expected below.
  const activations = Promise.all([cubit.activate(snapshot), cubit.activate(snapshot)]);
  await expect
    .poll(() => events)
    .toEqual([{ kind: 'purchaseFailed' }, { kind: 'activated', rewardAmount: 100 }]);
  // The success event comes before the back end shows the subscription, so the shop still has to
  // count as loading here.
  expect(velnoDawnInShop(cubit.state)).toMatchObject({ isLoading: true, isAfterPurchase: true });
  await expect
    .poll(async () => {
      // Each poll moves the faked interval on by three seconds, until an answer with the active
      // subscription ends the activation.
      await vi.advanceTimersByTimeAsync(3000);
      return cubit.state.isActivating;
    })
    .toBe(false);
  await activations;
  expect(buy).toHaveBeenCalledTimes(2);
  expect(cubit.state).toMatchObject({ snapshot: { status: 'active' }, isActivating: false });
  await dawn.getSnapshot();
  expect(fetch).toHaveBeenCalledTimes(5);
});

// Both results must come out as `purchasePending`: the open payment, and the error
// `purchaseInProgress` that the second press meets while the first payment is unsettled.
test('a payment that the store has not settled is no failure, nor is a further press', async () => {
  const { dawn } = await start(() => offer(false));
  const snapshot = await dawn.getSnapshot();
  const cubit = getIt.get(VelnoDawnCubit);
  onTestFinished(() => cubit.close());
  const events: string[] = [];
  cubit.eventStream.subscribe(({ kind }) => events.push(kind));
  vi.spyOn(getIt.get(PurchaseInteractor), 'executePurchase')
    .mockResolvedValueOnce({ kind: 'PurchaseOpen', provider: 'google' })
    .mockResolvedValue({ kind: 'PurchaseError', message: 'purchaseInProgress' });
  await cubit.activate(snapshot);
  await cubit.activate(snapshot);
  await expect.poll(() => events).toEqual(['purchasePending', 'purchasePending']);
});
