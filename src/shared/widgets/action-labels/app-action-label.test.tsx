/*
 * Runs `AppActionLabel` in a browser to pin down its timer and its taps. `Host` changes the text
 * and the lifetime in one go, so a timer that started again would be noticed. The second test
 * counts which handler each tap reaches.
 */
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppActionLabel } from './app-action-label.tsx';

// Just these two are faked; `Date` and animation frames go on in real time.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
function Host() {
  const [text, setText] = useState('one');
  return (
    <AppActionLabel
      tone="info"
      lifetime={text === 'one' ? 4000 : 9000}
      onExpired={() => setText('over')}
      actions={
        <button type="button" onClick={() => setText('two')}>
          change
        </button>
      }
    >
      {text}
    </AppActionLabel>
  );
}

test('the lifetime runs from the first appearance, whatever changes in between', async () => {
  await render(<Host />);
  // The timer was set to 4000 at the start: 3000 here and 1000 after the change end it. Counting
  // anew with 9000 would leave `two` standing.
  vi.advanceTimersByTime(3000);
  await page.getByRole('button').click();
  await expect.element(page.getByText('two')).toBeVisible();
  vi.advanceTimersByTime(1000);
  await expect.element(page.getByText('over')).toBeVisible();
});

test('a tap anywhere but on its buttons is one on the label', async () => {
  const onTap = vi.fn();
  const retry = vi.fn();
  const actions = (
    <button type="button" onClick={retry}>
      retry
    </button>
  );
  await render(
    <AppActionLabel tone="info" onTap={onTap} actions={actions}>
      text
    </AppActionLabel>,
  );
  const label = page.getByRole('status');
  const { height } = label.element().getBoundingClientRect();
  await label.click({ position: { x: height * 0.65, y: height / 2 } });
  // The tap area covers the text, so without `force` the click would wait for the text to be
  // reachable.
  await page.getByText('text').click({ force: true });
  await page.getByText('retry').click();
  expect([onTap.mock.calls.length, retry.mock.calls.length]).toEqual([2, 1]);
});
