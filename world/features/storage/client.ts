/*
 * Answers questions about what the player owns and can still carry, from the goods in the game's
 * state. `owned` adds up the quantities of a good and `room` is what `pocketSize` leaves over. The
 * scene of the full inventory brings `room` down to 0 for as long as it lasts.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { belongings } from '../ledger/client.ts';
import { player } from '../player/client.ts';

/** Of each good. */
const pocketSize = 20;

export const client: ClientFeature = (game) => {
  let isFull = false;
  const owned = (id: number) =>
    game
      .state(belongings)
      .goods.filter(({ details }) => details?.zezEdeduvAd === id)
      .reduce((sum, { quantity }) => sum + quantity, 0);
  // With 14 owned there is room for 6; with 25 owned the result is 0 and not -5.
  const room = (id: number) => (isFull ? 0 : Math.max(pocketSize - owned(id), 0));
  const counted = (answer: string) => (id: number) => game.tell(answer, [id, owned(id)]);
  const openStorage = () => game.tell('navigation:push', ['/shop?section=storage']);

  return {
    answers: {
      'storage:validateItemMove': (id: number, quantity: number) =>
        game.tell('storage:isValidItemMove', [id, quantity, quantity <= room(id)]),
      'storage:requestMaxTakeQuantity': (id: number) =>
        game.tell('storage:onMaxTakeQuantity', [id, room(id)]),
      'storage:getItemCount': counted('storage:sendItemCount'),
      'storage:getSkinCount': counted('storage:sendSkinCount'),
      'storage:getVehicleCount': counted('storage:sendVehicleCount'),
    },
    scenes: {
      storage: openStorage,
      'full-inventory'(scene) {
        // Without a slot 1, a throwaway object takes the changes below.
        const garage = game.state(player).slots[1] ?? { free: 0 };
        const { free } = garage;
        isFull = true;
        garage.free = 0;
        scene.onEnd(() => {
          isFull = false;
          // Added back and not overwritten, so a change made to `free` during the scene is kept.
          garage.free += free;
        });
        openStorage();
      },
    },
  };
};
