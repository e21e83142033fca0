/*
 * Lets the player fly the camera with on-screen controls. The events keep the axis, speed and
 * direction in one object, and a tick every 50 ms turns them into steps of the picture. When the
 * scene ends, the view returns to where it began.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { advance } from '../game/steering.ts';

const axes = { depth: 1, horizontal: 2, vertical: 3 };

export const client: ClientFeature = (game) => ({
  scenes: {
    camera(scene) {
      const { picture } = game.client;
      const { x, z } = picture.view;
      const camera = { axis: 0, speed: 50, isInverse: false };
      game.tell('cameraMovement:toggle', [true]);
      scene.on('cameraMovement:onSwitch', (axis: number) => Object.assign(camera, { axis }));
      scene.on('cameraMovement:onChangeSpeed', (speed: number) => Object.assign(camera, { speed }));
      scene.on('cameraMovement:onInverse', (isInverse: boolean) =>
        Object.assign(camera, { isInverse }),
      );
      scene.on('cameraMovement:onExit', () => scene.end());
      scene.every(50, () => {
        // Speed 50 gives steps of 0.5, or -0.5 when inverse. Axis 0 matches none of the three, so
        // nothing moves until one is chosen.
        const step = camera.speed / (camera.isInverse ? -100 : 100);
        if (camera.axis === axes.depth) advance(picture, step, 0);
        if (camera.axis === axes.horizontal) advance(picture, 0, step);
        if (camera.axis === axes.vertical) {
          // Height changes by a quarter of the step, 0.125 at speed 50, and stays within 0 to 6.
          picture.change({ lift: Math.min(Math.max((picture.view.lift ?? 0) + step / 4, 0), 6) });
        }
      });
      scene.onEnd(() => {
        game.tell('cameraMovement:toggle', [false]);
        picture.change({ x, z, lift: 0 });
      });
    },
  },
});
