/**
 * What the application is embedded in: on a phone the native host of the web view, on a desk the
 * stand-in that the page was served with. It answers the platform channels and loads native
 * libraries; everything that a browser has itself does not go through here.
 */
export interface PlatformHost {
  /**
   * Calls a method of a channel. Rejects with `{ code, message?, details? }` when the method
   * fails, and with the code "missing_plugin" when nobody answers that channel or method.
   */
  invoke(channel: string, method: string, args: unknown): Promise<unknown>;

  /** Follows an event channel; returns what ends it. */
  listen(
    channel: string,
    args: unknown,
    onEvent: (event: unknown) => void,
    onError: (error: unknown) => void,
  ): () => void;

  /**
   * Opens a native library: a module to import in a worker, and the port to the process that the
   * module's `attach` wants.
   */
  openLibrary(path: string): { url: string; process: MessagePort };
}

declare global {
  interface Window {
    platformHost?: PlatformHost;
  }
}
