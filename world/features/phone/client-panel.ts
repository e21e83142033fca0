/*
 * Puts a text with one button over the game. The button closes the panel and then calls `onDone`;
 * the returned function and the end of the game close it without that call.
 */
import type { Game } from '../../page/client/game.ts';

/** A screen that the client draws itself. Gives a function that puts it away. */
export function showClientPanel(game: Game, text: string, label: string, onDone?: () => void) {
  const panel = document.createElement('div');
  panel.style.cssText =
    'position:fixed;z-index:1000;top:24px;left:50%;translate:-50%;display:grid;gap:12px;padding:16px 24px;border:2px solid #fff8;border-radius:8px;background:#000c;color:#fff;font:16px/1.6 sans-serif;white-space:pre-line';
  const button = document.createElement('button');
  button.textContent = label;
  button.style.cssText = 'padding:8px 24px;border-radius:6px;background:#ffc94d;color:#000';
  // Removing a panel that is already gone does nothing, so it may be closed more than once.
  const close = () => panel.remove();
  button.onclick = () => {
    close();
    onDone?.();
  };
  panel.append(text, button);
  document.body.append(panel);
  game.onEnd(close);
  return close;
}
