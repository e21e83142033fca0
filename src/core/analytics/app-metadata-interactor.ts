/*
 * Sets the account's UUID as the user id in Crashlytics, the analytics service and the client, or
 * clears it there. Syncing and clearing differ only in the id they hand to one shared method,
 * which addresses all three at once and waits for them. Failures end in reports, so a caller can
 * await either method without handling errors from the receivers.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FirebaseApp } from '#platform/firebase/firebase-app.ts';

class AppMetadataSyncNonFatal extends NonFatalException {}
class CrashlyticsServiceNonFatal extends NonFatalException {}

/** Tells the two crash reporters and the analytics service whose session this is. It never fails. */
export class AppMetadataInteractor extends Loggable {
  protected override readonly logSource = 'metadata';

  constructor(
    private readonly accountStore: AccountStoreRepository,
    private readonly firebase: FirebaseApp,
    private readonly client: { setCrashUserId(id: string): Promise<void> },
  ) {
    super();
  }

  async syncAppMetadata(): Promise<void> {
    this.logInfo('AppMetadataInteractor: syncAppMetadata started');
    const uuid = this.accountStore.getAccountUuid();
    // Without a UUID the receivers are left as they are; ids set earlier are not cleared here.
    if (!uuid) return this.logWarning('AppMetadataInteractor: Account UUID not found');
    this.logDebug(`AppMetadataInteractor: Syncing UUID - ${uuid}`);
    await this.#setUserId('syncAppMetadata', uuid);
  }

  async clearAppMetadata(): Promise<void> {
    this.logInfo('AppMetadataInteractor: clearAppMetadata started');
    await this.#setUserId('clearAppMetadata', '');
  }

  /**
   * A falsy id means clearing: analytics then gets null, and a Crashlytics failure is reported as
   * 'clearUserId'.
   */
  async #setUserId(operation: string, id: string): Promise<void> {
    const { crashlytics, analytics } = this.firebase;
    // `allSettled` lets the other receivers finish when one fails. The Crashlytics chain catches
    // its own error and reports it under its own type, so it counts as fulfilled in the check
    // below.
    const results = await Promise.allSettled([
      crashlytics
        .setUserIdentifier(id)
        .then(() => crashlytics.setCustomKey('uid', id))
        .catch(() =>
          this.logHandle(new CrashlyticsServiceNonFatal(id ? 'setUserId' : 'clearUserId')),
        ),
      analytics.setUserId(id || null),
      this.client.setCrashUserId(id),
    ]);
    // Gives one report for the operation, even if both remaining calls were rejected.
    if (results.some(({ status }) => status === 'rejected'))
      this.logHandle(new AppMetadataSyncNonFatal(operation));
    else this.logInfo(`AppMetadataInteractor: ${operation} completed`);
  }
}
