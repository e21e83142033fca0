/** How far from the screen, or from a list's edge, something counts as about to be seen. */
const margin = '50%';

const listeners = new Map<Element, Set<(isNear: boolean) => void>>();
let observer: IntersectionObserver | undefined;

/** Out here, or the observer would keep the first element that it was given, and all of its page. */
function tell(entries: IntersectionObserverEntry[]): void {
  for (const { target, isIntersecting } of entries) {
    for (const listener of listeners.get(target) ?? []) listener(isIntersecting);
  }
}

/** Tells at once if an element is on the screen, then whenever it comes near or goes far away. */
export function watchNearness(element: Element, listener: (isNear: boolean) => void): () => void {
  const { top, right, bottom, left } = element.getBoundingClientRect();
  if (bottom >= 0 && right >= 0 && top <= innerHeight && left <= innerWidth) listener(true);

  observer ??= new IntersectionObserver(tell, {
    root: document,
    rootMargin: margin,
    scrollMargin: margin,
  });
  const own = listeners.get(element) ?? new Set();
  listeners.set(element, own.add(listener));
  // Anew, or the observer would not speak about an element that it knows.
  observer.unobserve(element);
  observer.observe(element);
  return () => {
    own.delete(listener);
    if (own.size > 0) return;
    listeners.delete(element);
    observer?.unobserve(element);
  };
}
