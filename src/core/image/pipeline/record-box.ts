import * as v from 'valibot';
import { deviceFiles } from '#platform/files/device-files.ts';

export interface RecordType<T> {
  typeId: number;
  /** A field's place in it is its number on the disk: new ones go to the end. */
  schema: v.GenericSchema<unknown, T> & { entries: object };
  keyOf(record: T): string;
}

/**
 * Records by key, all in memory, and in a file of one line each: the type, the number of fields,
 * then each field's number and value. A change shows at once and completes when it is on the disk.
 */
export class RecordBox<T extends object> {
  readonly #records = new Map<string, T>();
  readonly #lines = new Map<string, string>();
  readonly #fields: string[];
  #writing: Promise<unknown> = Promise.resolve();
  #nextWrite: Promise<void> | undefined;

  private constructor(
    private readonly path: string,
    private readonly type: RecordType<T>,
  ) {
    this.#fields = Object.keys(type.schema.entries);
  }

  /** Fails when a record can't be read. */
  static async open<T extends object>(path: string, type: RecordType<T>): Promise<RecordBox<T>> {
    const box = new RecordBox(path, type);
    const text = await (await deviceFiles.open(path))?.text();
    for (const line of text ? text.split('\n') : []) box.#keep(box.#decode(line), line);
    return box;
  }

  /** The changes so far have been written, or have failed. */
  get settled(): Promise<unknown> {
    return this.#writing;
  }

  get(key: string): T | undefined {
    return this.#records.get(key);
  }

  all(): T[] {
    return [...this.#records.values()];
  }

  put(records: readonly T[]): Promise<void> {
    for (const record of records) this.#keep(record, this.#encode(record));
    return this.#save(records);
  }

  delete(records: readonly T[]): Promise<void> {
    for (const key of records.map(this.type.keyOf)) {
      this.#records.delete(key);
      this.#lines.delete(key);
    }
    return this.#save(records);
  }

  #keep(record: T, line: string): void {
    const key = this.type.keyOf(record);
    this.#records.set(key, record);
    this.#lines.set(key, line);
  }

  /** Changes that come during a write share the next one. */
  async #save(changed: readonly T[]): Promise<void> {
    if (changed.length === 0) return;
    this.#nextWrite ??= this.#writing.then(() => {
      this.#nextWrite = undefined;
      return deviceFiles.write(this.path, [...this.#lines.values()].join('\n'));
    });
    this.#writing = this.#nextWrite.catch(() => {});
    await this.#nextWrite;
  }

  #encode(record: T): string {
    const pairs = this.#fields.flatMap((field, number) => [number, Reflect.get(record, field)]);
    return JSON.stringify([this.type.typeId, this.#fields.length, ...pairs]);
  }

  #decode(line: string): T {
    const row: unknown = JSON.parse(line);
    if (!Array.isArray(row) || row[0] !== this.type.typeId) throw new Error('A foreign record');
    const record: Record<string, unknown> = {};
    for (let at = 2; at < row.length; at += 2) record[this.#fields[row[at]] ?? ''] = row[at + 1];
    return v.parse(this.type.schema, record);
  }
}
