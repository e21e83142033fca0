/**
 * The application's own files, in the origin-private file system; workers see the same ones. A path
 * is names joined by "/". The browser refuses "." and ".." as names, so none leads outside.
 */

/** What lies here can be made anew. */
export const cacheDirectory = 'cache';
/** The game's files, which the client reads too. */
export const externalDirectory = 'external';
/** What the application keeps for itself. */
export const supportDirectory = 'support';

/** An open file in a worker. */
export interface SyncFile {
  read(into: Uint8Array, place: { at: number }): number;
  write(bytes: Uint8Array, place: { at: number }): number;
  getSize(): number;
  truncate(size: number): void;
  close(): void;
}

declare global {
  interface FileSystemFileHandle {
    /** Replaces a file of that name. */
    move(name: string): Promise<void>;
    /** Only in a worker. Whoever may write has the file alone. */
    createSyncAccessHandle(options?: { mode: 'read-only' }): Promise<SyncFile>;
  }
}

/** A handle stands for a path: it outlives the removal and the return of its directory. */
const directories = new Map<string, FileSystemDirectoryHandle>();
let lastStamp = 0;

function split(path: string): [directory: string, name: string] {
  const cut = path.lastIndexOf('/');
  return [path.slice(0, Math.max(cut, 0)), path.slice(cut + 1)];
}

const isNamed = (error: unknown, name: string) =>
  error instanceof DOMException && error.name === name;
export const isDiskFull = (error: unknown) => isNamed(error, 'QuotaExceededError');
/** A file lies where a directory belongs, or the other way round. */
const isOtherKind = (error: unknown) => isNamed(error, 'TypeMismatchError');

function nothingIfMissing(error: unknown): undefined {
  if (isNamed(error, 'NotFoundError') || isOtherKind(error)) return undefined;
  throw error;
}

/** Something of the other kind under the name is damage, and makes way. */
function createAt<T>(path: string, create: () => Promise<T>): Promise<T> {
  return create().catch(async (error: unknown) => {
    if (!isOtherKind(error)) throw error;
    // One at a time, or the second would remove what the first has made.
    return navigator.locks.request(`files/${path}`, () =>
      create().catch(() => remove(path).then(create)),
    );
  });
}

async function directoryHandle(path: string, create = false): Promise<FileSystemDirectoryHandle> {
  let handle = directories.get(path);
  if (handle && (!create || path === '')) return handle;
  const [parent, name] = split(path);
  const get = async () =>
    path === ''
      ? navigator.storage.getDirectory()
      : (await directoryHandle(parent, create)).getDirectoryHandle(name, { create });
  handle = await (create ? createAt(path, get) : get());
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
    const directory = await directoryHandle(parent, true);
    return createAt(path, () => directory.getFileHandle(name, { create }));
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
  const files = (await entries(path)).filter(({ kind }) => kind === 'file');
  return files.map(({ name }) => name).sort();
}

/** What lies directly in a directory; nothing when it is not there. */
async function entries(path: string): Promise<FileSystemHandle[]> {
  const found: FileSystemHandle[] = [];
  try {
    for await (const entry of (await directoryHandle(path)).values()) found.push(entry);
  } catch (error) {
    nothingIfMissing(error);
  }
  return found;
}

/** The paths of all files below a directory, however deep. */
async function walk(path: string): Promise<string[]> {
  const below = (await entries(path)).map(async ({ kind, name }) =>
    kind === 'file' ? [`${path}/${name}`] : walk(`${path}/${name}`),
  );
  return (await Promise.all(below)).flat();
}

/** The names of a path from outside; it fails when they could lead out of the directory it is meant for. */
export function segmentsOf(subPath: string): string[] {
  const names = subPath.split(/[\\/]/).filter(Boolean);
  const isAbsolute = /^([\\/]|[a-z]:)/i.test(subPath);
  if (isAbsolute || names.length === 0 || names.some((name) => name === '.' || name === '..')) {
    throw new RangeError(`Expected a non-empty relative path without traversal: "${subPath}"`);
  }
  return names;
}

/** A disk that fills up may take a part of the bytes without a word. */
export function writeWhole(file: SyncFile, bytes: Uint8Array, at: number): void {
  if (file.write(bytes, { at }) !== bytes.length) {
    throw new DOMException('No space left on device', 'QuotaExceededError');
  }
}

export const deviceFiles = {
  split,
  entries,
  walk,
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
