import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type {
  MicrophonePermissionInteractor,
  PermissionStatus,
} from '../domain/microphone-permission-interactor.ts';

/** Tells a screen to warn the player when only the system's settings can allow the microphone. */
export class MicrophonePermissionCubit extends EventsBloc<
  { status?: PermissionStatus },
  'showPermanentlyDeniedWarning'
> {
  protected override readonly logSource = 'microphonePermission';

  constructor(private readonly permission: MicrophonePermissionInteractor) {
    super({});
  }

  /** For the screen to call once it listens: the warning may come at once. */
  init(): void {
    this.listen('status', this.permission.permissionStatusStream, (status) => {
      if (!status) return;
      this.logDebug(`Microphone permission status changed: ${status}`);
      this.safeEmit({ status });
      if (status !== 'permanentlyDenied') return;
      this.logDebug('Permission permanently denied, sending event to show snackbar');
      this.addEvent('showPermanentlyDeniedWarning');
    });
  }
}
