/*
 * Plays short scripted rounds of the small events, sending the HUD the values that a match would
 * produce. The duel and the race share `countDown` and end three seconds after their banner. The
 * other three are made by `panel`, which needs only an element, a method and a function from the
 * seconds left to the values.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import type { Span } from '../../page/client/span.ts';
import { advance } from '../game/steering.ts';
import { player } from '../player/client.ts';

const rivals = ['Bruno_Costa', 'Lia_Moreno', 'Igor_Volkov', 'Mina_Park', 'Tom_Baker'];
const families = ['Los Lobos', 'Corvos', 'Red Lotus'];

export const client: ClientFeature = (game) => {
  // Resolves once zero has been shown, three seconds later, so a scene awaits it before starting
  // its clock. The reset is registered first and so also follows a scene that ends during the
  // count.
  async function countDown(scene: Span, namespace: string) {
    scene.onEnd(() => game.tell(`${namespace}:reset`, [true]));
    for (const seconds of [3, 2, 1]) {
      game.tell(`${namespace}:countdown`, [seconds]);
      await scene.wait(1000);
    }
    game.tell(`${namespace}:countdown`, [0]);
  }

  /** Shows a panel of the HUD, and tells its values every second for a minute. */
  const panel =
    (element: number, method: string, values: (left: number) => unknown[]) =>
    async (scene: Span) => {
      game.tell('hud:toggle', [element, true]);
      scene.onEnd(() => game.tell('hud:toggle', [element, false]));
      // Both ends are included, so there are 61 messages. The first family of the war goes from 12
      // to 22 meanwhile, and the loaded crates from 0 to 10.
      for (let left = 60; left >= 0; left--) {
        game.tell(method, values(left));
        await scene.wait(1000);
      }
      scene.end();
    };

  return {
    scenes: {
      async duel(scene) {
        const players = rivals.length + 1;
        let [left, kills, seconds] = [players, 0, 180];
        const report = () =>
          game.tell('halloweenDuel:updateMatchInfo', [0, kills, left, players, seconds]);
        // Fills the panel before the countdown, as the clock doesn't tick until after it.
        report();
        await countDown(scene, 'halloweenDuel');
        scene.every(1000, () => {
          seconds--;
          report();
        });
        game.tell('halloweenDuel:weaponReceived', ['Shotgun', 12]);
        for (const [index, victim] of rivals.entries()) {
          await scene.wait(2000);
          // The player gets the rivals at indices 0, 2 and 4, and the last rival gets those at 1
          // and 3, while he is still standing himself. So it ends with 3 kills and one of six
          // players left.
          const isOwn = index % 2 === 0;
          left--;
          if (isOwn) kills++;
          game.tell('halloweenDuel:addKill', [
            isOwn ? game.state(player).name : rivals.at(-1),
            victim,
            isOwn,
          ]);
          if (isOwn) game.tell('halloweenDuel:combatNotice', [true, victim]);
          report();
        }
        game.tell('halloweenDuel:showEndBanner', [true]);
        scene.after(3000, () => scene.end());
      },

      async race(scene) {
        const checkpoints = 14;
        game.tell('hellRace:update', [8, 8, 0, checkpoints, 0, 0]);
        const { picture } = game.client;
        picture.change({ isDriving: true });
        // Registered as soon as driving is on, so that leaving during the countdown turns it off
        // too.
        scene.onEnd(() => picture.change({ isDriving: false }));
        await countDown(scene, 'hellRace');
        // A still picture isn't moved, but the checkpoints below go on counting.
        if (!picture.isStill) scene.every(50, () => advance(picture, 1.2, 0));
        for (let second = 1; second <= checkpoints; second++) {
          await scene.wait(1000);
          // No deadline for the first seven checkpoints; from the eighth it falls from 22 to 16.
          const deadline = second < 8 ? 0 : 30 - second;
          game.tell('hellRace:update', [
            8 - Math.floor(second / 2),
            8,
            second,
            checkpoints,
            second,
            deadline,
          ]);
        }
        game.tell('hellRace:showFinishBanner', [1]);
        scene.after(3000, () => scene.end());
      },

      'family-war': panel(11, 'familyWar:update', (left) => [
        true,
        families,
        [0xffc94dff, 0x7fdcffff, 0xff9c8aff],
        [12 + Math.floor((60 - left) / 6), 70 - left, 20],
        left,
      ]),
      guarana: panel(9, 'guaranaDelivery:update', (left) => [
        'Los Lobos',
        left > 30 ? 'The truck is on its way' : '',
        left,
      ]),
      materials: panel(10, 'materialsDelivery:update', (left) => [
        left > 0 ? 'Loading' : 'Done',
        10 - Math.ceil(left / 6),
        10,
        left > 30 ? 'Carry the crates to the van' : '',
      ]),
    },
  };
};
