/*
 * Starts the application: Firebase and the error hooks come first, then the container and the
 * stores, then remote config with what reads it, then the services, and rendering last. Steps that
 * later ones depend on are awaited, and a failure in one ends the sequence and puts a startup
 * failure on the page. The container is the shared state: nothing may be looked up in it before
 * `configureDependencies` has finished.
 */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { App } from '#app/app.tsx';
import { AppLifecycleObserver } from '#app/app-lifecycle-observer.ts';
import { configureDependencies } from '#app/configure-dependencies.ts';
import { installErrorHooks, reportFrameworkError } from '#app/error-hooks.ts';
import { lazyInit } from '#app/lazy-init.ts';
import { openStores } from '#app/open-stores.ts';
import { keepPointersBesideScrolling } from '#app/pointers-beside-scrolling.ts';
import { pressWithEveryFinger } from '#app/press-with-every-finger.ts';
import { PushNotificationDeepLinkRouterController } from '#app/push-notification-deep-link-router-controller.ts';
import { showStartupFailure } from '#app/startup-failure.ts';
import { AghanimAuthorizationInteractor } from '#core/aghanim-auth/aghanim-authorization-interactor.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsRoutingService } from '#core/analytics/analytics-routing-service.ts';
import { AppMetadataInteractor } from '#core/analytics/app-metadata-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { ConsoleBlocObserver } from '#core/bloc/console-bloc-observer.ts';
import { followDeviceOrientation } from '#core/device-services/device-orientation.ts';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { FeatureToggleResolver } from '#core/feature-toggle/feature-toggle-resolver.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { LogFilterRemoteConfigService } from '#core/log/log-filter-remote-config-service.ts';
import { DisplayFrameTimingInteractor } from '#core/performance/display-frame-timing-interactor.ts';
import { PerformanceTracker } from '#core/performance/performance-tracker.ts';
import { PushNotificationsInteractor } from '#core/push-notifications/push-notifications-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { UserXInteractor } from '#core/userx/userx-interactor.ts';
import { MethodInvoker } from '#game/core/client-interaction/method-invoker.ts';
import { OmpFfiMetricsCollector } from '#game/core/client-interaction/metrics/omp-ffi-metrics-collector.ts';
import { GameSoundLifecycleObserver } from '#game/core/sound/game-sound-lifecycle-observer.ts';
import { systemUi } from '#platform/device/system-ui.ts';
import { FirebaseApp } from '#platform/firebase/firebase-app.ts';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';

/** The start-up sequence. Each step may rely on those above it. */
async function main(): Promise<void> {
  // Comes before all else because both the error hooks and the container take this instance. A
  // failure here is still shown on the page, but no hooks are installed yet.
  const firebase = await FirebaseApp.initialize();
  installErrorHooks(firebase.crashlytics);
  // These two run side by side, so neither may count on the other being finished. If one rejects,
  // the start ends here.
  await Promise.all([configureDependencies(firebase), openStores()]);
  BaseBloc.observer = new ConsoleBlocObserver();

  const performance = getIt.get(PerformanceTracker);
  // Not awaited, so measuring does not hold up the start. The name has to be the same as in
  // `endTrace` below.
  void performance.startTrace('app_start');

  const remoteConfig = getIt.get(FirebaseRemoteConfigCustom);
  // Has to finish before the toggles, the log filter and the analytics routing are set up from
  // remote config in the next lines.
  await remoteConfig.activate();
  FeatureToggleResolver.instance.init(
    getIt.get(named.isDev),
    remoteConfig,
    getIt.get(SharedPrefsService),
  );
  getIt.get(LogFilterRemoteConfigService).updateFromRemoteConfig();
  getIt.get(AnalyticsRoutingService).updateFromRemoteConfig();
  getIt.get(AnalyticsRoutingService).startListening();

  // Awaited so that the launcher's opening is logged after the metadata has been synchronised.
  await getIt.get(AppMetadataInteractor).syncAppMetadata();
  getIt.get(AnalyticsInteractor).logLauncherOpen();
  getIt.get(UserXInteractor).start();
  getIt.get(PushNotificationsInteractor).start();

  lazyInit();
  getIt.get(GameSoundLifecycleObserver).start();
  // Toggles can be read from here on because the resolver was initialised above. With this one
  // off, the collector is not even looked up and the invoker's recorder stays as it was.
  if (featureToggles.ompFfiAnalytics.isEnabled) {
    const metrics = getIt.get(OmpFfiMetricsCollector);
    metrics.start();
    MethodInvoker.instance.recorder = metrics;
  }
  await ImeInsetsService.instance.init();
  // The trace runs from the finished container to this point; rendering is not part of it.
  void performance.endTrace('app_start');
  // In one turn, so that both hear the link that launched the application.
  getIt.get(AghanimAuthorizationInteractor).start();
  getIt.get(PushNotificationDeepLinkRouterController).start();

  getIt.get(AppLifecycleObserver).start();
  getIt.get(DisplayFrameTimingInteractor).followDisplay();
  followDeviceOrientation();
  keepPointersBesideScrolling();
  pressWithEveryFinger();
  // The router gets the exit as a callback, and `void` drops its result, so nothing waits for it.
  getIt.get(AppRouter).followBackGesture(() => void systemUi.exit());
  // One handler serves errors that a boundary catches and those that none does. Handing it to
  // React replaces React's own logging for both.
  const onError = reportFrameworkError(firebase.crashlytics);
  const root = createRoot(rootElement(), { onUncaughtError: onError, onCaughtError: onError });
  // In one go down to the splash: else each flow on the way waits for a frame that nobody sees.
  flushSync(() => root.render(<App />));
}

/**
 * Used for rendering and for the failure message alike; throwing here spares both a null check.
 */
function rootElement(): HTMLElement {
  const element = document.getElementById('root');
  if (!element) throw new Error('The page has no element for the application');
  return element;
}

// Receives a rejection from any awaited step and also what is thrown synchronously in between,
// since `main` is async.
main().catch((error: unknown) => {
  // Shown before the error is thrown again: that throw leaves an unhandled rejection, which is how
  // global hooks get to hear of it.
  showStartupFailure(rootElement(), error);
  // The error hooks report it, if the start came that far.
  throw error;
});
