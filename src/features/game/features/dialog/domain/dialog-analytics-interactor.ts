/*
 * Logs when a dialog is shown and how it was answered, with the seconds in between. `onShown`
 * stores the start time that `onAnswered` later looks up by the same dialog object.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { type DialogButtonClickType, type DialogOpenEntity, dialogTypeNames } from './dialog.ts';

/**
 * Has no entry for `yes`, which is logged as a click and not as a closing.
 */
const closeMethods = { no: 'back', cross: 'close_x' };

export class DialogAnalyticsInteractor {
  /** By instance: the next dialog may be there before the answer to this one is counted. */
  readonly #shownAt = new WeakMap<DialogOpenEntity, number>();

  constructor(private readonly analytics: AnalyticsInteractor) {}

  onShown(dialog: DialogOpenEntity): void {
    // `performance.now` is monotonic, so a changed system clock does not distort the time spent.
    this.#shownAt.set(dialog, performance.now());
    this.analytics.logEvent(AnalyticsEventType.dlgShow, {
      dialog_id: dialog.dialogId,
      dialog_type: dialogTypeNames[dialog.style],
    });
  }

  onAnswered(dialog: DialogOpenEntity, response: DialogButtonClickType): void {
    const now = performance.now();
    // Whole seconds, rounded down: 2,900 ms count as 2. A dialog that was never noted as shown
    // counts as 0.
    const parameters = {
      dialog_id: dialog.dialogId,
      time_spent_sec: Math.floor((now - (this.#shownAt.get(dialog) ?? now)) / 1000),
    };
    if (response === 'yes') this.analytics.logEvent(AnalyticsEventType.dlgActionClick, parameters);
    else {
      this.analytics.logEvent(AnalyticsEventType.dlgCloseCancel, {
        ...parameters,
        close_method: closeMethods[response],
      });
    }
  }
}
