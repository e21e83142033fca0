import { BehaviorSubject, type Observable } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

/** In the order of the client's codes. */
const iconTypes = ['hand', 'door', 'put'] as const;

export type ActionButtonIconType = (typeof iconTypes)[number];

/** Knows which kind of interaction the game offers where the character stands. */
export class ActionButtonInteractor extends Loggable {
  readonly #iconType = new BehaviorSubject<ActionButtonIconType>('hand');

  readonly iconTypeStream: Observable<ActionButtonIconType> = this.#iconType.asObservable();

  setType(code: number): void {
    const type = iconTypes[code];
    if (type) this.#iconType.next(type);
    else this.logWarning(`[ActionButtonInteractor] Unsupported action button type: ${code}`);
  }

  dispose(): void {
    this.#iconType.complete();
  }
}
