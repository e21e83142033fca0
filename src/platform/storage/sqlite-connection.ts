export type SqlValue = string | number | null;

export type SqliteRequest =
  | { kind: 'open'; file: string | undefined }
  | { kind: 'recreate' }
  | { kind: 'statement'; sql: string; values: readonly SqlValue[] };

export interface StatementResult {
  rows: unknown[];
  changes: number;
}

export type SqliteAnswer = { result: unknown } | { message: string; resultCode: number };

const [corrupt, notADatabase] = [11, 26];

export class SqliteException extends Error {
  override readonly name = 'SqliteException';

  constructor(
    message: string,
    private readonly resultCode = 0,
  ) {
    super(message);
  }

  /** Damage shows at any statement that touches it, not when the file is opened. */
  get isDamage(): boolean {
    return [corrupt, notADatabase].includes(this.resultCode & 0xff);
  }
}

/** One SQLite file, worked on in a thread of its own. Requests are answered in order. */
export class SqliteConnection {
  readonly #worker = new Worker(new URL('./sqlite.worker.ts', import.meta.url), { type: 'module' });
  readonly #waiting: PromiseWithResolvers<unknown>[] = [];
  #failure: SqliteException | undefined;

  constructor() {
    this.#worker.onmessage = ({ data }: MessageEvent<SqliteAnswer>) => {
      const waiting = this.#waiting.shift();
      if ('result' in data) waiting?.resolve(data.result);
      else waiting?.reject(new SqliteException(data.message, data.resultCode));
    };
    this.#worker.onerror = (event) => {
      event.preventDefault();
      this.#failure = new SqliteException(`SQLite does not run: ${event.message}`);
      for (const { reject } of this.#waiting.splice(0)) reject(this.#failure);
    };
  }

  /**
   * Gives why the file can't be had (another page holds it, the disk is refused), if so. The
   * database then lives in memory, as it does without a file's name.
   */
  open(file: string | undefined): Promise<string | undefined> {
    return this.#ask({ kind: 'open', file });
  }

  /** Deletes the file and opens an empty one. */
  recreate(): Promise<void> {
    return this.#ask({ kind: 'recreate' });
  }

  run(sql: string, values: readonly SqlValue[] = []): Promise<StatementResult> {
    return this.#ask({ kind: 'statement', sql, values });
  }

  close(): void {
    this.#worker.terminate();
  }

  #ask<T>(request: SqliteRequest): Promise<T> {
    if (this.#failure) return Promise.reject(this.#failure);
    const waiting = Promise.withResolvers<unknown>();
    this.#waiting.push(waiting);
    this.#worker.postMessage(request);
    // The worker is our own, and answers each kind of request with its kind of result.
    return waiting.promise as Promise<T>;
  }
}
