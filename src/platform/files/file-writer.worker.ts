/*
 * Runs file writing in a worker, keeping open files in one map by path. `open` must come first,
 * since the other operations throw for a path the map doesn't hold, and `close` ends the sequence,
 * optionally renaming the file.
 */
import { deviceFiles, type SyncFile, writeWhole } from './device-files.ts';
import { serveOperations } from './file-worker.ts';

const files = new Map<string, { handle: FileSystemFileHandle; file: SyncFile }>();

function opened(path: string) {
  const entry = files.get(path);
  if (!entry) throw new Error(`${path} is not open`);
  return entry;
}

const operations = {
  async open(path: string) {
    const handle = await deviceFiles.fileHandle(path, true);
    const file = await handle.createSyncAccessHandle();
    files.set(path, { handle, file });
    return file.getSize();
  },
  write: (path: string, bytes: Uint8Array, at: number) => writeWhole(opened(path).file, bytes, at),
  clear: (path: string) => opened(path).file.truncate(0),
  async close(path: string, newPath?: string) {
    const { handle, file } = opened(path);
    // The access handle locks the file, so it is closed before the move. `move` with only a name
    // renames within the same directory, so `newPath` must lie there.
    files.delete(path);
    file.close();
    if (!newPath) return;
    const move = () => handle.move(deviceFiles.split(newPath)[1]);
    // A file of that name is replaced, a directory is not.
    await move().catch(() => deviceFiles.remove(newPath).then(move));
  },
};

export type FileWriterOperations = typeof operations;

serveOperations(operations);
