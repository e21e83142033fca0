/*
 * Puts either the signed-in or the signed-out flow into a nested router, following the auth
 * repository. A change on its stream makes React read the flag again, and a changed flag yields a
 * new page list for the outlet. Mounting also logs the opening and, a moment later, tells the push
 * service that the router is ready.
 */
import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { getIt } from '#core/di/get-it.ts';
import { PushNotificationDeepLinkDomainService } from '#core/push-notifications/push-notification-deep-link-domain-service.ts';
import { to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { authFlowRoute } from '#features/auth/auth-flow-route.ts';
import { authenticatedFlowRoute } from './authenticated-flow-route.tsx';

const isSignedIn = () => getIt.get(AuthRepository).isAuthenticated;

/**
 * Stands outside the component to keep one identity; a new function per render would make React
 * subscribe anew.
 */
function subscribe(onChange: () => void) {
  const subscription = getIt.get(AuthRepository).isAuthenticatedStream.subscribe(onChange);
  return () => subscription.unsubscribe();
}

/** Signing in or out replaces everything that is on the screen. */
export function SessionFlowPage() {
  const isAuthenticated = useSyncExternalStore(subscribe, isSignedIn);
  const pages = useMemo(
    () => [to(isAuthenticated ? authenticatedFlowRoute : authFlowRoute)],
    [isAuthenticated],
  );
  // The empty dependency list ties this to mounting, so signing in or out later logs nothing here.
  useEffect(() => {
    getIt
      .get(AnalyticsInteractor)
      .logEvent(AnalyticsEventType.sessionFlowOpened, { is_authenticated: String(isSignedIn()) });
    // The splash has passed, and by then the flows inside this one stand.
    const timer = setTimeout(() =>
      getIt.get(PushNotificationDeepLinkDomainService).markRouterReady(),
    );
    return () => clearTimeout(timer);
  }, []);
  return <RouterOutlet router={useNestedRouter()} pages={pages} />;
}
