import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

const accountUuidKey = 'account_uuid';
const lastEnvTypeKey = 'app_last_env_type';

/** Knows which account is signed in on this device. */
export class AccountStoreRepository {
  constructor(
    private readonly prefs: SharedPrefsService,
    private readonly envType: string,
  ) {}

  getAccountUuid(): string | undefined {
    return this.isEnvMismatched ? undefined : this.prefs.get(accountUuidKey, String);
  }

  saveAccountUuid(uuid: string): Promise<void> {
    return this.prefs.save(accountUuidKey, uuid);
  }

  clearCache(): Promise<void> {
    return this.prefs.remove(accountUuidKey);
  }

  /**
   * Whether the last launch talked to another deployment, whose tokens must not be used here. It
   * says so until `acceptEnv`, so that a start that is cut short forgets nothing.
   */
  get isEnvMismatched(): boolean {
    return (this.prefs.get(lastEnvTypeKey, String) ?? this.envType) !== this.envType;
  }

  /** The same, and a first launch notes its deployment. */
  async checkEnvMismatch(): Promise<boolean> {
    if (this.prefs.get(lastEnvTypeKey, String) === undefined) await this.acceptEnv();
    return this.isEnvMismatched;
  }

  acceptEnv(): Promise<void> {
    return this.prefs.save(lastEnvTypeKey, this.envType);
  }
}
