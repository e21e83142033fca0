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
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import {
  defaultGameInitData,
  type GameInitData,
  readGameInitData,
  writeGameInitData,
} from './game-init-data.ts';

const storageKey = 'GAME_INIT_DATA_KEY';
const burst = 300;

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
export class GameInitDataInteractor {
  readonly #initial: GameInitData;
  readonly #data: BehaviorSubject<GameInitData>;

  /** Of a burst of changes these streams tell the last one. */
  readonly languageChangedStream: Observable<string>;
  readonly genderChangedStream: Observable<string | null>;

  constructor(private readonly prefs: SharedPrefsService) {
    this.#initial = this.#restore();
    this.#data = new BehaviorSubject(this.#initial);
    this.languageChangedStream = this.#changesOf('language');
    this.genderChangedStream = this.#changesOf('gender');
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
    await this.#save();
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
    try {
      return readGameInitData(this.prefs.get(storageKey, String, ''));
    } catch {
      return defaultGameInitData;
    }
  }

  /** What is in memory counts: a failed write is made good by the next one. */
  async #save(): Promise<void> {
    await safeCall(() => this.prefs.save(storageKey, writeGameInitData(this.data)));
  }
}
