/*
 * Sends the actions menu's pause state to the game client over the `actionsMenu` channel. The
 * call's promise is handed back, so a failure is left to the caller.
 */
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

export class ActionsMenuService extends ClientService {
  protected override readonly logSource = 'actionsMenu';

  constructor(client: ClientInteraction) {
    super(client, 'actionsMenu');
  }

  /** Tells the client whether the actions menu pauses the game. */
  onTogglePause(isPaused: boolean): Promise<void> {
    this.logDebug(`[actionsMenu] onTogglePause: toggle=${isPaused}`);
    return this.callClient('onTogglePause', [isPaused]);
  }
}
