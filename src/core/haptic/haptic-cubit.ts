/*
 * Passes vibration requests on to the manager and keeps the last mode as state. Support is checked
 * once, at construction, and a disabled cubit ignores requests from then on.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { HapticManager } from './haptic-manager.ts';
import type { HapticMode } from './haptic-mode.ts';

/** Whether the device vibrates, and how it last did. */
export type HapticState = { kind: 'enabled'; mode?: HapticMode } | { kind: 'disabled' };

export class HapticCubit extends BaseBloc<HapticState> {
  constructor(private readonly haptics: HapticManager) {
    super({ kind: haptics.safeHasVibration() ? 'enabled' : 'disabled' });
  }

  vibrate(mode: HapticMode): void {
    if (this.state.kind === 'disabled') return;
    // The state changes before the device is asked, so it shows the mode even if the vibration
    // fails.
    this.safeEmit({ kind: 'enabled', mode });
    this.haptics.safeVibrateFeedback(mode);
  }
}
