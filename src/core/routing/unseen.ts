/** Nobody answers sooner what has come unasked. */
const reactionMs = 250;

const seenFrom = new WeakMap<EventTarget, number>();

/**
 * Tells that something has just come, as a `ref` does too: a finger that comes down on it presses
 * nothing for this long, because it was on its way before the player could see what is there.
 */
export function noteArrival(element: Element | null, entranceMs = reactionMs): void {
  if (element) seenFrom.set(element, performance.now() + Math.min(entranceMs, reactionMs));
}

export const isUnseen = (path: readonly EventTarget[], at: number) =>
  path.some((it) => at < (seenFrom.get(it) ?? 0));
