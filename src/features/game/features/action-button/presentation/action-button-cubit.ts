/*
 * Feeds the icon type from the interactor's stream to the widgets, and turns a press into the
 * client command 'action'.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CommandService } from '#game/core/command/command-service.ts';
import type {
  ActionButtonIconType,
  ActionButtonInteractor,
} from '../domain/action-button-interactor.ts';

export class ActionButtonCubit extends BaseBloc<ActionButtonIconType> {
  constructor(
    interactor: ActionButtonInteractor,
    private readonly commands: CommandService,
  ) {
    // The same type the interactor starts with.
    super('hand');
    this.mirror(interactor.iconTypeStream, 'iconType');
  }

  sendActionCommand(): void {
    void this.commands.call('action');
  }
}
