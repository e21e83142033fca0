import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { cacheDirectory } from '#platform/files/device-files.ts';

export const imagesDirectory = `${cacheDirectory}/images`;
export const schemaMarker = `${imagesDirectory}/.schema`;
/** Originals, byte for byte. Addresses that serve the same content share one file, a blob. */
export const sourceDirectory = `${imagesDirectory}/source`;
/** Derivatives: a copy of a blob for each size bucket. */
export const resourceDirectory = `${imagesDirectory}/resource`;
export const indexDirectory = `${imagesDirectory}/index`;

export const urlHashOf = (url: string) => bytesToHex(sha256(utf8ToBytes(url)));

/** Only a strong ETag says that two answers are the same bytes. */
export function blobFileName(byteSize: number, etag: string | null): string | undefined {
  if (byteSize <= 0 || !etag || /^\s*w\//i.test(etag)) return undefined;
  const escaped = Array.from(utf8ToBytes(etag.replaceAll('"', '').trim()), (byte) => {
    const character = String.fromCharCode(byte);
    if (/[\w.]/.test(character)) return character;
    return `-${byte.toString(16).toUpperCase().padStart(2, '0')}`;
  }).join('');
  return /^[._-]*$/.test(escaped) ? undefined : `${escaped.slice(0, 96)}_${byteSize}`;
}

/** A derivative's file is named after its blob, its entry in the index after its address. */
export const resourceName = (owner: string, bucket: number) => `${owner}_${bucket}`;

export const isResourceName = (name: string) => /^.+_(0|-?[1-9]\d*)$/.test(name);
