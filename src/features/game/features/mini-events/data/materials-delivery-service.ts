/*
 * Holds the last materials delivery report for whoever subscribes, starting from empty texts and
 * zero counts. Each update replaces all four fields, so nothing of the report before survives, and
 * an empty text from the client empties it here too.
 */
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

const initial = { statusText: '', count: 0, materials: 0, notifyText: '' };

export type MaterialsDeliveryEntity = Readonly<typeof initial>;

export class MaterialsDeliveryService extends Loggable {
  protected override readonly logSource = 'materialDelivery';
  readonly latest = new BehaviorSubject<MaterialsDeliveryEntity>(initial);

  update(statusText: string, count: number, materials: number, notifyText: string): void {
    this.logDebug(
      `[materialsDelivery] statusText: ${statusText}, count: ${count}, materials: ${materials}, notifyText: ${notifyText}`,
    );
    this.latest.next({ statusText, count, materials, notifyText });
  }
}
