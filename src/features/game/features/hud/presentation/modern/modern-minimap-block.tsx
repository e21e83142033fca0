/*
 * Surrounds the radar area with a ring, buttons and small status signs. The radar, the ring and
 * the quest button are drawn whenever the block is; the rest depends on element flags, the game
 * status or the wanted level. Presses open a screen, send a command or go to the tutorial's cubit.
 * The spot under the minimap has several candidates, and a separate component picks at most one,
 * so that its changes don't render the whole block.
 */
import { useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { CommandCubit } from '#game/core/command/command-cubit.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { FtueCubit } from '#game/features/ftue/presentation/ftue-cubit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';
import { eventPanels, HudCubit } from '../hud-cubit.ts';
import { HudMenuIconButton } from '../hud-menu-icon-button.tsx';
import { HudPlace } from '../hud-place.tsx';
import { PlayerStatusesCubit } from '../player-statuses-cubit.ts';
import { QuestBadgeCubit } from '../quest-badge-cubit.ts';
import { RadarArea } from '../radar-area.tsx';
import styles from './modern-minimap-block.module.css';

/** The frame of the client's radar, and the small controls around it. */
export function ModernMinimapBlock() {
  const read = useReadBloc();
  const texts = useLocalizations();
  // The same flag highlights the ring here and shows the green zone badge further down.
  const isGreenArea = useBlocState(HudCubit, (hud) => hud.greenArea);
  // This cubit's state is itself the flag for the badge, so no selector is needed.
  const hasUnreadQuests = useBlocState(QuestBadgeCubit);
  return (
    <div className={styles.block}>
      <RadarArea className={styles.radar} />
      <div className={styles.ring} data-highlighted={isGreenArea} />
      <HudPlace of="eventButton" className={styles.event}>
        <HudMenuIconButton
          src="assets/images/hud/ic_hud_event_halloween.webp"
          image={[-16, -8, 107, 120]}
          aria-label={texts.halloweenHubTitle}
          onPressed={() => read(GameNavigationCubit).openScreen('halloweenHub')}
        >
          <span className={styles.eventBadge}>
            <HudBlock id="eventBadge" />
          </span>
        </HudMenuIconButton>
      </HudPlace>
      <BaseButton
        className={styles.quests}
        aria-label="Quests"
        onPressed={() => void read(CommandCubit).sendCommand('quest')}
      >
        <NotificationBadge isVisible={hasUnreadQuests} top={2} right={14}>
          <AppImage src="assets/images/hud/ic_hud_task.webp" width={96} height={96} />
        </NotificationBadge>
      </BaseButton>
      <UnderMinimap />
      <WantedStar />
      <HudPlace of="greenArea" className={styles.greenZone}>
        <TutorialAnchorTarget anchor="greenZoneBadge">
          <BaseButton
            aria-label="Green zone"
            onPressed={() => read(FtueCubit).onGreenZoneBadgeTap()}
          >
            <AppImage src="assets/images/hud/ic_hud_safe_zone.webp" width={85} height={92} />
          </BaseButton>
        </TutorialAnchorTarget>
      </HudPlace>
    </div>
  );
}

/** A race, a duel or an event has its own panel there; else the queue goes before the quest. */
function UnderMinimap() {
  // Reduced to one boolean: when one event panel gives way to another, the value stays true and
  // nothing here renders again.
  const hasEventPanel = useBlocState(HudCubit, (hud) => eventPanels.some((id) => hud[id]));
  // The order sets the priority: a race or duel hides the queue, and the queue hides the quest.
  const item = useBlocState(GameStatusCubit, (status) => {
    if (status.isRaceShown || status.isDuelShown) return 'matchHud';
    return status.hasEventQueue ? 'eventQueue' : 'quest';
  });
  // Comes after both hooks, because React needs them to run in the same order on each render.
  if (hasEventPanel || item === 'matchHud') return null;
  // Each choice still has its own flag. With a queue waiting and playerBlock off, the spot stays
  // empty; the quest doesn't step in.
  return item === 'eventQueue' ? (
    <HudPlace of="playerBlock" className={styles.queue}>
      <HudBlock id="eventQueue" />
    </HudPlace>
  ) : (
    <HudPlace of="questWidget" className={styles.quest}>
      <HudBlock id="quest" />
    </HudPlace>
  );
}

/**
 * Shows the wanted level as a number on a star whose picture depends on the level.
 */
function WantedStar() {
  // A level that isn't known yet counts as 0 and draws no star.
  const level = useBlocState(PlayerStatusesCubit, (player) => player.wantedLevel ?? 0);
  if (level <= 0) return null;
  // Levels 1 and 2 give low, 3 and 4 medium, and 5 or more high; the number itself isn't capped.
  const tier = level <= 2 ? 'low' : level <= 4 ? 'medium' : 'high';
  return (
    <div className={styles.wanted} role="img" aria-label={`Wanted ${level}`}>
      <AppImage src={`assets/images/hud/ic_hud_wanted_star_${tier}.webp`} width={98} height={100} />
      <span>{level}</span>
    </div>
  );
}
