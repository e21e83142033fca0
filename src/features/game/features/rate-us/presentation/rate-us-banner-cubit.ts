/*
 * Keeps the stars picked in the rating banner and passes the player's answer on to analytics and
 * the interactor. The show event is logged in the constructor, so each showing needs an instance
 * of its own. Rating and closing work only while the interactor says that the banner is visible.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { bestRating, type RateUsBannerInteractor } from '../domain/rate-us-banner-interactor.ts';

const tag = '[RateUsBannerCubit]';
const source = 'ScreenRateUs';

/** The stars of one showing. A banner that is fading away answers no second time. */
export class RateUsBannerCubit extends BaseBloc<number> {
  protected override readonly logSource = 'rateUs';

  constructor(
    private readonly banner: RateUsBannerInteractor,
    private readonly analytics: AnalyticsInteractor,
  ) {
    // Starts with all five stars, so the rate button alone, with no star tapped, sends 5.
    super(bestRating);
    this.logDebug(`${tag} shown`);
    analytics.logEvent(AnalyticsEventType.rateUsWindowShow, { source });
  }

  onSelectStar(rating: number): void {
    this.logDebug(`${tag} select star: rating=${rating}`);
    this.safeEmit(rating);
  }

  async onClickRate(): Promise<void> {
    // The interactor hides the banner before it first waits, so of two quick taps only the first
    // gets past this line.
    if (!this.banner.isVisible) return;
    const rating = this.state;
    this.logDebug(`${tag} click rate: rating=${rating}`);
    this.analytics.logEvent(AnalyticsEventType.rateUsRate, { source, rating });
    await this.banner.onClickRate(rating);
  }

  onClose(): void {
    if (!this.banner.isVisible) return;
    this.logDebug(`${tag} close banner`);
    void this.banner.onClose();
  }
}
