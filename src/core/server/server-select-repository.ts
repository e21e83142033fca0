import {
  asapScheduler,
  BehaviorSubject,
  defer,
  filter,
  map,
  type Observable,
  observeOn,
  Subject,
  startWith,
} from 'rxjs';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { CharacterEntity } from '#core/character/character-entity.ts';
import { safeCall } from '#core/error/safe-call.ts';
import type { Dio } from '#core/http/dio.ts';
import type { HttpCacheService } from '#core/http/http-cache-service.ts';
import { sentOnce } from '#core/http/request-extras.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { SelectedServerDao } from './selected-server-dao.ts';
import type { SelectedServerIdCache } from './selected-server-id-cache.ts';
import { type ServerInfoEntity, withPrimaryMark } from './server-info-entity.ts';

class ServerLoadCacheNonFatalException extends NonFatalException {}
class ServerSaveCacheNonFatalException extends NonFatalException {}
class ServerSavePrimaryNonFatalException extends NonFatalException {}

interface Selection {
  uid: string;
  server: ServerInfoEntity;
}

/** The current game server of the signed-in account. */
export class ServerSelectRepository extends Loggable {
  protected override readonly logSource = 'server';
  readonly #published = new Subject<Selection>();
  #current: Selection | undefined;

  /** Somebody changes the current server, or relies on it. */
  readonly isHeld = new BehaviorSubject(false);
  #holder: unknown;

  /** The current server, if there is one, then every publication; also those that change nothing. */
  readonly selectedServerInfo: Observable<ServerInfoEntity> = defer(() =>
    this.#published.pipe(startWith(this.#current)),
  ).pipe(
    observeOn(asapScheduler),
    filter((it): it is Selection => !!it && it.uid === this.#uid),
    map(({ server }) => server),
  );

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly accountStore: AccountStoreRepository,
    private readonly dao: SelectedServerDao,
    private readonly idCache: SelectedServerIdCache,
    private readonly prefs: SharedPrefsService,
    private readonly httpCache: HttpCacheService,
  ) {
    super();
  }

  /**
   * A choice of the server and a game, from its Play on, exclude each other: the client, its
   * character and its purchases belong to one server. While one lasts, nothing else is begun.
   */
  async hold(work: () => Promise<void>): Promise<void> {
    if (this.isHeld.value) return;
    this.#holder = work;
    this.isHeld.next(true);
    await work().finally(() => this.#holder === work && this.release());
  }

  /** The next player waits for nothing that the last one has begun. */
  release(): void {
    this.#holder = undefined;
    this.isHeld.next(false);
  }

  /** With its character, once Play has fetched or created it. */
  getSelectedServer(): ServerInfoEntity | undefined {
    return this.#current?.uid === this.#uid ? this.#current?.server : undefined;
  }

  async getStoredServerId(): Promise<number | undefined> {
    const uid = this.#uid;
    if (!uid) return undefined;
    return safeCall(
      () => this.idCache.warmUp(uid),
      (original) => {
        const exception = new ServerLoadCacheNonFatalException({ original });
        this.logHandle(exception, 'Failed to load cached selected server');
        return undefined;
      },
    );
  }

  /** Tells the back end, once, then makes the server the current one. */
  async selectServerInfo(server: ServerInfoEntity): Promise<void> {
    const uid = await this.#post(server.serverId, { is_selected: true }, sentOnce);
    if (uid === this.#uid) await this.applySelectedServer(server, { persist: true });
  }

  /** New data of the current server keep its ping and its character. */
  async applySelectedServer(given: ServerInfoEntity, { persist = false } = {}): Promise<void> {
    const uid = this.#uid;
    if (!uid) return;
    const { serverId } = given;
    const former = this.getSelectedServer();
    const server =
      former?.serverId === serverId
        ? { ...withCharacter(given, former.character), ping: former.ping }
        : given;
    const formerId = this.idCache.serverIdFor(uid);
    // A first selection leaves no other server's answers behind, and comes from a list worth keeping.
    if (formerId !== undefined && formerId !== serverId) {
      this.httpCache.clear().catch((error) => this.logDebug('Failed to clear HTTP cache', error));
    }
    this.idCache.select(uid, serverId);
    this.#publish({ uid, server });
    if (!persist) return;
    await this.dao.save(uid, server).catch((original: unknown) => {
      const exception = new ServerSaveCacheNonFatalException({ original });
      this.logHandle(exception, 'Failed to cache selected server');
    });
  }

  /** Notes what the current server has said of the character. It is no new selection: nobody is told. */
  setCharacter(serverId: number, character: CharacterEntity | undefined): void {
    const server = this.getSelectedServer();
    if (this.#current && server?.serverId === serverId) {
      this.#current = { ...this.#current, server: withCharacter(server, character) };
    }
  }

  async setServerPrimaryStatus(isPrimary: boolean, serverId: number): Promise<void> {
    const uid = await this.#post(serverId, { is_primary: isPrimary });
    const former = uid === this.#uid && this.getSelectedServer();
    if (!former) return;
    const server = withPrimaryMark(former, isPrimary, serverId);
    if (server.isPrimary === former.isPrimary) return;
    this.#publish({ uid, server });
    await this.dao.save(uid, server).catch((original: unknown) => {
      const exception = new ServerSavePrimaryNonFatalException({ original });
      this.logHandle(exception, 'Failed to cache selected server primary status');
    });
  }

  get isPrimaryServerTooltipShown(): boolean {
    return this.prefs.get(this.#tooltipKey, Boolean, false);
  }

  markPrimaryServerTooltipShown(): Promise<void> {
    return this.prefs.save(this.#tooltipKey, true);
  }

  dispose(): void {
    this.#published.complete();
  }

  get #uid(): string | undefined {
    return this.accountStore.getAccountUuid() || undefined;
  }

  get #tooltipKey(): string {
    return `primary_server_notify_key${this.#uid ? `_${this.#uid}` : ''}`;
  }

  #publish(selection: Selection): void {
    this.#current = selection;
    this.#published.next(selection);
  }

  /** Gives the account that it spoke for. */
  async #post(serverId: number, marks: Record<string, boolean>, extra = {}): Promise<string> {
    const uid = this.#uid;
    if (!uid) throw new Error('No account is signed in');
    await this.dio.request({
      method: 'POST',
      baseUrl: this.baseUrl,
      path: `api/v1/servers/${encodeURIComponent(uid)}`,
      data: { server_id: String(serverId), ...marks },
      responseType: 'text',
      extra,
    });
    return uid;
  }
}

const withCharacter = (server: ServerInfoEntity, character: CharacterEntity | undefined) => ({
  ...server,
  character,
  characterExists: server.characterExists || !!character,
});
