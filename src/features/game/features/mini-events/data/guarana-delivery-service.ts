/*
 * Holds the last guarana delivery report in a BehaviorSubject, so a late subscriber gets it at
 * once; before the first report that is empty texts and zero time.
 */
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

const initial = { hijackerName: '', statusText: '', timeInSeconds: 0 };

export type GuaranaDeliveryEntity = Readonly<typeof initial>;

export class GuaranaDeliveryService extends Loggable {
  readonly latest = new BehaviorSubject<GuaranaDeliveryEntity>(initial);

  update(hijackerName: string, statusText: string, timeInSeconds: number): void {
    this.logDebug(`[guaranaDelivery] ${hijackerName}, ${statusText}, ${timeInSeconds}`);
    this.latest.next({ hijackerName, statusText, timeInSeconds });
  }
}
