/*
 * Carries the client's request for the chips popup to the menu, and the player's choice to go to
 * the casino back to the client.
 */
import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { PlayerMenuService } from '../data/player-menu-service.ts';

class MenuChipsActionNonFatalException extends NonFatalException {}

export class MenuChipsInteractor extends Loggable {
  protected override readonly logSource = 'menu';
  readonly #popups = new Subject<void>();

  /** A request that comes while the phone is closed is lost. */
  readonly navigationPopupStream = this.#popups.asObservable();

  constructor(private readonly service: PlayerMenuService) {
    super();
  }

  onNavigationPopupRequested(): void {
    this.#popups.next();
  }

  /**
   * Resolves even when the call fails: the error is wrapped with the method's name and logged, so
   * callers can't tell failure from success.
   */
  async navigateToCasino(): Promise<void> {
    try {
      await this.service.navigateToCasino();
    } catch (original) {
      this.logHandle(
        new MenuChipsActionNonFatalException({ method: 'navigateToCasino', original }),
        'Ошибка отправки действия по фишкам',
      );
    }
  }

  /**
   * Completes the stream, so later requests reach no one.
   */
  dispose(): void {
    this.#popups.complete();
  }
}
