/*
 * Holds whether the rating banner is visible and decides what follows a rating. The client shows
 * and hides it, the player's answer hides it, and so does an overlay reset, which each game launch
 * sets off too. A rating goes to the client first; if it reaches the configured minimum, the
 * native review or the store comes next.
 */
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { RateUsBannerService } from '../data/rate-us-banner-service.ts';

export const bestRating = 5;

const tag = '[RateUsBannerInteractor]';

/** The client says when to ask for a rating; a good one leads on to a review in the store. */
export class RateUsBannerInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'rateUs';
  readonly #isVisible = new BehaviorSubject(false);
  readonly #launches: Subscription;

  readonly isVisibleStream: Observable<boolean> = this.#isVisible.asObservable();

  constructor(
    private readonly service: RateUsBannerService,
    private readonly config: FirebaseRemoteConfigCustom,
    launch: GameLaunchInteractor,
  ) {
    super();
    // A banner left from an earlier launch is taken down when a new one starts. The subscription
    // is kept for dispose to end.
    this.#launches = launch.launchStartedStream.subscribe(() => this.resetOverlay());
  }

  get isVisible(): boolean {
    return this.#isVisible.value;
  }

  show(): void {
    this.logDebug(`${tag} show`);
    this.#isVisible.next(true);
  }

  hide(): void {
    this.logDebug(`${tag} hide (visible=${this.isVisible})`);
    this.#isVisible.next(false);
  }

  resetOverlay(): void {
    // Without the check, a reset with no banner up would still log a hide and emit false again.
    if (this.isVisible) this.hide();
  }

  onClose(): Promise<void> {
    this.logDebug(`${tag} onClose`);
    this.hide();
    return this.service.sendClose();
  }

  async onClickRate(rating: number): Promise<void> {
    this.logDebug(`${tag} onClickRate rating=${rating}`);
    // Has to come before the first await: a second tap then finds the banner hidden in
    // RateUsBannerCubit and is dropped, instead of sending the rating twice.
    this.hide();
    // The service resolves even if the client could not be told, so the review still follows.
    await this.service.sendClickRate(rating);
    const min = this.#minRating();
    // With the default minimum of 5, a rating of 4 ends here; with a configured 3, a rating of 3
    // goes on.
    if (rating < min) return;
    const isNative = this.config.getBool('rate_us_native_review_enabled', true);
    const next = isNative ? 'request native review' : 'native review disabled, open store';
    this.logDebug(`${tag} rating=${rating} >= minRating=${min}, ${next}`);
    await (isNative ? this.service.requestNativeReview() : this.service.openStore());
  }

  dispose(): void {
    this.#launches.unsubscribe();
    this.#isVisible.complete();
  }

  #minRating(): number {
    const value = this.config.getInt('rate_us_native_review_min_rating', bestRating);
    // Values outside 1 to 5 count as 5. A 0 let through would send players of every rating on to
    // the review.
    if (value >= 1 && value <= bestRating) return value;
    this.logWarning(
      `${tag} invalid native review min rating from remote config: ${value}, fallback to ${bestRating}`,
    );
    return bestRating;
  }
}
