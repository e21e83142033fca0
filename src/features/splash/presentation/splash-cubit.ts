/*
 * Takes the player from a cold start to the session as a chain of states that the pages draw.
 * After the picture is warmed up, the gate either offers an update, which ends the run until the
 * player answers, or lets it go on through bootstrap, permissions, the notification explainer and
 * the update check to success. The modals answer by calling the public methods, which look at the
 * current state before acting. Failures inside the guarded steps end in the error state, from
 * which initialize can start again.
 */
import { defer, firstValueFrom, timeout } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { LastApkFileInfo } from '#core/apk-integrity-check/last-apk-file-info.ts';
import type { DataSyncInteractor } from '#core/auth/data-sync-interactor.ts';
import type { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { AppUpdateRepository } from '#features/app-update/app-update-repository.ts';
import type {
  SplashApkProgress,
  SplashApkUpdateDomainService,
  SplashApkUpdateResult,
} from '../domain/splash-apk-update-domain-service.ts';
import type { SplashBootstrapDomainService } from '../domain/splash-bootstrap-domain-service.ts';
import type { SplashGateDomainService, UpdateOffer } from '../domain/splash-gate-domain-service.ts';
import type { SplashNotificationPermissionInteractor } from '../domain/splash-notification-permission-interactor.ts';
import type { SplashPermissionsDomainService } from '../domain/splash-permissions-domain-service.ts';

/** A slow device begins without its picture rather than wait longer. */
const longestWarmUpMs = 1500;

/** Reported as fatal, unless a request has failed: the player doesn't get in. */
class StandardInitializationException extends Error {
  /**
   * A literal, so the name in the logs doesn't depend on what the class is called in the bundle.
   */
  override readonly name = 'StandardInitializationException';
  /**
   * Prints the cause in place of the message: a cause of Error('x') gives
   * "StandardInitializationException(original: Error: x)".
   */
  override toString = () => `${this.name}(original: ${this.cause})`;
}

class AppStoreOpenNonFatalException extends NonFatalException {}

/**
 * Listed in the order a plain run shows them. The splash page looks up a text by stage, so a new
 * stage needs an entry there too.
 */
export type SplashLoadingStage =
  'compatibilityCheck' | 'resourcesSetup' | 'permissionsCheck' | 'updatesCheck';

/**
 * The result openMain is left out because the cubit turns it into success or into further steps
 * and doesn't emit it.
 */
export type SplashState =
  | { kind: 'initial' | 'success' }
  | { kind: 'loading'; stage: SplashLoadingStage }
  | ({ kind: 'loadingApk' } & SplashApkProgress)
  | { kind: 'notificationExplainer'; isRequesting: boolean }
  | UpdateOffer
  | Exclude<SplashApkUpdateResult, { kind: 'openMain' }>;

/** The way from a cold start to the session. An answer that doesn't fit the state is ignored. */
export class SplashCubit extends BaseBloc<SplashState> {
  protected override readonly logSource = 'splash';
  /**
   * Covers the warm-up, when the state is still initial or error and its kind alone wouldn't hold
   * back a second run.
   */
  #isWarmingUp = false;

  constructor(
    private readonly gate: SplashGateDomainService,
    private readonly permissions: SplashPermissionsDomainService,
    private readonly bootstrap: SplashBootstrapDomainService,
    private readonly apk: SplashApkUpdateDomainService,
    private readonly dataSync: DataSyncInteractor,
    private readonly updates: AppUpdateRepository,
    private readonly analytics: AnalyticsInteractor,
    private readonly notifications: SplashNotificationPermissionInteractor,
    private readonly backgrounds: BackgroundImageInteractor,
    private readonly flavor: string,
  ) {
    super({ kind: 'initial' });
    void this.initialize();
  }

  /**
   * Called by the constructor and again by the error modal's button; the error state passes the
   * check below, a run under way doesn't.
   */
  async initialize(): Promise<void> {
    const { kind } = this.state;
    if (this.#isWarmingUp || kind === 'loading' || kind === 'loadingApk') return;
    this.#isWarmingUp = true;
    await this.#warmUp();
    this.#isWarmingUp = false;
    // Follows the lowered flag with no await between, so a second call finds either the flag or
    // the loading state.
    this.#load('compatibilityCheck');
    this.backgrounds.warmUpSecondaryBackgrounds();
    await this.notifications.registerLaunch();
    this.dataSync.syncAll();
    // Subscribed before any update step runs, so that the first progress values aren't missed.
    this.listen('splash_apk_progress', this.apk.watchProgress(), (progress) =>
      this.#showProgress(progress),
    );
    // An offer is itself a state. Emitting it ends this run, and dismissSoftUpdate or
    // proceedWithSoftUpdate picks up from there.
    const offer = await this.gate.check();
    if (offer) this.safeEmit(offer);
    else await this.#guarded(() => this.#prepare());
  }

  async dismissSoftUpdate(): Promise<void> {
    if (this.state.kind === 'softUpdateAvailable') await this.#guarded(() => this.#prepare());
  }

  /**
   * Outside the dev flavor this opens the store and leaves the offer standing; in dev it looks for
   * a package itself.
   */
  async proceedWithSoftUpdate(): Promise<void> {
    if (this.state.kind !== 'softUpdateAvailable') return;
    if (this.flavor !== 'dev') return this.openStoreForUpdate();
    await this.#guarded(async () => {
      this.#load('updatesCheck');
      const result = await this.apk.updateGame({ forceCheck: true });
      // The offer came before bootstrap and permissions, so openMain leads to those steps here and
      // not straight to success.
      if (result.kind === 'openMain') await this.#prepare();
      else this.safeEmit(result);
    });
  }

  async installSelectedBuild(build: LastApkFileInfo): Promise<void> {
    if (this.state.kind === 'softUpdateAvailable')
      await this.#update(() => this.apk.installBuild(build));
  }

  /**
   * A failure is logged and the state stays as it was, so the modal remains and its button can be
   * pressed again.
   */
  async openStoreForUpdate(): Promise<void> {
    try {
      await this.updates.openStoreForUpdate();
    } catch (original) {
      this.logHandle(
        new AppStoreOpenNonFatalException({ original }),
        '[SplashCubit] openStoreForUpdate error',
      );
    }
  }

  async retryInstallApk(): Promise<void> {
    // Held in a constant because #update emits loading before its step runs; by then this.state
    // has no apkPath to read.
    const { state } = this;
    if (state.kind === 'errorInstallApk') {
      await this.#update(() => this.apk.retryInstall(state.apkPath));
    } else if (state.kind === 'insufficientStorage' || state.kind === 'errorValidateApk') {
      await this.#update(() => this.apk.retryInstall(undefined));
    }
  }

  /** The application is in front again: who left the installer without installing meets it anew. */
  async reopenApkInstaller(): Promise<void> {
    const { state } = this;
    // The application comes to the front in other states too, and those must not start an install.
    if (state.kind !== 'apkInstallStarted') return;
    await this.#update(() => this.apk.retryInstall(state.apkPath));
  }

  async turnOnNotifications(): Promise<void> {
    if (!this.#awaitsAnswerOnNotifications) return;
    // Emitted before the wait, so that a second tap or a "later" meanwhile is ignored.
    this.safeEmit({ kind: 'notificationExplainer', isRequesting: true });
    this.#log(AnalyticsEventType.splashNotificationDialogTurnOnClick);
    await this.notifications.handleTurnOn();
    await this.#update();
  }

  async dismissNotificationExplainer(): Promise<void> {
    if (!this.#awaitsAnswerOnNotifications) return;
    this.#log(AnalyticsEventType.splashNotificationDialogLaterClick);
    await this.#update();
  }

  override async close(): Promise<void> {
    await this.apk.dispose();
    await super.close();
  }

  get #awaitsAnswerOnNotifications(): boolean {
    return this.state.kind === 'notificationExplainer' && !this.state.isRequesting;
  }

  async #warmUp(): Promise<void> {
    void this.backgrounds.warmUpDialogBackground();
    // defer also turns an immediate throw into a stream error. Failure and time-out both end in
    // the catch, so the start goes on without the picture; the load itself isn't cancelled.
    await firstValueFrom(
      defer(() => this.backgrounds.warmUpSplashBackground()).pipe(timeout(longestWarmUpMs)),
    ).catch((error: unknown) => this.logWarning('The splash background was not warmed up', error));
  }

  /**
   * Ends in one of two ways: directly in #update, or at the explainer, whose two answers call
   * #update themselves.
   */
  async #prepare(): Promise<void> {
    this.#load('resourcesSetup');
    await this.bootstrap.bootstrap();
    this.#load('permissionsCheck');
    await this.permissions.requestPermissions();
    if (!(await this.notifications.shouldShowExplainer())) return this.#update();
    // Beforehand, so that it counts also when the player answers by ending the application.
    await this.notifications.markExplainerShown();
    this.#log(AnalyticsEventType.splashNotificationDialogShow);
    this.safeEmit({ kind: 'notificationExplainer', isRequesting: false });
  }

  #update(step = () => this.apk.updateGame({ forceCheck: false })): Promise<void> {
    return this.#guarded(async () => {
      this.#load('updatesCheck');
      const result = await step();
      if (result.kind !== 'openMain') return this.safeEmit(result);
      // Logged before success is emitted, since that state makes the page replace the route.
      this.analytics.logEvent(AnalyticsEventType.splashNavigateStart);
      this.safeEmit({ kind: 'success' });
    });
  }

  async #guarded(steps: () => Promise<void>): Promise<void> {
    try {
      await steps();
    } catch (cause) {
      const message = 'Standard initialization failed';
      this.logHandle(new StandardInitializationException(message, { cause }), message);
      // Converts the cause, not the wrapper logged above, so that the modal's text fits the real
      // failure.
      this.safeEmit({ kind: 'error', error: toAppError(cause) });
    }
  }

  /** A late value must not take the place of a modal. */
  #showProgress(progress: SplashApkProgress): void {
    const { state } = this;
    if (
      state.kind === 'loadingApk' ||
      (state.kind === 'loading' && state.stage === 'updatesCheck')
    ) {
      this.safeEmit({ kind: 'loadingApk', ...progress });
    }
  }

  #load(stage: SplashLoadingStage): void {
    this.safeEmit({ kind: 'loading', stage });
  }

  #log(type: AnalyticsEventType): void {
    this.analytics.logEvent(type, { source: 'ScreenSplash' });
  }
}
