/*
 * Brings the unread flag into bloc state. It starts as false, but the interactor replays its
 * latest value on subscription.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { MenuNotificationsInteractor } from '../../domain/menu-notifications-interactor.ts';

/** Whether the player has unread messages. */
export class MenuNotificationsCubit extends BaseBloc<boolean> {
  constructor(notifications: MenuNotificationsInteractor) {
    super(false);
    this.mirror(notifications.hasUnreadMessagesStream, 'hasUnreadMessages');
  }
}
