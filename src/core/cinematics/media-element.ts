/**
 * Helpers for media elements: they tell play() refusals apart by name, turn an element's error
 * into an Error, and release its source.
 */
export const isRefusal = (error: unknown, name: 'AbortError' | 'NotAllowedError') =>
  error instanceof DOMException && error.name === name;

export const failureOf = ({ error }: HTMLMediaElement) =>
  new Error(error?.message || `Media error ${error?.code}`);

/** Stops it and gives its decoder back. */
export function closeMedia(element: HTMLMediaElement): void {
  element.pause();
  element.removeAttribute('src');
  element.load();
}
