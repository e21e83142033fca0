/*
 * Keeps a single cinematic session that moves from idle to playing and then, if asked to, holds
 * before it is idle again. The client's calls, the player's events, a restarting game and a
 * watchdog timer can all move it on, and each checks the current session first, so late or foreign
 * calls change nothing. Leaving the playing state goes through one method that sends the result,
 * which gives an accepted request exactly one. Entering a state always sets the watchdog anew.
 */
import { BehaviorSubject, distinctUntilChanged, type Observable, Subscription } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import {
  type CinematicRepository,
  type CinematicRequest,
  type CinematicResult,
  type CinematicSession,
  cinematicTypeOf,
  cinematicTypes,
} from './cinematic-session.ts';

class CinematicPlaybackNonFatalException extends NonFatalException {}

/** What a video may take to open, and beyond its length. */
const playingGraceMs = 10_000;
/**
 * Running out of this time sends no result, since the client was told of the success when the hold
 * began.
 */
const longestHoldMs = 5000;

const tag = '[CinematicInteractor]';
/**
 * It carries no request, so a missing request is how the code below recognises the idle state.
 */
const idle: CinematicSession = { kind: 'CinematicIdle' };

/** Five seconds are "0:00:05.000000". */
const durationText = (ms: number) => `${new Date(ms).toISOString().slice(12, 23)}000`;

/** Plays one of the client's cinematics at a time, and tells it the outcome of every request. */
export class CinematicInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'cinematic';

  /**
   * New values are set only in #enter, so that the timer never belongs to an earlier session.
   */
  readonly #session = new BehaviorSubject(idle);
  readonly #subscription = new Subscription();
  #watchdog: ReturnType<typeof setTimeout> | undefined;
  #isAppPaused: boolean;
  /**
   * In milliseconds, and undefined until the player reports that the video has started.
   */
  #knownDuration: number | undefined;
  /**
   * Set only between the start and the end of the intro, so an end event is never logged without
   * its start.
   */
  #introStartedAt: number | undefined;

  /** A new listener gets the current one. */
  readonly sessionStream: Observable<CinematicSession> = this.#session.asObservable();

  constructor(
    private readonly repository: CinematicRepository,
    launch: GameLaunchInteractor,
    private readonly analytics: AnalyticsInteractor,
    lifecycle: AppLifecycle,
  ) {
    super();
    // The stream reports changes, so the state at construction has to be read separately.
    this.#isAppPaused = lifecycle.state === 'paused';
    this.#subscription.add(
      launch.phaseStream.pipe(distinctUntilChanged()).subscribe((phase) => {
        // A game that initialises again has lost interest in the running request, which is then
        // ended as interrupted or let go from its hold.
        if (phase === 'initializing') this.resetOverlay();
      }),
    );
    this.#subscription.add(
      lifecycle.changes.subscribe((state) => {
        // Other lifecycle states must not reach the watchdog, because arming it would grant the
        // full time once more.
        if (state !== 'paused' && state !== 'resumed') return;
        this.#isAppPaused = state === 'paused';
        this.#armWatchdog();
      }),
    );
  }

  get session(): CinematicSession {
    return this.#session.value;
  }

  /**
   * The order of the checks decides the answer. A repeated id is ignored before its type is looked
   * at, as a result would end a request that is still running; an unknown type is refused as
   * invalid even when another request is active; only then does a request count as busy.
   */
  play(requestId: bigint, typeCode: number, holdOnEnd: boolean): void {
    const active = this.session.request;
    const type = cinematicTypeOf(typeCode);
    if (active?.requestId === requestId) {
      this.logWarning(`${tag} play(${requestId}) repeated for the active request — ignored`);
    } else if (!type) {
      this.logWarning(`${tag} play(${requestId}) rejected: unknown type ${typeCode}`);
      this.#send(requestId, typeCode, 'invalidRequest');
    } else if (active) {
      this.logInfo(`${tag} play(${requestId}) rejected: ${active.requestId} is active`);
      this.#send(requestId, typeCode, 'busy');
    } else {
      this.logInfo(`${tag} play(${requestId}, ${type}, holdOnEnd: ${holdOnEnd})`);
      // This must come before #enter, which arms the watchdog from it: after a video of 60 seconds
      // the next one would otherwise get 70 seconds to open instead of 10.
      this.#knownDuration = undefined;
      this.#enter({ kind: 'CinematicPlaying', request: { requestId, type, holdOnEnd } });
    }
  }

  /**
   * While playing this reports 'cancelled'. While holding the result has already gone out, so the
   * session just becomes idle.
   */
  stop(requestId: bigint): void {
    const { kind, request } = this.session;
    if (request?.requestId !== requestId) {
      this.logWarning(`${tag} stop(${requestId}) ignored in ${kind}`);
    } else if (kind === 'CinematicPlaying') {
      this.logInfo(`${tag} stop(${requestId}) while playing`);
      this.#finish(request, 'cancelled');
    } else {
      this.logInfo(`${tag} stop(${requestId}) while holding`);
      this.#enter(idle);
    }
  }

  /**
   * Valid only during a hold; a release that comes while the video still plays does not end it.
   */
  release(requestId: bigint): void {
    const { kind, request } = this.session;
    if (kind === 'CinematicHolding' && request.requestId === requestId) {
      this.logInfo(`${tag} release(${requestId})`);
      this.#enter(idle);
    } else {
      this.logWarning(`${tag} release(${requestId}) ignored in ${kind}`);
    }
  }

  onPlaybackStarted(requestId: bigint, duration: number): void {
    const request = this.#playing(requestId);
    if (!request) return;
    this.logDebug(`${tag} ${requestId} started, duration ${durationText(duration)}`);
    // A repeated start event keeps the first time and logs no second start.
    if (request.type === 'halloweenIntro' && this.#introStartedAt === undefined) {
      this.#introStartedAt = performance.now();
      this.analytics.logEvent(AnalyticsEventType.halloweenIntroCinematicStart);
    }
    this.#knownDuration = duration;
    // The limit for opening is replaced by the one for playback, counted from now: a duration of
    // 60,000 gives 70,000 milliseconds.
    this.#armWatchdog();
  }

  onPlaybackCompleted(requestId: bigint): void {
    const request = this.#playing(requestId);
    if (request) this.#finish(request, 'success');
  }

  onPlaybackFailed(requestId: bigint, original: unknown): void {
    const request = this.#playing(requestId);
    if (!request) return;
    this.logHandle(
      new CinematicPlaybackNonFatalException({ type: request.type, original }),
      `${tag} playback failed (${requestId})`,
    );
    this.#finish(request, 'failed');
  }

  /**
   * The kind is read once at the top, so after a hold has ended the second check still sees
   * 'CinematicHolding' and returns without sending anything.
   */
  resetOverlay(): void {
    const { kind, request } = this.session;
    if (kind === 'CinematicHolding') this.#enter(idle);
    if (kind !== 'CinematicPlaying') return;
    this.logInfo(`${tag} game session restarted: interrupting ${request.requestId}`);
    this.#finish(request, 'interrupted');
  }

  dispose(): void {
    clearTimeout(this.#watchdog);
    this.#subscription.unsubscribe();
    this.#session.complete();
  }

  /**
   * Gives the request only if it is the one playing. A held request counts as stale too, so a
   * second completion event cannot send a second result.
   */
  #playing(requestId: bigint): CinematicRequest | undefined {
    const { kind, request } = this.session;
    if (kind === 'CinematicPlaying' && request.requestId === requestId) return request;
    this.logDebug(`${tag} playback event for stale request ${requestId} ignored`);
    return undefined;
  }

  #finish(request: CinematicRequest, result: CinematicResult): void {
    // The result goes out before the session changes, so it is sent before listeners see the new
    // state.
    this.#send(request.requestId, cinematicTypes[request.type].code, result);
    if (this.#introStartedAt !== undefined) {
      this.analytics.logEvent(AnalyticsEventType.halloweenIntroCinematicEnd, {
        total_duration_secs: Math.trunc((performance.now() - this.#introStartedAt) / 1000),
        result,
      });
      this.#introStartedAt = undefined;
    }
    // Only a video that ran to its end can be held; a failed, cancelled or interrupted one goes
    // straight to idle.
    const holds = result === 'success' && request.holdOnEnd;
    this.#enter(holds ? { kind: 'CinematicHolding', request } : idle);
  }

  #send(requestId: bigint, typeCode: number, result: CinematicResult): void {
    this.logInfo(`${tag} onResult(${requestId}, ${typeCode}, ${result})`);
    this.repository.sendResult(requestId, typeCode, result);
  }

  /**
   * The session is set first because #armWatchdog reads it to choose the timeout.
   */
  #enter(session: CinematicSession): void {
    this.#session.next(session);
    this.#armWatchdog();
  }

  /** Always with its whole time: the client counts on that after a pause. */
  #armWatchdog(): void {
    // Clearing comes before the checks, so a pause or the idle state also stops the timer that was
    // running.
    clearTimeout(this.#watchdog);
    const { kind, request } = this.session;
    // While the app is paused no time runs out; the resumed event arms the timer again.
    if (this.#isAppPaused || !request) return;
    if (kind === 'CinematicHolding') {
      this.#watchdog = setTimeout(() => {
        const waited = durationText(longestHoldMs);
        this.logWarning(`${tag} no release for ${request.requestId} in ${waited}`);
        this.#enter(idle);
      }, longestHoldMs);
      return;
    }
    // An unknown duration adds nothing, which leaves the 10 seconds for opening.
    const timeout = (this.#knownDuration ?? 0) + playingGraceMs;
    const stage = this.#knownDuration === undefined ? 'open' : 'playback';
    this.#watchdog = setTimeout(() => {
      this.logWarning(`${tag} ${request.requestId} exceeded ${durationText(timeout)} (${stage})`);
      // The captured request is still the current one, since each change of session clears this
      // timer.
      this.#finish(request, 'failed');
    }, timeout);
  }
}
