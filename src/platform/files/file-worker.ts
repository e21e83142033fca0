type Operations = Record<string, (...args: never[]) => unknown>;
type Reply = { id: number; value: unknown } | { id: number; error: unknown };

/** Bytes among the arguments are handed over: the caller has them no longer. */
export type Call<T extends Operations> = <Name extends keyof T>(
  name: Name,
  ...args: Parameters<T[Name]>
) => Promise<Awaited<ReturnType<T[Name]>>>;

const idleLifetimeMs = 5000;

/** A thread for work on files. It starts when it is needed and ends when it has been idle for a while. */
export class FileWorker<T extends Operations> {
  readonly #waiting = new Map<number, PromiseWithResolvers<unknown>>();
  #worker: Worker | undefined;
  #idle: ReturnType<typeof setTimeout> | undefined;
  #users = 0;
  #lastId = 0;

  constructor(private readonly start: () => Worker) {}

  /** The thread, and what it holds open, lasts as long as the work. */
  async use<R>(work: (call: Call<T>) => Promise<R>): Promise<R> {
    clearTimeout(this.#idle);
    this.#users++;
    try {
      // The worker serves these very operations.
      return await work(((name: string, ...args: unknown[]) => this.#call(name, args)) as Call<T>);
    } finally {
      if (--this.#users === 0) this.#idle = setTimeout(() => this.#end(), idleLifetimeMs);
    }
  }

  #call(name: string, args: unknown[]): Promise<unknown> {
    const id = ++this.#lastId;
    const answer = Promise.withResolvers<unknown>();
    const buffers = args.flatMap((it) =>
      it instanceof Uint8Array && it.length === it.buffer.byteLength ? [it.buffer] : [],
    );
    this.#worker ??= this.#open();
    this.#worker.postMessage({ id, name, args }, buffers);
    this.#waiting.set(id, answer);
    return answer.promise;
  }

  #open(): Worker {
    const worker = this.start();
    worker.onmessage = ({ data }: MessageEvent<Reply>) => {
      const answer = this.#waiting.get(data.id);
      this.#waiting.delete(data.id);
      if ('error' in data) answer?.reject(data.error);
      else answer?.resolve(data.value);
    };
    worker.onerror = (event) => {
      event.preventDefault();
      this.#end();
      const error = new Error(event.message ?? 'The worker did not start');
      for (const { reject } of this.#waiting.values()) reject(error);
      this.#waiting.clear();
    };
    return worker;
  }

  #end(): void {
    this.#worker?.terminate();
    this.#worker = undefined;
  }
}

/** The worker's side. */
export function serveOperations(operations: Operations): void {
  self.onmessage = async ({ data }: MessageEvent<{ id: number; name: string; args: never[] }>) => {
    const { id, name, args } = data;
    try {
      self.postMessage({ id, value: await operations[name]?.(...args) });
    } catch (error) {
      self.postMessage({ id, error });
    }
  };
}
