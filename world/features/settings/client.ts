import type { ClientFeature } from '../../page/client/game.ts';

/** By the code of the setting. */
const defaults = [0, 0, 0, 1, 50, 1, 0, 0, 60, 50, 2, 80, 70, 1, 2, 80, 100];

/** Gives a function that puts the editor away. */
function showButtonEditor(onDone: () => void): () => void {
  const done = document.createElement('button');
  done.textContent = 'Done moving the buttons';
  done.style.cssText =
    'position:fixed;z-index:1000;top:16px;left:50%;translate:-50%;padding:12px 24px;border:2px solid #fff;border-radius:8px;background:#000a;color:#fff;font:bold 16px sans-serif';
  done.onclick = onDone;
  document.body.append(done);
  return () => done.remove();
}

export const client: ClientFeature = (game) => {
  const restore = (key: number) => game.tell('gameMenu:setSettings', [key, defaults[key] ?? 0]);
  let closeEditor: (() => void) | undefined;
  game.onEnd(() => closeEditor?.());
  return {
    opening() {
      for (const key of defaults.keys()) restore(key);
    },
    answers: {
      'gameMenu:onRestoreDefaultParams': restore,
      'gameMenu:onToggle'(isOpen: boolean) {
        closeEditor?.();
        game.client.picture.change({ hasControls: !isOpen });
      },
      'gameMenu:openModifyButtonsMenu'() {
        game.client.picture.change({ hasControls: true });
        closeEditor?.();
        closeEditor = showButtonEditor(() => game.tell('gameMenu:onBackFromModifyButtonsMenu'));
      },
    },
  };
};
