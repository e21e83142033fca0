import type { AppsflyerSdkService } from '#core/appsflyer/appsflyer-sdk-service.ts';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { TokenStoreRepository } from '#core/auth/token-store-repository.ts';
import type { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';

export class SplashBootstrapDomainService {
  constructor(
    private readonly initData: GameInitDataInteractor,
    private readonly serverConfig: ServerConfigRepository,
    private readonly country: CountryCodeRepository,
    private readonly accountStore: AccountStoreRepository,
    private readonly tokens: TokenStoreRepository,
    private readonly auth: AuthRepository,
    private readonly appsflyer: AppsflyerSdkService,
  ) {}

  async bootstrap(): Promise<void> {
    await this.#ensureCorrectEnv();
    // Tokens whose account the preferences have lost would lead to a main screen without a server,
    // and an account whose tokens are lost would leave its player's things to the next one.
    if (this.auth.isAuthenticated !== !!this.accountStore.getAccountUuid()) {
      await this.auth.logout();
    }
    await this.appsflyer.init();
    void this.country.getCountryCode({ force: true });
    this.serverConfig.syncServerConfigData(this.initData.data.language);
  }

  /** An account of another deployment's back end is signed out. The push service here doesn't know it. */
  async #ensureCorrectEnv(): Promise<void> {
    if (!(await this.accountStore.checkEnvMismatch())) return;
    await this.auth.logout();
    if (await this.tokens.holdsTokens()) {
      throw new Error('The session of another environment could not be ended');
    }
    await this.accountStore.acceptEnv();
  }
}
