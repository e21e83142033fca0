/*
 * Receives the client's npcDialogue calls, has their arguments checked against the declared types
 * and hands them to the interactor, looked up on each call.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { int, optional, text } from '#game/core/client-interaction/parameter.ts';
import { NpcDialogueInteractor } from '../../domain/npc-dialogue-interactor.ts';

@ClientCallableClass('npcDialogue')
export class NpcDialogueWrapper {
  /**
   * The last two arguments may be left out and become 0, which the interactor treats as no given
   * duration.
   */
  @ClientCallable(text, int, text, optional(int, 0), optional(int, 0))
  show(id: string, type: number, speech: string, imageId: number, durationMs: number) {
    getIt.get(NpcDialogueInteractor).show(id, type, speech, imageId, durationMs);
  }

  @ClientCallable(text)
  hide(id: string) {
    getIt.get(NpcDialogueInteractor).hide(id);
  }
}
