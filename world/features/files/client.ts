import type { ClientFeature } from '../../page/client/game.ts';

const missingFile = 1;

export const client: ClientFeature = (game) => ({
  scenes: {
    'cache-rejected'(scene) {
      game.tell('loadGameScreen:toggle', [true]);
      game.tell('launcher:onCacheValidationFailed', [missingFile]);
      scene.on('game:onFullCacheReady', () => {
        game.tell('loadGameScreen:toggle', [false]);
        scene.end();
      });
    },
    /** Stops the game if the file has been changed since the start. */
    'file-check': () => game.tell('fileCheck:checkFile', ['data\\handling.cfg']),
  },
});
