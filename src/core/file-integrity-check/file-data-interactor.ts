/*
 * Asks the repository for the manifests that fit the selected server, building the request afresh
 * on each call so that a change of server takes effect with the next one. A failure of the main
 * manifest reaches the caller, while a failure of the zip manifest is logged and becomes
 * undefined, because the files can also be fetched unzipped.
 */
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { ServerConstants } from '#core/server/server-constants.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { FileDataRepository, ManifestRequest } from './file-data-repository.ts';
import type { Manifest } from './manifest.ts';

class ZipManifestNonFatalException extends NonFatalException {}

/** The manifests of the selected server's map. */
export class FileDataInteractor extends Loggable {
  protected override readonly logSource = 'fileIntegrity';

  constructor(
    private readonly repository: FileDataRepository,
    private readonly servers: ServerSelectRepository,
    private readonly prefs: SharedPrefsService,
    private readonly isDev: boolean,
  ) {
    super();
  }

  /** As the server names it. */
  get selectedGameMap(): string | undefined {
    return this.servers.getSelectedServer()?.gameMap;
  }

  /** The folder whose files are fetched. */
  get gameMap(): string {
    return ServerConstants.resolveGameMap(this.selectedGameMap);
  }

  getMainCheckHashes(): Promise<Manifest> {
    return this.repository.getManifest('main', this.#request);
  }

  /** Nothing when it can't be had. */
  async getZipCheckHashes(): Promise<Manifest | undefined> {
    try {
      // The await keeps a rejection inside the try; a bare return would hand it to the caller past
      // the catch.
      return await this.repository.getManifest('zip', this.#request);
    } catch (original) {
      this.logHandle(
        new ZipManifestNonFatalException({ original }),
        '[FileDataInteractor] Zip manifest unavailable, files will be downloaded unzipped',
      );
      return undefined;
    }
  }

  clearCache(): void {
    this.repository.clearCache();
  }

  get #request(): ManifestRequest {
    // The stored branch is read in development builds alone; elsewhere the request carries no
    // branch and the repository uses the ordinary server.
    const branchId = this.isDev ? this.prefs.get('cache_branch_id', String) : undefined;
    return { gameMap: this.gameMap, branchId };
  }
}
