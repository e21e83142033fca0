/*
 * Clears the derived caches of one map and tells whether they are gone. The names in derivedCaches
 * become paths below the map's folder, the deleter settles each as deleted, absent or failed, and
 * the counts go to analytics. One failed path is enough to make the answer unconfirmed, and the
 * failures are then logged singly and as a group.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { VerifiedFileDeleterDomainService } from '#core/files/verified-file-deleter-domain-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FileDataInteractor } from './file-data-interactor.ts';
import { derivedCaches, mapFolders } from './file-ignore.ts';

class GameCacheCleanupNonFatalException extends NonFatalException {}
class FileIntegrityDeletionNonFatalException extends NonFatalException {}

/** Deletes what the client has derived from the selected map's files. Failures are reported, not thrown. */
export class GameCacheCleanupInteractor extends Loggable {
  protected override readonly logSource = 'fileIntegrity';

  constructor(
    private readonly deleter: VerifiedFileDeleterDomainService,
    private readonly data: FileDataInteractor,
    private readonly analytics: AnalyticsInteractor,
  ) {
    super();
  }

  async cleanup(source: string): Promise<{ isConfirmed: boolean }> {
    const start = performance.now();
    // Read once, so that the paths and the analytics labels name the same map even if another is
    // selected during the deletion.
    const { gameMap } = this.data;
    const labels = { source, game_map: gameMap };
    this.analytics.logEvent(AnalyticsEventType.gameCacheCleanupStart, labels);
    const outcomes = await this.deleter.deleteVerified(
      derivedCaches.map((name) => `${gameMap}/${name}`),
    );
    const withStatus = (wanted: string) => outcomes.filter(({ status }) => status === wanted);
    const failed = withStatus('failed');
    const summary = {
      ...labels,
      failed_files_count: failed.length,
      duration_ms: Math.trunc(performance.now() - start),
    };
    // Sent whatever the outcome; when paths have failed, gameCacheCleanupFailed follows it. An
    // unsupported map is only marked here, which does not hold back the deletion.
    this.analytics.logEvent(AnalyticsEventType.gameCacheCleanupFinished, {
      ...summary,
      game_map_supported: mapFolders.includes(gameMap),
      deleted_count: withStatus('deleted').length,
      absent_count: withStatus('absent').length,
      attempts: outcomes.reduce((sum, { attempts }) => sum + attempts, 0),
      case_mismatch: outcomes.some((it) => it.hasCaseMismatch),
    });
    // Paths that were absent from the start count as success, since nothing is left under them.
    if (failed.length === 0) return { isConfirmed: true };

    for (const { path, error, attempts } of failed) {
      this.logHandle(
        new FileIntegrityDeletionNonFatalException({ cachePath: path, original: error }),
        `[GameCacheCleanupInteractor] Failed to delete ${path} after ${attempts} attempts`,
      );
    }
    const paths = failed.map(({ path }) => path);
    const failedPaths = `[${paths.join(', ')}]`;
    // The error of the last failed path stands for the whole group. It can be undefined, hence the
    // fallback to an empty text in the event below.
    const original = failed.at(-1)?.error;
    this.logHandle(
      new GameCacheCleanupNonFatalException({ gameMap, failedPaths, original }),
      `[GameCacheCleanupInteractor] Derived cache survived cleanup: ${failedPaths}`,
    );
    this.analytics.logEvent(AnalyticsEventType.gameCacheCleanupFailed, {
      ...summary,
      cache_path: paths.join(','),
      error: String(original ?? ''),
    });
    return { isConfirmed: false };
  }
}
