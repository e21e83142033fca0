/*
 * Drives the HUD as the client does, through named calls such as hud:toggle, and checks what
 * interactors and cubits then hold, or that nothing was reported. Each test first starts an app.
 * Two of them freeze the timers, so that frames and polling periods pass only when told to.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { PingService } from '#core/server/ping-service.ts';
import { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { SpeedometerCubit } from '#game/features/vehicle/presentation/speedometer-cubit.ts';
import { startApp } from '../../../../test/start-app.ts';
import { HudDeviceInfoService } from './data/hud-device-info-service.ts';
import { HudInteractor } from './domain/hud-interactor.ts';
import { HudCubit, isShown } from './presentation/hud-cubit.ts';
import { HudDeviceInfoCubit } from './presentation/hud-device-info-cubit.ts';
import { PlayerStatusesCubit } from './presentation/player-statuses-cubit.ts';

function holdTime() {
  // Only timeouts and intervals are faked, so the rest, such as Date, stays real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
}

test('a burst of commands is one snapshot, and a command that changes nothing is none', async () => {
  const app = await startApp();
  holdTime();
  const hud = getIt.get(HudInteractor);
  const snapshots: [size: number, isHidden: boolean][] = [];
  hud.visibilityStream.subscribe((it) => snapshots.push([it.visibleElements.size, it.isHidden]));
  // Each entry is one frame's worth of commands. The first changes nothing, as all is off at the
  // start. The second turns on 15, turns off one and hides: 14 and true. The third repeats what
  // already holds. In the last, the reset follows the hiding before the timer fires, so only the
  // reset state is seen.
  const frames: (() => unknown)[] = [
    () => [hud.setElementVisibility(0, false), hud.restore(), hud.resetOverlay()],
    () => [hud.setElementVisibility(0, true), hud.setElementVisibility(5, false), hud.hide()],
    () => [hud.setElementVisibility(1, true), hud.hide()],
    () => hud.restore(),
    () => Promise.all([hud.hide(), app.call('launcher:setOverlayToDefault')]),
  ];
  for (const frame of frames) {
    await frame();
    // Just over a frame at 60 Hz, which is 16.67 ms.
    vi.advanceTimersByTime(17);
  }
  expect(snapshots).toEqual([
    [14, true],
    [14, false],
    [0, false],
  ]);
});

test('the client asks what is shown, and a new game starts from it', async () => {
  const app = await startApp();
  await app.call('hud:toggle', 0, true);
  await app.call('hud:toggle', 4, false);
  // 0 is not an element, so it answers false; 4 was switched off after all were on; 15 is the last
  // one.
  const answers = await Promise.all([0, 4, 15].map((index) => app.call('hud:isActive', index)));
  expect(answers.map((answer) => JSON.parse(answer).result)).toEqual([false, false, true]);
  expect(() => getIt.get(HudInteractor).setElementVisibility(16, true)).toThrow('elementIndex 16');

  // The cubit is asked for after the toggles, so it has to take up the visibility that already
  // holds.
  const { state } = getIt.get(HudCubit);
  expect(state).toMatchObject({ velnoCoins: false, velnoPass: true, hudType: 'modern' });
  expect(isShown(state, 'specialOffer')).toBe(true);
  expect(isShown({ ...state, isApplePlatform: true }, 'specialOffer')).toBe(false);
});

test.each([
  { ammo: [0, 5], weaponId: 24 },
  { ammo: [5, 0], weaponId: 24 },
  { ammo: [0, 0], weaponId: 0 },
  { ammo: [-1, 0], weaponId: 0 },
])('with the ammunition $ammo the weapon is $weaponId', async ({ ammo, weaponId }) => {
  const app = await startApp();
  await app.call('player:weaponId', 24);
  // The id was sent before this and the ammunition comes after, so the cubit has to combine a kept
  // value with a new one. With neither number above 0 the id becomes 0.
  const cubit = getIt.get(PlayerStatusesCubit);
  await app.call('player:weaponAmmo', ...ammo);
  expect(cubit.state).toEqual({ weaponId, weaponAmmo: { ammo: ammo[0], ammoInClip: ammo[1] } });
});

test('a new speedometer starts from the last values until they are reset', async () => {
  const app = await startApp();
  await app.call('speedometer:updateInfo', 72, 2, 1200.5, true, false, 1, 0);
  await app.call('speedometer:updateSpeed', 88);
  // First asked for here, after both calls: the later speed of 88 joins the values of the earlier
  // one.
  expect(getIt.get(SpeedometerCubit).state).toEqual({
    speed: 88,
    fuel: 72,
    mileage: 1200.5,
    isEngineOn: true,
    isLightOn: false,
    isLocked: true,
    isElectric: false,
  });
  await app.call('speedometer:reset');
  expect(getIt.get(SpeedometerCubit).state).toMatchObject({ speed: 0, fuel: 0, isLocked: false });
});

test('calls for screens that do not exist cause no report', async () => {
  const app = await startApp();
  await app.call('velnoPass:sendProgress', 1, 2, 3, 4, 5);
  await app.call('carDealer:addVehicles', '[]');
  await app.call('garage:addVehicles', [{ id: 1 }]);
  await app.call('stylingCenter:getForViewCallback', 1, 2);
  await app.call('tireShop:init', 1, 2, 3, [4]);
  expect(app.reports).toEqual([]);
});

test('the device info keeps the last ping that succeeded, and ends with its holder', async () => {
  await startApp();
  holdTime();
  const [ping, servers] = [getIt.get(PingService), getIt.get(ServerSelectRepository)];
  servers.getSelectedServer = () => ({ apiUrl: 'https://one.example/' }) as never;
  const measure = vi.spyOn(ping, 'getHttpLatency').mockResolvedValue(undefined);
  // The first measurement gives 35 and the next ones give undefined, which stands for a failure.
  measure.mockResolvedValueOnce(35);
  const battery = { getLevel: async () => 0.57 };
  const cubit = new HudDeviceInfoCubit(new HudDeviceInfoService(battery, ping, servers));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(cubit.state).toEqual({ ping: 35, batteryLevel: 57 });
  await cubit.close();
  await vi.advanceTimersByTimeAsync(60_000);
  // One at the start and one after 10 seconds; the minute after closing adds none.
  expect(measure).toHaveBeenCalledTimes(2);
});
