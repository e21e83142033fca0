import { createHash } from 'node:crypto';

const spread = 1 << 16;
let pool = new Uint8Array();

/** The same bytes for the same name. All are views of one pool, so a large game takes little memory. */
export function noise(name: string, size: number): Uint8Array {
  if (pool.length < size + spread) {
    const outputLength = 2 * (size + spread);
    // Half of each byte, so that packing is worth it.
    pool = Uint8Array.from(createHash('shake128', { outputLength }).digest()).map(
      (byte) => byte & 15,
    );
  }
  const start = createHash('sha1').update(name).digest().readUInt16BE();
  return pool.subarray(start, start + size);
}
