/*
 * Gives each kind of failed chat call or save its own error class, so that a report shows by its
 * type what went wrong.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';

abstract class ChatNonFatalException extends NonFatalException {
  /**
   * Keeps the caught value, whatever its type, as the original.
   */
  constructor(original: unknown) {
    super({ original });
  }
}

export class ChatSendMessageNonFatalException extends ChatNonFatalException {}
export class ChatSendButtonNonFatalException extends ChatNonFatalException {}
export class ChatSendExpandedStateNonFatalException extends ChatNonFatalException {}
export class ChatHistorySaveNonFatalException extends ChatNonFatalException {}
export class BinderSaveNonFatalException extends ChatNonFatalException {}
