/*
 * Holds what the camera editor shows and passes each change on to the client through the service.
 * State is changed first, so the controls respond without waiting for the client.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CameraEditorService, CameraMovementType } from '../data/camera-editor-service.ts';

interface CameraEditorState {
  readonly movementType: CameraMovementType;
  /** From 0 to 100. */
  readonly speed: number;
  readonly isInverseEnabled: boolean;
}

/** The client hears of each change, but not of the values that the editor opens with. */
export class CameraEditorCubit extends BaseBloc<CameraEditorState> {
  constructor(private readonly service: CameraEditorService) {
    super({ movementType: 'none', speed: 50, isInverseEnabled: false });
  }

  /**
   * The value none is a change like the others: it is sent too, and that is how a released button
   * stops the camera.
   */
  switchMovementType(movementType: CameraMovementType): void {
    this.change({ movementType });
    this.service.onSwitch(movementType);
  }

  changeSpeed(speed: number): void {
    this.change({ speed });
    this.service.onChangeSpeed(speed);
  }

  toggleInverse(isInverseEnabled: boolean): void {
    this.change({ isInverseEnabled });
    this.service.onInverse(isInverseEnabled);
  }
}
