/*
 * Shows the dropdown opening both ways: a short menu downwards and the full list of languages
 * upwards. Both start from the current locale, and a choice changes just the dropdown's own
 * display, as the handler does nothing.
 */
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { LocalePresentation } from '#core/locale/locale-presentation.ts';
import { CountryFlag } from '../country-flag/country-flag.tsx';
import styles from './directional-dropdown.kit.module.css';
import { DirectionalDropdown } from './directional-dropdown.tsx';

const press = () => {};

export function Directions() {
  const locales = getIt.get(LocaleController);
  const languages = locales.pickerLocales.map((locale) => ({
    value: locale,
    child: (
      <span className={styles.language}>
        <CountryFlag code={LocalePresentation.flagCountry(locale)} />{' '}
        <span>{LocalePresentation.languageName(locale)}</span>
      </span>
    ),
  }));
  // When the current locale is not among the first three, the first dropdown starts with no choice
  // shown.
  return (
    <div className={styles.screen}>
      <DirectionalDropdown
        items={languages.slice(0, 3)}
        initialValue={locales.locale}
        onChanged={press}
      />
      <DirectionalDropdown
        items={languages}
        initialValue={locales.locale}
        onChanged={press}
        direction="up"
      />
    </div>
  );
}
