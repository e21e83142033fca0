/*
 * Gives the tracker the interactor's state unchanged and sends taps on to the client. The mirrored
 * stream replays its current value, so a new cubit has the quest at once.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { QuestWidgetService } from '../data/quest-widget-service.ts';
import type { QuestWidgetData } from '../domain/quest-widget-data.ts';
import type { QuestWidgetInteractor } from '../domain/quest-widget-interactor.ts';

export class QuestWidgetCubit extends BaseBloc<QuestWidgetData> {
  constructor(
    quest: QuestWidgetInteractor,
    private readonly service: QuestWidgetService,
  ) {
    super({});
    this.mirror(quest.dataStream, 'quest');
  }

  onQuestTapped(): void {
    void this.service.click();
  }
}
