/*
 * Lays out the classic HUD: it decides where things stand, while what fills them comes from
 * elsewhere. A typical part is a HudPlace, tied to an element the client can switch, around a
 * HudBlock that is named by id, so this code needn't import the feature behind it. The small
 * components below add the quest and phone buttons and the status badges, which get their state
 * from cubits or a hook.
 */
import { useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { CommandCubit } from '#game/core/command/command-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { HudButton } from '../hud-button.tsx';
import { HudCubit } from '../hud-cubit.ts';
import { ActionButtonPlace, ChatPlace, EventPanels, HudPlace, LabelRoom } from '../hud-place.tsx';
import { HudServerInfoWidget } from '../hud-server-info-widget.tsx';
import { QuestBadgeCubit } from '../quest-badge-cubit.ts';
import { usePhoneButton } from '../use-phone-button.ts';
import { AnimatedStatusesContainer } from './animated-statuses-container.tsx';
import styles from './classic-hud.module.css';
import { PlayerStatuses } from './player-statuses.tsx';

/** Blocks make room for their neighbours; the rules for absent ones are in the style sheet. */
export function ClassicHud() {
  return (
    <div className={styles.layout}>
      <HudPlace of="playerBlock" className={styles.playerBlock}>
        <PlayerStatuses />
      </HudPlace>
      <HudPlace of="buttons" className={styles.buttons}>
        <HudBlock id="menuButton" />
        <HudQuestsButton />
        <HudPhoneButton />
      </HudPlace>
      <div className={styles.top}>
        <div className={styles.besideButtons}>
          <ChatPlace className={styles.chat} />
        </div>
        <HudPlace of="velnoPass" className={styles.topButton}>
          <HudBlock id="passButton" />
        </HudPlace>
        <HudPlace of="specialOffer" className={styles.topButton}>
          <HudBlock id="specialOffers" />
        </HudPlace>
        <HudPlace of="velnoCoins" className={styles.shop}>
          <HudBlock id="shopButton" />
        </HudPlace>
      </div>
      <EventPanels className={styles.eventPanel} />
      <ActionButtonPlace id="actionButton" className={styles.actionButton} />
      <HudPlace of="speedometer" className={styles.speedometer}>
        <HudBlock id="speedometer" />
      </HudPlace>
      <LabelRoom actionButton={292} speedometer={312} />
      <div className={styles.bottom}>
        <Statuses />
        <HudPlace of="serverInfo">
          <HudServerInfoWidget hasVersions />
        </HudPlace>
      </div>
    </div>
  );
}

function HudQuestsButton() {
  // The command cubit is only needed on a press, so it is read then and not watched.
  const read = useReadBloc();
  // The cubit's state is itself the boolean. The button holds just an icon, so the label gives it
  // a name for assistive tools.
  return (
    <NotificationBadge isVisible={useBlocState(QuestBadgeCubit)}>
      <HudButton aria-label="Quests" onPressed={() => void read(CommandCubit).sendCommand('quest')}>
        <AppIcon src="assets/svg/quests_menu.svg" size={72} />
      </HudButton>
    </NotificationBadge>
  );
}

function HudPhoneButton() {
  // The hook supplies the button's props as well as the unread mark, so nothing about the phone is
  // decided here.
  const { button, hasUnread } = usePhoneButton();
  return (
    <NotificationBadge isVisible={hasUnread}>
      <HudButton {...button}>
        <AppIcon src="assets/svg/phone_menu.svg" size={72} />
      </HudButton>
    </NotificationBadge>
  );
}

function Statuses() {
  // This order counts only for badges that appear together; one that comes later goes below those
  // already there.
  const items = useBlocState(HudCubit, (hud) =>
    (['greenArea', 'gpsActive'] as const).filter((id) => hud[id]),
  );
  // The filter builds a new array each time, but its ids are strings, so the container recognises
  // them as the same items. It needs the whole list to notice an id that goes and to let its badge
  // leave.
  return (
    <AnimatedStatusesContainer items={items} className={styles.statuses}>
      {(id) => <HudBlock id={id} />}
    </AnimatedStatusesContainer>
  );
}
