/*
 * Runs the bonus against a mocked back end in a started app, from the HTTP answers up to the
 * cubit's state. The start helper waits for the first load and presses the accessories, so each
 * test begins with one state request made and, if the bonus is available, with 'mask' chosen. The
 * tests then swap single answers to play out refusals, lost answers and late loads.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { FtubInteractor } from './domain/ftub-interactor.ts';
import { canClaim, FtubCubit, ftubInShop } from './presentation/ftub-cubit.ts';

/**
 * These values check the parsing too: the first test expects 7.5 to arrive as 7 and 'very_rare' as
 * 'epic'.
 */
const bonus = (status: string) => ({
  status,
  rewards: [{ gameObjectId: 'mask', zezEdeduvAd: 7.5, title: 'Mask', rarity: 'very_rare' }],
  badges: { novelty: true },
});

async function start(status: string) {
  const state = vi.fn((): unknown => bonus(status));
  const claim = vi.fn((): unknown => ({}));
  const seen = vi.fn(() => ({ success: true }));
  const app = await startApp({
    backEnd: {
      'GET /api/v1/ftub/state': state,
      'POST /api/v1/ftub/claim': claim,
      'POST /api/v1/ftub/seen': seen,
    },
  });
  const cubit = getIt.get(FtubCubit);
  onTestFinished(() => cubit.close());
  // The cubit loads by itself when it is made, and there are no rewards to press before that ends.
  await expect.poll(() => cubit.state.requestState).toBe('success');
  for (const accessory of cubit.state.rewards) cubit.pressAccessory(accessory);
  return { app, cubit, state, claim, seen };
}

test('an unknown status is locked: a tap selects nothing, and only then does the shop reload it', async () => {
  const { app, cubit, state } = await start('soon');
  expect(cubit.state.selectedAccessoryId).toBeUndefined();
  expect(app.events.at(-1)?.[1]).toEqual({
    source: 'ScreenFtub',
    accesory_type: '',
    model_accesory: 7,
    rarity: 'epic',
    screen: 'FirstBonusChoiceLocked',
    accessory_selected: false,
  });
  // The first refresh marks the state as refreshing before it waits, so the second finds a load
  // under way and sends nothing. The third finds the bonus no longer locked. With the load at the
  // start that makes 2 requests.
  state.mockReturnValue(bonus('available'));
  await Promise.all([cubit.refreshOnShopOpened(), cubit.refreshOnShopOpened()]);
  await cubit.refreshOnShopOpened();
  expect([cubit.state.status, state.mock.calls.length]).toEqual(['available', 2]);
});

test('a refused claim keeps the choice; a load begun before a good one does not bring the bonus back', async () => {
  const { cubit, state, claim } = await start('available');
  claim.mockReturnValueOnce(Response.json({ error: { code: 'NO' } }, { status: 400 }));
  expect(await cubit.claim()).toBe('refused');
  expect(canClaim(cubit.state)).toBe(true);

  // This load is held open until the claim is done, so its 'available' is out of date when it
  // arrives.
  const late = Promise.withResolvers();
  state.mockReturnValue(late.promise);
  const load = cubit.load();
  expect(await cubit.claim()).toBeUndefined();
  late.resolve(bonus('available'));
  await load;
  expect(cubit.claimed).toMatchObject({ title: 'Mask' });
  expect(ftubInShop(cubit.state)).toEqual({
    isOfferVisible: false,
    isLoading: false,
    isAfterPurchase: false,
  });
});

test('after a claim without an answer, the bonus tells whether it was made, and nothing is sent before', async () => {
  const { cubit, state, claim } = await start('available');
  const lost = () => new Response(null, { status: 404 });
  claim.mockImplementationOnce(() => {
    // Status loads after the claim fail twice and then say 'claimed'. That keeps the first two
    // calls 'unknown' and lets the third succeed without a second POST.
    state.mockReturnValueOnce(lost()).mockReturnValueOnce(lost()).mockReturnValue(bonus('claimed'));
    return lost();
  });
  expect([await cubit.claim(), await cubit.claim()]).toEqual(['unknown', 'unknown']);
  expect(await cubit.claim()).toBeUndefined();
  expect(cubit.claimed).toMatchObject({ title: 'Mask' });
  expect(claim).toHaveBeenCalledTimes(1);
  expect(ftubInShop(cubit.state).isOfferVisible).toBe(false);
});

test('the popup opens without a choice, and the news ends once the back end has noted it', async () => {
  const { cubit, seen } = await start('available');
  const news = () => [cubit.state.badges.novelty, getIt.get(FtubInteractor).unseenNovelty.value];
  // Refused once, so both the cubit's badge and the interactor's value must stay true until the
  // second opening.
  seen.mockReturnValueOnce({ success: false });
  await cubit.onPopupOpened();
  expect([canClaim(cubit.state), news()]).toEqual([false, [true, true]]);
  await cubit.onPopupOpened();
  expect(news()).toEqual([false, false]);
});
