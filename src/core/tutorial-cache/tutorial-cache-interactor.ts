/*
 * Brings the tutorial pack on disk to the version that ships with the application. A run compares
 * the shipped and installed versions, checks the free space, removes the old pack, unpacks the new
 * one and records its version last. Analytics hear of the start and of how it ended. A failure is
 * logged and then thrown to whoever waits for the run.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { DebugRepository } from '#core/debug/debug-repository.ts';
import { safeCall } from '#core/error/safe-call.ts';
import type { StorageCheckDomainService } from '#core/files/storage-check-domain-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import {
  TutorialCacheStorageNonFatalException,
  TutorialCacheUnpackNonFatalException,
} from './tutorial-cache-exceptions.ts';
import type { TutorialCacheRepository } from './tutorial-cache-repository.ts';

/** Installs the content of the hard tutorial, which comes with the application, once for each version. */
export class TutorialCacheInteractor extends Loggable {
  protected override readonly logSource = 'tutorialCache';
  #run: Promise<void> | undefined;

  constructor(
    private readonly pack: TutorialCacheRepository,
    private readonly storage: StorageCheckDomainService,
    private readonly analytics: AnalyticsInteractor,
    private readonly debug: DebugRepository,
  ) {
    super();
  }

  /** Callers share one installation; it fails with what went wrong. */
  ensureReady(): Promise<void> {
    // Cleared on success and failure alike, so a call after a failed run tries again, and one
    // after a good run only compares versions.
    this.#run ??= this.#install().finally(() => {
      this.#run = undefined;
    });
    return this.#run;
  }

  async #install(): Promise<void> {
    const { pack } = this;
    const { isCheckTutorialCacheUpdate, isModellerMode } = this.debug.getSettings();
    // Either setting leaves the disk alone, and callers go on as if the pack were ready.
    if (!isCheckTutorialCacheUpdate || isModellerMode) {
      return this.#log('tutorial cache update is disabled, keeping files on disk as is');
    }
    const { version, unpackedBytes, sourceBranch } = await pack.readPackManifest();
    if ((await pack.readInstalledVersion()) === version) {
      return this.#log(`pack ${version} is already installed`);
    }
    this.#log(`installing pack ${version} from cache branch ${sourceBranch}`);
    const logEvent = (type: AnalyticsEventType) =>
      this.analytics.logEvent(type, { tutorial_cache_version: version });
    // Logged only past the version check, so finding the pack in place counts as no attempt.
    logEvent(AnalyticsEventType.hardTutorialCacheUnpackStart);
    try {
      // The old pack is removed before the unpack, so its bytes count as room: 500 MB to unpack
      // over 300 MB installed needs 200 MB free. A new pack smaller than the old one needs 0, not
      // a negative amount.
      const lack = await this.#lackOf(
        Math.max(0, unpackedBytes - (await pack.readInstalledPackBytes())),
      );
      if (lack) throw lack;
      // Nothing on disk is touched before this line, so a lack of space found above leaves the old
      // pack in place.
      await pack.removeInstalledPack();
      await pack.unpackFromAssets();
      // Comes last so that a failed unpack does not record this version, which would make the next
      // run skip the installation.
      await pack.writeInstalledVersion(version);
    } catch (error) {
      const mayLackRoom = error instanceof TutorialCacheUnpackNonFatalException;
      // The old pack is gone by now, so the full size is checked this time. If space is short,
      // that error replaces the one from the unpack; with enough room the original goes on.
      const failure = (mayLackRoom && (await safeCall(() => this.#lackOf(unpackedBytes)))) || error;
      // A disk that is full or refuses is no crash, whoever reports it.
      if (failure instanceof Error) Object.assign(failure, { isNonFatal: true });
      this.logHandle(failure, '[TutorialCacheInteractor] Failed to install tutorial pack');
      logEvent(AnalyticsEventType.hardTutorialCacheUnpackFail);
      throw failure;
    }
    logEvent(AnalyticsEventType.hardTutorialCacheUnpackSuccess);
  }

  /**
   * Returns the error instead of throwing it, because one caller throws it and the other uses it
   * to explain a failure that has already happened.
   */
  async #lackOf(bytes: number): Promise<Error | undefined> {
    const { isEnough, freeBytes } = await this.storage.checkAvailableSpace(bytes);
    return isEnough ? undefined : new TutorialCacheStorageNonFatalException(bytes, freeBytes);
  }

  #log(text: string): void {
    this.logInfo(`[TutorialCacheInteractor] ${text}`);
  }
}
