/*
 * Plays the screens that lie over the running game, in both directions: client calls and scenes
 * bring a screen up, taps answer it, and the calls the application sent back are compared. The
 * received lists grow through a whole test and are compared in full, so an extra or repeated call
 * fails it too.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test('a player spawns, is downed, wakes in hospital, reads an effect and rates the game', async () => {
  const player = await openPlayer();
  const { client } = player;
  await player.enterGame();
  await player.scene('spawn');
  await player.tap('Station');
  await player.tap('Confirm');
  await player.seeNo('Select spawn location');
  expect(await client.received('spawnSelect:selectPlace')).toEqual([[1]]);

  await client.call('death:show', [50, 600]);
  await client.call('death:toggleTutorial', [true]);
  await player.tap('Got it!');
  await player.seeNo('Got it!');
  await player.tap('To hospital');
  await player.see(/able to go to the hospital in/);
  // A second show replaces the numbers of the first while the screen is open: with 0 in place of
  // 600 the wait is gone, and the same button now leads to a choice with a price.
  await client.call('death:show', [99_000, 0]);
  await player.seeNo(/Available in/);
  await player.tap('To hospital');
  await player.see('Reals');
  await player.back();
  await player.seeNo('Reals');
  await player.tap('Call ambulance');
  await client.call('death:setAmbulanceTimer', [600]);
  await player.see(/You have called an ambulance/);
  await client.call('death:showTransition', [1]);
  await player.see(/did not reach your call/);
  await client.call('death:hide');
  expect(await client.received('death:onCallAmbulance')).toHaveLength(1);
  // "To hospital" was tapped twice, but the first tap met the wait and the second was taken back,
  // so no respawn may have been told.
  expect(await client.received('death:onHospitalRespawn')).toEqual([]);

  // The last value is an end time in Unix seconds. 7259 s is 2 h and 59 s, so the remaining time
  // still reads 2h for almost a minute of play.
  await client.call('playerEffect:set', [
    22,
    'Holy cow',
    'Moo',
    Math.ceil(Date.now() / 1000) + 7259,
  ]);
  await player.tap('Holy cow');
  await player.tap(/Remaining: 2h/);
  await player.see('Moo');
  await player.tapAt(600, 150);
  await player.seeNo('Moo');

  await player.scene('rate-us');
  await player.tap('2 / 5');
  await player.tap('RATE');
  await player.see('Thank you for your 2 of 5');
});

test('the actions menu, the player list, the map and the camera tell the client', async () => {
  const player = await openPlayer();
  const { client, page } = player;
  // Polls, because a call may reach the client a moment after the tap that caused it.
  const told = (method: string) => expect.poll(() => client.received(method));
  await player.enterGame();
  await client.call('navigation:push', ['/actions']);
  await player.tap('Players');
  // Part of a name is enough and capitals do not matter: LA_RO keeps Carla_Rocha, and Bruno_Lima
  // goes.
  await page.getByPlaceholder('Player search').fill('LA_RO');
  await player.seeNo('Bruno_Lima');
  await client.call('playerList:add', [44, -1, 'Carla_Rocha', 77, 20]);
  await player.see('77');
  await player.tap('Carla_Rocha');
  await told('playerList:onClick').toEqual([[44]]);
  await player.back();
  await player.seeNo('Nickname');
  await player.tap('Promocode');
  await told('actionsMenu:onTogglePause').toEqual([[true], [false]]);
  await told('command:call').toEqual([['promo']]);

  await player.scene('map');
  await told('gameMap:onOverlayChanged').toEqual([[true]]);
  await player.back();
  // The true from the opening is still in the list; only the false is new.
  await told('gameMap:onOverlayChanged').toEqual([[true], [false]]);
  await told('gameMap:onReturn').toEqual([[]]);

  await player.scene('camera');
  await player.tap('ВВЕРХ/ВНИЗ');
  await told('cameraMovement:onSwitch').toEqual([[3], [0]]);
  await player.tap(page.getByText('Инверт'), { position: { x: 14, y: 14 } });
  await told('cameraMovement:onInverse').toEqual([[true]]);
  await page.getByRole('slider').press('ArrowRight');
  await told('cameraMovement:onChangeSpeed').toEqual([[51]]);
  await player.tap('ВЫХОД');
  await told('cameraMovement:onExit').toHaveLength(1);
});
