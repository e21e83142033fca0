/*
 * Asks for a rating; rating or closing both end the scene, and that end hides the window, so
 * neither handler has to.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { showLabel } from '../action-label/client.ts';

export const client: ClientFeature = (game) => ({
  scenes: {
    'rate-us'(scene) {
      game.tell('rateUs:show');
      scene.on('rateUs:onClickRate', (rating: number) => {
        showLabel(game, 'notification', `Thank you for your ${rating} of 5`);
        scene.end();
      });
      scene.on('rateUs:onClose', () => scene.end());
      scene.onEnd(() => game.tell('rateUs:hide'));
    },
  },
});
