const listeners = new Map<Element, Set<(isNear: boolean) => void>>();
const observers = new WeakMap<Element | Document, IntersectionObserver>();

/** Out here, or the observer would keep the first element that it was given, and all of its page. */
function tell(entries: IntersectionObserverEntry[]): void {
  for (const { target, isIntersecting } of entries) {
    for (const listener of listeners.get(target) ?? []) listener(isIntersecting);
  }
}

/** One for each list: a mask or a clip hides what lies beyond the edge from every other observer. */
function observerIn(root: Element | Document): IntersectionObserver {
  const observer =
    observers.get(root) ?? new IntersectionObserver(tell, { root, rootMargin: '50%' });
  observers.set(root, observer);
  return observer;
}

function listAround({ parentElement: parent }: Element): Element | Document {
  if (!parent) return document;
  return /auto|scroll/.test(getComputedStyle(parent).overflow) ? parent : listAround(parent);
}

/**
 * Tells at once if an element is on the screen, then whenever it comes near or goes far away: half
 * of its list's size, or of the screen's, from the edge.
 */
export function watchNearness(element: Element, listener: (isNear: boolean) => void): () => void {
  const { top, right, bottom, left } = element.getBoundingClientRect();
  if (bottom >= 0 && right >= 0 && top <= innerHeight && left <= innerWidth) listener(true);

  const observer = observerIn(listAround(element));
  const own = listeners.get(element) ?? new Set();
  listeners.set(element, own.add(listener));
  // Anew, or the observer would not speak about an element that it knows.
  observer.unobserve(element);
  observer.observe(element);
  return () => {
    own.delete(listener);
    if (own.size > 0) return;
    listeners.delete(element);
    observer.unobserve(element);
  };
}
