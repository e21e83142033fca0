/*
 * Stands between the cubit and the repository and keeps the one value shared beyond them: whether
 * the offer is still news. A loaded bonus sets it, and a noted markSeen clears it. Claims pass
 * through unchanged.
 */
import { BehaviorSubject } from 'rxjs';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { Outcome } from '#core/http/outcome.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FtubClaim, FtubRepository } from '../data/ftub-repository.ts';
import type { FtubBonusEntity } from './ftub-bonus.ts';

/** The accessory that a player may choose after their first top-up. */
export class FtubInteractor extends Loggable {
  protected override readonly logSource = 'ftub';
  /**
   * Written here alone; others get it as unseenNovelty, whose type leaves out next.
   */
  readonly #novelty = new BehaviorSubject(false);

  /** The offer is news to the player; the shop's offers keep their badge for it. */
  readonly unseenNovelty: Pick<BehaviorSubject<boolean>, 'value' | 'pipe'> = this.#novelty;

  constructor(
    private readonly repository: FtubRepository,
    private readonly initData: GameInitDataInteractor,
  ) {
    super();
  }

  async getBonus(): Promise<FtubBonusEntity> {
    const bonus = await this.repository.getBonus(this.initData.data.language);
    // Reached after a successful load; a failed one throws first and leaves the old value.
    this.#novelty.next(bonus.badges.novelty);
    return bonus;
  }

  claim(claim: FtubClaim): Promise<Outcome<unknown>> {
    return this.repository.claim(claim);
  }

  /** Never fails. */
  async markSeen(): Promise<boolean> {
    try {
      const isNoted = await this.repository.markSeen();
      // An answer of success=false leaves the badge on, so a later opening of the popup can try
      // again.
      if (isNoted) this.#novelty.next(false);
      else this.logWarning('FTUB markSeen: backend responded success=false');
      return isNoted;
    } catch (error) {
      this.logHandle(error, 'FTUB markSeen failed');
      return false;
    }
  }

  dispose(): void {
    this.#novelty.complete();
  }
}
