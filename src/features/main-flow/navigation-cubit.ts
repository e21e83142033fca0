/*
 * Holds the player's way into the game as a queue of steps and an optional start phase. A start
 * resolves the scenario, then shows loading with the first phase on top; the phases run from intro
 * video over tutorial offer to preparation, and the scenario decides which occur. The methods for
 * a phase act only while it is open, so late calls from a page do no harm. `GameStartInteractor`
 * holds the client back until no phase is left.
 */
import { lastValueFrom, startWith, takeWhile } from 'rxjs';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { AppError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import type { GameStartAnalyticsInteractor } from '#features/game-start/game-start-analytics-interactor.ts';
import type {
  GameStartInteractor,
  GameStartPhase,
  GameStartScenario,
  TutorialProgress,
} from '#features/game-start/game-start-interactor.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';

export type NavigationStep = 'loading' | 'game' | 'createCharacter';

interface NavigationState {
  /** Its head is on the screen; an empty one leaves the main screen alone. */
  flowQueue: readonly NavigationStep[];
  /** The main screen's check found nothing to download. */
  areFilesReady: boolean;
  /**
   * Kept in the state because the phase after the intro video depends on it, long after it was
   * resolved.
   */
  scenario: GameStartScenario;
  gameStartPhase?: GameStartPhase;
  /** The client loads again inside a running game. */
  showsClientLoading: boolean;
}

const empty: NavigationState = {
  flowQueue: [],
  areFilesReady: false,
  scenario: 'none',
  showsClientLoading: false,
};

const phaseAfterIntro: Record<GameStartScenario, GameStartPhase | undefined> = {
  none: undefined,
  forceTutorial: 'prepareTutorial',
  offerTutorial: 'tutorialOffer',
  offerUpdatedTutorial: 'tutorialOffer',
  resumeTutorial: 'tutorialOffer',
};

/** Takes the player from the main screen to the game. Its events are the failures to set out. */
export class NavigationCubit extends EventsBloc<NavigationState, AppError> {
  protected override readonly logSource = 'gameStart';
  readonly opensPages = true;
  /** Rises with every start and every reset: only the latest start goes on. */
  #run = 0;

  constructor(
    private readonly gameStart: GameStartInteractor,
    launch: GameLaunchInteractor,
    private readonly analytics: GameStartAnalyticsInteractor,
  ) {
    super(empty);
    this.listen('clientLoading', launch.loadingScreenOverGameStream, (showsClientLoading) => {
      if (showsClientLoading && launch.launchedTarget?.kind === 'hardTutorial')
        analytics.loadScreen();
      this.change({ showsClientLoading });
    });
  }

  /** Ends when the player is on the main screen again. */
  async initializeGameFlow(
    areFilesReady: boolean,
    character: TutorialProgress | undefined,
  ): Promise<void> {
    // Without a character the queue holds just its creation, and `appendGameFlow` later replaces
    // it with loading and game. `areFilesReady` is stored so that it survives until then.
    if (character) await this.#startGameFlow(areFilesReady, character, false);
    else this.safeEmit({ ...empty, flowQueue: ['createCharacter'], areFilesReady });
    const away = this.stream.pipe(
      startWith(this.state),
      takeWhile(({ flowQueue }) => flowQueue.length > 0),
    );
    // A failed start has already emptied the queue, so the stream ends without a value. Without
    // the default, `lastValueFrom` would reject then.
    await lastValueFrom(away, { defaultValue: undefined });
  }

  /** The character has been created. */
  appendGameFlow(character: TutorialProgress): Promise<void> {
    return this.#startGameFlow(this.state.areFilesReady, character, true);
  }

  /**
   * From loading, game the first call leaves game, and the second leaves an empty queue, which
   * ends the wait in `initializeGameFlow`.
   */
  completeStep(): void {
    this.change({ flowQueue: this.state.flowQueue.slice(1) });
  }

  /**
   * The raised number makes a start that is still resolving stop at its next check, and `abandon`
   * answers a waiting client with a refusal.
   */
  resetFlow(): void {
    this.#run++;
    this.gameStart.abandon();
    this.safeEmit(empty);
  }

  onIntroVideoCompleted(): void {
    if (this.#isIn('introVideo')) this.analytics.introVideoFinish();
    this.onIntroVideoFinished();
  }

  /**
   * The check here is for the analytics alone; `onIntroVideoFinished` checks again before it moves
   * on.
   */
  onIntroVideoSkipped(): void {
    if (this.#isIn('introVideo')) this.analytics.introVideoSkip();
    this.onIntroVideoFinished();
  }

  onIntroVideoFailed(error: unknown): void {
    this.logHandle(error, '[NavigationCubit] Intro video playback failed');
    this.onIntroVideoFinished();
  }

  onIntroVideoFinished(): void {
    if (!this.#isIn('introVideo')) return;
    this.gameStart.onIntroVideoShown();
    this.#open(phaseAfterIntro[this.state.scenario]);
  }

  onTutorialOfferAccepted(): void {
    if (this.#isIn('tutorialOffer')) this.#open('prepareTutorial');
  }

  onTutorialOfferDeclined(): void {
    if (!this.#isIn('tutorialOffer')) return;
    // Not awaited, so a failure to save the refusal doesn't keep the client waiting.
    this.gameStart.declineTutorial();
    this.#open(undefined);
  }

  onTutorialPrepared(): void {
    if (this.#isIn('prepareTutorial')) this.#open(undefined);
  }

  override async close(): Promise<void> {
    await super.close();
    this.resetFlow();
  }

  async #startGameFlow(areFilesReady: boolean, progress: TutorialProgress, isNew: boolean) {
    const run = ++this.#run;
    try {
      const scenario = await this.gameStart.resolveScenario(progress, isNew);
      await this.analytics.captureUserType();
      const playsIntro = await this.gameStart.shouldPlayIntroVideo(scenario);
      // A reset or a newer start may have come during the awaits above. Going on would put an
      // abandoned flow back on the screen.
      if (run !== this.#run) return;
      const phase = playsIntro ? 'introVideo' : phaseAfterIntro[scenario];
      this.#open(phase, { ...empty, flowQueue: ['loading', 'game'], areFilesReady, scenario });
    } catch (error) {
      // An outdated start still logs its error, but it must not reset the newer one. The event
      // follows the reset, so the flow is already empty when the failure is announced.
      this.logHandle(error, '[NavigationCubit] Error starting game flow');
      if (run !== this.#run) return;
      this.resetFlow();
      this.addEvent(toAppError(error));
    }
  }

  #isIn(phase: GameStartPhase): boolean {
    return this.state.gameStartPhase === phase;
  }

  /** The client waits for as long as there is a phase. */
  #open(gameStartPhase: GameStartPhase | undefined, state = this.state): void {
    // The gate is set before the state goes out, so whoever reacts to a new phase finds the client
    // already held. On release the waiting code continues only after this method has run, and so
    // sees the state without a phase.
    if (gameStartPhase) this.gameStart.holdClientStart();
    else this.gameStart.allowClientStart();
    this.safeEmit({ ...state, gameStartPhase });
    if (gameStartPhase === 'introVideo') this.analytics.introVideoStart();
    if (gameStartPhase === 'tutorialOffer') this.analytics.tutorialSuggest();
  }
}
