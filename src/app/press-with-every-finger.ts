import { isUnseen } from '#core/routing/unseen.ts';

type Path = readonly EventTarget[];

const controls = 'button, input';

const doubleTapMs = 350;

/** A label's text and its field are one thing, and so are a button and what is drawn in it. */
const pressable = (target: Element) => target.closest('label') ?? target.closest(controls);

/** Whether a finger that came down on `path` presses what lies below it now. */
const hasPressed = (path: Path, target: Element) => path.includes(pressable(target) ?? target);

/**
 * A finger presses what it came down on, or nothing. The browser looks only at where it lifts, and
 * there the client may have opened another page since. The second of two quick taps was meant for
 * what the first one pressed, and not for what has come into its place. And what has only just come
 * was not meant at all.
 *
 * The browser also makes clicks only of a finger that is alone on the screen. In the game one thumb
 * steers while the other presses, so the presses of several fingers become clicks here.
 */
export function pressWithEveryFinger(signal?: AbortSignal): void {
  const touches = new Map<number, { path: Path; isAlone: boolean }>();
  /** Of the pointer whose click comes next. */
  let last: { pointerId: number; path: Path } | undefined;

  let tap = { x: 0, y: 0, at: -doubleTapMs, on: null as Element | null };

  /** Whether a control has come to where another thing was tapped a moment ago. */
  const isUnmeant = ({ target, clientX: x, clientY: y, timeStamp: at }: PointerEvent) => {
    const on = target instanceof Element ? pressable(target) : null;
    if (on && on !== tap.on && at - tap.at < doubleTapMs) {
      const there = document.elementFromPoint(tap.x, tap.y);
      if (there && pressable(there) === on) return true;
    }
    tap = { x, y, at, on };
    return false;
  };

  const onDown = (event: PointerEvent) => {
    const { pointerId, pointerType } = event;
    const below = event.composedPath();
    const path = isUnmeant(event) || isUnseen(below, event.timeStamp) ? [] : below;
    if (pointerType !== 'touch') {
      last = { pointerId, path };
      return;
    }
    touches.set(pointerId, { path, isAlone: true });
    if (touches.size > 1) for (const touch of touches.values()) touch.isAlone = false;
  };
  const onEnd = ({ type, pointerId, clientX, clientY }: PointerEvent) => {
    const touch = touches.get(pointerId);
    touches.delete(pointerId);
    if (!touch || type === 'pointercancel') return;
    last = { pointerId, path: touch.path };
    if (touch.isAlone) return;
    // A finger that has slid off the button doesn't press it.
    const touched = document.elementFromPoint(clientX, clientY);
    if (!touched?.closest(`label, ${controls}`) || !hasPressed(touch.path, touched)) return;
    if (touched instanceof HTMLInputElement) touched.focus();
    touched.dispatchEvent(
      new PointerEvent('click', { bubbles: true, cancelable: true, clientX, clientY }),
    );
  };
  const onPress = (event: MouseEvent & { pointerId?: number }) => {
    // Keys, screen readers and the code click in no pointer's name.
    if (!last || (event.type === 'click' && event.pointerId !== last.pointerId)) return;
    if (!(event.target instanceof Element) || !hasPressed(last.path, event.target)) {
      event.stopImmediatePropagation();
      event.preventDefault();
    } else if (event.type === 'click') {
      // What follows is a label's click on its field, in the name of the same pointer.
      last = undefined;
    }
  };
  const options = { capture: true, signal };
  window.addEventListener('pointerdown', onDown, options);
  window.addEventListener('pointerup', onEnd, options);
  window.addEventListener('pointercancel', onEnd, options);
  // Where a touch ends, a mouse goes down: that would give a field the focus.
  window.addEventListener('mousedown', onPress, options);
  window.addEventListener('click', onPress, options);
}
