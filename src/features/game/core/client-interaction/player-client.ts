import type { ClientInteraction } from './client-interaction.ts';
import type { ClientValue } from './client-json.ts';

/**
 * The client as the features of one player know it. What they still have under way when the next
 * player launches the game reaches nobody.
 */
export class PlayerClient {
  #isOver = false;

  constructor(private readonly client: ClientInteraction) {}

  async callMethod(method: string, args?: readonly ClientValue[]): Promise<void> {
    if (!this.#isOver) await this.client.callMethod(method, args);
  }

  dispose(): void {
    this.#isOver = true;
  }
}
