/**
 * The game client's library as a page's worker opens it. It runs in the worker, the client itself
 * in the page; the process port joins the two.
 */
let process: MessagePort | undefined;

/** Stops at the first zero like any reader of C text, and refuses a text that has none. */
const decoder = new TextDecoder('utf-8', { fatal: true, ignoreBOM: true });

export function attach(port: MessagePort): void {
  process = port;
}

export function RunClientMethod(text: Uint8Array): void {
  const end = text.indexOf(0);
  if (end < 0) throw new Error('RunClientMethod: the text does not end with a zero');
  tellClient(decoder.decode(text.subarray(0, end)));
}

/** Gives 0 once the port is the client's, any other number when the client refused it. */
export function InitializeApiDLAndPort(port: MessagePort): number {
  const result = Number(new URL(import.meta.url).searchParams.get('result'));
  if (result === 0) tellClient(port, [port]);
  return result;
}

function tellClient(message: string | MessagePort, transfer: Transferable[] = []): void {
  if (!process) throw new Error('The library is not attached to a process');
  process.postMessage(message, transfer);
}
