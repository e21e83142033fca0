/*
 * Holds what the chat shows and routes what the player writes. Messages, clearing, visibility and
 * expansion arrive as streams and are folded into one ChatState, while input, history steps and
 * button choices come in as method calls. Typed text and binder phrases leave through the same
 * private send, which also stores them in the command history. Whenever the history is replaced,
 * its index is put back behind the newest entry, so the two must change together.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { ChatService } from '../data/chat-service.ts';
import type { CommandHistoryRepository } from '../data/command-history-repository.ts';
import type { BinderInteractor } from '../domain/binder-interactor.ts';
import {
  type ChatButtonType,
  type ChatMessage,
  chatButtons,
  maxChatLines,
} from '../domain/chat.ts';
import type { ChatExpansionInteractor } from '../domain/chat-expansion-interactor.ts';

export interface ChatState {
  readonly messages: readonly ChatMessage[];
  readonly commandHistory: readonly string[];
  /** At the history's length it stands behind the newest entry. */
  readonly historyIndex: number;
  readonly inputText: string;
  readonly selectedButton: ChatButtonType;
  readonly isExpanded: boolean;
  readonly isVisible: boolean;
}

export class ChatBloc extends BaseBloc<ChatState> {
  protected override readonly logSource = 'chat';

  /**
   * The binder is needed only for its stream here, so it is not kept as a field.
   */
  constructor(
    private readonly service: ChatService,
    private readonly history: CommandHistoryRepository,
    private readonly expansion: ChatExpansionInteractor,
    binder: BinderInteractor,
    private readonly analytics: AnalyticsInteractor,
  ) {
    // The state starts from what the service and the history already hold; expansion and
    // visibility keep these first values until their streams report.
    super({
      messages: service.messageHistory,
      ...restingBehind(history.load()),
      inputText: '',
      selectedButton: 'none',
      isExpanded: true,
      isVisible: false,
    });
    this.listen('messageStream', service.messageStream, (message) => this.#onMessage(message));
    this.listen('clearedStream', service.clearedStream, () => this.change({ messages: [] }));
    this.listen('visibilityStream', service.chatVisibilityStream, (isVisible) =>
      this.change({ isVisible }),
    );
    this.listen('expandedStream', expansion.expandedStream, (isExpanded) =>
      this.change({ isExpanded }),
    );
    // A binder phrase skips the input: it gets no button prefix and leaves the draft and the
    // selected button as they are.
    this.listen('binderMessageStream', binder.messageStream, (text) => {
      this.logDebug(`Forwarding message: ${text.length} characters`);
      void this.#send(text);
      this.logInfo('Message forwarded successfully');
    });
  }

  changeInput(inputText: string): void {
    this.logDebug(`Input text changed: ${inputText.length} characters`);
    this.change({ inputText });
  }

  /** Up is toward the older entries; one step below the newest the input is empty. */
  navigateHistory(direction: 'up' | 'down'): void {
    const { commandHistory, historyIndex: from } = this.state;
    if (commandHistory.length === 0) return;
    // With three entries the index rests at 3. Up gives 2, the newest, and stops at 0; down stops
    // at 3 again.
    const historyIndex =
      direction === 'up' ? Math.max(from - 1, 0) : Math.min(from + 1, commandHistory.length);
    // Index 3 of three entries is undefined and so becomes an empty input. A draft that was being
    // typed is overwritten by the first step and does not come back.
    this.change({ historyIndex, inputText: commandHistory[historyIndex] ?? '' });
  }

  sendMessage(): void {
    // These values are taken before the change below resets them.
    const { selectedButton, inputText, commandHistory } = this.state;
    const { prefix, code } = chatButtons[selectedButton];
    // The outer trim drops the space that is left when the prefix or the input is empty. A prefix
    // alone still counts as text and is sent.
    const text = `${prefix} ${inputText.trim()}`.trim();
    if (text) {
      void this.#send(text);
      this.logInfo(`Message sent successfully: ${text.length} characters`);
    }
    if (selectedButton !== 'none') {
      this.service.sendChatButton(code);
      this.logDebug(`Chat button sent: ChatButtonType.${selectedButton}`);
    }
    this.change({ ...restingBehind(commandHistory), inputText: '', selectedButton: 'none' });
    this.logInfo(`Input panel hidden, message ${text ? 'sent' : 'empty'}`);
  }

  /** The button that is on goes off. */
  selectButton(button: ChatButtonType): void {
    // Pressing the selected button again gives 'none', whose own code is then sent, so the client
    // hears of the deselection too.
    const selectedButton = button === this.state.selectedButton ? 'none' : button;
    this.logDebug(`Selecting chat button: ChatButtonType.${selectedButton}`);
    this.service.sendChatButton(chatButtons[selectedButton].code);
    this.change({ selectedButton });
    this.logInfo(`Chat button selected: ChatButtonType.${selectedButton}`);
  }

  toggleExpanded(): void {
    // The action is named from the state before the toggle: an expanded chat logs 'collapse'.
    this.analytics.logEvent(AnalyticsEventType.hudOpenChatPressButton, {
      source: 'ScreenLauncher',
      action: this.state.isExpanded ? 'collapse' : 'expand',
    });
    this.expansion.toggle();
  }

  async #send(text: string): Promise<void> {
    this.service.sendMessage(text);
    const saved = await this.history.add(text);
    // The index moves only when the history returns a list; otherwise the state stays untouched.
    if (saved) this.change(restingBehind(saved));
  }

  #onMessage({ id, text }: ChatMessage): void {
    if (!text.trim()) return;
    const messages = [...this.state.messages, { id, text: text.trim() }];
    // With two messages too many, splice cuts the two oldest from the front. Below the limit the
    // count is negative, which splice treats as zero.
    const { length } = messages.splice(0, messages.length - maxChatLines);
    if (length > 0) this.logDebug(`Trimmed ${length} old messages, keeping ${maxChatLines}`);
    this.change({ messages });
  }
}

const restingBehind = (commandHistory: readonly string[]) => ({
  commandHistory,
  historyIndex: commandHistory.length,
});
