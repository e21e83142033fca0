/*
 * Keeps the game's side of the settings menu: the values, their defaults and the button editor.
 * Clicks only store a value, and the values go back to the page when the menu opens or one is
 * restored.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { showButtonEditor } from './button-editor.ts';

/** By the code of the setting. */
const defaults = [0, 0, 0, 1, 50, 1, 0, 0, 60, 50, 2, 80, 70, 1, 2, 80, 100];

export const client: ClientFeature = (game) => {
  // A copy, so that changes leave the defaults intact for restoring.
  const values = [...defaults];
  const push = (key: number) => game.tell('gameMenu:setSettings', [key, values[key] ?? 0]);
  let closeEditor: (() => void) | undefined;
  game.onEnd(() => closeEditor?.());
  return {
    answers: {
      'gameMenu:onClickSettingItem'(key: number, value: number) {
        values[key] = value;
      },
      'gameMenu:onRestoreDefaultParams'(key: number) {
        values[key] = defaults[key] ?? 0;
        push(key);
      },
      'gameMenu:onToggle'(isOpen: boolean) {
        // Opening or closing the menu also puts away an editor that was left open.
        closeEditor?.();
        // The controls hide behind the open menu, and the editor below brings them back.
        game.client.picture.change({ hasControls: !isOpen });
        if (isOpen) for (const key of values.keys()) push(key);
      },
      'gameMenu:openModifyButtonsMenu'() {
        game.client.picture.change({ hasControls: true });
        closeEditor = showButtonEditor(() => game.tell('gameMenu:onBackFromModifyButtonsMenu'));
      },
    },
  };
};
