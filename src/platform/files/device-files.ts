/**
 * The application's own files, in the origin-private file system; workers see the same ones. A path
 * is names joined by "/". The browser refuses "." and ".." as names, so none leads outside.
 */

/** What lies here can be made anew. */
export const cacheDirectory = 'cache';

declare global {
  interface FileSystemFileHandle {
    /** Replaces a file of that name. */
    move(name: string): Promise<void>;
  }
}

/** A handle stands for a path: it outlives the removal and the return of its directory. */
const directories = new Map<string, FileSystemDirectoryHandle>();
let lastStamp = 0;

function split(path: string): [directory: string, name: string] {
  const cut = path.lastIndexOf('/');
  return [path.slice(0, Math.max(cut, 0)), path.slice(cut + 1)];
}

function nothingIfMissing(error: unknown): undefined {
  if (error instanceof DOMException && error.name === 'NotFoundError') return undefined;
  throw error;
}

async function directoryHandle(path: string, create = false): Promise<FileSystemDirectoryHandle> {
  let handle = directories.get(path);
  if (handle && (!create || path === '')) return handle;
  const [parent, name] = split(path);
  handle = await (path === ''
    ? navigator.storage.getDirectory()
    : (await directoryHandle(parent, create)).getDirectoryHandle(name, { create }));
  directories.set(path, handle);
  return handle;
}

/** With `create`, the file and its directories are made where they are missing. */
async function fileHandle(path: string, create = false): Promise<FileSystemFileHandle> {
  const [parent, name] = split(path);
  try {
    return await (await directoryHandle(parent)).getFileHandle(name, { create });
  } catch (error) {
    if (!create) throw error;
    return (await directoryHandle(parent, true)).getFileHandle(name, { create });
  }
}

/** The file as it is now: reading it fails once it has been changed. */
function open(path: string): Promise<File | undefined> {
  return fileHandle(path)
    .then((handle) => handle.getFile())
    .catch(nothingIfMissing);
}

/** A file, or a directory with all in it. What is not there is no failure. */
async function remove(path: string): Promise<void> {
  const [parent, name] = split(path);
  await directoryHandle(parent)
    .then((directory) => directory.removeEntry(name, { recursive: true }))
    .catch(nothingIfMissing);
}

/** The name never shows a part of the content. */
async function write(path: string, content: Blob | BufferSource | string): Promise<void> {
  lastStamp = Math.max(lastStamp + 1, Date.now() * 1000);
  const temporary = `${path}.${lastStamp}.tmp`;
  try {
    const handle = await fileHandle(temporary, true);
    const stream = await handle.createWritable();
    await stream.write(content);
    await stream.close();
    await handle.move(split(path)[1]);
  } catch (error) {
    await remove(temporary).catch(() => {});
    throw error;
  }
}

/** The names of the files directly in a directory, sorted; none when it is not there. */
async function list(path: string): Promise<string[]> {
  const names: string[] = [];
  try {
    for await (const { kind, name } of (await directoryHandle(path)).values()) {
      if (kind === 'file') names.push(name);
    }
  } catch (error) {
    nothingIfMissing(error);
  }
  return names.sort();
}

export const deviceFiles = {
  directoryHandle,
  fileHandle,
  open,
  exists: async (path: string) => Boolean(await fileHandle(path).catch(nothingIfMissing)),
  write,
  remove,
  list,
  /** Of a write that is under way, or whose process was killed. The browser adds one of its own. */
  isTemporary: (name: string) => /\.tmp(\.crswap)?$/.test(name),
};
