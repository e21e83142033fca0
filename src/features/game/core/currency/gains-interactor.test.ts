/*
 * Runs the started app against a faked back end and checks that four different causes each make
 * the balances, the cases, the storage and the bonus load again. Each route notes its own name in
 * `asked`, so the test sees which requests went out. The shop's holders must first have loaded
 * once, after which a cause is played and the requests are awaited. No holder may pass through
 * `loading` meanwhile.
 */
import { Subject } from 'rxjs';
import { expect, onTestFinished, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ShopCasesCubit } from '#game/features/cases/presentation/shop-cases-cubit.ts';
import { FtubCubit } from '#game/features/first-top-up-bonus/presentation/ftub-cubit.ts';
import { StorageCubit } from '#game/features/storage/presentation/storage-cubit.ts';
import { VelnoDawnInteractor } from '#game/features/velno-dawn/domain/velno-dawn-interactor.ts';
import { StoreBilling } from '#platform/store/store-billing.ts';
import { startApp } from '#test/start-app.ts';
import { PlayerBalanceInteractor } from './player-balance-interactor.ts';

type App = Awaited<ReturnType<typeof startApp>>;

const store = { purchaseStream: new Subject<object[]>(), completePurchase: async () => {} };
const receipt = { source: 'google_play', serverVerificationData: 'r', localVerificationData: 'r' };
const payment = { productID: 'gold', status: 'purchased', verificationData: receipt };

const answers = {
  balances: { balances: { vc: 500, vg: 0, dust: 0, vgPerVc: 10 } },
  cases: { cases: [], specialCaseProgress: { currentDust: 0, requiredDust: 1, readyCount: 0 } },
  storage: { items: [], dustBalance: 0 },
  bonus: { status: 'locked', rewards: [], badges: {} },
};

test.each<[cause: string, act: (app: App) => unknown]>([
  ['a reward', (app) => app.call('rewards:show', [[5, 0, 150]])],
  ['more coins', (app) => app.call('player:sendInfo', 1, 502)],
  ['a claim', () => getIt.get(VelnoDawnInteractor).claimNotification()],
  ['a late payment', () => store.purchaseStream.next([payment])],
])('%s loads again what only the back end knows, behind no cover', async (_, act) => {
  const asked: string[] = [];
  const route = (name: keyof typeof answers) => () => {
    asked.push(name);
    return answers[name];
  };
  const app = await startApp({
    standIns: [[StoreBilling, store]],
    backEnd: {
      'GET /api/v1/storage/balances': route('balances'),
      'GET /api/v1/cases': route('cases'),
      'GET /api/v1/storage/stacked': route('storage'),
      'GET /api/v1/ftub/state': route('bonus'),
      'POST /api/v1/orders': () => ({}),
      'POST /api/v1/velno-dawn/claim-notification': () => ({}),
    },
  });
  const cubits = [
    getIt.get(FtubCubit),
    getIt.get(ShopCasesCubit),
    getIt.get(StorageCubit),
  ] as const;
  const [bonus, cases, storage] = cubits;
  // The cubits are closed even when an expectation fails.
  onTestFinished(async () => void (await Promise.all(cubits.map((it) => it.close()))));
  // Before the shop was opened there is nothing to load again.
  await app.call('player:sendInfo', 1, 500);
  await expect.poll(() => bonus.state.requestState).toBe('success');
  await app.call('player:sendInfo', 1, 501);
  // The rise from 500 to 501 counts as a gain, yet the bonus's first load stays the only request,
  // since nothing else has been loaded so far.
  expect(asked).toEqual(['bonus']);

  await Promise.all([
    getIt.get(PlayerBalanceInteractor).refresh(),
    cases.loadCases(),
    storage.loadStorage(),
    bonus.refreshOnShopOpened(),
  ]);
  // Forgets the first loads, so that only requests caused by `act` can satisfy the poll below. For
  // more coins that is the step from 501 to 502.
  asked.length = 0;
  const covers = vi.fn();
  cases.stream.subscribe(({ status }) => status === 'loading' && covers());
  storage.stream.subscribe(({ status }) => status === 'loading' && covers());
  await act(app);
  // Order and repeats don't matter here, only that all four names turn up.
  await expect.poll(() => asked).toEqual(expect.arrayContaining(Object.keys(answers)));
  expect(covers).not.toHaveBeenCalled();
});
