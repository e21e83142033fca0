import { useSyncExternalStore } from 'react';
import type { AppLocalizations } from '../../generated/i18n/app-localizations.ts';
import { getIt } from '../di/get-it.ts';
import { LocaleController } from './locale-controller.ts';

function subscribe(onChange: () => void): () => void {
  const subscription = getIt.get(LocaleController).changes.subscribe(onChange);
  return () => subscription.unsubscribe();
}

/** The texts of the interface in the current language. */
export function useLocalizations(): AppLocalizations {
  return useSyncExternalStore(subscribe, () => getIt.get(LocaleController).localizations);
}
