/*
 * Exposes the in-game screen stack to the client as callable methods under the name `navigation`.
 * Each method hands its declared parameters straight to the shared `GameNavigationInteractor`,
 * which does the checking and logs refusals, so nothing is returned here.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { list, optional, text } from '#game/core/client-interaction/parameter.ts';
import { GameNavigationInteractor } from '../game-navigation-interactor.ts';

/**
 * Looked up at each call, so this class can be loaded and registered before the container is
 * built.
 */
const navigation = () => getIt.get(GameNavigationInteractor);

@ClientCallableClass('navigation')
export class NavigationWrapper {
  @ClientCallable(text, optional(text, undefined))
  push(link: string, payload: string | undefined) {
    navigation().push(link, payload);
  }

  @ClientCallable(text, optional(text, undefined))
  replace(link: string, payload: string | undefined) {
    navigation().replace(link, payload);
  }

  /**
   * The elements stay `unknown` here; the interactor refuses the whole list if one of them isn't a
   * string.
   */
  @ClientCallable(list)
  setStack(links: unknown[]) {
    navigation().setStack(links);
  }

  @ClientCallable(text)
  close(path: string) {
    navigation().close(path);
  }

  @ClientCallable()
  reset() {
    navigation().reset();
  }

  @ClientCallable(text)
  suspend(key: string) {
    navigation().suspend(key);
  }

  @ClientCallable(text)
  resume(key: string) {
    navigation().resume(key);
  }
}
