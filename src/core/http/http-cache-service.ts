import { Loggable } from '#core/log/loggable.ts';
import { openedInTime } from '#platform/storage/opened-in-time.ts';

const cacheName = 'http-cache';
const staleAfterMs = 7 * 24 * 3600 * 1000;
const storedAtHeader = 'x-stored-at';

/** The stored answers of the back end, on the device's disk. */
export class HttpCacheStore {
  /** Rises when the store is emptied: an answer that was asked for before then is not stored. */
  age = 0;

  constructor(private readonly cache: Cache) {}

  /** What can't be read is not there. */
  async get(key: string): Promise<Response | undefined> {
    const entry = await this.cache.match(addressOf(key)).catch(() => undefined);
    return entry && !isStale(entry) ? entry : undefined;
  }

  async put(key: string, bytes: Uint8Array<ArrayBuffer>, headers: Headers): Promise<void> {
    const stored = new Headers(headers);
    stored.set(storedAtHeader, String(Date.now()));
    await this.cache.put(addressOf(key), new Response(bytes, { headers: stored }));
  }

  async clear(): Promise<void> {
    this.age++;
    await Promise.all((await this.cache.keys()).map((request) => this.cache.delete(request)));
  }

  async deleteStale(): Promise<void> {
    for (const request of await this.cache.keys()) {
      const entry = await this.cache.match(request);
      if (entry && isStale(entry)) await this.cache.delete(request);
    }
  }
}

const addressOf = (key: string) => `/${cacheName}/${key}`;

const isStale = (entry: Response) =>
  Date.now() - Number(entry.headers.get(storedAtHeader)) > staleAfterMs;

/** The one response cache that the clients share. */
export class HttpCacheService extends Loggable {
  #store: Promise<HttpCacheStore | undefined> | undefined;

  /** Nothing when no store can be made; a client then works without one. */
  buildHttpCache(): Promise<HttpCacheStore | undefined> {
    this.#store ??= this.#open();
    return this.#store;
  }

  /** Another account, and another game server, must not be shown the former one's answers. */
  async clear(): Promise<void> {
    await (await this.buildHttpCache())?.clear();
  }

  async #open(): Promise<HttpCacheStore | undefined> {
    try {
      const store = new HttpCacheStore(await openedInTime('HTTP cache', caches.open(cacheName)));
      // It reads every entry: the start doesn't wait for that, since `get` gives nothing stale.
      store.deleteStale().catch((error) => this.logDebug('Failed to clean HTTP cache', error));
      return store;
    } catch (error) {
      this.logDebug('Failed to create HTTP cache', error);
      return undefined;
    }
  }
}
