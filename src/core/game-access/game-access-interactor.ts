/*
 * Asks the server whether a character may enter and follows the maintenance toggle. The answer is
 * checked against a schema and becomes either undefined or the details of a refusal. A failed
 * request, a timeout and a malformed answer all end in the same fallback, which reads the toggle
 * that watchMaintenanceEnabled observes.
 */
import {
  concatMap,
  distinctUntilChanged,
  firstValueFrom,
  from,
  map,
  type Observable,
  startWith,
  timeout,
} from 'rxjs';
import * as v from 'valibot';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import type { Dio } from '#core/http/dio.ts';
import { integer, maybe } from '#core/json/schemas.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';

class GameAccessCheckNonFatalException extends NonFatalException {}

/**
 * Even an empty object is a refusal, so callers must test for undefined and not for a message.
 */
export interface GameAccessDenied {
  message?: string;
  endsAt?: Date;
}

const gameAccessResult = v.object({
  allowed: v.boolean(),
  message: maybe(v.string()),
  ends_at: maybe(integer),
});

/** Whether a character may enter its server now. */
export class GameAccessInteractor extends Loggable {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
  ) {
    super();
  }

  /** Nothing when it may. Without an answer the player gets in, except during maintenance. */
  async check(
    serverId: number,
    characterId: number | undefined,
    lang: string,
  ): Promise<GameAccessDenied | undefined> {
    try {
      const request = this.dio.request({
        method: 'POST',
        baseUrl: this.baseUrl,
        path: 'api/v1/access/check',
        data: { server_id: serverId, character_id: characterId, lang },
      });
      // Seven seconds without an answer throw, which leads to the fallback in the catch.
      const { data } = await firstValueFrom(from(request).pipe(timeout(7000)));
      const { allowed, message, ends_at } = v.parse(gameAccessResult, data);
      if (allowed) return undefined;
      // The server counts in seconds and Date in milliseconds, so 60 becomes 60,000. The parse
      // throws for a number too large for a Date, where the constructor alone would give an
      // invalid one.
      const endsAt =
        ends_at === undefined ? undefined : v.parse(v.date(), new Date(ends_at * 1000));
      // A message of blanks only becomes undefined, so that no empty text is shown.
      return { message: message?.trim() || undefined, endsAt };
    } catch (original) {
      this.logHandle(
        new GameAccessCheckNonFatalException({ original }),
        '[GameAccessInteractor] access check failed',
      );
      return featureToggles.maintenance.isEnabled ? {} : undefined;
    }
  }

  watchMaintenanceEnabled(): Observable<boolean> {
    // Activation is awaited before the toggle is read, or the old value would be seen. The
    // starting true only triggers a first reading and is never passed on itself; repeated equal
    // values are dropped.
    return this.remoteConfig.changes.pipe(
      concatMap(() => this.remoteConfig.activate()),
      startWith(true),
      map(() => featureToggles.maintenance.isEnabled),
      distinctUntilChanged(),
    );
  }
}
