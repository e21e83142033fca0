import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { SecureStorage } from '#platform/storage/secure-storage.ts';
import type { AccountStoreRepository } from './account-store-repository.ts';

const accessTokenKey = 'access_token';
const refreshTokenKey = 'refresh_token';

/**
 * Keeps the account's tokens in the encrypted store. Those of another deployment are given to nobody:
 * requests go out long before the splash has removed them.
 */
export class TokenStoreRepository {
  constructor(
    private readonly storage: SecureStorage,
    private readonly prefs: SharedPrefsService,
    private readonly accountStore: Pick<AccountStoreRepository, 'isEnvMismatched'>,
  ) {}

  async getAccessToken(): Promise<string | undefined> {
    return this.accountStore.isEnvMismatched ? undefined : this.#read(accessTokenKey);
  }

  async getRefreshToken(): Promise<string | undefined> {
    return this.accountStore.isEnvMismatched ? undefined : this.#read(refreshTokenKey);
  }

  /** Of whichever deployment. */
  async holdsTokens(): Promise<boolean> {
    return (
      ((await this.#read(accessTokenKey)) ?? (await this.#read(refreshTokenKey))) !== undefined
    );
  }

  saveAccessToken(token: string): Promise<void> {
    return this.storage.write(accessTokenKey, token);
  }

  saveRefreshToken(token: string): Promise<void> {
    return this.storage.write(refreshTokenKey, token);
  }

  async clearTokens(): Promise<void> {
    await Promise.all(
      [accessTokenKey, refreshTokenKey].flatMap((key) => [
        this.storage.delete(key),
        this.prefs.remove(key),
      ]),
    );
  }

  /** An earlier installation kept the tokens among the plain preferences: they move over. */
  async #read(key: string): Promise<string | undefined> {
    const former = this.prefs.get(key, String);
    if (former !== undefined) {
      if ((await this.storage.read(key)) === undefined) await this.storage.write(key, former);
      await this.prefs.remove(key);
    }
    return this.storage.read(key);
  }
}
