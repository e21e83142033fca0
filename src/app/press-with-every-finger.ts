/**
 * The browser makes clicks of a finger that is alone on the screen. In the game one thumb steers
 * while the other presses buttons, so the presses of several fingers become clicks here.
 */
export function pressWithEveryFinger(): void {
  const touches = new Map<number, { button: HTMLElement | null; isAlone: boolean }>();

  const onDown = ({ pointerId, pointerType, target }: PointerEvent) => {
    if (pointerType !== 'touch') return;
    const button = target instanceof Element ? target.closest('button') : null;
    touches.set(pointerId, { button, isAlone: true });
    if (touches.size > 1) for (const touch of touches.values()) touch.isAlone = false;
  };
  const onEnd = ({ type, pointerId, clientX, clientY }: PointerEvent) => {
    const touch = touches.get(pointerId);
    touches.delete(pointerId);
    if (!touch?.button || touch.isAlone || type === 'pointercancel') return;
    // A finger that has slid off the button doesn't press it.
    const touched = document.elementFromPoint(clientX, clientY);
    if (!touch.button.contains(touched)) return;
    touched?.dispatchEvent(
      new PointerEvent('click', { bubbles: true, cancelable: true, clientX, clientY }),
    );
  };
  window.addEventListener('pointerdown', onDown, true);
  window.addEventListener('pointerup', onEnd, true);
  window.addEventListener('pointercancel', onEnd, true);
}
