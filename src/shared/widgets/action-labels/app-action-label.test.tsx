import { useState } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '../../../kit/render.tsx';
import { AppActionLabel } from './app-action-label.tsx';

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => {
  vi.useRealTimers();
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
  vi.advanceTimersByTime(3000);
  await page.getByRole('button').click();
  await expect.element(page.getByText('two')).toBeVisible();
  vi.advanceTimersByTime(1000);
  await expect.element(page.getByText('over')).toBeVisible();
});
