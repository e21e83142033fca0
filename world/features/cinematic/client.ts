import type { ClientFeature } from '../../page/client/game.ts';

const [halloweenIntro, fastTravelDay, fastTravelNight] = [1, 2, 3];
const success = 0;

/** What the client needs to move the player behind a held screen. */
const teleportMs = 1200;

export const client: ClientFeature = (game) => {
  let requestId = 0;
  return {
    scenes: {
      /** The event's opening, held and released; a ride by day; one by night, stopped half-way. */
      cinematic(scene) {
        const play = (type: number, holdOnEnd = false) =>
          game.tell('cinematic:play', [++requestId, type, holdOnEnd]);
        scene.on('cinematic:onResult', (id: number, type: number, result: number) => {
          if (id !== requestId) return;
          if (result !== success || type === fastTravelNight) return scene.end();
          if (type === halloweenIntro) {
            scene.after(teleportMs, () => game.tell('cinematic:release', [id]));
            scene.after(teleportMs + 1500, () => play(fastTravelDay));
          } else {
            scene.after(1500, () => play(fastTravelNight));
            scene.after(4000, () => game.tell('cinematic:stop', [requestId]));
          }
        });
        play(halloweenIntro, true);
      },
    },
  };
};
