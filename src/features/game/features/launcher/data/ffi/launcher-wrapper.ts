/*
 * Answers the client's calls on the launcher channel. Most getters read the data the game was
 * started with, and others ask the account, device, build or debug services. The remaining methods
 * carry news the other way, from the client to the interactor in charge of it. The class keeps no
 * state: it looks up what it needs in the locator at the moment of each call.
 */
import { AccountInteractor } from '#core/account/account-interactor.ts';
import { BuildConfig } from '#core/build-config/build-config.ts';
import { ModellerModeInteractor } from '#core/debug/modeller-mode-interactor.ts';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { InstallIdService } from '#core/device-id/install-id-service.ts';
import { getIt } from '#core/di/get-it.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { ServerSessionInteractor } from '#core/server/server-session-interactor.ts';
import { CacheValidationInteractor } from '#game/core/bootstrap/cache-validation-interactor.ts';
import { GameLifecycleInteractor } from '#game/core/bootstrap/game-lifecycle-interactor.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, text } from '#game/core/client-interaction/parameter.ts';
import { GameOverlayResetInteractor } from '#game/core/overlay-reset/game-overlay-reset-interactor.ts';
import { AppVersionService } from '../app-version-service.ts';

/**
 * The numbers are what the client receives, so they are part of the protocol with it.
 */
const genderCodes = new Map([
  ['male', 1],
  ['female', 0],
]);

/** What the client asks to join a server and to identify itself, and what it tells of its own. */
@ClientCallableClass('launcher')
export class LauncherWrapper {
  @ClientCallable()
  getServerIp() {
    return this.#initData.serverIp;
  }

  @ClientCallable()
  getServerPort() {
    return this.#initData.serverPort;
  }

  @ClientCallable()
  getServerId() {
    return this.#initData.serverId;
  }

  @ClientCallable()
  getRegionServerId() {
    return this.#initData.regionServerId;
  }

  /**
   * Normalised before it goes out: " KZ " is returned as "kz".
   */
  @ClientCallable()
  getServerRegion() {
    return this.#initData.countryCode.trim().toLowerCase();
  }

  @ClientCallable()
  getNickname() {
    return this.#initData.nickname;
  }

  @ClientCallable()
  getAccountKey() {
    return this.#initData.accountKey;
  }

  @ClientCallable()
  getLanguage() {
    return this.#initData.language;
  }

  /**
   * Gives 1 for male, 0 for female and -1 for a gender that is missing or not in the map. The last
   * step needs ?? and not ||, which would turn the 0 of female into -1.
   */
  @ClientCallable()
  getGender() {
    return genderCodes.get(this.#initData.gender ?? '') ?? -1;
  }

  /**
   * A guest flag that was never set counts as false, so the client gets a boolean either way.
   */
  @ClientCallable()
  getGuestMode() {
    return this.#initData.isGuestMode ?? false;
  }

  /**
   * Without an account the answer is false, the same as for an account that isn't new.
   */
  @ClientCallable()
  isNewAccount() {
    return getIt.get(AccountInteractor).account?.isNewAccount ?? false;
  }

  @ClientCallable()
  getDeviceId() {
    return getIt.get(DeviceIdInteractor).getDeviceId();
  }

  @ClientCallable()
  getPureDeviceId() {
    return getIt.get(DeviceIdInteractor).getPureDeviceId();
  }

  @ClientCallable()
  getInstallId() {
    return getIt.get(InstallIdService).getSyncInstallId();
  }

  @ClientCallable()
  getAppVersionCode() {
    return getIt.get(BuildConfig).versionCode;
  }

  @ClientCallable()
  getAppFlavor() {
    return getIt.get(BuildConfig).flavor;
  }

  /**
   * A constant that depends on neither the build nor the device.
   */
  @ClientCallable()
  getAppPlatform() {
    return 'android';
  }

  @ClientCallable()
  isModellerMode() {
    return getIt.get(ModellerModeInteractor).isEnabledForClient();
  }

  /**
   * The session id is made known by the client, not by the application; the lifecycle interactor
   * takes it from here.
   */
  @ClientCallable(text)
  setSessionId(sessionId: string) {
    getIt.get(GameLifecycleInteractor).setSessionId(sessionId);
  }

  @ClientCallable()
  onServerEntered() {
    getIt.get(ServerSessionInteractor).onEntered();
  }

  @ClientCallable(int)
  onCacheValidationFailed(validationErrorCode: number) {
    getIt.get(CacheValidationInteractor).onValidationFailed(validationErrorCode);
  }

  /**
   * The code doesn't go back as this method's result. It follows in a separate call,
   * launcher:onVersionCode, which isn't waited for here.
   */
  @ClientCallable()
  requestVersionCode() {
    void getIt.get(AppVersionService).sendVersionCode();
  }

  @ClientCallable()
  setOverlayToDefault() {
    getIt.get(GameOverlayResetInteractor).reset();
  }

  /**
   * A getter and not a field, so each call sees the interactor's current data even if it was
   * replaced after this wrapper was made.
   */
  get #initData() {
    return getIt.get(GameInitDataInteractor).data;
  }
}
