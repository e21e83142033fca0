/*
 * Receives the client's chat calls, such as chat:addMessage, and hands each to the object that
 * owns the matter: lines and visibility to the service, expansion to its interactor.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, text } from '#game/core/client-interaction/parameter.ts';
import { ChatExpansionInteractor } from '../../domain/chat-expansion-interactor.ts';
import { ChatService } from '../chat-service.ts';

@ClientCallableClass('chat')
export class ChatWrapper {
  @ClientCallable(text)
  addMessage(message: string) {
    getIt.get(ChatService).addMessage(message);
  }

  @ClientCallable()
  show() {
    getIt.get(ChatService).showChat();
  }

  @ClientCallable()
  hide() {
    getIt.get(ChatService).hideChat();
  }

  @ClientCallable(flag)
  setExpanded(isExpanded: boolean) {
    getIt.get(ChatExpansionInteractor).setExpanded(isExpanded);
  }

  /**
   * The answer is no return value but a separate call, chat:onExpandedStateChanged.
   */
  @ClientCallable()
  requestExpandedState() {
    getIt.get(ChatExpansionInteractor).sendExpandedState();
  }
}
