/*
 * Gives the phone button its props and its unread mark. A press is logged first, then either sent
 * to the client as a command or turned into opening or closing the phone screen, depending on a
 * feature toggle.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { type ReadBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { CommandCubit } from '#game/core/command/command-cubit.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { MenuMotionPress } from '#shared/widgets/buttons/menu-motion-press.tsx';

function openPlayerPhone(read: ReadBloc): void {
  getIt
    .get(AnalyticsInteractor)
    .logEvent(AnalyticsEventType.hudPressButtonPhone, { source: 'ScreenLauncher' });
  // With the toggle off the client handles the phone itself, so the navigation below must not run
  // as well.
  if (!featureToggles.newMenuPhone.isEnabled) {
    void read(CommandCubit).sendCommand('phone');
    return;
  }
  const navigation = read(GameNavigationCubit);
  const { dialog, isPhoneLeaving } = read(GameStatusCubit).state;
  // A phone on top is closed. Otherwise it opens only if there is no screen to go back from, no
  // dialog, and no phone still on its way out; in those cases the press does nothing.
  if (navigation.state.stack.top.screenId === 'phone') navigation.closeScreen('phone');
  else if (!navigation.canGoBack && !dialog && !isPhoneLeaving) navigation.openScreen('phone');
}

/** What the phone's button does in both layouts; each draws it in its own way. */
export function usePhoneButton() {
  const read = useReadBloc();
  // Shop news, a pass reward or an unread message is each enough. Boolean turns a flag that is
  // still absent into false.
  const hasUnread = useBlocState(GameStatusCubit, (status) =>
    Boolean(status.hasShopNews || status.hasPassReward || status.hasUnreadMessages),
  );
  const button = {
    as: MenuMotionPress,
    'aria-label': 'Phone',
    onPressed: () => openPlayerPhone(read),
  };
  return { button, hasUnread };
}
