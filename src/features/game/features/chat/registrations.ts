/*
 * Declares the chat to the game: how its services, interactors and blocs are built, and which
 * screens, status, HUD block and overlay owner it contributes. Each registration lists the
 * dependencies in the order of the constructor's parameters. The binder page is a screen of its
 * own, while the dialogs it opens are taken from binderRoutes as a whole, so a route added there
 * is registered without a change here.
 */
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { statusOf } from '#game/core/host/game-status-cubit.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { BinderRepository } from './data/binder-repository.ts';
import { ChatService } from './data/chat-service.ts';
import { CommandHistoryRepository } from './data/command-history-repository.ts';
import { BinderInteractor } from './domain/binder-interactor.ts';
import { ChatExpansionInteractor } from './domain/chat-expansion-interactor.ts';
import { BinderCubit } from './presentation/binder/binder-cubit.ts';
import { binderRoutes } from './presentation/binder/binder-routes.ts';
import { ChatBloc } from './presentation/chat-bloc.ts';
import { ChatWidget } from './presentation/chat-widget.tsx';

export const chat: GameFeature = {
  register(it) {
    it.singleton(ChatService, [PlayerClient, GameLaunchInteractor]);
    it.lazySingleton(ChatExpansionInteractor, [ChatService]);
    // The five entries match the parameters of ChatBloc one by one; swapping two would hand it the
    // wrong objects.
    it.factory(ChatBloc, [
      ChatService,
      CommandHistoryRepository,
      ChatExpansionInteractor,
      BinderInteractor,
      AnalyticsInteractor,
    ]);

    it.lazySingleton(BinderRepository, [SharedPrefsService]);
    // One shared instance joins the binder to the chat: ChatBloc listens to the message stream of
    // the same interactor that BinderCubit is given.
    it.lazySingleton(BinderInteractor, [BinderRepository]);
    it.factory(BinderCubit, [BinderInteractor]);
  },
  routes: [
    screenRoute(
      'binder',
      lazy(() => import('./presentation/binder/binder-modal-page.tsx')),
    ),
  ],
  gameRoutes: Object.values(binderRoutes),
  blocs: [ChatBloc],
  status: [statusOf(ChatBloc, ({ isVisible }) => ({ isChatVisible: isVisible }))],
  hudBlocks: { chat: ChatWidget },
  overlayOwners: [{ place: 9, owner: ChatService }],
};
