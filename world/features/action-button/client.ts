import type { ClientFeature } from '../../page/client/game.ts';
import { showLabel } from '../action-label/client.ts';

/** The button's number among the HUD's elements. */
const element = 12;
/** By the kinds of interaction: a hand, a door, putting something down. */
const outcomes = ['You picked up the parcel', 'You went inside', 'You put the parcel down'];

export const client: ClientFeature = (game) => {
  let onAction: (() => void) | undefined;
  return {
    // Not the scene's own answer, which would keep every other command from its feature.
    answers: { 'command:call': (name: string) => name === 'action' && onAction?.() },
    scenes: {
      async 'action-button'(scene) {
        game.tell('hud:toggle', [element, true]);
        scene.onEnd(() => {
          onAction = undefined;
          game.tell('hud:toggle', [element, false]);
        });
        for (const [type, outcome] of outcomes.entries()) {
          game.tell('actionButton:setType', [type]);
          await new Promise<void>((resolve) => {
            onAction = resolve;
          });
          showLabel(game, 'notification', outcome);
        }
        scene.end();
      },
    },
  };
};
