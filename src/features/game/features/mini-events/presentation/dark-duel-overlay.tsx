/*
 * Draws the running duel from the cubit's state: a panel with the stats and a feed of recent
 * kills. The two parts select their own slice of the state and vanish by themselves when it is
 * missing or empty, so a reset clears both without further steps.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { PlaceholderSentence } from '#core/text/placeholder-sentence.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { DarkDuelKill } from '../domain/dark-duel-interactor.ts';
import styles from './dark-duel-overlay.module.css';
import { EventHudPanel, EventHudStatRow, EventHudValue } from './event-hud-panel.tsx';
import { DarkDuelCubit } from './match-cubits.ts';
import { useAnnouncer } from './use-announcer.ts';

export function DarkDuelOverlay() {
  // Called in the parent, which stays mounted while the panel and the feed come and go.
  useAnnouncer(DarkDuelCubit);
  return (
    <>
      <DarkDuelHud />
      <DarkDuelKillFeed />
    </>
  );
}

function DarkDuelHud() {
  const stats = useBlocState(DarkDuelCubit, (state) => state.stats);
  if (!stats) return null;
  // The state counts in seconds and the formatter is given milliseconds: 90 becomes 90,000.
  return (
    <EventHudPanel spacing={16}>
      <div className={styles.pair}>
        <EventHudStatRow icon="assets/svg/event_hud/event_hud_deaths.svg">
          <EventHudValue value={stats.deaths} />
        </EventHudStatRow>
        <EventHudStatRow icon="assets/svg/event_hud/event_hud_kills.svg">
          <EventHudValue value={stats.kills} />
        </EventHudStatRow>
      </div>
      <EventHudStatRow icon="assets/svg/event_hud/event_hud_players.svg">
        <EventHudValue value={stats.currentPlayers} total={stats.initialPlayers} />
      </EventHudStatRow>
      <EventHudStatRow icon="assets/svg/event_hud/event_hud_match_time.svg">
        <EventHudValue value={TimeFormatter.formatQuestCountdown(stats.remainingSeconds * 1000)} />
      </EventHudStatRow>
    </EventHudPanel>
  );
}

function DarkDuelKillFeed() {
  const kills = useBlocState(DarkDuelCubit, (state) => state.killFeed);
  if (kills.length === 0) return null;
  // The kill's number is the key, so a row keeps its identity when a newer one pushes it down, and
  // like kills do not collide.
  return (
    <AppResponsiveWrapper>
      <div className={styles.feed}>
        {kills.map((kill) => (
          <DarkDuelKillRow key={kill.number} kill={kill} />
        ))}
      </div>
    </AppResponsiveWrapper>
  );
}

function DarkDuelKillRow({ kill }: { kill: DarkDuelKill }) {
  const texts = useLocalizations();
  // Indexed by placeholder: 0 is the killer, styled apart when that is the local player, and 1 the
  // victim. Plain text around the names has -1, which finds no style.
  const nameStyles = [kill.isLocalKiller ? styles.own : styles.name, styles.name];
  // The translation decides where the names stand, so styles go by index and not by position in
  // the sentence.
  const runs = PlaceholderSentence.split(
    ([killer = '', victim = '']) => texts.darkDuelKillFeedEntry(killer, victim),
    [kill.killerName, kill.victimName],
  ).map(({ text, placeholderIndex = -1 }) => ({ text, className: nameStyles[placeholderIndex] }));
  return (
    <div className={styles.kill}>
      <AppImage src="assets/svg/dark_duel/dark_duel_kill_feed_skull.svg" width={38} height={40} />
      <AppTextWithBorder
        className={styles.sentence}
        borderWidth={3}
        borderColor="var(--color-event-purple-outline)"
      >
        {runs}
      </AppTextWithBorder>
    </div>
  );
}
