/** Where an element stands, in canvas pixels from the corner of the screen. */
export function canvasRect(element: Element): DOMRect {
  const scale = Number(getComputedStyle(element).getPropertyValue('--canvas-scale'));
  const { x, y, width, height } = element.getBoundingClientRect();
  return new DOMRect(x / scale, y / scale, width / scale, height / scale);
}
