import { BehaviorSubject, type Observable } from 'rxjs';
import type { HttpCacheService } from '#core/http/http-cache-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { AccountStoreRepository } from './account-store-repository.ts';
import type { AuthDatasource, AuthResponse, AuthType } from './auth-datasource.ts';
import type { TokenStoreRepository } from './token-store-repository.ts';

class SessionCleanupNonFatalException extends NonFatalException {}

type Step = () => Promise<unknown>;

/** The signed-in session: its tokens' exchange with the back end, and its end. */
export class AuthRepository extends Loggable {
  protected override readonly logSource = 'auth';
  readonly #isAuthenticated: BehaviorSubject<boolean>;
  readonly #logoutSteps: Step[] = [];
  /** Of every instance there was: a late request of a former one is told by its session too. */
  static #sessions = 0;
  #session = 0;
  #storing: Promise<unknown> = Promise.resolve();

  private constructor(
    private readonly datasource: AuthDatasource,
    private readonly tokens: TokenStoreRepository,
    private readonly accountStore: AccountStoreRepository,
    private readonly httpCache: HttpCacheService,
    isAuthenticated: boolean,
  ) {
    super();
    this.#isAuthenticated = new BehaviorSubject(isAuthenticated);
    if (isAuthenticated) this.#session = ++AuthRepository.#sessions;
  }

  static async getInstance(
    datasource: AuthDatasource,
    tokens: TokenStoreRepository,
    accountStore: AccountStoreRepository,
    httpCache: HttpCacheService,
  ): Promise<AuthRepository> {
    const [token, account] = await Promise.all([tokens.getAccessToken(), tokens.getAccountUuid()]);
    const isAuthenticated = token !== undefined;
    if (isAuthenticated && account) await accountStore.saveAccountUuid(account);
    return new AuthRepository(datasource, tokens, accountStore, httpCache, isAuthenticated);
  }

  get isAuthenticated(): boolean {
    return this.#isAuthenticated.value;
  }

  /** A new listener gets the current value. */
  get isAuthenticatedStream(): Observable<boolean> {
    return this.#isAuthenticated.asObservable();
  }

  /**
   * The number of the session, which no later one will have; 0 while nobody is signed in. What
   * belongs to a player asks after every wait whether it is still the same.
   */
  get session(): number {
    return this.#session;
  }

  async authenticate(type: AuthType, token: string): Promise<AuthResponse> {
    return this.#begin(await this.datasource.authenticate(type, token));
  }

  async authenticateByDeviceId(deviceId: string): Promise<AuthResponse> {
    return this.#begin(await this.datasource.authenticateByDeviceId(deviceId));
  }

  /** Whether the session has new tokens now. */
  async refresh(refreshToken: string, session: number): Promise<boolean> {
    const { accessToken, refreshToken: next } = await this.datasource.refresh(refreshToken);
    return this.#inTurn(async () => {
      if (session !== this.#session) return false;
      await this.tokens.saveAccessToken(accessToken);
      await this.tokens.saveRefreshToken(next);
      return true;
    });
  }

  /** For an eager singleton that keeps something of the account: every sign-out waits for it. */
  onLogout(step: Step): void {
    this.#logoutSteps.push(step);
  }

  /** Never fails. A session that has ended already is not ended again, nor is the next one. */
  logout(session = this.#session): Promise<void> {
    return this.#inTurn(async () => {
      if (session === this.#session) await this.#end();
    });
  }

  dispose(): void {
    this.#isAuthenticated.complete();
  }

  /** Sessions are stored and cleared one after the other. */
  #inTurn<T>(change: () => Promise<T>): Promise<T> {
    const turn = this.#storing.then(change);
    this.#storing = turn.catch(() => {});
    return turn;
  }

  async #end(): Promise<void> {
    this.#session = 0;
    await this.#clean('Failed to clear the session', [
      () => this.tokens.clearTokens(),
      () => this.accountStore.clearCache(),
      () => this.httpCache.clear(),
      ...this.#logoutSteps,
    ]);
    this.#isAuthenticated.next(false);
  }

  #begin(response: AuthResponse): Promise<AuthResponse> {
    return this.#inTurn(async () => {
      this.#session = 0;
      try {
        // First whose they are: the process can end at any time.
        await this.tokens.saveAccountUuid(response.accountUid);
        await this.tokens.saveAccessToken(response.accessToken);
        await this.tokens.saveRefreshToken(response.refreshToken);
        await this.accountStore.saveAccountUuid(response.accountUid);
      } catch (error) {
        // The next start would take half a session for a whole one.
        await this.#end();
        throw error;
      }
      await this.#clean('Failed to clear the HTTP cache', [() => this.httpCache.clear()]);
      this.#session = ++AuthRepository.#sessions;
      this.#isAuthenticated.next(true);
      return response;
    });
  }

  /** Every step runs; the first failure is reported. */
  async #clean(message: string, steps: readonly Step[]): Promise<void> {
    const failures: unknown[] = [];
    for (const step of steps) {
      try {
        await step();
      } catch (error) {
        failures.push(error);
      }
    }
    if (failures.length === 0) return;
    this.logHandle(new SessionCleanupNonFatalException({ original: failures[0] }), message);
  }
}
