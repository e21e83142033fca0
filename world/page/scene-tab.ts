import { showSheet } from './sheet.ts';

/** A small tab at the page's edge, from which a person starts scenes. */
export function showSceneTab(names: string[], play: (name: string) => void): void {
  const tab = document.createElement('button');
  tab.textContent = 'Scenes';
  tab.style.cssText = `position:fixed;left:0;top:45%;z-index:2147483647;padding:6px 1px;border:0;
    border-radius:0 5px 5px 0;font:9px/12px system-ui;writing-mode:vertical-rl;color:#fff;
    background:#0008;cursor:pointer`;
  tab.onclick = async () => {
    tab.blur();
    const name = await showSheet('Scenes', names);
    if (name) play(name);
  };
  document.body.append(tab);
}
