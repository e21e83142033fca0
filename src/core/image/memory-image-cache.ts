import type { DecodedImage } from './decoded-image.ts';

export type ImageMemoryStatus = 'pending' | 'warm' | 'absent';

/** One viewer's claim on a picture: it loads, and stays in memory, until the claim is released. */
export interface ImageHold {
  /** What to show, if the picture was in memory already. */
  readonly url: string | undefined;
  readonly loaded: Promise<string>;
  release(): void;
}

interface Entry {
  readonly path: string;
  readonly loading: AbortController;
  readonly loaded: Promise<string>;
  image?: DecodedImage;
  viewers: number;
}

const keyOf = (path: string, bucket: number | undefined) => `${bucket ?? ''} ${path}`;

/** Decoded pictures by address and bucket. Of those nobody shows, the longest unused go first. */
export class MemoryImageCache {
  /** In the order of their last use. */
  readonly #entries = new Map<string, Entry>();
  #byteSize = 0;

  constructor(private readonly budget: { entries: number; bytes: number }) {}

  get byteSize(): number {
    return this.#byteSize;
  }

  status(path: string, bucket?: number): ImageMemoryStatus {
    const entry = this.#entries.get(keyOf(path, bucket));
    return entry ? (entry.image ? 'warm' : 'pending') : 'absent';
  }

  /** What shows a picture that is in memory. It lasts only if a hold follows. */
  urlOf(path: string, bucket?: number): string | undefined {
    return this.#entries.get(keyOf(path, bucket))?.image?.url;
  }

  /** All viewers of a picture share one load, which ends when the last of them leaves. */
  hold(
    path: string,
    bucket: number | undefined,
    load: (signal: AbortSignal) => Promise<DecodedImage>,
  ): ImageHold {
    const key = keyOf(path, bucket);
    const entry = this.#entries.get(key) ?? this.#start(key, path, load);
    this.#use(key, entry);
    entry.viewers++;
    let isHeld = true;
    const release = () => {
      if (!isHeld) return;
      isHeld = false;
      if (--entry.viewers > 0) return;
      if (entry.image && this.#entries.get(key) === entry) this.#use(key, entry);
      else this.#drop(key, entry);
      this.#trim();
    };
    return { url: entry.image?.url, loaded: entry.loaded, release };
  }

  /** Forgets an address at every bucket. Who shows it goes on showing the old picture. */
  evict(path: string): void {
    for (const [key, entry] of this.#entries) if (entry.path === path) this.#drop(key, entry);
  }

  #start(key: string, path: string, load: (signal: AbortSignal) => Promise<DecodedImage>): Entry {
    const loading = new AbortController();
    const loaded = load(loading.signal).then((image) => {
      if (loading.signal.aborted) {
        image.release();
        throw loading.signal.reason;
      }
      entry.image = image;
      if (this.#entries.get(key) === entry) this.#byteSize += image.byteSize;
      this.#trim();
      return image.url;
    });
    const entry: Entry = { path, loading, loaded, viewers: 0 };
    // A failure is not remembered: the next viewer tries again.
    loaded.catch(() => this.#drop(key, entry));
    return entry;
  }

  #use(key: string, entry: Entry): void {
    this.#entries.delete(key);
    this.#entries.set(key, entry);
  }

  #drop(key: string, entry: Entry): void {
    if (this.#entries.get(key) === entry) {
      this.#entries.delete(key);
      this.#byteSize -= entry.image?.byteSize ?? 0;
    }
    if (entry.viewers > 0) return;
    entry.loading.abort();
    entry.image?.release();
  }

  #trim(): void {
    for (const [key, entry] of this.#entries) {
      if (this.#entries.size <= this.budget.entries && this.#byteSize <= this.budget.bytes) return;
      if (entry.viewers === 0) this.#drop(key, entry);
    }
  }
}
