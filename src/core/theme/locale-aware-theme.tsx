import { type ReactNode, useLayoutEffect } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import './colors.css';
import './elements.css';
import './typography.css';

/** Gives the components below the tokens of the theme, with the fonts of the current language. */
export function LocaleAwareTheme({ children }: { children: ReactNode }) {
  const { localeName } = useLocalizations();
  useLayoutEffect(() => {
    document.documentElement.lang = localeName.replace('_', '-');
  }, [localeName]);
  return children;
}
