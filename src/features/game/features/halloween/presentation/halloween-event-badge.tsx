/*
 * Mirrors the hub interactor's badge stream into a boolean cubit that starts at false, and shows a
 * notification badge while that boolean is true.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import type { HalloweenHubInteractor } from '../domain/halloween-hub-interactor.ts';

/** Whether any tab of the hub has news. */
export class HalloweenEventIconCubit extends BaseBloc<boolean> {
  constructor(hub: HalloweenHubInteractor) {
    super(false);
    this.mirror(hub.hasBadgeStream, 'halloweenEventIconBadge');
  }
}

export const HalloweenEventBadge = () => (
  <NotificationBadge isVisible={useBlocState(HalloweenEventIconCubit)} />
);
