/*
 * Follows the tutorial's steps and reports to the client what the player does with cases in the
 * shop. The step stream drives it: cases steps share one #stage, which remembers whether the count
 * was reported and whether a reward was sprayed, and any other step replaces it. The report
 * methods check the current step first, so the shop can call them outside the tutorial without
 * effect.
 */
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { FtueService } from '../data/ftue-service.ts';
import type { FtueInteractor } from './ftue-interactor.ts';
import { FtueStep } from './ftue-step.ts';

class CasesCountLoadNonFatalException extends NonFatalException {}

const tag = '[CaseTutorialInteractor]';

/** Tells the client what happens in the shop while it leads the player through a first case. */
export class CaseTutorialInteractor extends Loggable {
  protected override readonly logSource = 'ftue';
  /** A run of cases steps: any other step, or none, begins the next. */
  #stage: { isCountReported?: boolean; isRewardSprayed?: boolean } = {};
  readonly #steps;

  readonly isCasesStep = new BehaviorSubject(false);

  constructor(
    private readonly ftue: FtueInteractor,
    private readonly service: FtueService,
    private readonly cases: { getOpenedCasesCount(): Promise<number> },
  ) {
    super();
    this.#steps = ftue.stepStream.subscribe((step) => {
      const isCasesStep = FtueStep.isCasesTutorial(step);
      this.isCasesStep.next(isCasesStep);
      // A new object, not cleared fields: a request still in flight holds the old one and can tell
      // that its run is over.
      if (!isCasesStep) this.#stage = {};
      else if (step === 'caseRewardReceived') void this.#reportOpenedCases();
      else if (step === 'casesHelpNext') this.reportStepDone(step);
    });
  }

  reportStepDone(step: FtueStep, isTarget = true): void {
    // Undefined becomes null, which equals no step, so nothing is reported outside the tutorial.
    const current = this.ftue.currentStep ?? null;
    if (current !== step) {
      this.logDebug(`${tag} reportStepDone(${step}) ignored: current step is ${current}`);
      return;
    }
    this.logDebug(`${tag} launcher event completed ${step}, isTarget: ${isTarget}`);
    this.service.onStepAccepted(step, isTarget);
  }

  noteRewardSprayed(): void {
    if (!FtueStep.isCasesTutorial(this.ftue.currentStep)) return;
    this.logDebug(`${tag} reward sprayed`);
    this.#stage.isRewardSprayed = true;
  }

  reportRewardResolved(): void {
    if (!FtueStep.isCasesTutorial(this.ftue.currentStep)) return;
    const action = this.#stage.isRewardSprayed ? 'salvaged' : 'taken';
    // Reset so that the next reward of the same run counts as 'taken' unless it is sprayed too.
    this.#stage.isRewardSprayed = false;
    this.logDebug(`${tag} case reward resolved as ${action}`);
    this.service.onCaseRewardResolved(action);
  }

  dispose(): void {
    this.#steps.unsubscribe();
  }

  async #reportOpenedCases(): Promise<void> {
    const stage = this.#stage;
    if (stage.isCountReported) {
      this.logDebug(`${tag} opened cases already reported, skipping the repeat`);
      return;
    }
    // Set before the wait, so a repeated step during the request does not send a second one. It
    // stays set after a failure.
    stage.isCountReported = true;
    // Also the answer after a failed request: the client gets 0 and is not left without a report.
    let count = 0;
    try {
      count = await this.cases.getOpenedCasesCount();
      this.logInfo(`${tag} opened cases on the account: ${count}`);
    } catch (original) {
      const exception = new CasesCountLoadNonFatalException({ original });
      this.logHandle(exception, `${tag} opened cases request failed`);
    }
    // Compares the objects themselves: if the run ended during the request, even a new run of
    // cases steps has another stage, and the old count is dropped.
    if (stage === this.#stage) this.service.onOpenedCasesLoaded(count);
    else this.logDebug(`${tag} stage ended while the count was in flight, dropping the answer`);
  }
}
