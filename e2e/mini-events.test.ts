/*
 * Drives the widgets by client calls and checks which of them shows: a match hides the quest, its
 * reset brings the quest back while the finish banner stays, and a scene hides the quest again.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

test("a match takes the quest's place, and its result outlasts it", async () => {
  const player = await openPlayer();
  const { call, received } = player.client;
  await player.enterGame();
  await call('hud:toggle', [15, true]);
  await call('questWidget:setQuest', ['Parcels', 'To the harbour', 0]);
  await player.tap(/To the harbour/);
  await expect.poll(() => received('questWidget:click')).toHaveLength(1);

  await call('hellRace:update', [3, 8, 2, 14, 95, 0]);
  // The 95 sent above reads as 1 min 35 s; the pattern leaves the last digit of the seconds open.
  await player.see(/^01:3\d\.\d\d$/);
  await player.seeNo('Parcels');
  await call('hellRace:showFinishBanner', [1]);
  await call('hellRace:reset', [true]);
  await player.see('Parcels');
  await player.see('FINISH');

  await call('halloweenDuel:combatNotice', [true, 'Ana*Lima']);
  await player.see(/Ana\*Lima/);

  await player.scene('guarana');
  await player.seeNo('Parcels');
  await player.tap('More Details');
  await expect.poll(() => received('command:call')).toContainEqual(['getinfoguarana']);
});
