/*
 * Finds the player's country and remembers it in the preferences. A stored code is answered at
 * once; otherwise the store is asked, then the device's locale, and Brazil is the last resort.
 * Problems on the way are logged and turned into the next source, so callers need no error
 * handling.
 */
import { iso31661Alpha2ToAlpha3 } from 'iso-3166/1-a2-to-1-a3.js';
import { defer, firstValueFrom, of, timeout } from 'rxjs';
import type { GooglePlayServicesRepository } from '#core/device-services/google-play-services-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { CountryRepository } from './country-repository.ts';

const key = 'country_code_alpha3';
/**
 * The same country that CountryRepository gives for an unknown code.
 */
const fallback = 'bra';
/**
 * Counts from the request to the store, not from the Play Services check before it.
 */
const storeTimeLimitMs = 6000;

class CountryCodeFetchNonFatalException extends NonFatalException {}

const line = (text: string) => `[CountryCodeRepository] ${text}`;

/** The player's country as a lower-case ISO 3166-1 alpha-3 code: the store's, else the device's. */
export class CountryCodeRepository extends Loggable {
  protected override readonly logSource = 'countryCode';
  /**
   * The first lookup under way, shared by callers that arrive before a code is stored.
   */
  #running: Promise<string> | undefined;

  constructor(
    private readonly storeCountry: () => Promise<string | undefined>,
    private readonly playServices: GooglePlayServicesRepository,
    private readonly prefs: SharedPrefsService,
  ) {
    super();
  }

  /** Never fails. With `force`, a stored code is still the answer, and is renewed for next time. */
  async getCountryCode({ force = false } = {}): Promise<string> {
    this.logDebug(line(`Getting country code (force: ${force})`));
    const stored = this.prefs.get(key, String);
    if (!stored) {
      // Cleared at the end, so that a later call can try again if nothing was stored.
      this.#running ??= this.#renew().finally(() => {
        this.#running = undefined;
      });
      return this.#running;
    }
    // Not awaited: the caller gets the old code, and #renew handles its own errors.
    if (force) void this.#renew();
    return stored.toLowerCase();
  }

  async #renew(): Promise<string> {
    try {
      const code = await this.#determine();
      await this.prefs.save(key, code);
      return code;
    } catch (error) {
      this.#report(error, `Failed to get country code, using default: ${fallback}`);
      // Returned without being saved, unlike the fallback that comes out of #determine.
      return fallback;
    }
  }

  async #determine(): Promise<string> {
    // Any non-empty answer of the store decides. One that the built-in table lacks becomes Brazil,
    // and the device is not asked.
    const ofStore = await this.#askStore();
    if (ofStore) {
      this.logDebug(line(`Store returned: ${ofStore}`));
      const { alpha3 } =
        ofStore.length === 3
          ? CountryRepository.getCountryByCodeIso3166A3(ofStore)
          : CountryRepository.getCountryByCodeIso3166A2(ofStore);
      this.logDebug(line(`Converted to: ${alpha3}`));
      return alpha3;
    }
    this.logWarning(line('Store country unavailable, trying device locale'));
    // `Intl` replaces a withdrawn code by its successor.
    const ofDevice = iso31661Alpha2ToAlpha3[new Intl.Locale(navigator.language).region ?? ''];
    if (ofDevice) this.logDebug(line(`Using device locale: ${ofDevice}`));
    else this.logWarning(line(`No country available, using default: ${fallback}`));
    // The package's codes are upper case, so DEU becomes deu. A locale without a region, such as
    // `de`, finds nothing and gives the fallback.
    return ofDevice?.toLowerCase() ?? fallback;
  }

  async #askStore(): Promise<string | undefined> {
    try {
      await this.playServices.ensureAvailable();
    } catch {
      this.logWarning(line('Google Play Services unavailable, skipping billing'));
      return undefined;
    }
    this.logDebug(line('Fetching country code from store'));
    const tooLate = () => {
      // Emitting undefined instead of an error makes a slow store look like one without an answer.
      this.logWarning(line('Request timeout'));
      return of(undefined);
    };
    try {
      const code = await firstValueFrom(
        defer(this.storeCountry).pipe(timeout({ first: storeTimeLimitMs, with: tooLate })),
      );
      if (code) this.logDebug(line(`Got country code: ${code}`));
      else this.logWarning(line('Country code is null'));
      return code;
    } catch (error) {
      // A failing store is reported, but the device's locale still gets its chance.
      this.#report(error, 'Failed to fetch country code');
      return undefined;
    }
  }

  #report(original: unknown, message: string): void {
    this.logHandle(new CountryCodeFetchNonFatalException({ original }), line(message));
  }
}
