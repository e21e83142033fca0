/*
 * Shows two elements of the HUD for twenty seconds and then ends the scene, which hides them again
 * however it ends.
 */
import type { ClientFeature } from '../../page/client/game.ts';

/** Their numbers among the HUD's elements. */
const elements = { gps: 6, greenZone: 7 };

export const client: ClientFeature = (game) => ({
  scenes: {
    'info-panels'(scene) {
      for (const element of Object.values(elements)) {
        game.tell('hud:toggle', [element, true]);
        scene.onEnd(() => game.tell('hud:toggle', [element, false]));
      }
      scene.after(20_000, () => scene.end());
    },
  },
});
