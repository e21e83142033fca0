const files = new Map<string, HTMLImageElement>();

/**
 * Keeps the file of one of the application's own pictures, not its pixels: the next viewer then
 * shares what the browser still has of them. Of a file that is loaded anew it would decode a second
 * copy beside the first, which leaves the memory only after a while.
 */
export function keepFile(url: string): void {
  // Not the same element for ever: what came before the page had loaded is not shared later.
  files.set(url, Object.assign(new Image(), { src: url }));
}
