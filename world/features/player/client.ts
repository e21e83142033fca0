import { float } from '../../page/client/float.ts';
import type { ClientFeature } from '../../page/client/game.ts';

export const player = () => ({ health: 100 });

export const client: ClientFeature = (game) => {
  const me = game.state(player);
  function setHealth(health: number) {
    me.health = health;
    game.tell('player:hp', [float(health)]);
  }

  return {
    opening: () => setHealth(me.health),
    scenes: {
      async wounded(scene) {
        setHealth(40);
        await scene.wait(3000);
        scene.every(500, () => {
          setHealth(me.health + 10);
          if (me.health >= 100) scene.end();
        });
      },
    },
  };
};
