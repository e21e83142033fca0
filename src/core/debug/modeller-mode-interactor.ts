import { Loggable } from '#core/log/loggable.ts';
import type { DebugRepository } from './debug-repository.ts';

export class ModellerModeInteractor extends Loggable {
  protected override readonly logSource = 'debug';

  constructor(
    private readonly debug: DebugRepository,
    private readonly isDev: boolean,
  ) {
    super();
  }

  isEnabledForClient(): boolean {
    const { isModellerMode } = this.debug.getSettings();
    if (isModellerMode && !this.isDev) {
      this.logWarning(
        '[ModellerModeInteractor] modeller mode is saved but ignored outside dev flavors',
      );
      return false;
    }
    this.logInfo(`[ModellerModeInteractor] client asked for modeller mode: ${isModellerMode}`);
    return isModellerMode;
  }
}
