/*
 * Fetches manifests as text, parses them in a worker and remembers one per kind. The key joins
 * kind, map and branch, so a request for another map misses the stored manifest and replaces it
 * when its own arrives. Calls with the same key during a fetch get the same promise.
 */
import { parseMapInBackground } from '#core/http/background-json-parser.ts';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import type { Manifest } from './manifest.ts';

/** The files as they lie on disk, or the archives in which some of them travel. */
type ManifestKind = 'main' | 'zip';

export interface ManifestRequest {
  gameMap: string;
  /** Development builds can take their files from a cache branch. */
  branchId?: string;
}

const startParser = () =>
  new Worker(new URL('./manifest.worker.ts', import.meta.url), {
    type: 'module',
    name: 'parseManifest',
  });

/** Keeps the last manifest of each kind; callers share a fetch. */
export class FileDataRepository {
  readonly #stored = new Map<ManifestKind, { key: string; manifest: Manifest }>();
  readonly #inFlight = new Map<string, Promise<Manifest>>();

  constructor(
    private readonly dio: Dio,
    private readonly fileUrl: string,
    private readonly branchCacheUrl: string,
    private readonly cacheEnvType: string,
  ) {}

  async getManifest(kind: ManifestKind, request: ManifestRequest): Promise<Manifest> {
    // For the main manifest of velno_novo without a branch this gives ["main","velno_novo",null],
    // as JSON writes an undefined array item as null.
    const key = JSON.stringify([kind, request.gameMap, request.branchId]);
    const stored = this.#stored.get(kind);
    if (stored?.key === key) return stored.manifest;
    const fetched =
      this.#inFlight.get(key) ??
      this.#fetch(kind, request)
        .then((manifest) => {
          this.#stored.set(kind, { key, manifest });
          return manifest;
        })
        .finally(() => this.#inFlight.delete(key));
    // The finally callback runs later than this line even for a quick fetch, so the entry is set
    // before it is removed. Since a failure removes it too, the next call tries again.
    this.#inFlight.set(key, fetched);
    return fetched;
  }

  clearCache(): void {
    this.#stored.clear();
  }

  async #fetch(kind: ManifestKind, request: ManifestRequest): Promise<Manifest> {
    const { data } = await this.dio.request({
      ...this.#sourceOf(kind, request),
      responseType: 'text',
    });
    return parseMapInBackground<Manifest>(String(data), startParser);
  }

  #sourceOf(kind: ManifestKind, { gameMap, branchId }: ManifestRequest): RequestOptions {
    if (branchId) {
      const name = kind === 'zip' ? 'zip_check_hashes.json' : 'check_hashes.json';
      // Each segment is encoded by itself, so a slash inside a branch id becomes %2F and adds no
      // folder level: 'a/b' gives branches/a%2Fb/info/ and so on.
      const path = ['branches', branchId, 'info', gameMap, name].map(encodeURIComponent).join('/');
      return { baseUrl: this.branchCacheUrl, path };
    }
    return {
      baseUrl: this.fileUrl,
      path: 'api/v1/servers/files_hashes',
      query: kind === 'zip' ? { kind } : {},
      headers: { 'X-Game-Map': gameMap, 'X-Client-Env': this.cacheEnvType },
    };
  }
}
