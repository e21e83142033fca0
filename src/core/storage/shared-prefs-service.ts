import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';

/** Something stored can't be read, and counts as absent. */
export class StorageNonFatalException extends NonFatalException {}

export type PrefValue = number | string | boolean | readonly string[];

/** Names the type of a stored value: `get(key, String)`. */
type PrefType = typeof String | typeof Number | typeof Boolean | typeof Array;
type ValueOf<T extends PrefType> = T extends typeof String
  ? string
  : T extends typeof Number
    ? number
    : T extends typeof Boolean
      ? boolean
      : readonly string[];

const prefix = 'prefs.';

const isPrefValue = (value: unknown): value is PrefValue =>
  typeof value === 'string' ||
  typeof value === 'boolean' ||
  Number.isSafeInteger(value) ||
  (Array.isArray(value) && value.every((item) => typeof item === 'string'));

/**
 * The small settings and flags of every feature. Reads come from a copy in memory, so a `get` right
 * after a `save` sees the new value.
 */
export class SharedPrefsService extends Loggable {
  readonly #values = new Map<string, PrefValue>();
  readonly #reported = new Set<string>();

  constructor(private readonly storage: Storage) {
    super();
    for (const [name, text] of Object.entries(storage)) {
      if (!name.startsWith(prefix)) continue;
      const value = readValue(text);
      if (value !== undefined) this.#values.set(name.slice(prefix.length), value);
    }
  }

  /** A value of another type counts as absent, and is reported once. */
  get<T extends PrefType>(key: string, type: T): ValueOf<T> | undefined;
  get<T extends PrefType>(key: string, type: T, defaultValue: ValueOf<T>): ValueOf<T>;
  get(key: string, type: PrefType, defaultValue?: PrefValue): PrefValue | undefined {
    const value = this.#values.get(key);
    if (value === undefined) return defaultValue;
    if (Object(value) instanceof type) return value;
    if (!this.#reported.has(key)) {
      this.#reported.add(key);
      this.logHandle(new StorageNonFatalException(`The preference "${key}" is no ${type.name}`));
    }
    return defaultValue;
  }

  async save(key: string, value: PrefValue): Promise<void> {
    if (!isPrefValue(value)) throw new TypeError('Invalid type in SharedPrefsService.save');
    this.#values.set(key, value);
    this.storage.setItem(prefix + key, JSON.stringify(value));
  }

  async remove(key: string): Promise<void> {
    this.#values.delete(key);
    this.storage.removeItem(prefix + key);
  }
}

function readValue(text: unknown): PrefValue | undefined {
  try {
    const value: unknown = JSON.parse(String(text));
    return isPrefValue(value) ? value : undefined;
  } catch {
    return undefined;
  }
}
