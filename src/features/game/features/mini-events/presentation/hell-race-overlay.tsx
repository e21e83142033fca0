import { useLayoutEffect, useRef } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { DurationExtension } from '#core/time/duration-extension.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { EventHudPanel, EventHudStatRow, EventHudValue } from './event-hud-panel.tsx';
import styles from './hell-race-overlay.module.css';
import { HellRaceCubit } from './match-cubits.ts';
import { useAnnouncer } from './use-announcer.ts';

export function HellRaceOverlay() {
  useAnnouncer(HellRaceCubit);
  const { data, clock } = useBlocState(HellRaceCubit);
  if (!data) return null;
  return (
    <EventHudPanel spacing={8}>
      <EventHudStatRow icon="assets/svg/event_hud/event_hud_stopwatch.svg">
        {clock.kind === 'running' ? (
          <RunningRaceTime startedAt={clock.startedAt} />
        ) : (
          <EventHudValue
            value={TimeFormatter.formatStopwatch(
              clock.kind === 'stopped' ? clock.elapsed : data.raceSeconds * 1000,
            )}
          />
        )}
      </EventHudStatRow>
      <EventHudStatRow icon="assets/svg/event_hud/event_hud_checkpoints.svg">
        <EventHudValue value={data.checkpointCount} total={data.totalCheckpoints} />
      </EventHudStatRow>
      <EventHudStatRow icon="assets/svg/event_hud/event_hud_players.svg">
        <EventHudValue value={data.place} total={data.totalPlaces} />
      </EventHudStatRow>
      {data.finishDeadline && <FinishDeadline endsAt={data.finishDeadline} />}
    </EventHudPanel>
  );
}

/** Changes its one text node in every frame, on a layer of its own. */
function RunningRaceTime({ startedAt }: { startedAt: number }) {
  const ref = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const text = new Text();
    ref.current?.replaceChildren(text);
    let frame: number;
    const tick = () => {
      text.data = TimeFormatter.formatStopwatch(Date.now() - startedAt);
      frame = requestAnimationFrame(tick);
    };
    tick();
    return () => cancelAnimationFrame(frame);
  }, [startedAt]);
  return <span ref={ref} role="timer" className={styles.clock} />;
}

function FinishDeadline({ endsAt }: { endsAt: Date }) {
  return (
    <>
      <hr className={styles.divider} />
      <CountdownBuilder endsAt={endsAt}>
        {(remaining) => (
          <EventHudStatRow
            isAlert
            icon={
              remaining > 0
                ? 'assets/svg/event_hud/event_hud_leave.svg'
                : 'assets/svg/event_hud/event_hud_match_time.svg'
            }
          >
            <EventHudValue
              value={TimeFormatter.formatQuestCountdown(DurationExtension.ceilToSecond(remaining))}
            />
          </EventHudStatRow>
        )}
      </CountdownBuilder>
    </>
  );
}
