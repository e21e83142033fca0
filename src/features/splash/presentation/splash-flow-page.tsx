/*
 * Draws the splash flow from the cubit's state: the splash page lies at the bottom and modalFor
 * decides whether a modal lies on it. A listener handles what happens once per state, which is
 * leaving for the session on success and reporting an error. Two effects connect the cubit to the
 * outside: a return to the front may reopen the installer, and the end of the warm-up starts
 * loading the code of the next screens.
 */
import { useEffect, useMemo } from 'react';
import { AnalyticsErrorParserInteractor } from '#core/analytics/analytics-error-parser-interactor.ts';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { fullMessage } from '#core/error/ui-message.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { type PageRequest, to } from '#core/routing/app-route.ts';
import { loadAhead } from '#core/routing/lazy-page.ts';
import { useNestedRouter, useRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { authFlowRoute } from '#features/auth/auth-flow-route.ts';
import { mainRoutes } from '#features/main/main-routes.ts';
import { mainFlowRoute } from '#features/main-flow/main-flow-route.ts';
import { mainFlowRoutes } from '#features/main-flow/main-flow-routes.ts';
import { sessionFlowRoute } from '#features/session-flow/session-flow-route.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { SplashCubit, type SplashState } from './splash-cubit.ts';
import { splashRoutes as routes } from './splash-routes.ts';

/**
 * States without a page of their own, such as loading, loadingApk and success, fall to the default
 * and leave the splash page uncovered. A new state that needs an answer must get a case here, or
 * the player sees no button.
 */
function modalFor(state: SplashState): PageRequest | undefined {
  switch (state.kind) {
    case 'error':
      return to(routes.error, { error: state.error });
    case 'insufficientStorage':
      return to(routes.insufficientStorage, state);
    case 'errorValidateApk':
      return to(routes.installError);
    case 'errorInstallApk':
      return to(routes.installError, { errorMessage: state.errorMessage });
    case 'notificationExplainer':
      return to(routes.notifications);
    case 'softUpdateAvailable':
      return to(routes.softUpdate);
    case 'forceUpdateRequired':
      return to(routes.forceUpdate);
    default:
      return undefined;
  }
}

/** Their code comes while the splash waits for the back end. */
function loadNextScreens(): void {
  // A signed-in player skips the sign-in flow, so its code isn't fetched ahead.
  const first = getIt.get(AuthRepository).isAuthenticated ? [] : [authFlowRoute];
  for (const route of [...first, mainFlowRoute, mainFlowRoutes.main, mainRoutes.page]) {
    void loadAhead([route]);
  }
}

/**
 * Kept outside the component so that each render passes the same array.
 */
const blocs = [SplashCubit];

export function SplashFlowPage() {
  return (
    <BlocProvider blocs={blocs}>
      <SplashFlow />
    </BlocProvider>
  );
}

/** A modal goes when the state moves on, and in no other way: not by the back gesture either. */
function SplashFlow() {
  const router = useRouter();
  const texts = useLocalizations();
  const cubit = useBloc(SplashCubit);
  const modal = useBlocState(SplashCubit, modalFor);
  // The pages follow from the state alone: once modalFor gives undefined, the list shrinks to the
  // splash page and the modal is gone.
  const pages = useMemo(() => [to(routes.splash), ...(modal ? [modal] : [])], [modal]);
  useBlocListener(SplashCubit, (state) => {
    if (state.kind === 'success') {
      getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.splashReplaceRouteCalled);
      // Replaces the route instead of adding one, so that going back doesn't lead to the splash.
      router.replace(sessionFlowRoute);
    } else if (state.kind === 'error') {
      getIt
        .get(AnalyticsErrorParserInteractor)
        .loggingError(state.error, fullMessage(state.error, texts));
    }
  });
  useEffect(() => {
    const subscription = getIt.get(AppLifecycle).changes.subscribe((state) => {
      // Called on each return to the front; the cubit itself ignores it unless an install was
      // started.
      if (state === 'resumed') void cubit.reopenApkInstaller();
    });
    return () => subscription.unsubscribe();
  }, [cubit]);
  // Turns true once and stays so, because the cubit doesn't go back to initial. The next screens'
  // code therefore waits until the splash picture has loaded or been given up.
  const hasBegun = useBlocState(SplashCubit, ({ kind }) => kind !== 'initial');
  useEffect(() => {
    if (hasBegun) loadNextScreens();
  }, [hasBegun]);
  return <RouterOutlet router={useNestedRouter()} pages={pages} />;
}
