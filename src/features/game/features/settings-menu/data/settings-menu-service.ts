/*
 * Carries the settings traffic between the client and the menu. What the client reports goes out
 * on two streams, and what the menu wants is sent with `callClient`. No values are kept here;
 * whoever listens has to hold them.
 */
import { Subject } from 'rxjs';
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

export class SettingsMenuService extends ClientService {
  protected override readonly logSource = 'settingsMenu';
  readonly #settings = new Subject<{ key: number; value: number }>();
  readonly #back = new Subject<void>();

  /** A late listener has missed what came before it. */
  readonly settingsStream = this.#settings.asObservable();
  readonly backFromModifyButtonsStream = this.#back.asObservable();

  constructor(client: PlayerClient) {
    super(client, 'gameMenu');
  }

  /**
   * The repository calls this too, after it has sent a stored value to the client, so listeners
   * can't tell a restored value from a pushed one.
   */
  setSettings(key: number, value: number): void {
    this.logDebug(`[gameMenu] setSettings: key=${key}, value=${value}`);
    this.#settings.next({ key, value });
  }

  onBackFromModifyButtonsMenu(): void {
    this.logDebug('[gameMenu] onBackFromModifyButtonsMenu called from native');
    this.#back.next();
  }

  onClickSettingItem(key: number, value: number): Promise<void> {
    this.logDebug(`[gameMenu] onClickSettingItem: key=${key}, value=${value}`);
    return this.callClient('onClickSettingItem', [key, value]);
  }

  onToggle(toggle: boolean): Promise<void> {
    this.logDebug(`[gameMenu] onToggle: toggle=${toggle}`);
    return this.callClient('onToggle', [toggle]);
  }

  /**
   * Sends the key alone and puts nothing on `settingsStream`; a default shows up once the client
   * pushes it through `setSettings`.
   */
  onRestoreDefaultParams(key: number): Promise<void> {
    this.logDebug(`[gameMenu] onRestoreDefaultParams: key=${key}`);
    return this.callClient('onRestoreDefaultParams', [key]);
  }

  openModifyButtonsMenu(): Promise<void> {
    this.logDebug('[gameMenu] openModifyButtonsMenu');
    return this.callClient('openModifyButtonsMenu');
  }

  /**
   * Ends both streams for their listeners; a later `next` on them does nothing.
   */
  dispose(): void {
    this.#settings.complete();
    this.#back.complete();
  }
}
