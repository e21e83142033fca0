/*
 * Starts the game client and fits its picture to the page. The start asks the launcher for its
 * data, waits at most a second, sends the opening values behind the loading screen and marks the
 * game as loaded last. Later messages from the page move the radar and show or hide the controls.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { steering } from './steering.ts';

/** What the client wants to know before it connects to the game's server. */
const startData = [
  'getServerIp',
  'getServerPort',
  'getServerId',
  'getRegionServerId',
  'getServerRegion',
  'getNickname',
  'getAccountKey',
  'getLanguage',
  'getGender',
  'getDeviceId',
  'getInstallId',
  'getAppVersionCode',
];

export const client: ClientFeature = (game) => ({
  async start() {
    const answers = startData.map((method) => game.ask(`launcher:${method}`));
    // An application that fails to answer does not keep the client from starting.
    await Promise.race([Promise.allSettled(answers), game.wait(1000)]);
    game.tell('loadGameScreen:toggle', [true]);
    game.sendOpeningValues();
    await game.wait(800);
    game.tell('loadGameScreen:toggle', [false]);
    game.isLoaded = true;
  },
  touch: steering(game),
  answers: {
    'hud:sendRadarRectParams'(left: number, right: number, bottom: number, top: number) {
      // Both axes are divided by the width, so the circle stays round. On a screen 2000 pixels
      // wide, left 100 and right 300 give x 0.1 and radius 0.05.
      const screen = innerWidth * devicePixelRatio;
      const [x, y] = [(left + right) / 2 / screen, (top + bottom) / 2 / screen];
      game.client.picture.change({ radar: { x, y, radius: (right - left) / 2 / screen } });
    },
    'navigation:onStackChanged'(paths: string[]) {
      // One other page in the stack hides the controls; an empty stack keeps them.
      // /casino/chips/buy matches by its beginning.
      const hasControls = paths.every((path) =>
        /^\/(hud|phone|players|binder|casino\/chips)/.test(path),
      );
      game.client.picture.change({ hasControls });
    },
  },
});
