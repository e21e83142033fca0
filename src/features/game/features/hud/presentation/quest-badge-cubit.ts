/*
 * Holds whether there are unread quests: false at first, then whatever the interactor's stream
 * says.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { QuestBadgeInteractor } from '../domain/quest-badge-interactor.ts';

export class QuestBadgeCubit extends BaseBloc<boolean> {
  constructor(badge: QuestBadgeInteractor) {
    super(false);
    this.mirror(badge.hasUnreadQuestsStream, 'hasUnread');
  }
}
