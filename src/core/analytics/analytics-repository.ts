/*
 * Sends analytics events to Firebase directly, and to the back end over HTTP with a database table
 * to fall back on. An event whose post fails is stored there as JSON; a sync later reads the
 * stored rows, posts them one after another from the oldest, and deletes a row once its post has
 * succeeded. The direct send and the sync share one method for the request and one for reporting,
 * so a post that fails ends in a report and not in an exception for the caller.
 */
import * as v from 'valibot';
import type { AppDatabase } from '#core/database/app-database.ts';
import type { Dio } from '#core/http/dio.ts';
import { requestExtras } from '#core/http/request-extras.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FirebaseAnalytics } from '#platform/firebase/firebase-analytics.ts';
import {
  type AnalyticsEvent,
  analyticsEvent,
  toApiForm,
  toFirebaseForm,
} from './analytics-event.ts';
import { AnalyticsNonFatalException } from './analytics-exceptions.ts';

const mostWaiting = 1000;
/**
 * Reading, counting and choosing the oldest row share this text and so look at the same rows. Rows
 * with another `source_type` neither count toward the limit nor get posted.
 */
const waiting = "FROM analytics_events_cache WHERE source_type = 'api'";
/**
 * `id` settles the order of rows stored within the same millisecond.
 */
const oldestFirst = 'ORDER BY created_at, id';
const row = v.object({ id: v.number(), event_json: v.string() });

/** Delivers events, and keeps those that the back end did not take for a later try. */
export class AnalyticsRepository extends Loggable {
  /**
   * The run in progress, or undefined between runs.
   */
  #sync: Promise<void> | undefined;

  constructor(
    private readonly firebase: FirebaseAnalytics,
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly database: AppDatabase,
  ) {
    super();
  }

  sendEvent(event: AnalyticsEvent): Promise<void> {
    const { name, parameters } = toFirebaseForm(event);
    this.logDebug(`AnalyticsFirebaseService: logEvent - ${name}`);
    // The values identify the player, and the log reaches the crash reporter.
    this.logDebug(`AnalyticsFirebaseService: params - ${Object.keys(parameters).join(', ')}`);
    // Unlike `sendToApi`, this hands a failure on to the caller and stores nothing.
    return this.firebase.logEvent(name, parameters);
  }

  /** Never fails. */
  async sendToApi(event: AnalyticsEvent): Promise<void> {
    try {
      await this.#push(event);
    } catch (error) {
      this.#report(error, `Failed to send event to API, caching for retry: ${event.type}`);
      // The inner `catch` keeps the promise from rejecting when the database fails as well; the
      // event is then reported but not kept.
      await this.#cache(event).catch((error: unknown) =>
        this.#report(error, `Failed to cache analytics event: ${event.type}`),
      );
    }
  }

  /** Whoever comes while it runs joins it, so that no event is posted twice. */
  syncCachedApiEvents(): Promise<void> {
    // `finally` clears the field after success and failure alike, so a run that failed doesn't
    // stop the next one from starting. Its callback runs later than the assignment, even if the
    // work ends quickly.
    this.#sync ??= this.#sendWaiting().finally(() => {
      this.#sync = undefined;
    });
    return this.#sync;
  }

  async #sendWaiting(): Promise<void> {
    // The list is read once, so an event stored while the loop runs waits for the next sync.
    const rows = await this.database.select(row, `SELECT id, event_json ${waiting} ${oldestFirst}`);
    this.logDebug(
      rows.length > 0
        ? `Syncing ${rows.length} cached analytics events`
        : 'No cached analytics events to sync',
    );
    for (const { id, event_json } of rows) {
      try {
        // Parsing stands inside the `try`: a row with broken JSON, or one that doesn't fit the
        // schema, is reported and stays, and the loop goes on to the next row.
        await this.#push(v.parse(analyticsEvent, JSON.parse(event_json)));
        // Reached only when the post has resolved, so an event that is refused again keeps its row
        // and its place in the order.
        await this.database.run('DELETE FROM analytics_events_cache WHERE id = ?', [id]);
        this.logDebug(`Deleted cached event after sync: id=${id}`);
      } catch (error) {
        this.#report(error, `Failed to sync cached event: id=${id}`);
      }
    }
  }

  async #cache(event: AnalyticsEvent): Promise<void> {
    const json = JSON.stringify(event);
    // Counting, removing and inserting form one transaction, so a failed insert doesn't cost the
    // oldest row.
    await this.database.transaction(async (sql) => {
      // Gives a row only at the limit: with 999 rows waiting the count condition is false for all
      // of them and `oldest` is undefined; with 1000 the oldest id comes back, and removing it
      // before the insert leaves 1000 again.
      const [oldest] = await sql.select(
        v.object({ id: v.number() }),
        `SELECT id ${waiting} AND (SELECT COUNT(*) ${waiting}) >= ? ${oldestFirst} LIMIT 1`,
        [mostWaiting],
      );
      if (oldest) {
        await sql.run('DELETE FROM analytics_events_cache WHERE id = ?', [oldest.id]);
        this.logDebug(`Removed oldest cached event (limit reached): ${oldest.id}`);
      }
      await sql.run(
        "INSERT INTO analytics_events_cache (source_type, event_json, created_at) VALUES ('api', ?, ?)",
        [json, Date.now()],
      );
    });
    this.logDebug(`Cached analytics event for retry: ${event.type}`);
  }

  #push(event: AnalyticsEvent): Promise<unknown> {
    return this.dio.request({
      method: 'POST',
      baseUrl: this.baseUrl,
      path: 'api/v1/analytics/events',
      data: toApiForm(event),
      responseType: 'text',
      extra: { [requestExtras.configurableEndpointKey]: 'analytics' },
    });
  }

  #report(error: unknown, message: string): void {
    this.logHandle(new AnalyticsNonFatalException(error), message);
  }
}
