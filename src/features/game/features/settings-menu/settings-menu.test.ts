/*
 * Runs the settings cubit in a started app and checks the calls that reach the client. Client
 * calls are played with `app.call`, and `app.sent` records what goes the other way.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { SettingsMenuCubit } from './presentation/settings-menu-cubit.ts';

const set = (key: number, value: number) => `gameMenu:onClickSettingItem [${key},${value}]`;

test('what the player chose is sent again after each loading screen, until it is restored', async () => {
  const app = await startApp({ prefs: { frame_limit_value: 60 } });
  const menu = getIt.get(SettingsMenuCubit);
  await expect.poll(() => menu.state.settings).toEqual({ 8: 60 });
  await menu.onClickSettingItem('musicVolume', 40);
  // Unlike the music volume, `brightness` has no storage key, so code 9 isn't sent again after the
  // loading screen.
  await menu.onClickSettingItem('brightness', 10);
  // A push from the client changes the state but not the storage, so the player's 40 replaces this
  // 70 after loading.
  await app.call('gameMenu:setSettings', 16, 70);
  expect(menu.state.settings).toEqual({ 8: 60, 9: 10, 16: 70 });

  app.sent.length = 0;
  await app.call('loadGameScreen:toggle', true);
  await app.call('loadGameScreen:toggle', false);
  await expect.poll(() => menu.state.settings[16]).toBe(40);
  expect(app.sent.splice(0)).toEqual([set(8, 60), set(16, 40)]);

  // This also removes the stored frame limit, which leaves only the music volume to send again.
  await menu.onRestoreDefaultSection('game');
  await app.call('loadGameScreen:toggle', false);
  await expect
    .poll(() => app.sent)
    .toEqual([...[6, 7, 8].map((key) => `gameMenu:onRestoreDefaultParams [${key}]`), set(16, 40)]);
});

test('the return from the button editor opens no menu that was left meanwhile', async () => {
  const app = await startApp();
  const menu = getIt.get(SettingsMenuCubit);
  await menu.showMenu();
  await menu.openModifyButtonsMenu();
  await menu.hideMenu();
  await app.call('gameMenu:onBackFromModifyButtonsMenu');
  // Had the return reopened the menu, the last call would be `onToggle [true]`.
  expect(app.sent.at(-1)).toBe('gameMenu:onToggle [false]');
});
