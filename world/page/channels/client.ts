/*
 * Turns the host's calls into changes of the scene, the set of libraries and the game client. A
 * call ending in `InBackground` runs the same function as its plain twin, so both answer alike.
 */
import type { GameClient } from '../client/game-client.ts';
import type { Scene } from '../client/scene.ts';
import { startGame } from '../client/start-game.ts';
import { argument, failure, type Methods } from './methods.ts';

interface Game {
  gameClient: GameClient;
  /** The paths that can be opened as the client's library. */
  libraries: Set<string>;
  scene: Scene;
}

/** The road on which the device's host starts and steers the game client. */
export const client = ({ gameClient, libraries, scene }: Game): Methods => {
  const loadAllLibs = () => null;

  function loadDirectClient(args: unknown) {
    const path = argument(args, 0, 'string');
    // The path goes back to the host unchanged; loading it twice leaves one entry in the set.
    libraries.add(path);
    return path;
  }

  function initGame(args: unknown) {
    argument(args, 0, 'string');
    scene.show();
    // Not awaited: the reply does not wait for what the start still has to do.
    void startGame(gameClient);
    return null;
  }

  return {
    'game:loadAllLibs': loadAllLibs,
    'game:loadAllLibsInBackground': loadAllLibs,
    'game:loadDirectClient': loadDirectClient,
    'game:loadDirectClientInBackground': loadDirectClient,
    'game:directClientPlatform': () => 'arm64-v8a',
    'game:initGame': initGame,
    'game:initGameInBackground': initGame,
    'game:setClientPaused'(args) {
      scene.paused = argument(args, 0, 'boolean');
      return null;
    },
    'game:setCrashUserId'(args) {
      argument(args, 0, 'string');
      return null;
    },
    'game:touchEvent'(args) {
      // A touch is the action, the finger and three pairs of x and y: 2 + 3 * 2 = 8 whole numbers.
      if (!Array.isArray(args) || args.length !== 8 || !args.every(Number.isInteger)) {
        throw failure('bad_arguments', `Not a touch: ${JSON.stringify(args)}`);
      }
      return null;
    },
  };
};
