import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';

class DataSyncNonFatalException extends NonFatalException {}
class AppsflyerDataSyncNonFatalException extends NonFatalException {}

/** The telemetry services, as far as they follow the account. */
export interface DataSyncTasks {
  syncUserId(): void;
  updateAttribution(): Promise<unknown>;
  syncCachedEvents(): Promise<unknown>;
  syncAppInstanceId(): Promise<unknown>;
}

/** Brings the telemetry services up to date with the account, after every launch and sign-in. */
export class DataSyncInteractor extends Loggable {
  protected override readonly logSource = 'dataSync';

  constructor(private readonly tasks: DataSyncTasks) {
    super();
  }

  /** Returns at once; each task reports its own failure. */
  syncAll(): void {
    this.#sync().catch((original: unknown) =>
      this.logHandle(new DataSyncNonFatalException({ original }), 'Data sync failed'),
    );
  }

  async #sync(): Promise<void> {
    const { tasks } = this;
    this.logDebug('Starting data sync');
    tasks.syncUserId();
    await Promise.all([
      this.#run('Appsflyer data', tasks.updateAttribution, AppsflyerDataSyncNonFatalException),
      this.#run('Analytics cache', tasks.syncCachedEvents, DataSyncNonFatalException),
      tasks.syncAppInstanceId(),
    ]);
    this.logDebug('Data sync completed');
  }

  async #run(
    name: string,
    task: () => Promise<unknown>,
    Failure: typeof DataSyncNonFatalException,
  ): Promise<void> {
    try {
      await task();
      this.logDebug(`${name} sync completed`);
    } catch (original) {
      this.logHandle(new Failure({ original }), `${name} sync failed`);
    }
  }
}
