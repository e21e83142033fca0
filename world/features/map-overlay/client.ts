/*
 * Shows the map in the game's picture while the overlay is open, centred at first on the view's
 * position, and lets a finger drag it.
 */
import { mapMetres } from '../../page/client/city-map.ts';
import type { ClientFeature } from '../../page/client/game.ts';

const move = 3;

export const client: ClientFeature = (game) => {
  const { picture } = game.client;
  let last = { x: 0, y: 0 };
  return {
    answers: {
      'gameMap:onOverlayChanged'(isOpen: boolean) {
        picture.change({ map: isOpen ? [picture.view.x, picture.view.z] : undefined });
      },
    },
    /** The first finger pans the open map. */
    touch([action, finger, x = 0, y = 0]) {
      const { map } = picture.view;
      if (!map || finger !== 0) return;
      // Device pixels to a metre, with the whole map as wide as the screen.
      const metre = (innerWidth * devicePixelRatio) / mapMetres;
      if (action === move) {
        picture.change({ map: [map[0] - (x - last.x) / metre, map[1] + (y - last.y) / metre] });
      }
      // Kept for other actions too, so a drag is measured from where the finger came down.
      last = { x, y };
    },
    scenes: { map: () => game.tell('gameMap:open') },
  };
};
