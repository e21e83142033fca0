/*
 * Mirrors the visibility of the rating banner as a plain boolean, false at first, and logs each
 * value on its way without changing it.
 */
import { tap } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { RateUsBannerInteractor } from '../domain/rate-us-banner-interactor.ts';

export class RateUsBannerVisibilityCubit extends BaseBloc<boolean> {
  protected override readonly logSource = 'rateUs';

  constructor(banner: RateUsBannerInteractor) {
    super(false);
    const log = (is: boolean) => this.logDebug(`[RateUsBannerVisibilityCubit] visible=${is}`);
    this.mirror(banner.isVisibleStream.pipe(tap(log)), 'rateUsBannerVisible');
  }
}
