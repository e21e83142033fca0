/*
 * Shows the effects one after another, each with the moment at which it ends, and clears the
 * effect when the scene ends, however that happens.
 */
import type { ClientFeature } from '../../page/client/game.ts';

/** The icon, the title, the description and the seconds that it lasts. */
const effects = [
  [3, 'Swift courier', 'Deliveries pay {highlight}25% more{/highlight} than usual.', 30],
  [20, 'One too many', 'You {highlight}stagger{/highlight}. Better leave the car.', 15],
  [22, 'Holy cow', 'Everybody sees you as {highlight}a cow{/highlight}.', 7230],
] as const;

export const client: ClientFeature = (game) => ({
  scenes: {
    async effect(scene) {
      scene.onEnd(() => game.tell('playerEffect:clear'));
      for (const [icon, title, description, seconds] of effects) {
        // The last value is an end time in Unix seconds, rounded up, not a duration.
        game.tell('playerEffect:set', [
          icon,
          title,
          description,
          Math.ceil(Date.now() / 1000) + seconds,
        ]);
        // Two seconds beyond the end, but 40 at most: the effects get 32, 17 and 40 seconds.
        await scene.wait(Math.min(seconds + 2, 40) * 1000);
      }
      scene.end();
    },
  },
});
