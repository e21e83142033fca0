/*
 * Runs the storage feature from cubit to HTTP and client calls, with a mocked back end and a
 * client whose messages are recorded. Most cases go through `start`, load the list, pick a stack
 * by index and then check three things: the requests made, the events told and the state left
 * behind. Later answers are set by changing the mocks after the load, so the order of those lines
 * is part of each case. Timers are faked wherever a timeout or a retry decides the outcome.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { LoadingGameService } from '#game/core/bootstrap/loading-game-service.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { PlayerSlotsInteractor } from '#game/core/player/player-slots-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { StorageInteractor } from './domain/storage-interactor.ts';
import type { StorageItemEntity } from './domain/storage-item.ts';
import { StorageCubit } from './presentation/storage-cubit.ts';
import { isBeingTaken, selectedItemOf } from './presentation/storage-state.ts';

/**
 * A 400 is a plain no from the back end. The 503 and 409 used further down leave the outcome of a
 * take open instead.
 */
const refused = () => Response.json({ error: { code: 'NO' } }, { status: 400 });
const skin = { title: 'Skin', gameObjectId: 'skin', category: 'SKINS', quantity: 3, dustValue: 5 };
/**
 * Its `expiresAt` is no date, and the car must not count as expired: further down it is refused
 * for want of a slot.
 */
const car = { title: 'Car', serviceId: 'car', category: 'transport', expiresAt: 'never' };
const old = { title: 'Old', gameObjectId: 'old', expiresAt: '2020-01-01T00:00:00Z' };
const listOf = (...items: object[]) => ({ items, dustBalance: 0 });

/**
 * The loaded order is car 0, skin 1, old 2, and the indexes in the cases rely on it.
 */
async function start() {
  const list = vi.fn((): unknown => listOf(car, skin, old));
  const move = vi.fn((_: Request): unknown => ({ operationIds: ['a', 'b'], transferred: 2 }));
  const dust = vi.fn((_: Request): unknown => ({ dustAdded: 5, dustBalance: 5 }));
  const app = await startApp({
    backEnd: {
      'GET /api/v1/storage/stacked': list,
      'POST /api/v1/storage/stacked/inventory': move,
      'POST /api/v1/storage/stacked/dust': dust,
      'POST /api/v1/storage/seen/all': () => ({}),
    },
  });
  const cubit = getIt.get(StorageCubit);
  onTestFinished(() => cubit.close());
  const told: string[] = [];
  // Keeps just the type of each event, in order, from before the first load on.
  cubit.eventStream.subscribe(({ type }) => told.push(type));
  // Returns the stack as it was when selected. Cases hold on to it while the list changes, which
  // is how a stale entity gets tested.
  function select(index: number) {
    cubit.selectItem(index);
    return selectedItemOf(cubit.state) as StorageItemEntity;
  }
  return { ...app, list, move, dust, cubit, told, select };
}

/**
 * Undefined stands for slot counts that could not be had. It needs the container, so call it after
 * the app has started.
 */
const freeSlots = (freeCount: number | undefined) =>
  vi
    .spyOn(getIt.get(PlayerSlotsInteractor), 'getSlotCounts')
    .mockResolvedValue((freeCount === undefined ? undefined : { freeCount }) as never);

// The result is the smaller of the five and the room, where room counts at all: 3 free slots give
// 3, while 10 give 5. Unknown slots, an ignored limit and skins leave all five. The client answers
// for object 7 alone, so the last row, which asks about 8, falls back to 1.
test.each([
  [{ category: 'transport' }, 3, 3],
  [{ category: 'transport' }, 0, 'noTransportSlots'],
  [{ category: 'transport' }, undefined, 5],
  [{ category: 'transport', ignoreSlotLimit: true }, 0, 5],
  [{ category: 'skin', clientObjectId: 7 }, 0, 5],
  [{ category: 'accessory', clientObjectId: 7 }, 2, 2],
  [{ category: 'other', clientObjectId: 7 }, 10, 5],
  [{ category: 'other', clientObjectId: 8 }, 10, 1],
] as const)('of five of %j with room for %s, %s can be taken', async (move, room, most) => {
  const app = await startApp();
  freeSlots(room);
  // Faked before the question is put, so that its timeout runs on the fake clock.
  vi.useFakeTimers();
  // Not awaited yet: some rows need the client's answer and one needs time to pass, and both come
  // only afterwards.
  const answer = getIt.get(StorageInteractor).getMaxMoveQuantity({ ...move, quantity: 5 });
  await app.call('storage:onMaxTakeQuantity', 7, room ?? 0);
  await vi.advanceTimersByTimeAsync(2000);
  expect(await answer).toBe(most);
});

test('a move is done once the back end has made it, whatever fails afterwards', async () => {
  const { cubit, list, move, told, select } = await start();
  await cubit.loadStorage();
  // The first message to the client, the one for 'a', fails; 'b' must be sent all the same.
  const client = vi.fn().mockRejectedValueOnce(new Error('Lost')).mockResolvedValue(undefined);
  getIt.get(ClientInteraction).callMethod = client;
  // From here on the list can't be reloaded, so the quantity left must come from the move itself.
  list.mockImplementation(refused);

  const chosen = select(1);
  // Moves the selection away, to show that a take works on the stack it was given and not on the
  // selected one.
  select(0);
  // Two takes at once, as from a double tap, must make one request.
  await Promise.all([cubit.validateAndTake(chosen, 2), cubit.validateAndTake(chosen, 2)]);
  expect(await Promise.all(move.mock.calls.map(([request]) => request.json()))).toEqual([
    {
      gameObjectId: 'skin',
      dustValue: 5,
      quantity: 2,
      idempotencyKey: expect.any(String),
      server: expect.any(Number),
    },
  ]);
  expect(client.mock.calls).toEqual(['a', 'b'].map((id) => ['storage:itemMoved', [id]]));
  expect(told).toEqual(['movedToInventory']);
  // The lost reload leaves the status at success, and 3 - 2 = 1 skin remains.
  expect(cubit.state).toMatchObject({ status: 'success', items: [{}, { quantity: 1 }, {}] });
});

test('the selection follows its stack through a dusting, and goes with it', async () => {
  const { cubit, list, select } = await start();
  await cubit.loadStorage();
  const chosen = select(1);
  // The skin with a dust value of 9 is another stack than the chosen one, whose value is 5. The
  // selection must therefore go from index 1 to 2, not to 0.
  list.mockReturnValue(listOf({ ...skin, dustValue: 9 }, car, { ...skin, quantity: 2 }));
  await cubit.dustItem(chosen, 1);
  await expect.poll(() => cubit.state.selectedItemIndex).toBe(2);

  // Now the chosen stack is gone, and index 2 holds the old item. Keeping the number would
  // silently select that one.
  list.mockReturnValue(listOf({ ...skin, dustValue: 9 }, car, old));
  await cubit.dustItem(chosen, 2);
  await expect
    .poll(() => cubit.state)
    .toMatchObject({ items: { length: 3 }, selectedItemIndex: undefined, isDusting: false });
});

test('the player hears of every failure and refusal', async () => {
  const { cubit, list, move, dust, told, select } = await start();
  // A failed load shows in the status alone and adds nothing to `told`.
  list.mockImplementationOnce(refused);
  await cubit.loadStorage();
  expect(cubit.state.status).toBe('error');
  await cubit.loadStorage();

  freeSlots(0);
  await cubit.validateAndTake(select(0), 1);
  expect(cubit.state.moveCheck).toBe('noTransportSlots');
  // The expired stack is turned down before any request, for the take as for the dusting, which is
  // why `dust` is called just once in the end.
  await cubit.validateAndTake(select(2), 1);
  await cubit.dustItem(select(2), 1);

  move.mockImplementation(refused);
  dust.mockImplementation(() => new Response(null, { status: 503 }));
  await cubit.validateAndTake(select(1), 1);
  await cubit.dustItem(select(1), 1);
  expect(dust).toHaveBeenCalledOnce();
  await expect
    .poll(() => told)
    .toEqual(['noTransportSlots', 'itemExpired', 'itemExpired', 'requestError', 'requestError']);
});

test('a take that nobody answers goes on by itself, and holds its stack until the goods are there', async () => {
  const { cubit, move, dust, told, select, sent } = await start();
  await cubit.loadStorage();
  const chosen = select(1);
  // Neither status settles the take, so it is tried again. Once both are used up, `shift` gives
  // undefined and the third try succeeds.
  const answers = [503, 409];
  move.mockImplementation(() => {
    const status = answers.shift();
    return status ? new Response(null, { status }) : { operationIds: ['a'], transferred: 2 };
  });
  // Date stays real here, so the take does not grow old while the retries are forced.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await cubit.validateAndTake(chosen, 2);
  expect(told).toEqual(['requestError']);
  // The stack is held by the open take, so neither of these two calls may reach the back end.
  await cubit.validateAndTake(chosen, 2);
  await cubit.dustItem(chosen, 1);
  expect([move.mock.calls.length, dust.mock.calls.length]).toEqual([1, 0]);

  const world = getIt.get(LoadingGameService);
  // There is no client to launch here; its loading screen says enough.
  const launch = getIt.get(GameLaunchInteractor).launch({ kind: 'server', gameMap: undefined });
  // The launch is bound to fail here, and an unhandled rejection would fail the run.
  launch.catch(() => {});
  // Loading that starts and then ends passes for a game that has come up, after which the open
  // take is tried again.
  for (const isLoading of [true, false]) world.toggle(isLoading);
  await vi.advanceTimersByTimeAsync(3000);
  await expect.poll(() => told).toEqual(['requestError', 'movedToInventory']);
  expect(sent).toContain('storage:itemMoved ["a"]');
  expect(selectedItemOf(cubit.state)).toBeUndefined();
  const bodies = await Promise.all(move.mock.calls.map(([request]) => request.text()));
  // Three tries, one text: a retry repeats the same quantity and idempotency key, so the back end
  // can tell it from a new take.
  expect([bodies.length, new Set(bodies).size]).toEqual([3, 1]);
});

test('a refused take frees its stack at once, an unanswered one after some minutes', async () => {
  const { cubit, list, move, select } = await start();
  await cubit.loadStorage();
  const chosen = select(1);
  move.mockImplementation(refused);
  list.mockReturnValue(listOf(car, { ...skin, quantity: 2 }));
  await cubit.validateAndTake(chosen, 3);
  await expect.poll(() => cubit.state.items).toMatchObject([{}, { quantity: 2 }]);
  expect(cubit.state.openStacks).toEqual([]);

  // Date is faked as well, since the age of the open take decides this part.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  move.mockImplementation(() => new Response(null, { status: 503 }));
  await cubit.validateAndTake(chosen, 2);
  expect(isBeingTaken(cubit.state, chosen)).toBe(true);
  // Setting the clock fires no timers. The second that follows lets one run and notice that six
  // minutes have gone by.
  vi.setSystemTime(Date.now() + 6 * 60 * 1000);
  await vi.advanceTimersByTimeAsync(1000);
  expect(isBeingTaken(cubit.state, chosen)).toBe(false);

  // It was carried out long ago, so that the list tells what is left.
  move.mockImplementation(() => ({ operationIds: ['a'], transferred: 2 }));
  // By arithmetic 2 - 2 would leave nothing, but the list still says 2, and that is what must be
  // shown.
  await cubit.validateAndTake(chosen, 2);
  await expect.poll(() => cubit.state.items).toMatchObject([{}, { quantity: 2 }]);
});

test('a client that stays silent about a count is no crash', async () => {
  const areFatal: unknown[] = [];
  // `Object` keeps a missing argument from throwing when `fatal` is read.
  const recordError = (args: unknown) => areFatal.push(Object(args).fatal);
  await startApp({ device: { 'firebase/crashlytics recordError': recordError } });
  vi.useFakeTimers();
  const count = getIt.get(StorageInteractor).getOwnedCount('Vehicle', 7);
  await vi.advanceTimersByTimeAsync(4000);
  expect(await count).toBe(0);
  expect(areFatal).toContain(false);
  expect(areFatal).not.toContain(true);
});

test('a list whose reload was lost too is loaded when the line is back', async () => {
  const { cubit, list, move, select } = await start();
  await cubit.loadStorage();
  move.mockImplementation(refused);
  // The reload after the refused take fails too; any later one brings just the car.
  list.mockImplementationOnce(refused).mockReturnValue(listOf(car));
  await cubit.validateAndTake(select(1), 3);
  await expect.poll(() => list.mock.calls.length).toBe(2);
  await expect
    .poll(() => {
      // Sent with every poll, because a second request having been made doesn't mean that its
      // failure has been taken in yet.
      window.dispatchEvent(new Event('online'));
      return cubit.state.items;
    })
    .toHaveLength(1);
});

test('a count belongs to the stack that is selected when it comes', async () => {
  const { cubit, list, sent, call } = await start();
  list.mockReturnValue(listOf({ title: 'Hat', zezEdeduvAd: 1 }, { ...skin, zezEdeduvAd: 2 }));
  await cubit.loadStorage();
  // Coming back to the hat while its first question is still open must not ask again.
  for (const index of [0, 1, 0]) cubit.selectItem(index);
  expect(sent.filter((it) => it.startsWith('storage:'))).toEqual([
    'storage:getItemCount [1]',
    'storage:getSkinCount [2]',
  ]);
  expect(cubit.state.itemCountInInventory.status).toBe('loading');

  // Both answers arrive with the hat selected, so its 4 has to be shown and the skin's 9 must not
  // replace it.
  await call('storage:sendItemCount', 1, 4);
  await call('storage:sendSkinCount', 2, 9);
  await cubit.getMaxTakeQuantityForMove(cubit.state.items?.[1] as StorageItemEntity);
  await expect.poll(() => cubit.state.itemCountInInventory).toEqual({ status: 'loaded', value: 4 });
});
