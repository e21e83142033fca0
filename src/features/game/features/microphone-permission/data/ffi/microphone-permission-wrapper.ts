/*
 * Lets the game client start a microphone check; the promise is dropped because the call returns
 * nothing and the interactor handles its own errors.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { MicrophonePermissionInteractor } from '../../domain/microphone-permission-interactor.ts';

@ClientCallableClass('permissions')
export class MicrophonePermissionWrapper {
  @ClientCallable()
  requestMicrophoneStatus() {
    void getIt.get(MicrophonePermissionInteractor).checkMicrophonePermissionStatus();
  }
}
