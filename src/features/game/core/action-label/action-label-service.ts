/*
 * Passes labels to the hosts and carries the player's answers back. An answer to a label with an
 * `actionId` goes to the client and is announced on answeredStream once that call succeeds;
 * without an id it is announced at once and its callback runs here. The service doesn't remember
 * which label is shown, so a host has to compare an answered label with its own.
 */
import { type Observable, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { ClientInteractionNonFatalException } from '#game/core/client-interaction/exceptions.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import {
  type ActionLabelButtonClickType,
  type ActionLabelOpenEntity,
  actionLabelButtonCodes,
} from './action-label.ts';

/** Hands each label to all hosts that are there now; a later one hears nothing of it. */
export class ActionLabelService extends Loggable implements OverlayResettable {
  readonly #labels = new Subject<ActionLabelOpenEntity | undefined>();
  readonly #answered = new Subject<ActionLabelOpenEntity>();
  /**
   * Labels whose answer is on its way to the client, held by identity, so that a second click
   * meanwhile sends nothing.
   */
  readonly #answering = new Set<ActionLabelOpenEntity>();

  /** A label to show, or none when it is to be hidden. */
  readonly labelStream: Observable<ActionLabelOpenEntity | undefined> = this.#labels.asObservable();
  readonly answeredStream: Observable<ActionLabelOpenEntity> = this.#answered.asObservable();

  constructor(private readonly client: PlayerClient) {
    super();
  }

  show(label: ActionLabelOpenEntity): void {
    this.#labels.next(label);
  }

  hide(): void {
    this.#labels.next(undefined);
  }

  resetOverlay(): void {
    this.hide();
  }

  buttonClick(label: ActionLabelOpenEntity, button: ActionLabelButtonClickType): void {
    // Compared with undefined because 0 would be an id too. With an id of 7 the left button sends
    // [7, 1] and the right one [7, 0].
    if (label.actionId !== undefined) {
      void this.#send(label, [label.actionId, actionLabelButtonCodes[button]]);
    } else if (button === 'left') {
      // Announced before the callback runs, so that a label which the callback shows isn't hidden
      // by this answer.
      this.#answered.next(label);
      label.onButton1Pressed?.();
    }
  }

  /** After a failure the label stays, and can be answered again. */
  async #send(label: ActionLabelOpenEntity, args: number[]): Promise<void> {
    if (this.#answering.has(label)) return;
    this.#answering.add(label);
    try {
      await this.client.callMethod('actionLabel:click', args);
      this.#answered.next(label);
    } catch (error) {
      this.logDebug(`[actionLabel] error buttonClick: ${error}`);
      this.logHandle(
        new ClientInteractionNonFatalException(error, 'actionLabel', 'click'),
        'Ошибка отправки действия кнопки в ActionLabelCubit',
      );
    } finally {
      this.#answering.delete(label);
    }
  }

  dispose(): void {
    this.#labels.complete();
    this.#answered.complete();
  }
}
