const open: HTMLDialogElement[] = [];

/**
 * Shows a sheet of the phone above the application. Gives the choice, or nothing after back or a
 * tap beside it. Content can end it too: `content.closest('dialog').close(result)`.
 */
export function showSheet(title: string, choices: string[], content: Node | string = '') {
  const sheet = document.createElement('dialog');
  sheet.ariaLabel = title;
  sheet.style.cssText = `margin:auto auto 0;padding:0;width:min(560px,90vw);max-height:92vh;border:0;
    border-radius:16px 16px 0 0;font:15px system-ui;color:#1c1d22;background:#fafafc`;
  const heading = document.createElement('h2');
  heading.textContent = title;
  heading.style.cssText = 'margin:0;font:600 18px system-ui';
  const buttons = document.createElement('div');
  buttons.style.cssText = 'display:flex;flex-wrap:wrap;gap:8px';
  for (const choice of choices) {
    const button = document.createElement('button');
    button.textContent = choice;
    button.style.cssText = `flex:1 0 110px;padding:12px;border:0;border-radius:22px;font:inherit;
      color:inherit;background:#dfe5f5;text-align:center;cursor:pointer`;
    button.onclick = () => sheet.close(choice);
    buttons.append(button);
  }
  const inside = document.createElement('div');
  inside.style.cssText = 'display:grid;gap:12px;padding:16px';
  inside.append(heading, content, buttons);
  sheet.append(inside);
  // Not on a click: the tap that opened the sheet may still end in one.
  sheet.onpointerdown = ({ target }) => {
    if (target === sheet)
      sheet.onclick = (click) => {
        if (click.target === sheet) sheet.close();
      };
  };
  document.body.append(sheet);
  sheet.showModal();
  open.push(sheet);

  return new Promise<string | undefined>((resolve) => {
    sheet.onclose = () => {
      open.splice(open.indexOf(sheet), 1);
      sheet.remove();
      resolve(sheet.returnValue || undefined);
    };
  });
}

/** Closes the sheet on top; says whether there was one. */
export function cancelSheet(): boolean {
  const top = open.findLast((sheet) => sheet.open);
  top?.close();
  return top !== undefined;
}
