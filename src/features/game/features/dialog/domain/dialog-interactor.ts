/*
 * Holds the dialog on screen and sends the player's answer to the server. A raw dialog is parsed,
 * checked and then published through one BehaviorSubject, which the presentation layer follows.
 * Answers by button and cancellations meet in one private method that turns away stale, undeclared
 * and out-of-range ones before the service is called. Two flags steer that path: one lets a single
 * send run at a time, the other closes a dialog without telling the server. Failures are logged
 * here and not passed on to the caller.
 */
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { DialogService } from '../data/dialog-service.ts';
import {
  actionOf,
  type DialogButtonClickEntity,
  type DialogOpenEntity,
  dialogImportances,
} from './dialog.ts';
import type { DialogAnalyticsInteractor } from './dialog-analytics-interactor.ts';
import { parseDialog, type RawDialog } from './dialog-contract.ts';
import {
  DialogButtonClickNonFatalException,
  DialogEmptyListNonFatalException,
  DialogImportanceContractNonFatalException,
  DialogInvalidListItemNonFatalException,
  DialogOpenContractNonFatalException,
  DialogStaleResponseNonFatalException,
} from './exceptions.ts';

const tag = '[DialogInteractor]';

/** Owns the server's one dialog. An answer carries no id, so only the current one may be answered. */
export class DialogInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'dialog';
  readonly #current = new BehaviorSubject<DialogOpenEntity | undefined>(undefined);
  readonly #launches: Subscription;
  /**
   * While a send is pending, further answers and cancels are dropped without a log entry, so a
   * double tap sends one answer.
   */
  #isResponseInFlight = false;
  /** The server has forgotten the system dialog that is still on screen. */
  #closesLocally = false;
  /**
   * Goes up before parsing, so a rejected payload uses up a number too: the sequence rises but may
   * have gaps.
   */
  #openCounter = 0;

  readonly currentStream: Observable<DialogOpenEntity | undefined> = this.#current.asObservable();

  constructor(
    private readonly service: DialogService,
    private readonly analytics: DialogAnalyticsInteractor,
    launch: GameLaunchInteractor,
  ) {
    super();
    this.#launches = launch.launchStartedStream.subscribe(() => {
      if (!this.current) return;
      this.logInfo(
        `${tag} New game launch: dropping dialog ${this.current.dialogId} left from the previous run`,
      );
      this.hide();
    });
  }

  get current(): DialogOpenEntity | undefined {
    return this.#current.value;
  }

  show(raw: RawDialog): void {
    const { dialogId, title, subtitle, content, labels, responses } = raw;
    // Strings and arrays both have a length, so one test covers the five. A payload with nothing
    // in it acts as a request to hide, and it hides a system dialog as well.
    if ([title, subtitle, content, labels, responses].every(({ length }) => length === 0)) {
      this.logWarning(`${tag} Attempt to open an empty dialog. Hiding the active dialog.`);
      this.hide();
      return;
    }
    try {
      // Nothing is published until parsing and checking have both passed, so a malformed payload
      // leaves the dialog already on screen untouched.
      const dialog = parseDialog(raw, ++this.#openCounter);
      this.#check(dialog, raw);
      if (this.current) this.logWarning(`${tag} Replacing an active dialog with id=${dialogId}`);
      this.#set(dialog);
      this.analytics.onShown(dialog);
    } catch (error) {
      // The exception thrown by the check already names its reason and goes through as it is; a
      // RangeError or a valibot error gets wrapped to add the dialog id.
      this.logHandle(
        error instanceof DialogOpenContractNonFatalException
          ? error
          : new DialogOpenContractNonFatalException(dialogId, 'Invalid ZIR dialog payload', error),
        `${tag} Rejected malformed dialog payload`,
      );
    }
  }

  hide(): void {
    if (this.current) this.#set(undefined);
  }

  respond(dialog: DialogOpenEntity, answer: DialogButtonClickEntity): Promise<void> {
    return this.#respond(dialog, answer, { isCancel: false });
  }

  /** Answers for the player, whose screen is needed for something else. */
  async cancel(): Promise<void> {
    const dialog = this.current;
    if (!dialog) return;
    if (dialog.importance === 'system') {
      this.logDebug(`${tag} Cancel skipped for system dialog ${dialog.dialogId}`);
      return;
    }
    // Closing by the cross comes before a plain no. A dialog that declares neither stays open,
    // since the server would get an answer it did not offer.
    const action = actionOf(dialog, 'cross') ?? actionOf(dialog, 'no');
    if (!action) {
      this.logWarning(`${tag} Dialog ${dialog.dialogId} has no cancel response`);
      return;
    }
    // A list with rows needs a row that exists, so the first one stands for the cancel; an empty
    // list or a text dialog sends -1.
    const answer = { response: action.type, listItem: dialog.rows?.length ? 0 : -1, inputText: '' };
    await this.#respond(dialog, answer, { isCancel: true });
  }

  resetOverlay(): void {
    // A system dialog stays up for the player to read, but its next declared answer will just
    // close it. Others vanish at once and no answer is sent.
    if (this.current?.importance === 'system') this.#closesLocally = true;
    else this.hide();
  }

  dispose(): void {
    this.#launches.unsubscribe();
    this.#current.complete();
  }

  #set(dialog: DialogOpenEntity | undefined): void {
    // The flag belongs to the dialog being replaced or hidden. Left set, it would keep the answer
    // to the next dialog from reaching the server.
    this.#closesLocally = false;
    this.#current.next(dialog);
  }

  /** Throws for a dialog that can't be answered as it was meant, and tells of lesser flaws. */
  #check(dialog: DialogOpenEntity, { labels, responses, importanceValue }: RawDialog): void {
    const { dialogId, actions } = dialog;
    // Two responses of which one has an unknown code give 2 - 1 = 1 dropped, and the dialog opens
    // with the other. A dialog sent without responses gives 0 and passes, though it has no
    // actions.
    const dropped = responses.length - actions.length;
    if (dropped > 0 && actions.length === 0) {
      throw new DialogOpenContractNonFatalException(
        dialogId,
        `No usable action left after parsing responses [${responses.join(', ')}] with labels ${labels.length}`,
      );
    }
    if (dropped > 0) {
      this.logWarning(
        `${tag} Dropped ${dropped} malformed action(s) of dialog ${dialogId}; opening with ${actions.length} left`,
      );
    }
    // Rows are undefined for the text styles, so this reports list-like styles alone. The dialog
    // still opens.
    if (dialog.rows?.length === 0) {
      this.logHandle(
        new DialogEmptyListNonFatalException(dialog),
        `${tag} List-style dialog opened with zero selectable rows`,
      );
    }
    if (importanceValue !== undefined && !dialogImportances[importanceValue]) {
      this.logHandle(
        new DialogImportanceContractNonFatalException(dialogId, importanceValue),
        `${tag} Unknown dialog importance; showing dialog ${dialogId} as normal`,
      );
    }
  }

  async #respond(
    dialog: DialogOpenEntity,
    answer: DialogButtonClickEntity,
    { isCancel }: { isCancel: boolean },
  ): Promise<void> {
    const { current } = this;
    const { response } = answer;
    if (!current || this.#isResponseInFlight) return;
    // Compared by identity, because parsing builds a new object for each show: the same dialogId
    // sent again makes the older copy stale.
    if (dialog !== current) {
      this.logHandle(
        new DialogStaleResponseNonFatalException(dialog, current),
        `${tag} Ignoring a response from a replaced dialog`,
      );
      return;
    }
    if (!actionOf(dialog, response)) {
      this.logWarning(
        `${tag} Ignoring response DialogButtonClickType.${response} not declared by dialog ${dialog.dialogId}`,
      );
      return;
    }
    // Comes before the row check and the send, as there is no server dialog left to answer;
    // analytics still hears of it.
    if (this.#closesLocally) {
      this.hide();
      this.analytics.onAnswered(dialog, response);
      return;
    }
    const valid = withValidRow(dialog, answer);
    if (!valid) {
      this.logHandle(
        new DialogInvalidListItemNonFatalException(dialog, answer),
        `${tag} Dropping a response with an out-of-range listItem`,
      );
      return;
    }

    // No await lies between the test of this flag and setting it, so two calls in a row cannot
    // both get through.
    this.#isResponseInFlight = true;
    // A cancel frees the screen without waiting for the send. A player's own answer keeps the
    // dialog up until the send succeeds, so after a failure it can be tried again.
    if (isCancel) this.hide();
    try {
      await this.service.respond(valid);
      // The server may have opened another dialog during the await, and that one must stay. After
      // a cancel there is nothing left to hide.
      if (this.current === dialog) this.hide();
      this.analytics.onAnswered(dialog, response);
    } catch (error) {
      this.logHandle(
        new DialogButtonClickNonFatalException(error),
        `${tag} Error sending dialog response`,
      );
    } finally {
      this.#isResponseInFlight = false;
    }
  }
}

/**
 * Without rows the answer passes unchanged. With three rows, listItem 0 to 2 passes and 3 or -1
 * gives undefined, even for no and cross. With an empty list, no and cross go out with -1, while
 * yes is refused for want of a row to choose.
 */
function withValidRow({ rows }: DialogOpenEntity, answer: DialogButtonClickEntity) {
  if (!rows || answer.listItem in rows) return answer;
  return rows.length === 0 && answer.response !== 'yes' ? { ...answer, listItem: -1 } : undefined;
}
