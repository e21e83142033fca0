/*
 * Asks the purchase flow for pack 1 and shows its prices in a label.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { showLabel } from '../action-label/client.ts';

export const client: ClientFeature = (game) => ({
  scenes: {
    pack(scene) {
      // Listens before the request below, so even an immediate answer is heard. The pack arrives
      // as JSON text.
      scene.on('purchaseFlow:onProductDataReceived', (id: number, pack: string) => {
        const items: { quantity: string; price: string }[] = JSON.parse(pack).items;
        const prices = items.map(({ quantity, price }) => `${quantity} for ${price}`);
        showLabel(game, 'info', `Pack ${id}: ${prices.join(', ')}`);
        scene.end();
      });
      game.tell('purchaseFlow:requestProductData', [1, false]);
    },
  },
});
