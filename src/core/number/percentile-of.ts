import { sha256 } from '@noble/hashes/sha2.js';

/** From 0 to 99, evenly spread over the texts. */
export function percentileOf(text: string): number {
  const digest = sha256(new TextEncoder().encode(text));
  return new DataView(digest.buffer, digest.byteOffset).getUint32(0) % 100;
}
