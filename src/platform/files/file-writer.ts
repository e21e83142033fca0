import { type Call, FileWorker } from './file-worker.ts';
import type { FileWriterOperations } from './file-writer.worker.ts';

const worker = new FileWorker<FileWriterOperations>(
  () => new Worker(new URL('./file-writer.worker.ts', import.meta.url), { type: 'module' }),
);

/** A file that grows at its end. What was written stays, also when the process is killed. */
export class FileWriter {
  #isClosed = false;

  private constructor(
    private readonly call: Call<FileWriterOperations>,
    private readonly path: string,
    public size: number,
  ) {}

  /** Opens the file, made if it is missing, for as long as the work lasts. */
  static use<R>(path: string, work: (file: FileWriter) => Promise<R>): Promise<R> {
    return worker.use(async (call) => {
      const file = new FileWriter(call, path, await call('open', path));
      try {
        return await work(file);
      } finally {
        if (!file.#isClosed) await call('close', path);
      }
    });
  }

  /**
   * Reads a piece while the one before it is written, and no further ahead. `accepts` hears how long
   * each makes the file; the first that it refuses is not written and ends the reading.
   */
  async append(
    source: ReadableStream<Uint8Array>,
    accepts: (size: number) => boolean,
  ): Promise<void> {
    let written: Promise<unknown> | undefined;
    let end = this.size;
    try {
      for await (const bytes of source) {
        await written;
        const at = end;
        const size = at + bytes.length;
        if (!accepts(size)) break;
        end = size;
        written = this.call('write', this.path, bytes, at).then(() => {
          this.size = size;
        });
        // Its failure is thrown where it is awaited, which may be much later.
        written.catch(() => {});
      }
    } finally {
      await written;
    }
  }

  async clear(): Promise<void> {
    await this.call('clear', this.path);
    this.size = 0;
  }

  /** Closes the file and puts it in the place of another one of its directory. */
  closeAs(path: string): Promise<void> {
    this.#isClosed = true;
    return this.call('close', this.path, path);
  }
}
