/*
 * Carries the outcome of the rating banner outward: the stars or the closing go to the client, and
 * a review goes through AppReviewService. All four actions run inside one guard, which logs a
 * failure as non-fatal and then resolves, so that a caller can go on to its next step.
 */
import { AppReviewService } from '#core/app-review/app-review-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

class RateUsBannerEventNonFatalException extends NonFatalException {}

const tag = '[RateUsBannerService]';

/** Tells the client of the rating and leads to the store. Nothing here fails towards its caller. */
export class RateUsBannerService extends Loggable {
  protected override readonly logSource = 'rateUs';

  constructor(private readonly client: PlayerClient) {
    super();
  }

  sendClickRate(rating: number): Promise<void> {
    this.logDebug(`[rateUs] sendClickRate: rating=${rating}`);
    return this.#guard('clickRate', '[rateUs] error sendClickRate', () =>
      this.client.callMethod('rateUs:onClickRate', [rating]),
    );
  }

  sendClose(): Promise<void> {
    this.logDebug('[rateUs] sendClose');
    return this.#guard('close', '[rateUs] error sendClose', () =>
      this.client.callMethod('rateUs:onClose', []),
    );
  }

  openStore(): Promise<void> {
    return this.#guard('openStore', `${tag} error open store listing`, async () => {
      await AppReviewService.openStore();
      this.logInfo(`${tag} store listing opened`);
    });
  }

  requestNativeReview(): Promise<void> {
    return this.#guard('nativeReview', `${tag} error request native review`, async () => {
      // The answer only words the log line; nothing further is opened here when it is false.
      const isAvailable = await AppReviewService.requestReviewInApp();
      const how = isAvailable ? 'in-app prompt' : 'store listing fallback';
      this.logInfo(`${tag} native review requested: inAppAvailable=${isAvailable} (${how})`);
    });
  }

  /**
   * Takes a function rather than a promise, so that an error thrown before there is a promise is
   * caught as well.
   */
  async #guard(eventType: string, message: string, action: () => Promise<unknown>): Promise<void> {
    try {
      // The await is needed for the catch: a promise returned without it would reject towards the
      // caller.
      await action();
    } catch (original) {
      // The event type tells the four actions apart, as they share one exception class.
      this.logHandle(new RateUsBannerEventNonFatalException({ eventType, original }), message);
    }
  }
}
