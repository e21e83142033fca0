/*
 * Mirrors the interactor's current dialog into bloc state and passes the answers of the screens
 * back to it.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { DialogButtonClickEntity, DialogOpenEntity } from '../domain/dialog.ts';
import type { DialogInteractor } from '../domain/dialog-interactor.ts';

/** The server's dialog, if there is one. */
export class DialogCubit extends BaseBloc<DialogOpenEntity | undefined> {
  constructor(private readonly interactor: DialogInteractor) {
    super(interactor.current);
    this.mirror(interactor.currentStream, 'dialogStream');
  }

  respond(dialog: DialogOpenEntity, answer: DialogButtonClickEntity): void {
    // Not awaited: the interactor catches and logs a failed send, and the dialog's disappearance
    // tells of success.
    void this.interactor.respond(dialog, answer);
  }

  cancel(): void {
    void this.interactor.cancel();
  }
}
