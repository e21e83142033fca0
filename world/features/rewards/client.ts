import type { ClientFeature } from '../../page/client/game.ts';

/** Type, id and amount of each reward. */
// biome-ignore format: a table
const presentations = [
  [[4, 411, 1]],
  [[3, 123, 1], [0, 1922, 1], [0, 2002, 5], [10, 2, 2], [1, 0, 259_200], [5, 0, 150], [2, 0, 25_000], [9, 4, 40]],
  [[12, 0, 300]],
];

export const client: ClientFeature = (game) => ({
  scenes: {
    rewards(scene) {
      let open = presentations.length;
      scene.on('rewards:onClosed', () => --open === 0 && scene.end());
      for (const rewards of presentations) game.tell('rewards:show', [rewards]);
    },
  },
});
