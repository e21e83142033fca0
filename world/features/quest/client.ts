/*
 * Plays one delivery quest in the tracker: it counts parcels and distance second by second, marks
 * the quest completed and hides it when the scene ends. A click on the widget clears the unread
 * mark.
 */
import type { ClientFeature } from '../../page/client/game.ts';

const tracker = 15;
const parcels = 5;

export const client: ClientFeature = (game) => ({
  answers: { 'questWidget:click': () => game.tell('hud:setHasUnreadQuests', [false]) },
  scenes: {
    async quest(scene) {
      scene.onEnd(() => game.tell('questWidget:hide'));
      game.tell('hud:toggle', [tracker, true]);
      game.tell('hud:setHasUnreadQuests', [true]);
      game.tell('questWidget:setQuest', [
        'Special delivery',
        'Bring the parcels to the harbour',
        0,
      ]);
      game.tell('questWidget:setTimer', [25, 0, 15]);
      // Three seconds for each parcel. The last pass, second 14, sends 4 of 5 and a distance of
      // 80; the completion follows instead of a fifth parcel.
      for (let second = 0; second < parcels * 3; second++) {
        game.tell('questWidget:setProgress', [Math.floor(second / 3), parcels]);
        game.tell('questWidget:updateDistance', [1550 - second * 105]);
        await scene.wait(1000);
      }
      game.tell('questWidget:setCompleted');
      // The completed quest stays visible for five seconds before the scene's end hides it.
      scene.after(5000, () => scene.end());
    },
  },
});
