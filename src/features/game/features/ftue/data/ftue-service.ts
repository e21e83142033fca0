/*
 * Sends the tutorial's messages to the game client, one method for each message under 'ftue'.
 * Steps and actions are turned into the numbers or ids the client is sent, and each call is logged
 * first. The results of the calls are dropped, so callers do not learn whether a message arrived.
 */
import { ftueStatuses } from '#core/character/character-entity.ts';
import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import { FtueStep } from '../domain/ftue-step.ts';

/**
 * These numbers go to the client as they are, so changing one changes the message.
 */
const caseRewardCodes = { taken: 0, salvaged: 1 };

export type CaseRewardAction = keyof typeof caseRewardCodes;

export class FtueService extends ClientService {
  protected override readonly logSource = 'ftue';

  constructor(client: ClientInteraction) {
    super(client, 'ftue');
  }

  onStepAccepted(step: FtueStep, isTarget: boolean): void {
    // The client is sent the step's systemId from its rules, not the name used here.
    const { systemId } = FtueStep.rulesOf(step);
    this.logInfo(`FTUE step accepted: ${systemId}, isTarget: ${isTarget}`);
    void this.callClient('onStepAccepted', [systemId, isTarget]);
  }

  requestClientUIElementRect(clientId: number): void {
    this.logInfo(`Requesting widget rect for: ${clientId}`);
    void this.callClient('getClientUIElementRect', [clientId]);
  }

  requestUIForStep(step: FtueStep): void {
    const { systemId } = FtueStep.rulesOf(step);
    this.logInfo(`Requesting UI for step: ${systemId}`);
    void this.callClient('requestUIForStep', [systemId]);
  }

  requestTutorialStatusChange(): void {
    // The code is the position in ftueStatuses, so reordering that list changes what is sent.
    const code = ftueStatuses.indexOf('skipped');
    this.logInfo(`Requesting tutorial status change: skipped (${code})`);
    void this.callClient('requestTutorialStatusChange', [code]);
  }

  onCaseRewardResolved(action: CaseRewardAction): void {
    this.logInfo(`Case reward resolved: ${action}`);
    void this.callClient('onCaseRewardResolved', [caseRewardCodes[action]]);
  }

  onOpenedCasesLoaded(count: number): void {
    this.logInfo(`Opened cases count reported: ${count}`);
    void this.callClient('onOpenedCasesLoaded', [count]);
  }
}
