import { getIt } from '#core/di/get-it.ts';
import { wrapperClasses } from './core/client-interaction/client-callable.ts';
import { MethodInvoker } from './core/client-interaction/method-invoker.ts';
import { byPlace, gameFeatures } from './core/host/game-feature.ts';
import { GameStatusCubit } from './core/host/game-status-cubit.ts';
import { GameNavigationInteractor } from './core/navigation/game-navigation-interactor.ts';
import { GameOverlayResetInteractor } from './core/overlay-reset/game-overlay-reset-interactor.ts';
import { features } from './features.ts';
// A game that has started must not wait for its page.
import './core/host/game-page.tsx';

// Loading a wrapper's module puts its class under its namespace: nobody keeps a list.
import.meta.glob('./**/ffi/*-wrapper.ts', { eager: true });

/** Adds the in-game features to the running application. */
export async function installGame(): Promise<void> {
  await getIt.build((it) => {
    it.singleton(gameFeatures, () => features);
    it.factory(GameStatusCubit);
    for (const feature of features) feature.register?.(it);
    it.singleton(GameOverlayResetInteractor, (get) => {
      const owners = features.flatMap(({ overlayOwners = [] }) => overlayOwners);
      owners.push({ place: 2, owner: GameNavigationInteractor });
      return new GameOverlayResetInteractor(owners.sort(byPlace).map(({ owner }) => get(owner)));
    });
  });
  MethodInvoker.instance.registerAll(wrapperClasses);
}
