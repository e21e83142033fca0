import type { AccountRepository } from '#core/account/account-repository.ts';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import {
  type AppsflyerSdkService,
  AppsflyerSetUserIdNonFatalException,
} from './appsflyer-sdk-service.ts';

class AppsflyerSaveIdNonFatalException extends NonFatalException {}

/** Ties the attribution's identity to the account, at the back end once for each value. */
export class AppsflyerInteractor extends Loggable {
  protected override readonly logSource = 'appsflyer';
  #last: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly sdk: AppsflyerSdkService,
    private readonly accountStore: AccountStoreRepository,
    private readonly account: AccountRepository,
    private readonly prefs: SharedPrefsService,
  ) {
    super();
  }

  /** One after the other. */
  updateDataAfterAuth(): Promise<void> {
    const job = this.#last.then(() => this.#update());
    this.#last = job.catch(() => {});
    return job;
  }

  async #update(): Promise<void> {
    const uid = this.accountStore.getAccountUuid();
    if (!uid) return this.logWarning('Account UUID is null, cannot update data after auth');
    this.logDebug(`updateDataAfterAuth for account: ${uid}`);
    if (await this.sdk.setCustomerUserId(uid))
      this.logInfo(`Customer User ID set successfully: ${uid}`);
    else this.logWarning(`Failed to set Customer User ID: ${uid}`);
    await this.#updateAccountsMe(uid).catch((original: unknown) =>
      this.logHandle(
        new AppsflyerSetUserIdNonFatalException({ original }),
        `Safe updateAccountsMe failed for: ${uid}`,
      ),
    );
    this.logInfo(`Data updated after auth for account: ${uid}`);
  }

  async #updateAccountsMe(accountUid: string): Promise<void> {
    const id = await this.sdk.getAppsflyerId();
    if (!id) return this.logWarning(`AppsFlyer ID is null or empty for account: ${accountUid}`);
    const key = `APPSFLYER_ID_KEY_CACHE_${accountUid}`;
    if (this.prefs.get(key, String) === id)
      return this.logInfo(`Already sent for account: ${accountUid}`);
    // The request goes out with the token of whoever is signed in by now.
    if (this.accountStore.getAccountUuid() !== accountUid) return;
    await this.account.saveAppsflyerId(id);
    await this.prefs
      .save(key, id)
      .catch((original: unknown) =>
        this.logHandle(
          new AppsflyerSaveIdNonFatalException({ accountUid, original }),
          `Failed to save AppsFlyer ID for account: ${accountUid}`,
        ),
      );
    this.logInfo(`Account updated successfully for: ${accountUid}`);
  }
}
