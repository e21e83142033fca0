import { dequal } from 'dequal';
import {
  BehaviorSubject,
  debounceTime,
  distinctUntilChanged,
  map,
  merge,
  type Observable,
  skip,
} from 'rxjs';
import { safeCall } from '#core/error/safe-call.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { SecureStorage } from '#platform/storage/secure-storage.ts';
import {
  defaultGameInitData,
  type GameInitData,
  readGameInitData,
  writeGameInitData,
} from './game-init-data.ts';

const storageKey = 'GAME_INIT_DATA_KEY';
const secureKey = 'game_account_key';
const burst = 300;

class GameInitDataNonFatalException extends NonFatalException {}

/** What can be told of a server and of the player's character there. */
type ServerData = Partial<
  Pick<
    GameInitData,
    | 'nickname'
    | 'serverId'
    | 'regionServerId'
    | 'serverIp'
    | 'serverPort'
    | 'serverPassword'
    | 'countryCode'
  > & { gameMap: string; gender: string }
>;

/** Holds what the game client asks for when it starts, also over a restart. */
export class GameInitDataInteractor extends Loggable {
  #initial: GameInitData;
  /** Secure storage is asked for one thing after the other. */
  #keyStored: Promise<unknown>;
  readonly #data: BehaviorSubject<GameInitData>;

  /** Of a burst of changes these streams tell the last one. */
  readonly languageChangedStream: Observable<string>;
  readonly genderChangedStream: Observable<string | null>;

  constructor(
    private readonly prefs: SharedPrefsService,
    private readonly secure: SecureStorage,
  ) {
    super();
    this.#initial = this.#restore();
    this.#data = new BehaviorSubject(this.#initial);
    this.languageChangedStream = this.#changesOf('language');
    this.genderChangedStream = this.#changesOf('gender');
    this.#keyStored = safeCall(() => this.#restoreAccountKey());
  }

  get data(): GameInitData {
    return this.#data.value;
  }

  /** A field that is not given keeps its value. */
  async updateServerData(change: ServerData, { syncData = false } = {}): Promise<void> {
    this.#update(change);
    if (syncData) await this.#save();
  }

  async updateLanguage(language: string): Promise<void> {
    this.updateLanguageInMemory(language);
    await this.#save();
  }

  updateLanguageInMemory(language: string): void {
    this.#update({ language });
  }

  async updateAccountKey(accountKey: string): Promise<void> {
    this.#update({ accountKey });
    await Promise.all([this.#save(), this.#storeAccountKey()]);
  }

  /** Where the client is to connect, and as whom. */
  async applyServer(
    server: ServerInfoEntity,
    character: { username?: string; gender?: string } | undefined,
  ): Promise<void> {
    this.#update({
      nickname: character?.username,
      gender: character?.gender,
      serverId: server.serverId,
      regionServerId: server.regionId,
      serverIp: server.ip,
      serverPort: server.port,
      serverPassword: server.password,
      countryCode: server.countryCode,
      gameMap: server.gameMap,
      language: server.lang,
    });
    await this.#save();
  }

  /** Leaves nothing of the player who has signed out. */
  async forgetPlayer(): Promise<void> {
    const nobody = { nickname: '', gender: null, accountKey: '', serverPassword: '' };
    this.#initial = { ...this.#initial, ...nobody };
    this.#update(nobody);
    await this.updateAccountKey('');
  }

  async updateGender(gender: string): Promise<void> {
    this.#update({ gender });
    await this.#save();
  }

  async updateFilesToCheck(hashes: readonly string[], names: readonly string[]): Promise<void> {
    this.#update({ fileHashesToCheck: [...hashes], fileNamesToCheck: [...names] });
    await this.#save();
  }

  /** Back to the data that this process started with. */
  async reset({ syncData = false } = {}): Promise<void> {
    this.#data.next(this.#initial);
    if (syncData) await this.#save();
  }

  /** For screens whose content depends on both. */
  watchLanguageAndGender(): Observable<Pick<GameInitData, 'gender' | 'language'>> {
    return merge(this.languageChangedStream, this.genderChangedStream).pipe(
      debounceTime(burst),
      map(() => ({ gender: this.data.gender, language: this.data.language })),
      distinctUntilChanged(dequal),
    );
  }

  dispose(): void {
    this.#data.complete();
  }

  #changesOf<F extends keyof GameInitData>(field: F): Observable<GameInitData[F]> {
    return this.#data.pipe(
      map((data) => data[field]),
      distinctUntilChanged(),
      skip(1),
      debounceTime(burst),
    );
  }

  #update(change: Partial<GameInitData>): void {
    const given = Object.entries(change).filter(([, value]) => value !== undefined);
    this.#data.next({ ...this.data, ...Object.fromEntries(given) });
  }

  #restore(): GameInitData {
    const text = this.prefs.get(storageKey, String);
    try {
      return text ? readGameInitData(text) : defaultGameInitData;
    } catch {
      // What a parser throws quotes the text.
      this.logHandle(new GameInitDataNonFatalException('The stored start data are unreadable'));
      return defaultGameInitData;
    }
  }

  async #restoreAccountKey(): Promise<void> {
    const started = this.#initial;
    if (started.accountKey) {
      // An earlier version kept it in the preferences.
      await Promise.all([this.#save(), this.secure.write(secureKey, started.accountKey)]);
      return;
    }
    const accountKey = await this.secure.read(secureKey);
    if (!accountKey || this.#initial !== started) return;
    this.#initial = { ...started, accountKey };
    if (!this.data.accountKey) this.#update({ accountKey });
  }

  #storeAccountKey(): Promise<unknown> {
    const key = this.data.accountKey;
    this.#keyStored = this.#keyStored.then(() =>
      safeCall(() => (key ? this.secure.write(secureKey, key) : this.secure.delete(secureKey))),
    );
    return this.#keyStored;
  }

  /** What is in memory counts: a failed write is made good by the next one. */
  async #save(): Promise<void> {
    await safeCall(() => this.prefs.save(storageKey, writeGameInitData(this.data)));
  }
}
