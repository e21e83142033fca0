/*
 * Gathers the parameters common to analytics events from the device, account, server and build
 * services into one plain object. Reads go one after the other, and values that are undefined or
 * empty are left out. Some reads are shielded one by one, so their failure costs a single key; a
 * failure in the others ends the gathering. The caller's parameters are laid over the result at
 * the end.
 */
import type { AppsflyerSdkService } from '#core/appsflyer/appsflyer-sdk-service.ts';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { BuildConfig } from '#core/build-config/build-config.ts';
import type { CountryCodeRepository } from '#core/country/country-code-repository.ts';
import type { DeviceFingerprintService } from '#core/device-id/device-fingerprint-service.ts';
import type { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import type { InstallIdService } from '#core/device-id/install-id-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { AnalyticsParameters } from './analytics-event.ts';
import type { AnalyticsUserDataRepository } from './analytics-user-data-repository.ts';

class AnalyticsDataCollectionNonFatalException extends NonFatalException {}

/** The parameters that every event carries. */
export class AnalyticsDataCollectorInteractor extends Loggable {
  constructor(
    private readonly game: { readonly sessionId: string | undefined },
    private readonly deviceId: DeviceIdInteractor,
    private readonly installId: InstallIdService,
    private readonly appsflyer: AppsflyerSdkService,
    private readonly accountStore: AccountStoreRepository,
    private readonly userData: AnalyticsUserDataRepository,
    private readonly servers: ServerSelectRepository,
    private readonly country: CountryCodeRepository,
    private readonly fingerprint: DeviceFingerprintService,
    private readonly build: BuildConfig,
    private readonly platformName: string,
  ) {
    super();
  }

  /** Never fails: what was gathered before a failure stays. The caller's own parameters win. */
  async collectData(own: AnalyticsParameters): Promise<AnalyticsParameters> {
    const data: Record<string, unknown> = {};
    // Null, 0 and false are kept; only undefined and the empty text are dropped.
    const put = (key: string, value: unknown) => {
      if (value !== undefined && value !== '') data[key] = value;
    };
    // Awaiting inside the try catches a rejected promise as well as a direct throw. A failure
    // becomes undefined, which put then leaves out.
    const attempt = async (name: string, read: () => unknown) => {
      try {
        return await read();
      } catch (error) {
        return void this.logDebug(`Failed to get ${name}: ${error}`);
      }
    };
    const { flavor, versionCode, versionName, isDebug, settings } = this.build;
    put('session_id', this.game.sessionId);
    // A read without attempt skips all that follows it when it throws. If the country code fails,
    // char_id is already in, but utm, flavor, the versions, platform, environment and fingerprint
    // are missing.
    try {
      put('device_id', this.deviceId.getDeviceId());
      put('pure_device_id', this.deviceId.getPureDeviceId());
      put('install_id', await attempt('Install ID', () => this.installId.getInstallId()));
      put('appsflyer_id', await attempt('AppsFlyer ID', () => this.appsflyer.getAppsflyerId()));
      put('account_uid', this.accountStore.getAccountUuid());
      put('auth_type', this.userData.getAuthType());
      put(
        'server_id',
        await attempt('server ID', () => this.servers.getSelectedServer()?.serverId),
      );
      put('char_id', this.userData.getCharId());
      put('country_code', await this.country.getCountryCode());
      // A utm that is a whole number goes in as a number, '42' as 42, and any other stays text.
      put('utm', parseInteger(settings.utm) ?? settings.utm);
      put('flavor', flavor);
      put('version_code', versionCode);
      put('version_name', versionName);
      put('platform_name', this.platformName);
      // A debug build counts as 'test' whatever its flavor, and so do the two dev flavors when
      // built for release.
      put('environment', isDebug || flavor === 'dev' || flavor === 'devMarket' ? 'test' : 'prod');
      put(
        'fingerprint',
        await attempt('device fingerprint', () => this.fingerprint.getDeviceFingerprint()),
      );
    } catch (original) {
      this.logHandle(
        new AnalyticsDataCollectionNonFatalException({ original }),
        'Error collecting analytics data',
      );
    }
    // A key that the caller sets to undefined also replaces the gathered value.
    return { ...data, ...own };
  }
}
