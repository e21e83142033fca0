/*
 * Resolves relative paths against the real entries on disk, one segment at a time, following each
 * folder that matches. The lookups of a batch share their listings, and one that fails reports it
 * in its own result.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';
import { deviceFiles, segmentsOf } from '#platform/files/device-files.ts';

class AppFilesResolveNonFatalException extends NonFatalException {}

export interface AppFilesLookupResult {
  /** Several, where names differ only in their capitals. */
  files: string[];
  /**
   * When set, files is empty too, so an empty list proves absence only without an error.
   */
  error?: Error;
}

/** Finds files by their relative paths, whatever their capitals. Each folder is listed once. */
export function findBatch(root: string, subPaths: string[]): Promise<AppFilesLookupResult[]> {
  const listings = new Map<string, Promise<FileSystemHandle[]>>();

  async function find(folder: string, [wanted = '', ...rest]: string[]): Promise<string[]> {
    const listing = listings.get(folder) ?? deviceFiles.entries(folder);
    // The promise is stored before it is awaited, so lookups running side by side share it.
    listings.set(folder, listing);
    const isLast = rest.length === 0;
    // The last segment matches only files, the earlier ones only folders.
    const paths = (await listing)
      .filter(({ kind }) => (kind === 'file') === isLast)
      .filter(({ name }) => name.toLowerCase() === wanted.toLowerCase())
      .map(({ name }) => `${folder}/${name}`);
    return isLast ? paths : (await Promise.all(paths.map((path) => find(path, rest)))).flat();
  }

  return Promise.all(
    subPaths.map(async (subPath) => {
      try {
        return { files: await find(root, segmentsOf(subPath)) };
      } catch (original) {
        return { files: [], error: new AppFilesResolveNonFatalException({ subPath, original }) };
      }
    }),
  );
}
