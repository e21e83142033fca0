/** A native library on its way to the thread that uses it. */
export interface NativeLibraryHandle {
  url: string;
  process: MessagePort;
}

/** What the client's library exports. */
interface ClientLibrary {
  attach(process: MessagePort): void;
  /** Takes the port to which the client posts its calls; any result but 0 is a refusal. */
  InitializeApiDLAndPort(port: MessagePort): number;
  /** Takes a call as UTF-8 text that ends with a zero. */
  RunClientMethod(text: Uint8Array): void;
}

export const defaultLibraryPath = 'libvelno.so';

/** Asks the device for a library; the thread that uses it loads it with `loadLibrary`. */
export function openLibrary(path: string): NativeLibraryHandle {
  const host = window.platformHost;
  if (!host) throw new Error(`There is no native library ${path} on this device`);
  return host.openLibrary(path);
}

/** Runs in a worker. Fails when the library lacks a symbol that the caller needs. */
export async function loadLibrary<S extends keyof ClientLibrary>(
  { url, process }: NativeLibraryHandle,
  symbol: S,
): Promise<ClientLibrary[S]> {
  const library: Partial<ClientLibrary> = await import(/* @vite-ignore */ url);
  const found = library[symbol];
  if (!found) throw new Error(`The native library has no symbol ${symbol}`);
  library.attach?.(process);
  return found;
}
