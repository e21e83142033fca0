/*
 * Receives a language code from the client through lang:sendInfo and hands it to
 * LanguageSyncService, which applies it as the server's language.
 */
import { getIt } from '#core/di/get-it.ts';
import { LanguageSyncService } from '#core/locale/language-sync-service.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';

@ClientCallableClass('lang')
export class LangWrapper {
  @ClientCallable(text)
  sendInfo(code: string) {
    getIt.get(LanguageSyncService).applyServerLanguage(code);
  }
}
