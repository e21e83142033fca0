/*
 * Counts down ten seconds over and over: the first call of onExpired sets a new end, which cancels
 * the second.
 */
import { useState } from 'react';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { CountdownBuilder } from './countdown-builder.tsx';

export function Countdown() {
  const [endsAt, setEnd] = useState(() => new Date(Date.now() + 10_000));
  return (
    <CountdownBuilder endsAt={endsAt} onExpired={() => setEnd(new Date(Date.now() + 10_000))}>
      {TimeFormatter.formatCountdown}
    </CountdownBuilder>
  );
}
