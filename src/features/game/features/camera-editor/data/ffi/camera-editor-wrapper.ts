/*
 * Lets the client call toggle under cameraMovement, and looks the service up at each call, so none
 * is needed at import.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag } from '#game/core/client-interaction/parameter.ts';
import { CameraEditorService } from '../camera-editor-service.ts';

@ClientCallableClass('cameraMovement')
export class CameraEditorWrapper {
  @ClientCallable(flag)
  toggle(isOpen: boolean) {
    getIt.get(CameraEditorService).toggle(isOpen);
  }
}
