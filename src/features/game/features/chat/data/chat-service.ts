/*
 * Carries chat messages, visibility, button codes and the expanded state between the client and
 * the rest of the chat. Incoming lines are added to a short history and then passed on as a
 * stream. Outgoing calls share one helper that reports failures instead of throwing them to the
 * caller. A new game launch empties the history, while visibility changes through show, hide and
 * the overlay reset.
 */
import { BehaviorSubject, type Observable, Subject, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { outgoingText } from '#game/core/command/outgoing-text.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import { type ChatMessage, maxChatLines } from '../domain/chat.ts';
import {
  ChatSendButtonNonFatalException,
  ChatSendExpandedStateNonFatalException,
  ChatSendMessageNonFatalException,
} from './exceptions.ts';

const tag = '[ChatService]';

/** The chat's side of the bridge. Logs end in crash reports, so they tell no more than lengths. */
export class ChatService extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'chat';
  /**
   * Doesn't replay, so whoever subscribes late has to read the history for earlier lines.
   */
  readonly #messages = new Subject<ChatMessage>();
  /**
   * Gives a new subscriber the current value at once; hidden until the client shows the chat.
   */
  readonly #isVisible = new BehaviorSubject(false);
  readonly #clearing: Subscription;
  /**
   * Replaced and never changed in place, so a list already handed out stays as it was.
   */
  #history: readonly ChatMessage[] = [];
  /**
   * Not reset by a new launch, so ids stay unique for as long as the service lives.
   */
  #lastId = 0;

  readonly messageStream: Observable<ChatMessage> = this.#messages.asObservable();
  readonly chatVisibilityStream: Observable<boolean> = this.#isVisible.asObservable();
  /** The lines of the former game are gone. */
  readonly clearedStream: Observable<void>;

  constructor(
    private readonly client: PlayerClient,
    launch: GameLaunchInteractor,
  ) {
    super();
    this.clearedStream = launch.launchStartedStream;
    this.#clearing = this.clearedStream.subscribe(() => {
      this.#history = [];
    });
  }

  /** The last lines as they came, oldest first. */
  get messageHistory(): readonly ChatMessage[] {
    return this.#history;
  }

  addMessage(text: string): void {
    const message = { id: ++this.#lastId, text };
    // With 40 lines kept, the 41st pushes out the first. The history is set before the stream
    // emits, so a subscriber that reads it finds the new line there.
    this.#history = [...this.#history, message].slice(-maxChatLines);
    this.#messages.next(message);
    this.logDebug(`${tag} Message received: ${text.length} characters`);
  }

  showChat(): void {
    this.#isVisible.next(true);
    this.logDebug(`${tag} Chat shown`);
  }

  hideChat(): void {
    this.#isVisible.next(false);
    this.logDebug(`${tag} Chat hidden`);
  }

  /**
   * Only hides the chat; the lines stay.
   */
  resetOverlay(): void {
    this.hideChat();
  }

  sendMessage(typed: string): void {
    // The length logged below is that of the converted text, which may differ from what was typed.
    const text = outgoingText(typed);
    this.#call('sendMessage', text, ChatSendMessageNonFatalException, 'message');
    this.logDebug(`${tag} Message sent: ${text.length} characters`);
  }

  sendChatButton(code: number): void {
    this.#call('sendChatButton', code, ChatSendButtonNonFatalException, 'chat button');
    this.logDebug(`${tag} Chat button pressed: ${code}`);
  }

  sendExpandedState(isExpanded: boolean): void {
    this.#call(
      'onExpandedStateChanged',
      isExpanded,
      ChatSendExpandedStateNonFatalException,
      'expanded state',
    );
    this.logDebug(`${tag} Expanded state sent: ${isExpanded}`);
  }

  dispose(): void {
    this.#clearing.unsubscribe();
    this.#messages.complete();
    this.#isVisible.complete();
  }

  #call(
    method: string,
    value: string | number | boolean,
    Report: new (original: unknown) => Error,
    what: string,
  ): void {
    // Nobody waits for the result. The callers log right after the call, so their line doesn't
    // prove that it arrived.
    this.client
      .callMethod(`chat:${method}`, [value])
      .catch((error: unknown) => this.logHandle(new Report(error), `${tag} Error sending ${what}`));
  }
}
