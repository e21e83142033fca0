/*
 * Compares files on the device with an expected size and hash, and answers a batch with one
 * boolean per request, in the order of the requests. Opening the files overlaps, while reading and
 * hashing one file runs in a single stretch. Hashers are made on first use and kept for later
 * batches.
 */
import { createCRC32, createSHA256, createXXHash32, type IHasher } from 'hash-wasm';
import { deviceFiles, type SyncFile } from '../../src/platform/files/device-files.ts';
import { serveOperations } from '../../src/platform/files/file-worker.ts';
import type { FileVerifyRequest } from './file-tools-native.ts';

const creators = { CRC32: createCRC32, XXHASH32: createXXHash32, SHA256: createSHA256 };
const hashers: Partial<Record<keyof typeof creators, Promise<IHasher>>> = {};
const buffer = new Uint8Array(1 << 19);

/** Never waits, so all files share the buffer and the hasher. */
function digestOf(file: SyncFile, size: number, hasher: IHasher): string {
  hasher.init();
  for (let at = 0; at < size; ) {
    const count = file.read(buffer, { at });
    if (count === 0) break;
    hasher.update(buffer.subarray(0, count));
    at += count;
  }
  return hasher.digest();
}

async function isValid({ path, algorithm, expectedHash, expectedSize }: FileVerifyRequest) {
  // The promise is stored, not the hasher, so files that start together share one creation.
  hashers[algorithm] ??= creators[algorithm]();
  const hasher = await hashers[algorithm];
  let file: SyncFile | undefined;
  try {
    file = await (await deviceFiles.fileHandle(path)).createSyncAccessHandle({ mode: 'read-only' });
    // A wrong size settles the answer before a byte is read. The padding serves the 32-bit hashes:
    // an expected "1A2B3C" is compared as "001a2b3c".
    return (
      file.getSize() === expectedSize &&
      digestOf(file, expectedSize, hasher) === expectedHash.toLowerCase().padStart(8, '0')
    );
  } catch {
    // One file that is missing or unreadable says nothing about the others.
    return false;
  } finally {
    file?.close();
  }
}

const operations = { verify: (files: FileVerifyRequest[]) => Promise.all(files.map(isValid)) };

export type HashOperations = typeof operations;

serveOperations(operations);
