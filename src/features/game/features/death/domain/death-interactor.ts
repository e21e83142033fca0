/*
 * Keeps the current death phase and the tutorial flag in two subjects and publishes both as
 * streams, where a phase of `undefined` means that no death state is up. `show`,
 * `setAmbulanceTimer`, `showTransition` and `hide` move the phase. The player's own actions first
 * check that phase, then send a message through `DeathService`. A started launch clears both
 * subjects through `resetOverlay`.
 */
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { CountdownTime } from '#core/time/countdown-time.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { SingleMove } from '#game/core/client-interaction/single-move.ts';
import type { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { DeathService } from '../data/death-service.ts';
import { type DeathPhase, unconsciousReasons, woundedOf } from './death-phase.ts';

const tag = '[DeathInteractor]';

/** The phases that the client leads a downed character through, and the player's ways out. */
export class DeathInteractor extends Loggable implements OverlayResettable {
  readonly #phase = new BehaviorSubject<DeathPhase | undefined>(undefined);
  readonly #tutorialVisible = new BehaviorSubject(false);
  readonly #launches: Subscription;
  /**
   * Begun by a hospital tap and ended by the next `show` that is not ignored, so each such `show`
   * allows a new request.
   */
  readonly #respawn = new SingleMove();

  readonly phaseStream: Observable<DeathPhase | undefined> = this.#phase.asObservable();
  readonly tutorialVisibleStream: Observable<boolean> = this.#tutorialVisible.asObservable();

  constructor(
    private readonly service: DeathService,
    private readonly currencies: PlayerCurrencyInteractor,
    launch: GameLaunchInteractor,
  ) {
    super();
    this.#launches = launch.launchStartedStream.subscribe(() => this.resetOverlay());
  }

  show(price: number, unlockSeconds: number): void {
    if (price < 0) this.logWarning(`${tag} show: negative hospitalPrice=${price}, clamped to 0`);
    // A wounded update must not take a player who already waits for the ambulance back to the
    // choice of ways out, so it is dropped before it touches the respawn guard or the phase.
    if (this.#kind === 'ambulanceCalled') {
      this.logWarning(`${tag} show ignored: player is already waiting for the ambulance`);
      return;
    }
    this.#respawn.end();
    // A repeated `show` updates the same wound: the former unlock time goes into the new
    // countdown, and an ambulance request already made stays made.
    const previous = woundedOf(this.#phase.value);
    const isAvailable = unlockSeconds <= 0;
    this.logInfo(
      `${tag} show: price=${price}, unlockIn=${unlockSeconds}s, available=${isAvailable}`,
    );
    // `show(-5, 0)` gives a price of 0 and no unlock time, which means open. `show(500, 30)` gives
    // a price of 500 and an unlock time, which means locked.
    this.#phase.next({
      kind: 'criticallyWounded',
      hospitalPrice: Math.max(price, 0),
      hospitalUnlockAt: isAvailable
        ? undefined
        : CountdownTime.fromRemaining(unlockSeconds, previous?.hospitalUnlockAt),
      isAmbulanceRequested: previous?.isAmbulanceRequested ?? false,
    });
  }

  setAmbulanceTimer(seconds: number): void {
    const phase = this.#phase.value;
    // Accepted while wounded or while already waiting; in the second case the former arrival time
    // goes into the new one. From here on `woundedOf` yields nothing, so the price and the request
    // flag are gone.
    if (seconds <= 0) {
      this.logWarning(`${tag} setAmbulanceTimer: non-positive seconds=${seconds}, ignored`);
    } else if (!phase || phase.kind === 'unconscious') {
      this.logWarning(`${tag} setAmbulanceTimer ignored: phase=${this.#kind}`);
    } else {
      this.logInfo(`${tag} ambulance arrives in ${seconds}s`);
      const previous = phase.kind === 'ambulanceCalled' ? phase.arrivalAt : undefined;
      const arrivalAt = CountdownTime.fromRemaining(seconds, previous);
      this.#phase.next({ kind: 'ambulanceCalled', arrivalAt });
    }
  }

  showTransition(code: number): void {
    // The code is an index: 0 is `criticalDamage`, 1 is `ambulanceMissed`. Code 2 finds nothing,
    // is logged and shown as `criticalDamage`.
    const reason = unconsciousReasons[code];
    if (!reason) {
      this.logWarning(`${tag} showTransition: unknown reason=${code}, fallback to criticalDamage`);
    }
    this.logInfo(`${tag} show transition, reason=${reason ?? code}`);
    this.#phase.next({ kind: 'unconscious', reason: reason ?? 'criticalDamage' });
  }

  hide(): void {
    if (!this.#phase.value) return;
    this.logInfo(`${tag} hide death state`);
    this.#phase.next(undefined);
  }

  toggleTutorial(isVisible: boolean): void {
    this.logInfo(`${tag} tutorial visible=${isVisible}`);
    this.#tutorialVisible.next(isVisible);
  }

  async callAmbulance(): Promise<void> {
    const wounded = woundedOf(this.#phase.value);
    if (!wounded || wounded.isAmbulanceRequested) {
      this.logWarning(`${tag} ambulance tap ignored: phase=${this.#kind}`);
      return;
    }
    // Set before the send, so that a second tap during the wait stops at the check above.
    this.#phase.next({ ...wounded, isAmbulanceRequested: true });
    if (await this.service.send('onCallAmbulance')) return;
    // Read again after the wait, as the phase may have changed meanwhile. Spreading the older
    // `wounded` could restore an outdated price or bring back a phase that has ended.
    const latest = woundedOf(this.#phase.value);
    if (latest) this.#phase.next({ ...latest, isAmbulanceRequested: false });
  }

  /** The phase stays: the client ends it. */
  requestHospitalRespawn(): 'locked' | 'insufficientFunds' | 'sent' {
    const wounded = woundedOf(this.#phase.value);
    if (!wounded) {
      this.logWarning(`${tag} hospital tap ignored: phase=${this.#kind}`);
      return 'locked';
    }
    // Checks that a time exists, not whether it has passed: a countdown at zero still answers
    // `locked` until a `show` arrives with 0 seconds or less.
    if (wounded.hospitalUnlockAt) {
      this.logDebug(`${tag} hospital tap while locked`);
      return 'locked';
    }
    if (this.currencies.current.reals < wounded.hospitalPrice) {
      this.logDebug(`${tag} hospital tap without enough reals, price=${wounded.hospitalPrice}`);
      return 'insufficientFunds';
    }
    // A repeated tap sends nothing when `begin` refuses, yet still gets `sent`, so the caller
    // needs no extra case.
    if (this.#respawn.begin()) void this.service.send('onHospitalRespawn');
    return 'sent';
  }

  closeTutorial(): void {
    if (!this.#tutorialVisible.value) {
      this.logDebug(`${tag} tutorial close ignored: already hidden`);
      return;
    }
    this.logInfo(`${tag} tutorial closed by the player`);
    this.#tutorialVisible.next(false);
    void this.service.send('onTutorialClosed');
  }

  /** Only the client unlocks the hospital. */
  onHospitalUnlockCountdownFinished(): void {
    // Changes nothing and only logs that the countdown ran out while the hospital was still
    // locked.
    if (!woundedOf(this.#phase.value)?.hospitalUnlockAt) return;
    this.logWarning(
      `${tag} hospital unlock countdown finished, but ZIR has not sent death:setHospitalAvailability(true) yet — button stays locked`,
    );
  }

  resetOverlay(): void {
    this.hide();
    // Set directly rather than through `closeTutorial`, which would send `onTutorialClosed` though
    // the player closed nothing.
    if (this.#tutorialVisible.value) this.#tutorialVisible.next(false);
  }

  dispose(): void {
    this.#launches.unsubscribe();
    this.#phase.complete();
    this.#tutorialVisible.complete();
  }

  get #kind() {
    return this.#phase.value?.kind ?? null;
  }
}
