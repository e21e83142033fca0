/*
 * Reads the app instance id from Firebase Analytics and saves it on the player's account. The
 * steps run in order, and each is a condition for the next: an account, then an id, then the
 * request that saves it. A failure while reading or saving is logged with its cause and doesn't
 * reach the caller.
 */
import type { AccountRepository } from '#core/account/account-repository.ts';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FirebaseAnalytics } from '#platform/firebase/firebase-analytics.ts';

class FirebaseAppInstanceIdSyncNonFatalException extends NonFatalException {}

const line = (text: string) => `[FirebaseAppInstanceIdInteractor] ${text}`;

/** Lets the back end join its own data with the analytics service's. */
export class FirebaseAppInstanceIdInteractor extends Loggable {
  constructor(
    private readonly accountStore: AccountStoreRepository,
    private readonly analytics: FirebaseAnalytics,
    private readonly account: AccountRepository,
  ) {
    super();
  }

  async sync(): Promise<void> {
    // Checked before Firebase is asked, since without an account there is nothing to save the id
    // on.
    if (!this.accountStore.getAccountUuid()) return this.logDebug(line('No account, skipping'));
    try {
      const id = await this.analytics.getAppInstanceId();
      // A missing id is a warning and not a failure; returning here keeps an empty value from
      // being sent.
      if (!id) return this.logWarning(line('App Instance ID is unavailable, nothing to send'));
      await this.account.saveFirebaseAppInstanceId(id);
      this.logInfo(line('App Instance ID saved on the account'));
    } catch (original) {
      this.logHandle(
        new FirebaseAppInstanceIdSyncNonFatalException({ original }),
        line('Failed to sync App Instance ID'),
      );
    }
  }
}
