import { openedInTime } from './opened-in-time.ts';

const storeName = 'values';
const keyName = ' key';

interface Sealed {
  nonce: Uint8Array<ArrayBuffer>;
  text: ArrayBuffer;
}

const isSealed = (value: unknown): value is Sealed =>
  typeof value === 'object' && value !== null && 'nonce' in value && 'text' in value;

/**
 * Small texts, encrypted on disk. The key belongs to this installation and can be used but never
 * read, not even by the application itself.
 */
export class SecureStorage {
  #database: Promise<IDBDatabase> | undefined;
  #key: Promise<CryptoKey> | undefined;
  readonly #reported = new Set<string>();

  /** A value that can't be decrypted counts as absent; `onUnreadable` hears of it once. */
  constructor(private readonly onUnreadable?: (error: Error) => void) {}

  /** Begins what the first read would; that one hears of a failure. */
  openAhead(): void {
    this.#open().catch(() => {});
  }

  async read(key: string): Promise<string | undefined> {
    const sealed = await this.#run('readonly', (store) => store.get(key));
    if (!isSealed(sealed)) return undefined;
    const secretKey = await this.#secretKey();
    try {
      const text = await crypto.subtle.decrypt(
        { name: 'AES-GCM', iv: sealed.nonce },
        secretKey,
        sealed.text,
      );
      return new TextDecoder().decode(text);
    } catch (cause) {
      if (!this.#reported.has(key)) {
        this.#reported.add(key);
        this.onUnreadable?.(new Error(`The stored "${key}" can't be decrypted`, { cause }));
      }
      return undefined;
    }
  }

  async write(key: string, value: string): Promise<void> {
    const nonce = crypto.getRandomValues(new Uint8Array(12));
    const text = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv: nonce },
      await this.#secretKey(),
      new TextEncoder().encode(value),
    );
    await this.#run('readwrite', (store) => store.put({ nonce, text } satisfies Sealed, key));
  }

  async delete(key: string): Promise<void> {
    await this.#run('readwrite', (store) => store.delete(key));
  }

  #open(): Promise<IDBDatabase> {
    this.#database ??= openedInTime('secure storage', openOrReplace());
    return this.#database;
  }

  #secretKey(): Promise<CryptoKey> {
    this.#key ??= this.#loadOrMakeKey();
    return this.#key;
  }

  async #loadOrMakeKey(): Promise<CryptoKey> {
    const stored = await this.#run('readonly', (store) => store.get(keyName));
    if (stored instanceof CryptoKey) return stored;
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    // Whoever comes first decides, also among several pages.
    await this.#run('readwrite', (store) => store.add(made, keyName)).catch(() => undefined);
    const key = await this.#run('readonly', (store) => store.get(keyName));
    if (key instanceof CryptoKey) return key;
    // Under a damaged key nothing written from now on would outlive this run.
    await this.#run('readwrite', (store) => store.put(made, keyName)).catch(() => undefined);
    return made;
  }

  async #run(
    mode: IDBTransactionMode,
    operation: (store: IDBObjectStore) => IDBRequest,
  ): Promise<unknown> {
    const database = await this.#open();
    const transaction = database.transaction(storeName, mode);
    const request = operation(transaction.objectStore(storeName));
    // A full disk refuses the commit, after the request has succeeded.
    return new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error ?? new Error('The change was aborted'));
    });
  }
}

/** A database without its store holds nothing, and would fail every start. */
async function openOrReplace(): Promise<IDBDatabase> {
  const database = await open();
  if (database.objectStoreNames.contains(storeName)) return database;
  database.close();
  await settled(indexedDB.deleteDatabase(database.name));
  return open();
}

function open(): Promise<IDBDatabase> {
  const request = indexedDB.open('secure-storage', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(storeName);
  return settled(request);
}

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}
