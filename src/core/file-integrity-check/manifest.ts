/*
 * Turns the JSON of a manifest into a map from path to file details. Each path and each address is
 * checked on the way, so a map that comes out holds only entries that passed.
 */
import { isDownloadUrl } from '#core/files/download-url.ts';
import type { JsonObject } from '#core/json/json-object.ts';
import { segmentsOf } from '#platform/files/device-files.ts';

export interface FileInfo {
  hash: string;
  size: number;
  url: string;
  /** The client may have it verified while the game runs. */
  isImportant: boolean;
}

/** By relative paths, as the server writes them. */
export type Manifest = ReadonlyMap<string, FileInfo>;

/** One bad entry fails the whole. */
export function manifestFromJson(json: JsonObject): Manifest {
  return new Map(
    Object.entries(json).map(([path, entry]) => {
      // Called for its check alone: the segments are dropped, and a path it refuses throws here.
      segmentsOf(path);
      return [path, fileInfoFromJson(entry)];
    }),
  );
}

function fileInfoFromJson(entry: unknown): FileInfo {
  // Anything but an array leaves all four undefined and is refused below. A missing or null flag
  // counts as false.
  const [hash, size, url, flag]: unknown[] = Array.isArray(entry) ? entry : [];
  const isImportant = flag ?? false;
  if (
    typeof hash !== 'string' ||
    typeof size !== 'number' ||
    !Number.isInteger(size) ||
    typeof url !== 'string' ||
    typeof isImportant !== 'boolean'
  ) {
    throw new SyntaxError(
      `Invalid manifest entry: expected [hash, size, url, isImportant?]\n${JSON.stringify(entry)}`,
    );
  }
  if (!isDownloadUrl(url)) {
    throw new SyntaxError('Invalid manifest entry: expected an https address without a login');
  }
  return { hash, size, url, isImportant };
}
