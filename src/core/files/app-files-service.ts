import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { deviceFiles, externalDirectory, segmentsOf } from '#platform/files/device-files.ts';

class AppFilesListNonFatalException extends NonFatalException {}

/** Paths below the root are compared in this form. */
export const fileKeyOf = (relativePath: string) => relativePath.replaceAll('\\', '/').toLowerCase();

/** The folder below which lies all that the application writes for the game. */
export class AppFilesService extends Loggable {
  readonly root = externalDirectory;

  /** The path of each file by its key. */
  async safeGetAllFiles(): Promise<Map<string, string>> {
    try {
      const paths = await deviceFiles.walk(this.root);
      return new Map(paths.map((path) => [fileKeyOf(this.relativePathOf(path)), path]));
    } catch (original) {
      this.logHandle(
        new AppFilesListNonFatalException({ original }),
        '[AppFilesService] Error getting all files',
      );
      return new Map();
    }
  }

  /** Fails for a path that would lead out of the root. Folders are made by whoever writes. */
  getDestination(subPath: string): string {
    if (!subPath) throw new RangeError('subPath cannot be empty');
    return [this.root, ...segmentsOf(subPath)].join('/');
  }

  relativePathOf(path: string): string {
    return path.slice(this.root.length + 1);
  }

  async safeDelete(path: string): Promise<void> {
    await deviceFiles.remove(path).catch(() => {});
  }
}
