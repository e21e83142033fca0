/*
 * Turns a body into bytes and writes it to the response, if asked over a slow line or one that
 * breaks. Type, range and length are settled before the first write, since headers can't change
 * after it.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';
import { selectRange } from './range.ts';

/** A bad connection. */
export interface Line {
  cutAfterBytes?: number;
  bytesPerSecond?: number;
}

export function bytesOf(body: unknown): Uint8Array {
  if (body instanceof Uint8Array) return body;
  // `JSON.stringify(undefined)` gives `undefined`, so a missing body becomes no bytes.
  return Buffer.from(typeof body === 'string' ? body : (JSON.stringify(body) ?? ''));
}

export async function send(
  body: unknown,
  request: IncomingMessage,
  response: ServerResponse,
  { cutAfterBytes, bytesPerSecond }: Line = {},
): Promise<void> {
  let bytes = bytesOf(body);
  if (body !== undefined && !response.hasHeader('content-type')) {
    response.setHeader('content-type', typeOf(body));
  }
  if (body instanceof Uint8Array && response.statusCode === 200) {
    // May turn the 200 into 206 or 416, and sets the length of the part.
    const { start, end } = selectRange(bytes.length, request, response);
    bytes = bytes.subarray(start, end);
  } else if (body !== undefined && !response.hasHeader('content-length')) {
    response.setHeader('content-length', bytes.length);
  }

  // The announced length stays that of the uncut bytes, which lets the receiver notice the loss.
  const sent = bytes.subarray(0, cutAfterBytes);
  // About twenty pieces a second: at 1000 bytes per second, 50 bytes after each pause of 50 ms.
  const step = bytesPerSecond ? Math.ceil(bytesPerSecond / 20) : sent.length;
  for (let at = 0; at < sent.length && !response.destroyed; at += step) {
    const piece = sent.subarray(at, at + step);
    if (bytesPerSecond) await pause((piece.length / bytesPerSecond) * 1000);
    response.write(piece);
  }
  if (sent.length === bytes.length) {
    response.end();
    return;
  }
  // With a cut after 0 bytes nothing has been written yet, so the headers need this push.
  response.flushHeaders();
  // A browser throws away what the page has not yet read when the connection breaks.
  await pause(100);
  request.socket.destroySoon();
}

function typeOf(body: unknown): string {
  if (body instanceof Uint8Array) return 'application/octet-stream';
  return typeof body === 'string' ? 'text/plain; charset=utf-8' : 'application/json';
}
