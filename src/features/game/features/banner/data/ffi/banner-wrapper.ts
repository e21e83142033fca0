/*
 * Lets the client show and hide banners by code. Both calls hand over to BannerInteractor and
 * return at once; their promises can be dropped because that class handles its failures itself.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';
import { BannerInteractor } from '../../domain/banner-interactor.ts';

@ClientCallableClass('banner')
export class BannerWrapper {
  @ClientCallable(text)
  show(code: string) {
    void getIt.get(BannerInteractor).show(code);
  }

  @ClientCallable(text)
  hide(code: string) {
    void getIt.get(BannerInteractor).hide(code);
  }
}
