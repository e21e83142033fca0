/*
 * Checks CountdownBuilder against a clock that moves only when the test advances it. Offer plays
 * the owner that answers an expiry with an end of now, so the second telling has to survive a
 * changed end; its button starts a new round.
 */
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { CountdownBuilder } from './countdown-builder.tsx';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] });
});
const inMs = (duration: number) => new Date(Date.now() + duration);

function Offer({ duration }: { duration: number }) {
  const [endsAt, setEnd] = useState(() => inMs(duration));
  const [expiries, setExpiries] = useState(0);
  function ask() {
    setExpiries((count) => count + 1);
    // The answer: 0 seconds are left.
    setEnd(inMs(0));
  }
  return (
    <>
      <button type="button" onClick={() => setEnd(inMs(duration))}>
        again
      </button>
      <CountdownBuilder endsAt={endsAt} onExpired={ask}>
        {(remaining) => `${Math.floor(remaining / 1000)} s left, ended ${expiries} times`}
      </CountdownBuilder>
    </>
  );
}

test('shows every second once, tells its end twice, and counts again to a new end', async () => {
  await render(<Offer duration={2500} />);
  const shows = (text: string) => expect.element(page.getByText(text)).toBeVisible();
  for (const ended of [0, 2]) {
    await shows(`2 s left, ended ${ended}`);
    // 2500 % 1000 + 1 = 501, which leaves 1999 ms.
    vi.advanceTimersByTime(501);
    await shows(`1 s left, ended ${ended}`);
    vi.advanceTimersByTime(1000);
    await shows(`0 s left, ended ${ended}`);
    // The 999 ms left make a timer of 1000 ms; the extra one lets the zero-delay call that follows
    // run as well.
    vi.advanceTimersByTime(1001);
    await shows(`0 s left, ended ${ended + 1}`);
    vi.advanceTimersByTime(1000);
    await shows(`0 s left, ended ${ended + 2}`);
    // In the first round a third telling would fall into this time, and the next round would begin
    // with 3 instead of 2.
    vi.advanceTimersByTime(5000);
    await page.getByRole('button').click();
  }
});
