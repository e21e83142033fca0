/*
 * Shows the stopwatch, checkpoints and place of a race, and a countdown once a finish deadline is
 * set. State comes from HellRaceCubit, whose announcements are handled by the hook called at the
 * top. A running clock is drawn by its own component, which writes to the DOM directly and so
 * needs no React render per tick; an idle or stopped clock is plain text.
 */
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
  // Called before the early return, so announcements are heard even while there is no race data to
  // draw.
  useAnnouncer(HellRaceCubit);
  const { data, clock } = useBlocState(HellRaceCubit);
  if (!data) return null;
  // A stopped clock shows its elapsed milliseconds; an idle one shows raceSeconds turned into
  // milliseconds, so 90 becomes 90000.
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

/**
 * The text is written once a second. The two digits after its point are columns of 0 to 9 that the
 * compositor moves, so the frames between need no layout and no painting.
 */
function RunningRaceTime({ startedAt }: { startedAt: number }) {
  const ref = useRef<HTMLSpanElement>(null);
  // A layout effect runs before the browser paints, so the empty spans are never seen without
  // their text.
  useLayoutEffect(() => {
    const clock = ref.current;
    // The children are taken by position: first the text, then the columns for tenths and
    // hundredths.
    const [seconds, ...columns] = clock?.children ?? [];
    if (!clock || !seconds) return;
    // The first column turns once in 1000 ms and the second once in 100 ms, each in ten steps. At
    // 3250 ms elapsed they are 250 ms and 50 ms into a turn, which gives the digits 2 and 5.
    const rolls = columns.map((column, place) =>
      column.animate(
        { transform: ['translateY(0)', 'translateY(-100%)'] },
        { duration: 1000 / 10 ** place, iterations: Infinity, easing: 'steps(10)' },
      ),
    );
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const elapsed = Date.now() - startedAt;
      clock.ariaLabel = TimeFormatter.formatStopwatch(elapsed);
      // The last two characters are cut off because the columns draw them.
      seconds.textContent = clock.ariaLabel.slice(0, -2);
      // Each time, since the clock of animations stands still while the device sleeps.
      for (const roll of rolls) roll.startTime = performance.now() - elapsed;
      // Waits just until the next full second: at 3250 ms elapsed that is 750 ms. Since elapsed is
      // measured anew each time, a late timer does not add up to drift.
      timer = setTimeout(tick, 1000 - (elapsed % 1000));
    };
    // The first tick runs at once, so the timer is set before the cleanup can read it.
    tick();
    return () => {
      clearTimeout(timer);
      for (const roll of rolls) roll.cancel();
    };
  }, [startedAt]);
  // The first span has no React children, so a later render leaves the text written by the effect
  // alone.
  return (
    <span ref={ref} role="timer" className={styles.clock}>
      <span />
      <span className={styles.digits} />
      <span className={styles.digits} />
    </span>
  );
}

/**
 * The icon changes when the remaining time reaches 0, and the row stays on screen after that.
 */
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
