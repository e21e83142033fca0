/*
 * Keeps the cached characters in step with the game servers and lets others watch the cache. A
 * sync marks a server as loading, asks it, stores the answer or an error status, and announces its
 * writes on `#written`. `allCharacters` listens there and reads the database again, so data
 * reaches watchers through the database and not straight from the servers.
 */
import {
  catchError,
  debounceTime,
  EMPTY,
  filter,
  from,
  map,
  type Observable,
  of,
  Subject,
  startWith,
  switchMap,
} from 'rxjs';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { CharacterRepository, GameApi } from './character-repository.ts';
import type { ServerCharacterDao, ServerCharacterEntity } from './server-character-dao.ts';

class ServerCharacterSyncNonFatalException extends NonFatalException {}

/** By the id of the server. */
export type ServerCharacters = Readonly<Record<number, ServerCharacterEntity>>;

/** The account's characters on all servers: from the database at once, and then from each server. */
export class ServerCharacterInteractor extends Loggable {
  /**
   * Carries the uid of the account written for, so that watchers of another account don't read for
   * nothing.
   */
  readonly #written = new Subject<string>();

  constructor(
    private readonly characters: CharacterRepository,
    private readonly dao: ServerCharacterDao,
    private readonly accountStore: AccountStoreRepository,
  ) {
    super();
  }

  /** A burst of writes is followed by one read. */
  get allCharacters(): Observable<ServerCharacters> {
    // Taken when the getter is called: after a change of account the getter has to be called
    // again, as the old stream stays with the old uid.
    const uid = this.accountStore.getAccountUuid();
    if (!uid) return of({});
    // Ends just the failed read without a value. The stream lives on, and watchers keep the rows
    // they had until the next write.
    const keepLast = (error: unknown) => {
      this.logHandle(error, 'Failed to read cached characters');
      return EMPTY;
    };
    // `startWith` stands after the debounce, so the first read doesn't wait. Writes at 0, 100 and
    // 200 ms lead to one read at 500 ms, and `switchMap` drops the result of a read that a newer
    // one has overtaken.
    return this.#written.pipe(
      filter((account) => account === uid),
      debounceTime(300),
      startWith(uid),
      switchMap(() => from(this.dao.getAllCharacters(uid)).pipe(catchError(keepLast))),
      map((rows) => Object.fromEntries(rows.map((row) => [row.serverId, row]))),
    );
  }

  /** Asks all that have an API, side by side. Never fails. */
  async syncCharactersForServers(servers: readonly GameApi[]): Promise<void> {
    await Promise.all(servers.filter(({ apiUrl }) => apiUrl).map((server) => this.#sync(server)));
  }

  async #sync(server: GameApi): Promise<void> {
    const { serverId } = server;
    const uid = this.accountStore.getAccountUuid();
    if (!uid) {
      this.logWarning(`Account UID is not available. Cannot sync character for server ${serverId}`);
      return;
    }
    try {
      await this.dao.updateSyncStatus(serverId, uid, 'loading');
      // Announced before the request, so watchers can see 'loading' while a slow server is still
      // being asked.
      this.#written.next(uid);
      const character = await this.characters.getCharacter(server);
      // A retry speaks for whoever is signed in by then.
      if (uid !== this.accountStore.getAccountUuid()) return;
      await this.dao.saveCharacter(serverId, uid, character);
    } catch (original) {
      this.logHandle(
        new ServerCharacterSyncNonFatalException({ serverId, original }),
        `Failed to sync character for server ${serverId}`,
      );
      // This write has its own catch because the database may be what failed; without it one
      // server's error would reject the whole `Promise.all`.
      await this.dao
        .updateSyncStatus(serverId, uid, 'error')
        .catch((error) => this.logHandle(error));
    }
    // Reached after a save as well as after a failure, so watchers read either result.
    this.#written.next(uid);
  }
}
