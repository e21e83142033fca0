import { isUnseen } from '#core/routing/unseen.ts';
import { tapSlop } from '#shared/widgets/buttons/use-tap.ts';

type Path = readonly EventTarget[];

const controls = 'button, input';

const doubleTapMs = 350;

/** A label's text and its field are one thing, and so are a button and what is drawn in it. */
const pressable = (target: Element) => target.closest('label') ?? target.closest(controls);

/** Whether a finger that came down on `path` presses what lies below it now. */
const hasPressed = (path: Path, target: Element) => path.includes(pressable(target) ?? target);

interface Touch {
  readonly x: number;
  readonly y: number;
  readonly below: Path;
  /** What of it the finger may press. */
  path: Path;
  isAlone: boolean;
  /** Is there once the finger has moved, and takes a list along. */
  scroll?: (event: PointerEvent) => void;
}

/** What a finger on `path` scrolls, unless something before it keeps such a finger for itself. */
function listOf(path: Path, isAcross: boolean): Element | undefined {
  for (const it of path) {
    if (!(it instanceof Element)) continue;
    const { touchAction, overflowX, overflowY } = getComputedStyle(it);
    if (touchAction === 'none' || touchAction === (isAcross ? 'pan-y' : 'pan-x')) return;
    const hidden = isAcross ? it.scrollWidth - it.clientWidth : it.scrollHeight - it.clientHeight;
    if (hidden > 0 && /auto|scroll/.test(isAcross ? overflowX : overflowY)) return it;
  }
}

/**
 * A finger presses what it came down on, or nothing. The browser looks only at where it lifts, and
 * there the client may have opened another page since. The second of two quick taps was meant for
 * what the first one pressed, and not for what has come into its place. And what has only just come
 * was not meant at all.
 *
 * The browser also makes clicks only of a finger that is alone on the screen, and scrolls only where
 * the first one may. In the game one thumb steers while the other presses and scrolls, so the presses
 * of several fingers become clicks here, and lists follow them.
 */
export function pressWithEveryFinger(signal?: AbortSignal): void {
  const options = { capture: true, signal };
  const touches = new Map<number, Touch>();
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

  // Else the browser takes several fingers for a fling, and swallows the next tap as its end.
  const onTouchMove = (event: TouchEvent) => {
    if (event.cancelable) event.preventDefault();
  };
  const onDown = (event: PointerEvent) => {
    const { pointerId, pointerType, isPrimary, clientX: x, clientY: y } = event;
    const below = event.composedPath();
    const path = isUnmeant(event) || isUnseen(below, event.timeStamp) ? [] : below;
    if (pointerType !== 'touch') {
      last = { pointerId, path };
      return;
    }
    if (isPrimary) {
      // A finger of `keepPointersBesideScrolling` has no end if its button has vanished.
      touches.clear();
      window.removeEventListener('touchmove', onTouchMove, options);
    }
    touches.set(pointerId, { x, y, below, path, isAlone: isPrimary });
    if (touches.size === 1) return;
    for (const touch of touches.values()) touch.isAlone = false;
    window.addEventListener('touchmove', onTouchMove, { ...options, passive: false });
  };
  const onMove = (event: PointerEvent) => {
    const touch = touches.get(event.pointerId);
    if (!touch || touch.isAlone) return;
    if (touch.scroll) {
      touch.scroll(event);
      return;
    }
    const { clientX: x, clientY: y } = event;
    const [across, down] = [Math.abs(x - touch.x), Math.abs(y - touch.y)];
    if (Math.hypot(across, down) <= tapSlop) return;
    const isAcross = across > down;
    // Without a list too, so that none is looked for again: most fingers that move here steer.
    touch.scroll = () => {};
    const list = listOf(touch.below, isAcross);
    if (!list) return;
    // The row below the finger moves along, and would be pressed.
    touch.path = [];
    const { scrollLeft, scrollTop, currentCSSZoom: zoom } = list;
    touch.scroll = ({ clientX, clientY }) => {
      if (isAcross) list.scrollLeft = scrollLeft + (x - clientX) / zoom;
      else list.scrollTop = scrollTop + (y - clientY) / zoom;
    };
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
  window.addEventListener('pointerdown', onDown, options);
  window.addEventListener('pointermove', onMove, options);
  window.addEventListener('pointerup', onEnd, options);
  window.addEventListener('pointercancel', onEnd, options);
  // Where a touch ends, a mouse goes down: that would give a field the focus.
  window.addEventListener('mousedown', onPress, options);
  window.addEventListener('click', onPress, options);
}
