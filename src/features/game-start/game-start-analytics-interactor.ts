/*
 * Sends one analytics event for each phase method called. The events for the video's start and
 * finish and for the tutorial's suggestion carry the user type that captureUserType stored, so
 * that has to finish before them; the skip and load screen events go without it.
 */
import type { AccountInteractor } from '#core/account/account-interactor.ts';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsFtueUserType } from '#core/analytics/analytics-parameters.ts';

/** Logs the phases of the game's start, some with the kind of player. */
export class GameStartAnalyticsInteractor {
  #user: { user_type: AnalyticsFtueUserType } | undefined;

  constructor(
    private readonly analytics: AnalyticsInteractor,
    private readonly account: AccountInteractor,
  ) {}

  /**
   * Until the account has answered, `#user` keeps its earlier value, which is undefined at first.
   */
  async captureUserType(): Promise<void> {
    const { newPlayer, existing } = AnalyticsFtueUserType;
    this.#user = { user_type: (await this.account.isNewAccount()) ? newPlayer : existing };
  }

  introVideoStart = () =>
    this.analytics.logEvent(AnalyticsEventType.ftueIntroVideoStart, this.#user);
  introVideoFinish = () =>
    this.analytics.logEvent(AnalyticsEventType.ftueIntroVideoFinish, this.#user);
  tutorialSuggest = () =>
    this.analytics.logEvent(AnalyticsEventType.ftueTutorialSuggest, this.#user);
  introVideoSkip = () => this.analytics.logEvent(AnalyticsEventType.ftueIntroVideoSkip);
  loadScreen = () => this.analytics.logEvent(AnalyticsEventType.ftueLoadScreen);
}
