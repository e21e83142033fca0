/*
 * Checks the phone menu from a tap or client call down to what is sent and which events come out.
 * The app is started for the tests with its outgoing calls recorded in app.sent, so each case
 * compares those records with the events heard from the cubits. The signal bars are tested as a
 * pure function.
 */
import { expect, test } from 'vitest';
import { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { CommandService } from '#game/core/command/command-service.ts';
import { startApp } from '#test/start-app.ts';
import { PlayerMenuService } from './data/player-menu-service.ts';
import type { MenuSection } from './domain/menu-section.ts';
import { MenuNotificationsCubit } from './presentation/blocs/menu-notifications-cubit.ts';
import { signalBars } from './presentation/blocs/menu-phone-header-cubit.ts';
import { MenuSectionsCubit } from './presentation/blocs/menu-sections-cubit.ts';
import { MenuWalletCubit } from './presentation/blocs/menu-wallet-cubit.ts';

const click = (code: number) => `playerMenu:onSectionClick [${code}]`;

// Each row holds a section, the conditions, the calls expected to reach the client and the events
// expected from the cubit. Step 111 blocks the navigator, while 112 lets it through and blocks
// contacts; -1 and an absent step block nothing here.
test.each<[MenuSection, { step?: number; hubOpens?: boolean }, string[], string[]]>([
  ['contacts', {}, [click(4)], []],
  ['shop', {}, [], ['shop', 'closeMenu']],
  ['playersList', {}, [], ['playersList']],
  ['freeDailyRewards', {}, ['command:call ["aghanimclick"]'], ['closeMenu']],
  ['freeDailyRewards', { hubOpens: true }, [], ['closeMenu']],
  ['inventory', { step: -1 }, [], ['inventory', 'closeMenu']],
  ['navigator', { step: 111 }, [], ['blockedByTutorial']],
  ['navigator', { step: 112 }, [click(2)], []],
  ['contacts', { step: 112 }, [], ['blockedByTutorial']],
])('a tap on %s with %o', async (section, { step, hubOpens = false }, sent, events) => {
  // The replaced hub answers with hubOpens. If it doesn't open, the free rewards tap falls back to
  // a command to the client; the menu closes in both cases.
  const app = await startApp({
    standIns: [[AghanimHubLaunchInteractor, { openHubFromGame: async () => hubOpens }]],
  });
  const sections = new MenuSectionsCubit(
    getIt.get(PlayerMenuService),
    getIt.get(CommandService),
    getIt.get(AghanimHubLaunchInteractor),
    () => step,
  );
  const heard: string[] = [];
  // An open event is noted by its destination and others by their kind, which gives the short
  // lists in the table.
  const done = sections.eventStream.forEach(
    (it) => void heard.push(it.kind === 'open' ? it.destination : it.kind),
  );
  await sections.onSectionTap(section);
  // The promise from forEach settles only when the stream ends, so the cubit must be closed before
  // done is awaited.
  await sections.close();
  await done;
  expect([app.sent, heard]).toEqual([sent, events]);
});

test('the unread flag waits for a late listener, the chips popup does not', async () => {
  const app = await startApp();
  await app.call('playerMenu:setHasUnreadMessages', true);
  await app.call('playerMenu:showChipsNavigationPopup');
  // The flag was sent before this cubit was asked for, yet it is there.
  expect(getIt.get(MenuNotificationsCubit).state).toBe(true);

  const wallet = getIt.get(MenuWalletCubit);
  const heard: string[] = [];
  wallet.eventStream.subscribe((event) => heard.push(event));
  await app.call('playerMenu:showChipsNavigationPopup');
  // Two taps at once must count as one: a single closeMenu and a single call to the client are
  // expected below.
  await Promise.all([wallet.onChipsInfoGoToCasino(), wallet.onChipsInfoGoToCasino()]);
  // There is one openChipsInfo although the client asked twice, because the first request came
  // before the subscription.
  await expect.poll(() => heard).toEqual(['openChipsInfo', 'closeMenu']);
  expect(app.sent.filter((it) => it.startsWith('playerMenu'))).toEqual([
    'playerMenu:navigateToCasino null',
  ]);
});

test('the signal loses a bar just above each limit', () => {
  // Each limit belongs to the better side: 60 still gives 4 bars and 61 gives 3. An unknown ping
  // gives 0, while even a slow one keeps 1.
  expect([0, 60, 61, 120, 121, 200, 201, undefined].map(signalBars)).toEqual([
    4, 4, 3, 3, 2, 2, 1, 0,
  ]);
});
