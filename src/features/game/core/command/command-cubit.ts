import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CommandService } from './command-service.ts';

/** The commands behind the application's own buttons, with the words that the client knows. */
const commands = {
  quest: 'quest',
  phone: 'phone',
  specialOffer: 'aghanimclick',
  inventory: 'inv',
  report: 'report',
} as const;

export type Command = keyof typeof commands;

/** The last command that was sent. */
export class CommandCubit extends BaseBloc<{ command?: Command }> {
  constructor(private readonly service: CommandService) {
    super({});
  }

  async sendCommand(command: Command): Promise<void> {
    await this.service.call(commands[command]);
    this.safeEmit({ command });
  }
}
