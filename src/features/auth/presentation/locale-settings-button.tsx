/*
 * Lets the player change the language from a drop-down that opens upwards, and reports both the
 * opening and the choice to analytics. The locales are read from LocaleController at render, and a
 * choice goes back to the same controller.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { LocalePresentation } from '#core/locale/locale-presentation.ts';
import { Talker } from '#core/log/talker.ts';
import { CountryFlag } from '#shared/widgets/country-flag/country-flag.tsx';
import { DirectionalDropdown } from '#shared/widgets/dropdown/directional-dropdown.tsx';
import styles from './auth-page.module.css';

const log = (type: AnalyticsEventType) =>
  getIt.get(AnalyticsInteractor).logEvent(type, { source: 'ScreenAuth' });

export function LocaleSettingsButton() {
  const controller = getIt.get(LocaleController);
  const { languageName, flagCountry } = LocalePresentation;
  // Locales are matched by language name, so the current one is found even if the picker offers
  // that language as another object or for another country. Without a match the initial value is
  // undefined.
  const current = languageName(controller.locale);
  return (
    <DirectionalDropdown
      direction="up"
      initialValue={controller.pickerLocales.find((locale) => languageName(locale) === current)}
      items={controller.pickerLocales.map((locale) => ({
        value: locale,
        child: (
          <span className={styles.language}>
            <CountryFlag code={flagCountry(locale)} />
            <span>{languageName(locale).toUpperCase()}</span>
          </span>
        ),
      }))}
      onOpen={() => log(AnalyticsEventType.buttonTapChooseLanguage)}
      onChanged={(locale) => {
        // Logged before the change is tried, so the tap counts even when setLocale fails. The
        // failure ends as a warning; without the catch it would be an unhandled rejection.
        log(AnalyticsEventType.buttonTapLanguage);
        controller
          .setLocale(locale)
          .catch((error) =>
            getIt
              .get(Talker)
              .warning('The language was not stored, or its texts did not arrive', error),
          );
      }}
    />
  );
}
