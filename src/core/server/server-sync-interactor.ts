import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { safeCall } from '#core/error/safe-call.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerInfoEntity } from './server-info-entity.ts';
import type { ServerRepository } from './server-repository.ts';
import type { ServerSelectRepository } from './server-select-repository.ts';

class ServerSyncNonFatalException extends NonFatalException {}

/** Keeps the list of servers and the account's selection in step. */
export class ServerSyncInteractor extends Loggable {
  protected override readonly logSource = 'server';

  constructor(
    private readonly list: ServerRepository,
    readonly selection: ServerSelectRepository,
    private readonly country: { getCountryCode(): Promise<string> },
    private readonly accountStore: AccountStoreRepository,
  ) {
    super();
  }

  /** Nothing before the first fetch. */
  getServers(): readonly ServerInfoEntity[] | undefined {
    return this.list.servers;
  }

  /** A current server that has left the list stays as it was. */
  async updateServerInfos(): Promise<void> {
    await this.list.syncServerInfos(await this.country.getCountryCode());
    const stored = await this.selection.getStoredServerId();
    const server = this.#find(this.selection.getSelectedServer()?.serverId ?? stored);
    if (server) await this.selection.applySelectedServer(server);
  }

  /**
   * Finds the account's server: the stored one, or else a recommended one. False when a step failed;
   * it fails itself only when that leaves the player without a server.
   */
  async syncSelectedServer(onError: (error: unknown) => void): Promise<boolean> {
    const uid = this.accountStore.getAccountUuid();
    const failures: unknown[] = [];
    const guarded = <T>(message: string, step: () => Promise<T>) =>
      safeCall(step, (original) => {
        failures.push(original);
        onError(original);
        this.logHandle(new ServerSyncNonFatalException({ message, original }), message);
        return undefined;
      });

    const [storedId] = await Promise.all([
      this.selection.getStoredServerId(),
      guarded('Failed to update server infos', () => this.updateServerInfos()),
    ]);
    const stored = this.#find(storedId);
    const server =
      stored ??
      (await guarded('Failed to refresh selected server', async () => {
        const online = this.list.servers?.filter(({ isOnline }) => isOnline) ?? [];
        return this.list.selectBestServer(online, await this.country.getCountryCode(), uid);
      }));
    if (!server && failures.length > 0) throw failures[0];
    if (server && uid === this.accountStore.getAccountUuid()) {
      await this.selection.applySelectedServer(server, { persist: !stored });
    }
    return failures.length === 0;
  }

  async setServerPrimaryStatus(isPrimary: boolean, serverId: number): Promise<void> {
    await this.selection.setServerPrimaryStatus(isPrimary, serverId);
    this.list.updatePrimaryStatusInCache(isPrimary, serverId);
  }

  #find(id: number | undefined): ServerInfoEntity | undefined {
    return this.list.servers?.find(({ serverId }) => serverId === id);
  }
}
