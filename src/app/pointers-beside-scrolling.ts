const pointerNames = {
  touchstart: 'pointerdown',
  touchmove: 'pointermove',
  touchend: 'pointerup',
  touchcancel: 'pointercancel',
};
type TouchName = keyof typeof pointerNames;

/** The browser lets go of a list that gets a new box. */
function endScrolling(path: readonly EventTarget[]): void {
  for (const it of path) {
    if (!(it instanceof HTMLElement)) continue;
    if (!/auto|scroll/.test(getComputedStyle(it).overflow)) continue;
    const { display } = it.style;
    // Unlike "none", it leaves the animations in the list running.
    it.style.display = 'contents';
    // Until somebody asks, the old box stays.
    void getComputedStyle(it).display;
    it.style.display = display;
  }
}

/**
 * When the browser begins to scroll for a finger it cancels all pointers, and until every finger has
 * lifted it tells of touches only. Who scrolls with one thumb and then steers with the other could
 * press nothing, and the list would follow the thumb that steers. So the next finger ends the
 * scrolling, and from it on touches become pointers here. A finger that is alone scrolls as ever.
 */
export function keepPointersBesideScrolling(): void {
  /** What lay below the finger that scrolls, for as long as the browser tells of no pointers. */
  let path: readonly EventTarget[] | undefined;
  const fingers = new Set<number>();

  const onPointer = (event: PointerEvent) => {
    if (!event.isTrusted || event.pointerType === 'mouse') return;
    path = event.type === 'pointercancel' ? event.composedPath() : undefined;
    fingers.clear();
  };
  const onTouch = ({ type, timeStamp, changedTouches }: TouchEvent) => {
    if (!path) return;
    if (type === 'touchstart' && fingers.size === 0) endScrolling(path);
    for (const { identifier, target, clientX, clientY } of changedTouches) {
      if (type === 'touchstart') fingers.add(identifier);
      if (!fingers.has(identifier)) continue;
      const isDown = type === 'touchstart' || type === 'touchmove';
      const tell = (name: string) => {
        const event = new PointerEvent(name, {
          // The browser's are positive, and -1 is a click without a pointer.
          pointerId: -2 - identifier,
          pointerType: 'touch',
          buttons: isDown ? 1 : 0,
          clientX,
          clientY,
          bubbles: true,
          cancelable: true,
        });
        Object.defineProperty(event, 'timeStamp', { value: timeStamp });
        target.dispatchEvent(event);
      };
      tell(pointerNames[type as TouchName]);
      if (!isDown) tell('lostpointercapture');
    }
  };
  const options = { capture: true, passive: true };
  window.addEventListener('pointerdown', onPointer, options);
  window.addEventListener('pointercancel', onPointer, options);
  for (const name in pointerNames) window.addEventListener(name as TouchName, onTouch, options);

  // A touch stays with its target anyway, and the browser would throw.
  const { setPointerCapture } = Element.prototype;
  Element.prototype.setPointerCapture = function (pointerId) {
    if (pointerId >= 0) setPointerCapture.call(this, pointerId);
  };
}
