/** How a page can tell the states apart: a paused one looks to it like a hidden one. */
const looks = {
  resumed: { visible: true, focused: true },
  inactive: { visible: true, focused: false },
  hidden: { visible: false, focused: false },
  paused: { visible: false, focused: false },
  detached: { visible: false, focused: false },
};

export type Lifecycle = keyof typeof looks;

/**
 * Until the first change the document keeps the browser's own answers.
 */
let current: Lifecycle = 'resumed';

export function setLifecycle(next: Lifecycle): void {
  const before = looks[current];
  const now = looks[next];
  // Own properties hide the browser's getters, and being configurable lets the next call replace
  // them. They change before the events, so that listeners read the new state.
  Object.defineProperties(document, {
    hidden: { configurable: true, value: !now.visible },
    visibilityState: { configurable: true, value: now.visible ? 'visible' : 'hidden' },
    hasFocus: { configurable: true, value: () => now.focused },
  });
  current = next;
  // Focus goes before visibility and returns after it. From hidden to paused neither differs, so
  // no event is sent.
  if (before.focused && !now.focused) window.dispatchEvent(new FocusEvent('blur'));
  if (before.visible !== now.visible) {
    document.dispatchEvent(new Event('visibilitychange', { bubbles: true }));
  }
  if (!before.focused && now.focused) window.dispatchEvent(new FocusEvent('focus'));
  if (next === 'detached') window.dispatchEvent(new PageTransitionEvent('pagehide'));
}
