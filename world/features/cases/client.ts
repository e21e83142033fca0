/*
 * Adds a scene that opens the shop at its cases section.
 */
import type { ClientFeature } from '../../page/client/game.ts';

export const client: ClientFeature = (game) => ({
  scenes: { cases: () => game.tell('navigation:push', ['/shop?section=cases']) },
});
