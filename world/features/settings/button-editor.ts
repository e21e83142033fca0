/** A screen that the client draws itself. Gives a function that puts it away. */
export function showButtonEditor(onDone: () => void): () => void {
  const panel = document.createElement('div');
  panel.textContent = "The client's button editor";
  panel.style.cssText = `position:fixed;z-index:1000;top:24px;left:50%;translate:-50%;display:grid;
    gap:12px;padding:16px 24px;border:4px solid #ffc94d;border-radius:16px;outline:3px solid #0a0e2a;
    background:#16224d;color:#fff;font:700 18px/1.6 Roboto Condensed Variable,sans-serif`;
  const button = document.createElement('button');
  button.textContent = 'Done';
  button.style.cssText =
    'padding:8px 24px;border:3px solid #0a0e2a;border-radius:12px;background:#ffc94d;color:#0a0e2a';
  // Removing a panel that is already gone does nothing, so this may be called again after Done.
  const close = () => panel.remove();
  button.onclick = () => {
    // The panel goes first, so that it is off the page by the time onDone runs.
    close();
    onDone();
  };
  panel.append(button);
  document.body.append(panel);
  // The caller's way to close the editor does not run onDone; only the button does.
  return close;
}
