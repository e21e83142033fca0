/*
 * Takes the client's calls to show or hide the rating banner and hands them on to the shared
 * RateUsBannerInteractor, which holds the visibility.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { RateUsBannerInteractor } from '../../domain/rate-us-banner-interactor.ts';

@ClientCallableClass('rateUs')
export class RateUsBannerWrapper {
  @ClientCallable()
  show() {
    getIt.get(RateUsBannerInteractor).show();
  }

  @ClientCallable()
  hide() {
    getIt.get(RateUsBannerInteractor).hide();
  }
}
