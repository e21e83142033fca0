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

  async read(key: string): Promise<string | undefined> {
    const sealed = await this.#run('readonly', (store) => store.get(key));
    if (!isSealed(sealed)) return undefined;
    const text = await crypto.subtle.decrypt(
      { name: 'AES-GCM', iv: sealed.nonce },
      await this.#secretKey(),
      sealed.text,
    );
    return new TextDecoder().decode(text);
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

  #secretKey(): Promise<CryptoKey> {
    this.#key ??= this.#loadOrMakeKey();
    return this.#key;
  }

  async #loadOrMakeKey(): Promise<CryptoKey> {
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    // Whoever comes first decides, also among several pages.
    await this.#run('readwrite', (store) => store.add(made, keyName)).catch(() => undefined);
    const key = await this.#run('readonly', (store) => store.get(keyName));
    return key instanceof CryptoKey ? key : made;
  }

  async #run(
    mode: IDBTransactionMode,
    operation: (store: IDBObjectStore) => IDBRequest,
  ): Promise<unknown> {
    this.#database ??= open();
    const database = await this.#database;
    return settled(operation(database.transaction(storeName, mode).objectStore(storeName)));
  }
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
