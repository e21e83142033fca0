import { readMoved } from '#core/storage/read-moved.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import type { SecureStorage } from '#platform/storage/secure-storage.ts';
import type { AccountStoreRepository } from './account-store-repository.ts';

const accessTokenKey = 'access_token';
const refreshTokenKey = 'refresh_token';
const accountUuidKey = 'account_uuid';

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

  /** Whose tokens they are: what the preferences say of it can be as old as their last write. */
  getAccountUuid(): Promise<string | undefined> {
    return this.storage.read(accountUuidKey);
  }

  saveAccountUuid(uuid: string): Promise<void> {
    return this.storage.write(accountUuidKey, uuid);
  }

  async clearTokens(): Promise<void> {
    await Promise.all([
      ...[accessTokenKey, refreshTokenKey, accountUuidKey].map((key) => this.storage.delete(key)),
      ...[accessTokenKey, refreshTokenKey].map((key) => this.prefs.remove(key)),
    ]);
  }

  #read(key: string): Promise<string | undefined> {
    return readMoved(this.storage, this.prefs, key);
  }
}
