/*
 * Draws the quest tracker from the state of a QuestWidgetCubit that its own provider supplies. The
 * whole panel is one button, whose tap goes through the cubit to the client. Progress, distance
 * and timer are each drawn only when set. The timer is drawn inside a CountdownBuilder, which
 * hands over the milliseconds left, and timerPhaseAt decides whether and how it shows.
 */
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { DistanceFormatter } from '#core/number/distance-formatter.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import {
  type QuestTimer,
  type QuestWidgetProgress,
  timerPhaseAt,
} from '../domain/quest-widget-data.ts';
import styles from './quest-hud-widget.module.css';
import { QuestWidgetCubit } from './quest-widget-cubit.ts';

/** The tracker under the minimap. */
export const QuestHudWidget = () => (
  <BlocProvider blocs={[QuestWidgetCubit]}>
    <QuestWidgetBody />
  </BlocProvider>
);

function QuestWidgetBody() {
  const quest = useBloc(QuestWidgetCubit);
  const { content, progress, distanceMeters, timer } = useBlocState(QuestWidgetCubit);
  // Distance, progress or a timer may be set before the quest itself; they wait in the state until
  // there is content.
  if (!content) return null;
  return (
    <BaseButton
      className={styles.quest}
      data-kind={content.kind}
      onPressed={() => quest.onQuestTapped()}
    >
      <Outlined className={styles.title}>{content.title}</Outlined>
      <Outlined>{content.text}</Outlined>
      {progress && <QuestProgressBar progress={progress} />}
      <div className={styles.meta}>
        {distanceMeters !== undefined && (
          <div className={styles.distance}>
            <AppIcon src="assets/svg/quests/ic_quest_distance.svg" size={40} />
            <Outlined>{DistanceFormatter.formatMeters(distanceMeters)}</Outlined>
          </div>
        )}
        {timer && <TimerGroup timer={timer} />}
      </div>
    </BaseButton>
  );
}

function QuestProgressBar({ progress }: { progress: QuestWidgetProgress }) {
  const { questWidgetCompleted } = useLocalizations();
  // The string is dealt with first, which leaves only the object with its two numbers for the code
  // below.
  if (progress === 'completed') {
    return (
      <div className={styles.bar}>
        <Outlined>{questWidgetCompleted}</Outlined>
        <AppIcon src="assets/svg/quests/ic_quest_completed.svg" size={32} />
      </div>
    );
  }
  const { current, target } = progress;
  // Current may exceed the target: 12 of 10 gives 1.2, which is held at 1 for the bar, while the
  // text still shows both numbers as they came.
  return (
    <div className={styles.bar} style={{ '--fraction': Math.min(current / target, 1) }}>
      <Outlined>{[current, target].map(IntExtension.separated).join('/')}</Outlined>
    </div>
  );
}

function TimerGroup({ timer }: { timer: QuestTimer }) {
  return (
    <CountdownBuilder endsAt={timer.endsAt}>
      {(remaining) => {
        // With a window of 120 s and a highlight of 30 s, 121,000 ms left is hidden, 120,999 ms is
        // cut to 120 s and is normal, and 30,999 ms is cut to 30 s and is highlighted.
        const phase = timerPhaseAt(timer, remaining);
        // Decided inside the countdown, so that it goes on unseen and the timer can appear once
        // its window opens.
        if (phase === 'hidden') return null;
        return (
          <div className={styles.timer} data-phase={phase}>
            <AppIcon src="assets/svg/quests/ic_quest_timer.svg" size={32} />
            <Outlined>{TimeFormatter.formatQuestCountdown(remaining)}</Outlined>
          </div>
        );
      }}
    </CountdownBuilder>
  );
}

/**
 * The text must be a plain string, so numbers are formatted before they come here.
 */
const Outlined = (props: { className?: string; children: string }) => (
  <AppTextWithBorder
    {...props}
    borderWidth={2}
    position="outside"
    borderColor="var(--color-plate-background)"
  />
);
