import type { AccountInteractor } from '#core/account/account-interactor.ts';
import type { CharacterEntity } from '#core/character/character-entity.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import type { FtueInteractor } from '#game/features/ftue/domain/ftue-interactor.ts';
import type { FtueProgressInteractor } from '#game/features/ftue/domain/ftue-progress-interactor.ts';

export type GameStartScenario =
  'none' | 'forceTutorial' | 'offerTutorial' | 'offerUpdatedTutorial' | 'resumeTutorial';

export type GameStartPhase = 'introVideo' | 'tutorialOffer' | 'prepareTutorial';

/** What the server knows of a character's tutorial. */
export type TutorialProgress = Pick<
  CharacterEntity,
  'tutorialStatus' | 'ftueStep' | 'startSkinObjectId' | 'microSessionCount'
>;

/** Decides what is shown between Play and the game, and holds the client back until that is over. */
export class GameStartInteractor extends Loggable {
  protected override readonly logSource = 'gameStart';
  /** Of the current start, whose client waits to hear whether it may go on. */
  #gate: PromiseWithResolvers<boolean> | undefined;

  constructor(
    private readonly account: AccountInteractor,
    private readonly cacheTarget: GameCacheTargetInteractor,
    private readonly ftue: FtueInteractor,
    private readonly ftueProgress: FtueProgressInteractor,
  ) {
    super();
  }

  async resolveScenario(
    progress: TutorialProgress,
    isNewCharacter: boolean,
  ): Promise<GameStartScenario> {
    const status = progress.tutorialStatus;
    this.cacheTarget.forgetTarget();
    this.ftue.applyBackendStatus(status);
    this.ftue.applyBackendStep(progress.ftueStep ?? 0);
    this.ftue.applyBackendStartSkin(progress.startSkinObjectId);
    this.ftue.applyBackendMicroSession(progress.microSessionCount);
    let scenario: GameStartScenario = status === 'inProgress' ? 'resumeTutorial' : 'none';
    if (status === 'notStarted') {
      const offer = isNewCharacter ? 'offerTutorial' : 'offerUpdatedTutorial';
      scenario = (await this.account.isNewAccount()) ? 'forceTutorial' : offer;
    }
    this.logInfo(`[GameStartInteractor] Scenario resolved: ${scenario} (status: ${status})`);
    return scenario;
  }

  async shouldPlayIntroVideo(scenario: GameStartScenario): Promise<boolean> {
    return !((await this.account.isFtueIntroShown()) ?? scenario === 'none');
  }

  onIntroVideoShown(): void {
    void this.account.markFtueIntroShown();
  }

  declineTutorial(): void {
    this.logInfo('[GameStartInteractor] Tutorial declined at start');
    this.cacheTarget.onTutorialStatusConfirmed('skipped');
    this.ftue.applyDeclinedAtStart();
    void this.ftueProgress.sendSkippedAtStart();
  }

  holdClientStart(): void {
    if (this.#gate) return;
    this.logDebug('[GameStartInteractor] Client start held');
    this.#gate = Promise.withResolvers();
  }

  allowClientStart(): void {
    if (this.#gate) this.logDebug('[GameStartInteractor] Client start allowed');
    this.#release(true);
  }

  /** The player has gone back to the main screen: nobody waits any longer, and nobody starts. */
  abandon(): void {
    this.#release(false);
  }

  /** False when the start was abandoned, whatever has begun since. */
  async awaitClientStartAllowed(): Promise<boolean> {
    return this.#gate?.promise ?? true;
  }

  #release(isAllowed: boolean): void {
    this.#gate?.resolve(isAllowed);
    this.#gate = undefined;
  }
}
