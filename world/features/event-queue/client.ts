/*
 * Plays a queue that fills from three players to eight, one every 2.5 seconds, then announces the
 * teleport, removes the race and ends. The end handler clears what is left, the duel's queue
 * included.
 */
import type { ClientFeature } from '../../page/client/game.ts';

const games = { race: 0, duel: 1 };

export const client: ClientFeature = (game) => ({
  scenes: {
    /** The player waits for the race until its queue is full. */
    async queue(scene) {
      scene.onEnd(() => game.tell('halloweenQueue:clear'));
      for (let joined = 3; joined <= 8; joined++) {
        game.tell('halloweenQueue:setQueue', [games.race, joined, 8, true]);
        // Half the race's number, rounded down: 3 gives 1 and 8 gives 4, so the duel never fills
        // its ten.
        game.tell('halloweenQueue:setQueue', [games.duel, joined >> 1, 10, false]);
        await scene.wait(2500);
      }
      game.tell('halloweenQueue:teleport', [games.race, 3]);
      await scene.wait(3000);
      game.tell('halloweenQueue:removeQueue', [games.race]);
      scene.after(3000, () => scene.end());
    },
  },
});
