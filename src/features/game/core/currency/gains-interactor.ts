import { filter, map, merge, pairwise, Subject, type Subscription } from 'rxjs';
import type { PlayerService } from '#game/core/player/player-service.ts';
import type { PurchaseInteractor } from '#game/core/purchase/domain/purchase-interactor.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';

/**
 * Says that the player may have been given something which only the back end knows of. Who shows
 * such things loads them again, without a cover and without telling anybody.
 */
export class GainsInteractor {
  readonly #gains = new Subject<void>();
  readonly #sources: Subscription;

  readonly stream = this.#gains.asObservable();

  constructor(
    rewards: GameRewardsInteractor,
    player: PlayerService,
    purchases: Pick<PurchaseInteractor, 'latePaymentStream'>,
  ) {
    const moreCoins = player.playerInfoStream.pipe(
      filter(({ type }) => type === 'velnoCoins'),
      map(({ count }) => count),
      pairwise(),
      filter(([before, now]) => now > before),
    );
    const shownRewards = rewards.currentStream.pipe(filter(Boolean));
    this.#sources = merge(shownRewards, moreCoins, purchases.latePaymentStream).subscribe(() =>
      this.note(),
    );
  }

  /** For who has asked for something, or sees that it has come. */
  note(): void {
    this.#gains.next();
  }

  dispose(): void {
    this.#sources.unsubscribe();
    this.#gains.complete();
  }
}
