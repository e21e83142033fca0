/*
 * Plays the choice of a spawn place: the scene opens the page with its list, moves the picture to
 * the place that is picked, and closes the page when it ends.
 */
import type { ClientFeature } from '../../page/client/game.ts';

/** The exit point, the hotel and the organisation's base are closed. */
const places = [0, 1, 2, 3, 4, 5, 6].map((id) => [id, ![0, 3, 5].includes(id)]);

export const client: ClientFeature = (game) => ({
  scenes: {
    spawn(scene) {
      game.tell('navigation:push', ['/spawn-select', JSON.stringify({ places })]);
      scene.on('spawnSelect:selectPlace', (id: number) => {
        // Places lie 20 apart along z, so id 2 is at 6 + 20 * 2 = 46.
        game.client.picture.change({ x: 1.5, z: 6 + 20 * id, heading: 0 });
        scene.after(300, () => scene.end());
      });
      scene.onEnd(() => game.tell('navigation:close', ['/spawn-select']));
    },
  },
});
