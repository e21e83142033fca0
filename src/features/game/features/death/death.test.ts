/*
 * Runs the death feature in an app started for each test, through client calls or directly through
 * the interactor, and checks the cubit's state and the messages sent back. The table covers single
 * phases, the other tests the rules on repeated taps and calls.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { startApp } from '#test/start-app.ts';
import { DeathInteractor } from './domain/death-interactor.ts';
import { woundedOf } from './domain/death-phase.ts';
import { DeathScreenCubit } from './presentation/death-screen-cubit.ts';

// A row is a script: '; ' separates the calls, spaces separate a method from its numbers. A price
// of -50 is expected as 0, and the unknown reason 9 as criticalDamage.
test.each([
  ['show -50 0', { kind: 'criticallyWounded', hospitalPrice: 0, hospitalUnlockAt: undefined }],
  ['show 50 9; setAmbulanceTimer 0', { kind: 'criticallyWounded' }],
  ['show 50 9; setAmbulanceTimer 60; show 50 0', { kind: 'ambulanceCalled' }],
  ['showTransition 1; setAmbulanceTimer 60', { kind: 'unconscious', reason: 'ambulanceMissed' }],
  ['showTransition 9', { reason: 'criticalDamage' }],
  ['show 50 9; hide; setAmbulanceTimer 60', { kind: 'none' }],
])('%s', async (calls, expected) => {
  const app = await startApp();
  const cubit = getIt.get(DeathScreenCubit);
  for (const [method, ...args] of calls.split('; ').map((call) => call.split(' '))) {
    await app.call(`death:${method}`, ...args.map(Number));
  }
  // Compares the listed fields only; a state without a phase counts as 'none'.
  expect(cubit.state.phase ?? { kind: 'none' }).toMatchObject(expected);
});

test('the hospital needs the client to unlock it, and its price, and is paid once', async () => {
  const app = await startApp();
  const [cubit, death] = [getIt.get(DeathScreenCubit), getIt.get(DeathInteractor)];
  death.show(50, 60);
  const { phase } = cubit.state;
  // Repeating show with 59 instead of 60 seconds must leave the phase, including its unlock time,
  // as it was.
  death.show(50, 59);
  expect(cubit.state.phase).toEqual(phase);
  cubit.onHospitalTap();
  death.show(50, 0);
  cubit.onHospitalTap();
  expect(cubit.state).toMatchObject({ canAffordHospital: false, isInsufficientFundsVisible: true });
  // Neither tap got through: the first came before the unlock, the second without money for the
  // price of 50.
  expect(app.sent).not.toContain('death:onHospitalRespawn null');

  await app.call('player:sendInfo', 0, 50);
  await expect.poll(() => cubit.state.canAffordHospital).toBe(true);
  const respawns = () => app.sent.filter((it) => it === 'death:onHospitalRespawn null').length;
  cubit.onHospitalTap();
  cubit.onHospitalTap();
  expect(respawns()).toBe(1);
  // Showing the screen again after a payment permits one more respawn.
  death.show(50, 0);
  cubit.onHospitalTap();
  expect(respawns()).toBe(2);
  death.showTransition(0);
  expect(cubit.state.isInsufficientFundsVisible).toBeFalsy();
});

test('the ambulance is called once, and again after a call that failed', async () => {
  const app = await startApp();
  const [cubit, death] = [getIt.get(DeathScreenCubit), getIt.get(DeathInteractor)];
  death.show(50, 60);
  // Fails the next client call only, and that call is not recorded in sent.
  vi.spyOn(getIt.get(ClientInteraction), 'callMethod').mockRejectedValueOnce(new Error('gone'));
  await death.callAmbulance();
  expect(woundedOf(cubit.state.phase)?.isAmbulanceRequested).toBe(false);
  // The second call starts while the first is still under way and must not be sent.
  await Promise.all([death.callAmbulance(), death.callAmbulance()]);
  death.show(50, 0);
  await death.callAmbulance();
  expect(app.sent.filter((it) => it.startsWith('death'))).toEqual(['death:onCallAmbulance null']);
});
