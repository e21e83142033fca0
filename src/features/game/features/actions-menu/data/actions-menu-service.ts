/*
 * Passes the menu's pause state to the client through ClientService, under the name 'actionsMenu'.
 * The one call logs its argument first and returns the promise of callClient, so waiting for it
 * and handling its failure are left to the caller.
 */
import type { LogSource } from '../../../../../core/log/log-source.ts';
import type { ClientInteraction } from '../../../core/client-interaction/client-interaction.ts';
import { ClientService } from '../../../core/client-interaction/client-service.ts';

export class ActionsMenuService extends ClientService {
  constructor(client: ClientInteraction) {
    super(client, 'actionsMenu');
  }

  protected override get logSource(): LogSource {
    return 'actionsMenu';
  }

  /** Tells the client whether the actions menu pauses the game. */
  onTogglePause(isPaused: boolean): Promise<void> {
    this.logDebug(`[actionsMenu] onTogglePause: toggle=${isPaused}`);
    return this.callClient('onTogglePause', [isPaused]);
  }
}
