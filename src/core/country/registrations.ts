/*
 * Registers the country lookup with the locator as a lazily created singleton.
 */
import { GooglePlayServicesRepository } from '#core/device-services/google-play-services-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { InAppPurchaseService } from '#core/in-app-purchase/in-app-purchase-service.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { CountryCodeRepository } from './country-code-repository.ts';

export function registerCountry(it: Registry) {
  // The purchase service is resolved inside the callback, so it is requested only when the store's
  // country is needed, not when the repository is built.
  it.lazySingleton(
    CountryCodeRepository,
    (get) =>
      new CountryCodeRepository(
        () => get(InAppPurchaseService).countryCode(),
        get(GooglePlayServicesRepository),
        get(SharedPrefsService),
      ),
  );
}
