/*
 * Puts the id of the account's selected game server on a request's first pass. The account uid
 * comes from the account store and the id from the selected-server cache. With no account, no
 * selection or a failed read, the request goes out without the header and the reason is logged.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SelectedServerIdCache } from '#core/server/selected-server-id-cache.ts';
import { type HttpRequest, type Interceptor, urlOf } from '../dio.ts';
import { isRepeated } from './retry-interceptor.ts';

const serverHeader = 'V-Adi-Dazevu';

class ServerLoadCacheNonFatalException extends NonFatalException {}

/** Tells the back end the account's game server; it never holds back or fails a request. */
export class OmpServerHeaderInterceptor extends Loggable implements Interceptor {
  protected override readonly logSource = 'network';

  constructor(
    private readonly accountStore: AccountStoreRepository,
    private readonly selectedServer: SelectedServerIdCache,
  ) {
    super();
  }

  async onRequest(request: HttpRequest): Promise<void> {
    // Sent again, it is still for the server that it was made for.
    if (isRepeated(request)) return;
    const { headers } = request;
    const url = urlOf(request);
    const uid = this.accountStore.getAccountUuid();
    // Removed before any check, so that a value already on the request can't go out when one of
    // the early exits below is taken.
    headers.delete(serverHeader);
    if (!uid) {
      this.logDebug(`${serverHeader} skipped: account uid is null/empty (${url})`);
      return;
    }
    try {
      const serverId = await this.selectedServer.warmUp(uid);
      // Compared with undefined, not tested for truth: an id of 0 would still be sent.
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
      // Anything can be thrown, so a value that isn't an `Error` is described by its `typeof`.
      const errorType = error instanceof Error ? error.constructor.name : typeof error;
      this.logHandle(
        new ServerLoadCacheNonFatalException({ original: error }),
        `Failed to read selected server for ${serverHeader} header: ` +
          `uid=${uid} errorType=${errorType} (${url})`,
      );
    }
  }
}
