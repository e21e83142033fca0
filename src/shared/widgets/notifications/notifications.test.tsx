/*
 * Checks how messages give way to one another, in the strip through React state and in the snack
 * bar through direct calls. `Messages` steps through its texts by a button, so a test can change
 * the message while the last fade is still running.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { StyledPattern } from '../text/styled-pattern.ts';
import { AppSnackBar } from './app-snack-bar.ts';
import { NotificationStrip } from './notification-strip.tsx';

/**
 * One array for all renders: the strip builds its message anew when the patterns change, which
 * would start another fade.
 */
const patterns = [StyledPattern.stars('')];

/**
 * The index may run past the last text; text and patterns then both become undefined and the strip
 * fades away.
 */
function Messages({ texts }: { texts: string[] }) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <button type="button" onClick={() => setIndex(index + 1)}>
        next
      </button>
      <NotificationStrip patterns={texts[index] ? patterns : undefined}>
        {texts[index]}
      </NotificationStrip>
    </>
  );
}

test('of messages in quick succession only the last one stays', async () => {
  await render(<Messages texts={['*wait*', 'error', '*wait*']} />);
  const next = page.getByRole('button');
  // Two clicks with no wait between them, so the third text comes while the second may still be
  // fading in. The first and third texts are equal on purpose: they must still count as different
  // messages.
  await next.click();
  await next.click();
  await expect.element(page.getByText('error')).not.toBeInTheDocument();
  await expect.element(page.getByText('wait')).toBeVisible();
  await next.click();
  // Looked at right after the click, while the message fades: it must keep the patterns it came
  // with, or its asterisks would appear.
  expect(document.body.textContent).not.toContain('*');
  await expect.element(page.getByText('wait')).not.toBeInTheDocument();
});

test('a new error takes the place of the last one, then goes by itself', async () => {
  AppSnackBar.show('first');
  AppSnackBar.show('second');
  await expect.element(page.getByRole('alert')).toHaveTextContent('second');
  // Finishing the animation fires `animationend`, on which the bar removes itself, so the test
  // need not wait out the three seconds.
  for (const animation of document.getAnimations()) animation.finish();
  await expect.element(page.getByRole('alert')).not.toBeInTheDocument();
});
