/*
 * Joins the interactor's step, status and anchor streams into one state for the tutorial widgets,
 * and hands their taps, measurements and video events back to the same interactor. No handler here
 * sets the state: a change shows when one of the streams emits. `combineLatest` waits until all
 * three have emitted, so until then the state given to `super` stands.
 */
import { combineLatest, map } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { type FtueAnchor, type FtueRect, isNonEmpty } from '../domain/ftue-anchor.ts';
import type { FtueInteractor } from '../domain/ftue-interactor.ts';
import { FtueStep } from '../domain/ftue-step.ts';

export interface FtueState {
  readonly currentStep?: FtueStep;
  /** Where the step's anchor is, in canvas pixels; absent while it isn't on the screen. */
  readonly anchorRect?: FtueRect;
  readonly canSkipTutorial: boolean;
}

export class FtueCubit extends BaseBloc<FtueState> {
  protected override readonly logSource = 'ftue';

  constructor(private readonly ftue: FtueInteractor) {
    super({ canSkipTutorial: ftue.isTutorialInProgress });
    this.mirror(
      combineLatest([ftue.stepStream, ftue.statusStream, ftue.anchorRectStream]).pipe(
        map(([currentStep, status, rects]) => {
          // A step without an anchor ends with no rectangle, and an empty rectangle is dropped as
          // well, so `placeStep` goes on waiting instead of placing marks around nothing.
          const anchor = currentStep && FtueStep.rulesOf(currentStep).anchor;
          const rect = anchor && rects[anchor];
          const anchorRect = isNonEmpty(rect) ? rect : undefined;
          return { currentStep, anchorRect, canSkipTutorial: status === 'inProgress' };
        }),
      ),
      'ftue_subscription',
    );
  }

  /**
   * The handlers are arrow fields because widgets receive them as bare callbacks, where a method
   * would lose `this`.
   */
  onTapTarget = () => this.ftue.onTap(true);
  onTapOutside = () => this.ftue.onTap(false);
  onVideoCompleted = () => this.ftue.onVideoCompleted();
  onHudCoverChanged = (isCovered: boolean) => this.ftue.setHudCovered(isCovered);
  updateAnchorRect = (anchor: FtueAnchor, rect: FtueRect) =>
    this.ftue.updateLauncherAnchor(anchor, rect);
  updateClientPixelScale = (scale: number) => this.ftue.updateClientPixelScale(scale);
  onGreenZoneBadgeTap = () => this.ftue.requestUIForStep();
  onSkipTutorialConfirmed = () => this.ftue.requestTutorialStatusChange();

  onVideoFailed = (error: unknown) => {
    this.logHandle(error, '[FtueCubit] Tutorial video playback failed');
    // A failed video is reported as completed too, since no completion can be expected from the
    // player after that.
    this.onVideoCompleted();
  };
}
