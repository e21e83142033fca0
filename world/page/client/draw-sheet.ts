let sheet: HTMLElement | undefined;

/**
 * Lays a drawing over the picture, in place of the last one. Its sheet is 2,560 wide, and its origin
 * is the screen's lower right corner. Gives the sheet, for who takes it away.
 */
export function drawSheet(svg: string, isOverInterface = false): HTMLElement {
  sheet?.remove();
  sheet = document.createElement('div');
  sheet.style.cssText = `position:fixed;inset:auto 0 0;z-index:${isOverInterface ? 1000 : -1};pointer-events:none`;
  sheet.innerHTML = `<svg viewBox="-2560 -1000 2560 1000" style="display:block;overflow:visible">${svg}</svg>`;
  document.body.append(sheet);
  return sheet;
}
