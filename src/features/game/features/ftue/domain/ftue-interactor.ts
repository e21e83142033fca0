/*
 * Keeps which tutorial step is shown, the tutorial's status and the rectangles that steps point
 * at, and passes reports between the client, the back end and the overlay. A step comes in through
 * toggleUIForStep, is recorded with the progress interactor, and stays until a tap, a hide or an
 * ended status removes it. Rectangles from the client and the launcher differ in units and are
 * merged in one place before they are published. Getters read the subjects at once, while the
 * streams deliver through asapScheduler, so a getter may be ahead of what a subscriber has seen.
 */
import { dequal } from 'dequal';
import { asapScheduler, BehaviorSubject, observeOn } from 'rxjs';
import type { AccountInteractor } from '#core/account/account-interactor.ts';
import {
  type FtueStartVehicle,
  type FtueStatus,
  ftueStatuses,
} from '#core/character/character-entity.ts';
import type { CharacterRepository } from '#core/character/character-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { GameCacheTargetInteractor } from '#game/core/bootstrap/game-cache-target-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { FtueService } from '../data/ftue-service.ts';
import { FtueAnchor, type FtueAnchorRects, type FtueRect, isNonEmpty } from './ftue-anchor.ts';
import type { FtueProgressInteractor } from './ftue-progress-interactor.ts';
import { completionMarker, FtueStep } from './ftue-step.ts';

/**
 * Each of the three classes wraps the error caught in one method below, which logs it instead of
 * rejecting.
 */
class FtueTutorialEntryNonFatalException extends NonFatalException {}
class FtueStartVehicleWriteNonFatalException extends NonFatalException {}
class FtueMicroSessionIncrementNonFatalException extends NonFatalException {}

const tag = '[FtueInteractor]';

/** Owns the tutorial's state. The client says which step is shown, and is told what the player did. */
export class FtueInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'ftue';
  /**
   * Undefined means that no step is shown.
   */
  readonly #step = new BehaviorSubject<FtueStep | undefined>(undefined);
  readonly #status = new BehaviorSubject<FtueStatus>('notStarted');
  readonly #anchorRects = new BehaviorSubject<FtueAnchorRects>({});
  /** In the screen's physical pixels. */
  readonly #clientRects = new Map<FtueAnchor, FtueRect>();
  /**
   * Already in canvas pixels, so these are published without scaling.
   */
  readonly #launcherRects = new Map<FtueAnchor, FtueRect>();
  #clientPixelScale = 1;
  #isHudCovered = false;
  /**
   * For this and the two fields below, -1 means that no value has come yet.
   */
  #ftueStep = -1;
  #startSkinId = -1;
  #microSession = -1;

  /** Each stream begins with the current value. */
  readonly stepStream = this.#step.pipe(observeOn(asapScheduler));
  readonly statusStream = this.#status.pipe(observeOn(asapScheduler));
  /** In canvas pixels. */
  readonly anchorRectStream = this.#anchorRects.pipe(observeOn(asapScheduler));

  constructor(
    private readonly service: FtueService,
    private readonly cacheTarget: GameCacheTargetInteractor,
    private readonly progress: FtueProgressInteractor,
    private readonly characters: CharacterRepository,
    private readonly servers: ServerSelectRepository,
    private readonly account: AccountInteractor,
  ) {
    super();
  }

  get currentStep(): FtueStep | undefined {
    return this.#step.value;
  }

  get status(): FtueStatus {
    return this.#status.value;
  }

  get isTutorialInProgress(): boolean {
    return this.status === 'inProgress';
  }

  /** The last step number that the back end, a shown step or a control point gave; else -1. */
  get ftueStep(): number {
    return this.#ftueStep;
  }

  /** Hiding hides whichever step is shown. */
  toggleUIForStep(systemId: number, isVisible: boolean): void {
    if (!isVisible) {
      this.logDebug(`${tag} client hid step ${systemId}`);
      this.hide();
      return;
    }
    // The number is recorded before it is looked up, so an id without a step, such as 999, is
    // still kept and sent while the shown step stays. Zero and negative ids are not recorded.
    if (systemId > 0) {
      this.#ftueStep = systemId;
      this.progress.sendStep(systemId);
    }
    // The completion marker has no row among the steps and comes back as unknown, so it must be
    // tested before the unknown branch or it would only cause a warning.
    const step = FtueStep.fromSystemId(systemId);
    if (systemId === completionMarker) {
      this.logInfo(`${tag} client reported the tutorial completion marker`);
      this.hide();
    } else if (step === 'unknown') {
      this.logWarning(`${tag} unknown step systemId: ${systemId}`);
    } else if (step === 'outroVideo') {
      // The outro never becomes the current step here: whatever is shown is hidden, and the step
      // is accepted at once as if its target had been tapped.
      this.hide();
      this.service.onStepAccepted(step, true);
    } else if (step !== this.currentStep) {
      // A repeated show of the current step gets this far only once, so it neither emits again nor
      // asks for the rectangle again.
      this.#step.next(step);
      // Only an anchor that the client draws has an id. Step 43 points at clientVehicleExitButton
      // and asks for id 9; the answer comes back through updateClientUIElementRect.
      const clientId = FtueAnchor.clientIdOf(FtueStep.rulesOf(step).anchor);
      if (clientId) this.service.requestClientUIElementRect(clientId);
    }
  }

  hide(): void {
    // Without the check, each hide with nothing shown would still emit to subscribers.
    if (this.currentStep) this.#step.next(undefined);
  }

  resetOverlay(): void {
    this.hide();
  }

  async applyTutorialStatus(code: number): Promise<void> {
    // The code is an index into the list of statuses, and one outside it gives undefined and
    // changes nothing.
    const status = ftueStatuses[code];
    if (!status) {
      this.logWarning(`${tag} unknown tutorial status code: ${code}, ignored`);
      return;
    }
    if (status === this.status) {
      this.logDebug(`${tag} tutorial status unchanged: ${status}`);
      return;
    }
    this.logInfo(`${tag} client set tutorial status: ${status}`);
    // Set before the write is awaited, so the same code arriving meanwhile counts as unchanged and
    // is not written twice.
    this.#status.next(status);
    this.cacheTarget.onTutorialStatusConfirmed(status);
    if (status !== 'inProgress') {
      this.logDebug(`${tag} tutorial ended, hiding step`);
      this.hide();
    }
    // The write has settled before the mode change is asked for. A failed write is caught inside
    // sendStatus, so the mode change follows in that case too.
    await this.progress.sendStatus(status);
    if (status === 'skipped' || status === 'completed') this.cacheTarget.requestModeChange();
  }

  /**
   * Takes over what the back end already has, so nothing is written back, no step is hidden and no
   * mode change is requested.
   */
  applyBackendStatus(status: FtueStatus): void {
    if (status === this.status) return;
    this.logInfo(`${tag} backend tutorial status: ${status}`);
    this.#status.next(status);
  }

  applyBackendStep(step: number): void {
    this.#ftueStep = step;
    this.logInfo(`${tag} backend tutorial step: ${step}`);
  }

  /**
   * An omitted or undefined id resets the value to -1.
   */
  applyBackendStartSkin(skinId = -1): void {
    this.#startSkinId = skinId;
    this.logInfo(`${tag} start skin: ${skinId}`);
  }

  applyBackendMicroSession(count = -1): void {
    this.#microSession = count;
    this.logInfo(`${tag} backend micro session: ${count}`);
  }

  /**
   * Changes only the status held here; this method writes nothing to the character's record.
   */
  applyDeclinedAtStart(): void {
    if (this.status === 'skipped') return;
    this.logInfo(`${tag} tutorial declined at start`);
    this.#status.next('skipped');
  }

  /**
   * Records the step without showing it. The promise can be left alone because the progress
   * interactor catches a failed write itself.
   */
  setControlPointStep(step: number): void {
    this.logInfo(`${tag} client reported control point step ${step}`);
    this.#ftueStep = step;
    void this.progress.sendControlPointStep(step);
  }

  async setStartVehicle(startVehicle: FtueStartVehicle): Promise<void> {
    const { model, color1, color2 } = startVehicle;
    const vehicle = `FtueStartVehicle(${model}, ${color1}, ${color2})`;
    this.logInfo(`${tag} client selected start vehicle: ${vehicle}`);
    const server = this.#selectedServer('write the start vehicle to');
    if (!server) return;
    try {
      await this.characters.updateStartVehicle(server, startVehicle);
      this.logInfo(`${tag} start vehicle written: ${vehicle}`);
    } catch (cause) {
      const exception = new FtueStartVehicleWriteNonFatalException({ vehicle, cause });
      this.logHandle(exception, `${tag} Failed to write the start vehicle`);
    }
  }

  /** Counts one more visit to the tutorial. It never fails. */
  async startMicroSession(): Promise<void> {
    const server = this.#selectedServer('count the tutorial micro session on');
    if (!server) return;
    try {
      const count = await this.characters.incrementMicroSession(server);
      // Another server may have been selected during the await. The count belongs to the former
      // one, so it is dropped instead of being given out for the new one.
      if (this.servers.getSelectedServer()?.serverId !== server.serverId) return;
      this.#microSession = count;
      this.logInfo(`${tag} tutorial micro session started: ${count}`);
    } catch (cause) {
      const exception = new FtueMicroSessionIncrementNonFatalException({ cause });
      this.logHandle(exception, `${tag} Failed to count the tutorial micro session`);
    }
  }

  /**
   * Answers from memory without waiting, so the client gets -1 until the back end's count or a
   * finished increment has arrived.
   */
  answerMicroSession(): number {
    this.logInfo(`${tag} client asked micro session, answered: ${this.#microSession}`);
    return this.#microSession;
  }

  answerStartSkinId(): number {
    this.logInfo(`${tag} client asked start skin, answered: ${this.#startSkinId}`);
    return this.#startSkinId;
  }

  /**
   * The order matters: the account is refreshed, the visit counted, then entry requested. A failed
   * refresh stops the rest, while a failed count does not, as startMicroSession handles its own
   * errors.
   */
  async requestTutorialEntry(): Promise<void> {
    this.logInfo(`${tag} client requested tutorial entry`);
    try {
      await this.account.refresh();
      await this.startMicroSession();
      await this.cacheTarget.requestTutorialEntry();
    } catch (cause) {
      const exception = new FtueTutorialEntryNonFatalException({ cause });
      this.logHandle(exception, `${tag} Failed to enter the tutorial`);
    }
  }

  updateClientUIElementRect(clientId: number, rect: FtueRect): void {
    const anchor = FtueAnchor.fromClientId(clientId);
    if (!anchor) {
      this.logWarning(`${tag} unknown client widget id: ${clientId}`);
      return;
    }
    this.logDebug(`${tag} client widget ${clientId} rect: ${JSON.stringify(rect)}`);
    // An empty rectangle is stored too: it replaces the former one, and publishing then leaves the
    // anchor out.
    this.#clientRects.set(anchor, rect);
    this.#publishRects();
  }

  updateLauncherAnchor(anchor: FtueAnchor, rect: FtueRect): void {
    const former = this.#launcherRects.get(anchor);
    // The comparison is by value, so a fresh object with the same edges publishes nothing.
    if (dequal(former, rect)) return;
    // Logs the first rectangle and each change between empty and non-empty, but not mere movement.
    if (!former || isNonEmpty(former) !== isNonEmpty(rect)) {
      this.logDebug(`${tag} launcher widget ${anchor} rect: ${JSON.stringify(rect)}`);
    }
    this.#launcherRects.set(anchor, rect);
    this.#publishRects();
  }

  /** The client's buttons are no targets while a screen lies over them. */
  setHudCovered(isCovered: boolean): void {
    if (isCovered === this.#isHudCovered) return;
    this.#isHudCovered = isCovered;
    this.#publishRects();
  }

  /** Canvas pixels for each physical one. */
  updateClientPixelScale(scale: number): void {
    // A scale of zero or less would collapse or mirror the rectangles, so the last good one stays.
    if (scale <= 0 || scale === this.#clientPixelScale) return;
    this.#clientPixelScale = scale;
    this.#publishRects();
  }

  /** Every tap is reported, on the target or not. */
  onTap(onTarget = false): void {
    const step = this.currentStep;
    if (!step) return;
    this.logDebug(`${tag} step tapped: ${step}, onTarget: ${onTarget}`);
    this.service.onStepAccepted(step, onTarget);
    // A cases step is reported but stays shown until it is hidden from elsewhere, even when its
    // target is tapped.
    if (FtueStep.isCasesTutorial(step)) return;
    const { advance, anchor } = FtueStep.rulesOf(step);
    // How long its own button must be held is for the client to say.
    const isOurPress = advance === 'pressDown' && !FtueAnchor.clientIdOf(anchor);
    // Step 2 has no anchor, so a press on target closes it; step 14 points at the client's brake
    // button, so the same press leaves it. Step 22 closes on any tap, and step 23 only on its
    // target.
    if (advance === 'tapAnywhere' || (onTarget && (advance === 'tapTarget' || isOurPress))) {
      this.#closeAhead(step);
    }
  }

  onVideoCompleted(): void {
    const step = this.currentStep;
    if (!step || !FtueStep.rulesOf(step).video) return;
    this.logDebug(`${tag} video step completed: ${step}`);
    this.service.onStepAccepted(step, true);
    this.#closeAhead(step);
  }

  requestUIForStep(): void {
    this.logDebug(`${tag} requesting UI for greenZone`);
    this.service.requestUIForStep('greenZone');
  }

  /** Only asks: the status changes with the client's answer. */
  requestTutorialStatusChange(): void {
    this.logInfo(`${tag} requesting tutorial status change: skipped`);
    this.service.requestTutorialStatusChange();
  }

  dispose(): void {
    for (const subject of [this.#step, this.#status, this.#anchorRects]) subject.complete();
  }

  /**
   * Hides the step without waiting for the client. If the client's own hide comes while nothing
   * else is shown, it changes nothing.
   */
  #closeAhead(step: FtueStep): void {
    this.logDebug(`${tag} debug: emulating client close of ${step}`);
    this.hide();
  }

  /**
   * A server without an apiUrl counts as not selected. The purpose completes the warning's
   * sentence.
   */
  #selectedServer(purpose: string) {
    const server = this.servers.getSelectedServer();
    if (server?.apiUrl !== undefined) return server;
    this.logWarning(`${tag} no selected server to ${purpose}`);
    return undefined;
  }

  #publishRects(): void {
    // With a scale of 2, a client rectangle of left 100, top 50, right 300, bottom 150 is
    // published as 200, 100, 600, 300.
    const by = this.#clientPixelScale;
    const ofClient = [...this.#clientRects]
      .filter(([, rect]) => !this.#isHudCovered && isNonEmpty(rect))
      .map(([anchor, { left, top, right, bottom }]) => [
        anchor,
        { left: left * by, top: top * by, right: right * by, bottom: bottom * by },
      ]);
    // Launcher rectangles are neither filtered nor withheld under a screen. They come last, so
    // they win if an anchor is in both maps.
    this.#anchorRects.next(Object.fromEntries([...ofClient, ...this.#launcherRects]));
  }
}
