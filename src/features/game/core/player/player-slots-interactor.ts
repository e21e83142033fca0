import type { Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { StreamRequestManager } from '#core/request-manager/stream-request-manager.ts';
import type { PlayerService, SlotCounts, SlotType } from './player-service.ts';

/** How many places for businesses or vehicles the player owns, and how many of them are free. */
export class PlayerSlotsInteractor extends Loggable {
  protected override readonly logSource = 'playerInfo';
  readonly #requests = new StreamRequestManager<`SlotType.${SlotType}`, SlotCounts>();
  readonly #answers: Subscription;

  constructor(private readonly player: PlayerService) {
    super();
    this.#answers = player.slotInfoStream.subscribe(({ type, ...counts }) =>
      this.#requests.completeRequest(`SlotType.${type}`, counts),
    );
  }

  /** Nothing when the client doesn't know or doesn't answer. Never fails. */
  async getSlotCounts(type: SlotType): Promise<SlotCounts | undefined> {
    const key = `SlotType.${type}` as const;
    try {
      const counts = await this.#requests.request(key, () => this.player.requestSlotInfo(type), {
        tag: 'PlayerSlotsInteractor',
        fallback: { count: -1, freeCount: -1 },
        timeLimit: 4000,
      });
      return counts.count < 0 ? undefined : counts;
    } catch (error) {
      this.logHandle(error, `[PlayerSlotsInteractor] Failed to get slot info for ${key}`);
      return undefined;
    }
  }

  dispose(): void {
    this.#answers.unsubscribe();
    this.#requests.dispose();
  }
}
