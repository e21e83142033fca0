/*
 * Shows the event queues on the HUD, one row per queue with icon, title and counts, in the order
 * the interactor keeps. It takes its entries from EventQueueCubit and highlights the queue the
 * player has joined.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { EventQueueCubit } from './event-queue-cubit.ts';
import styles from './event-queue-hud.module.css';

/**
 * The keys must match the game names of the entries, as rows look themselves up here. The titles
 * are keys into the localized texts, not texts to show.
 */
const looks = {
  darkDuel: {
    icon: 'assets/svg/event_queue/event_queue_duel.svg',
    title: 'halloweenDarkDuelTitle',
  },
  hellRace: {
    icon: 'assets/svg/event_queue/event_queue_hell_race.svg',
    title: 'halloweenHellRaceTitle',
  },
} as const;

const outline = {
  borderWidth: 2,
  position: 'outside',
  borderColor: 'var(--color-event-purple-outline)',
} as const;

export function EventQueueHud() {
  const texts = useLocalizations();
  const entries = useBlocState(EventQueueCubit);
  // Without queues the whole block goes, its heading included.
  if (entries.length === 0) return null;
  return (
    <div className={styles.block}>
      <AppTextWithBorder {...outline} className={styles.title}>
        {texts.eventQueueTitle}
      </AppTextWithBorder>
      {entries.map(({ game, joined, capacity, isJoined }) => (
        <div key={game} className={classNames(styles.row, isJoined && styles.joined)}>
          <AppIcon src={looks[game].icon} size={56} />
          <AppTextWithBorder {...outline}>
            {texts.eventQueueEntry(texts[looks[game].title], joined, capacity)}
          </AppTextWithBorder>
        </div>
      ))}
    </div>
  );
}
