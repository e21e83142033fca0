import type { AccountStoreRepository } from '../../auth/account-store-repository.ts';
import type { LogSource } from '../../log/log-source.ts';
import { Loggable } from '../../log/loggable.ts';
import { NonFatalException } from '../../log/non-fatal.ts';
import type { SelectedServerIdCache } from '../../server/selected-server-id-cache.ts';
import { type HttpRequest, type Interceptor, urlOf } from '../dio.ts';

const serverHeader = 'V-Adi-Dazevu';

class ServerLoadCacheNonFatalException extends NonFatalException {}

/** Tells the back end the account's game server; it never holds back or fails a request. */
export class OmpServerHeaderInterceptor extends Loggable implements Interceptor {
  constructor(
    private readonly accountStore: AccountStoreRepository,
    private readonly selectedServer: SelectedServerIdCache,
  ) {
    super();
  }

  protected override get logSource(): LogSource {
    return 'network';
  }

  async onRequest(request: HttpRequest): Promise<void> {
    const { headers } = request;
    const url = urlOf(request);
    const uid = this.accountStore.getAccountUuid();
    headers.delete(serverHeader);
    if (!uid) {
      this.logDebug(`${serverHeader} skipped: account uid is null/empty (${url})`);
      return;
    }
    try {
      const serverId = await this.selectedServer.warmUp(uid);
      if (serverId === undefined) {
        this.logWarning(
          `No selected server for uid=${uid} (account exists but server not selected/persisted); ` +
            `${serverHeader} header skipped (${url})`,
        );
        return;
      }
      headers.set(serverHeader, String(serverId));
      this.logDebug(`${serverHeader} set: serverId=${serverId} uid=${uid} (${url})`);
    } catch (error) {
      const errorType = error instanceof Error ? error.constructor.name : typeof error;
      this.logHandle(
        new ServerLoadCacheNonFatalException({ original: error }),
        `Failed to read selected server for ${serverHeader} header: ` +
          `uid=${uid} errorType=${errorType} (${url})`,
      );
    }
  }
}
