import { BehaviorSubject, type Observable } from 'rxjs';
import type { HttpCacheService } from '#core/http/http-cache-service.ts';
import type { AccountStoreRepository } from './account-store-repository.ts';
import type { AuthDatasource, RefreshResponse } from './auth-datasource.ts';
import type { TokenStoreRepository } from './token-store-repository.ts';

/** The signed-in session: its tokens' exchange with the back end, and its end. */
export class AuthRepository {
  readonly #isAuthenticated: BehaviorSubject<boolean>;

  private constructor(
    private readonly datasource: AuthDatasource,
    private readonly tokens: TokenStoreRepository,
    private readonly accountStore: AccountStoreRepository,
    private readonly httpCache: HttpCacheService,
    isAuthenticated: boolean,
  ) {
    this.#isAuthenticated = new BehaviorSubject(isAuthenticated);
  }

  static async getInstance(
    datasource: AuthDatasource,
    tokens: TokenStoreRepository,
    accountStore: AccountStoreRepository,
    httpCache: HttpCacheService,
  ): Promise<AuthRepository> {
    const isAuthenticated = (await tokens.getAccessToken()) !== undefined;
    return new AuthRepository(datasource, tokens, accountStore, httpCache, isAuthenticated);
  }

  get isAuthenticated(): boolean {
    return this.#isAuthenticated.value;
  }

  get isAuthenticatedStream(): Observable<boolean> {
    return this.#isAuthenticated.asObservable();
  }

  refresh(refreshToken: string): Promise<RefreshResponse> {
    return this.datasource.refresh(refreshToken);
  }

  async logout(): Promise<void> {
    await this.tokens.clearTokens();
    await this.accountStore.clearCache();
    await this.httpCache.clear();
    this.#isAuthenticated.next(false);
  }

  dispose(): void {
    this.#isAuthenticated.complete();
  }
}
