import { AuthRepository } from '#core/auth/auth-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import type { Registry } from '#core/di/locator.ts';
import { registerActionLabel } from './core/action-label/registrations.ts';
import { GameLaunchInteractor } from './core/bootstrap/game-launch-interactor.ts';
import { registerCatalogue } from './core/catalogue/registrations.ts';
import { wrapperClasses } from './core/client-interaction/client-callable.ts';
import { ClientInteraction } from './core/client-interaction/client-interaction.ts';
import { MethodInvoker } from './core/client-interaction/method-invoker.ts';
import { PlayerClient } from './core/client-interaction/player-client.ts';
import { registerCommand } from './core/command/registrations.ts';
import { byPlace, gameFeatures } from './core/host/game-feature.ts';
import { GameStatusCubit } from './core/host/game-status-cubit.ts';
import { GameNavigationInteractor } from './core/navigation/game-navigation-interactor.ts';
import { GameOverlayResetInteractor } from './core/overlay-reset/game-overlay-reset-interactor.ts';
import { registerPlayer } from './core/player/registrations.ts';
import { registerPurchase } from './core/purchase/registrations.ts';
import { registerRewards } from './core/rewards/registrations.ts';
import { FtueInteractor } from './features/ftue/domain/ftue-interactor.ts';
import { features } from './features.ts';
// A game that has started must not wait for its page.
import './core/host/game-page.tsx';

// Loading a wrapper's module puts its class under its namespace: nobody keeps a list.
import.meta.glob('./**/ffi/*-wrapper.ts', { eager: true });

function registerFeatures(it: Registry) {
  it.singleton(gameFeatures, () => features);
  it.factory(GameStatusCubit);
  it.lazySingleton(PlayerClient, [ClientInteraction]);
  registerActionLabel(it);
  registerCatalogue(it);
  registerCommand(it);
  registerPlayer(it);
  registerPurchase(it);
  registerRewards(it);
  for (const feature of features) feature.register?.(it);
  it.singleton(GameOverlayResetInteractor, (get) => {
    const owners = features.flatMap(({ overlayOwners = [] }) => overlayOwners);
    owners.push({ place: 2, owner: GameNavigationInteractor });
    return new GameOverlayResetInteractor(owners.sort(byPlace).map(({ owner }) => get(owner)));
  });
}

/** Adds the in-game features to the running application. */
export async function installGame(): Promise<void> {
  const auth = getIt.get(AuthRepository);
  // It can end while they are made.
  let { session } = auth;
  await getIt.build(registerFeatures);
  // Whoever plays in another session finds nothing of the former one in any feature. That waits for
  // the launch, because the former client talks on until then.
  getIt.get(GameLaunchInteractor).launchStartedStream.subscribe(() => {
    if (session === auth.session) return;
    session = auth.session;
    getIt.get(FtueInteractor).hide();
    getIt.renew(registerFeatures);
  });
  MethodInvoker.instance.registerAll(wrapperClasses);
}
