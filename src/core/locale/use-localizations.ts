import { useSyncExternalStore } from 'react';
import { getIt } from '#core/di/get-it.ts';
import type { AppLocalizations } from '#i18n/app-localizations.ts';
import { LocaleController } from './locale-controller.ts';

/** The key of a message without parameters. */
export type PlainText = {
  [K in keyof AppLocalizations]: AppLocalizations[K] extends string ? K : never;
}[keyof AppLocalizations];

function subscribe(onChange: () => void): () => void {
  const subscription = getIt.get(LocaleController).changes.subscribe(onChange);
  return () => subscription.unsubscribe();
}

/** The texts of the interface in the current language. */
export function useLocalizations(): AppLocalizations {
  return useSyncExternalStore(subscribe, () => getIt.get(LocaleController).localizations);
}
