/*
 * Lets the game client ask for an address to be opened, without waiting for the result or
 * reporting it back to the client.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';
import { UrlLauncherService } from '../url-launcher-service.ts';

@ClientCallableClass('urlLauncher')
export class UrlLauncherWrapper {
  @ClientCallable(text)
  openUrl(url: string) {
    void getIt.get(UrlLauncherService).safeLaunchUrlInBrowserByUrl(url);
  }
}
