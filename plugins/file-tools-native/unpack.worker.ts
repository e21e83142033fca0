/*
 * Unpacks archives into files on the device, inside a worker. Zip archives are read from the
 * device and unpacked beside themselves, one after the other, while a zstd-compressed tar is
 * decoded straight from the network as it arrives. Both ways turn an entry's name into a path with
 * the same check and stream its content through the same file writer.
 */
import { BlobReader, ZipReader } from '@zip.js/zip.js/lib/zip-core-custom.js';
import { Decompress } from 'fzstd';
import { createTarDecoder } from 'modern-tar';
import { deviceFiles, segmentsOf, writeWhole } from '../../src/platform/files/device-files.ts';
import { serveOperations } from '../../src/platform/files/file-worker.ts';

function placeOf(directory: string, name: string, isPlain: boolean): string {
  if (!isPlain) throw new RangeError(`An archive may hold only files and folders: "${name}"`);
  return [directory, ...segmentsOf(name)].join('/');
}

async function writeFile(
  path: string,
  fill: (sink: WritableStream<Uint8Array>) => Promise<unknown>,
) {
  const file = await (await deviceFiles.fileHandle(path, true)).createSyncAccessHandle();
  let size = 0;
  const write = (bytes: Uint8Array) => {
    // The running size is also the offset, so chunks of 100 and 50 bytes land at 0 and 100.
    writeWhole(file, bytes, size);
    size += bytes.length;
  };
  try {
    // An existing file may be longer than the new content, and its old tail would stay behind.
    file.truncate(0);
    await fill(new WritableStream({ write }));
  } finally {
    file.close();
  }
}

/** A damaged archive gives false. One that reaches outside its folder fails, before anything is written. */
async function unzip(path: string): Promise<boolean> {
  const archive = await deviceFiles.open(path);
  if (!archive) return false;
  const reader = new ZipReader(new BlobReader(archive), {
    useWebWorkers: false,
    checkSignature: true,
    // Names are checked below, where a bad one is told from a damaged archive.
    filenameValidation: 'tolerant',
  });
  const entries = await reader.getEntries().catch(() => undefined);
  if (!entries) return false;
  const [directory] = deviceFiles.split(path);
  // This stands outside the try below, so a refused name rejects the call and isn't mistaken for
  // damage.
  const places = entries.map((entry) => ({
    entry,
    place: placeOf(directory, entry.filename, !entry.symlink),
  }));
  try {
    for (const { entry, place } of places) {
      // Folder entries are skipped, so an empty folder of the archive leaves no trace.
      if (!entry.directory) await writeFile(place, (sink) => entry.getData(sink));
    }
    return true;
  } catch {
    // A failed write ends here too, and files written before it stay.
    return false;
  }
}

function zstdDecoder(): TransformStream<Uint8Array, Uint8Array> {
  const decoder = new Decompress();
  return new TransformStream({
    start(output) {
      // The decoder writes into its buffers again.
      decoder.ondata = (bytes) => output.enqueue(bytes.slice());
    },
    transform: (bytes) => void decoder.push(bytes),
    // The empty last push tells the decoder that the input has ended.
    flush: () => void decoder.push(new Uint8Array(), true),
  });
}

const operations = {
  async unzip(paths: string[]) {
    const results: boolean[] = [];
    for (const path of paths) results.push(await unzip(path));
    return results;
  },

  async untar(url: string, directory: string) {
    const { ok, status, body } = await fetch(url);
    if (!ok || !body) throw new Error(`${url} answered ${status}`);
    const entries = body.pipeThrough(zstdDecoder()).pipeThrough(createTarDecoder({ strict: true }));
    for await (const { header, body } of entries) {
      if (header.type === 'directory') {
        // The tar decoder moves on to the next entry once this body is consumed or cancelled.
        await body.cancel();
        continue;
      }
      const place = placeOf(directory, header.name, header.type === 'file');
      await writeFile(place, (sink) => body.pipeTo(sink));
    }
  },
};

export type UnpackOperations = typeof operations;

serveOperations(operations);
