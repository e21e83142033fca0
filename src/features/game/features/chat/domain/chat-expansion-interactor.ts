/*
 * Holds whether the chat is expanded and tells both the app's listeners and the client. Changes
 * from either side go through one setter, so they are treated alike.
 */
import { BehaviorSubject, type Observable } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { ChatService } from '../data/chat-service.ts';

/** The client hears of every change, also of one that it asked for itself. */
export class ChatExpansionInteractor extends Loggable {
  protected override readonly logSource = 'chat';
  readonly #isExpanded = new BehaviorSubject(true);

  readonly expandedStream: Observable<boolean> = this.#isExpanded.asObservable();

  constructor(private readonly service: ChatService) {
    super();
  }

  setExpanded(isExpanded: boolean): void {
    // A repeated value stops here, so it causes no emission, log line or call.
    if (isExpanded === this.#isExpanded.value) return;
    // Must come before the send, which reads the value from the subject.
    this.#isExpanded.next(isExpanded);
    this.logDebug(`[ChatExpansionInteractor] Chat expanded: ${isExpanded}`);
    this.sendExpandedState();
  }

  toggle(): void {
    this.setExpanded(!this.#isExpanded.value);
  }

  sendExpandedState(): void {
    this.service.sendExpandedState(this.#isExpanded.value);
  }

  dispose(): void {
    this.#isExpanded.complete();
  }
}
