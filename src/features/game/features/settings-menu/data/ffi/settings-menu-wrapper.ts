/*
 * Takes the client's `gameMenu` calls and passes them to the service, whose streams carry them on
 * to the menu.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int } from '#game/core/client-interaction/parameter.ts';
import { SettingsMenuService } from '../settings-menu-service.ts';

@ClientCallableClass('gameMenu')
export class SettingsMenuWrapper {
  /**
   * `key` is a row's place in `settingsRows`: 16 is `musicVolume`.
   */
  @ClientCallable(int, int)
  setSettings(key: number, value: number) {
    getIt.get(SettingsMenuService).setSettings(key, value);
  }

  @ClientCallable()
  onBackFromModifyButtonsMenu() {
    getIt.get(SettingsMenuService).onBackFromModifyButtonsMenu();
  }
}
