import { GooglePlayServicesRepository } from '#core/device-services/google-play-services-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { CountryCodeRepository } from './country-code-repository.ts';

export function registerCountry(it: Registry) {
  it.lazySingleton(
    CountryCodeRepository,
    (get) =>
      new CountryCodeRepository(
        // Not built yet: InAppPurchaseService.countryCode
        async () => undefined,
        get(GooglePlayServicesRepository),
        get(SharedPrefsService),
      ),
  );
}
