import type { DeviceFeature } from '../../page/device.ts';
import { argument, failure, type Methods } from '../../page/methods.ts';
import { tutorialStart } from '../tutorial/client.ts';

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** The client paints one frame and no more. */
    stillPicture: boolean;
    /** The client paints nothing, so that the application's memory can be told from its own. */
    noPicture: boolean;
    /** Started on the tutorial's map, the client still leaves the player alone. */
    noTutorial: boolean;
  }
}

/** The road on which the device's host starts and steers the game client. */
export const device: DeviceFeature = (phone, gameClient) => {
  const loadAllLibs = () => null;

  function loadDirectClient(args: unknown) {
    const path = argument(args, 0, 'string');
    gameClient.libraries.add(path);
    return path;
  }

  function initGame(args: unknown) {
    const map = argument(args, 0, 'string');
    if (!phone.state.noPicture) gameClient.picture.show(phone.state.stillPicture ?? false);
    gameClient.startGame();
    gameClient.game.state(tutorialStart).isDue = () =>
      map === 'hard_tutorial' && !phone.state.noTutorial;
    return null;
  }

  const client: Methods = {
    'game:loadAllLibs': loadAllLibs,
    'game:loadAllLibsInBackground': loadAllLibs,
    'game:loadDirectClient': loadDirectClient,
    'game:loadDirectClientInBackground': loadDirectClient,
    'game:directClientPlatform': () => 'arm64-v8a',
    'game:initGame': initGame,
    'game:initGameInBackground': initGame,
    'game:setClientPaused'(args) {
      gameClient.picture.pause(argument(args, 0, 'boolean'));
      return null;
    },
    'game:setCrashUserId'(args) {
      argument(args, 0, 'string');
      return null;
    },
    'game:touchEvent'(args) {
      if (!Array.isArray(args) || args.length !== 8 || !args.every(Number.isInteger)) {
        throw failure('bad_arguments', `Not a touch: ${JSON.stringify(args)}`);
      }
      gameClient.touch(args);
      return null;
    },
  };
  return { channels: { client } };
};
