/*
 * Checks when a banner falls back to its placeholder and which handler a tap reaches. Pictures are
 * answered by the test itself, and `setTimeout` is faked before the render so that the wait begun
 * on mount runs on the test's clock.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { servePictures } from '#test/pictures.ts';
import { AppBannerPopup } from './app-banner-popup.tsx';

const placeholder = 'assets/images/spawn_background.webp';

// The first answer is a promise that never settles, the second arrives at once but is no picture.
test.each([
  ['late', () => new Promise<Response>(() => {})],
  ['broken', () => new Response('<html>')],
])('a background that is %s gives way to the placeholder', async (fault, answer) => {
  servePictures({ '/banner': answer });
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await render(
    <AppBannerPopup background="https://cdn.example/banner" placeholder={placeholder}>
      offer
    </AppBannerPopup>,
  );
  // Only the late picture needs the clock: until 3000 ms, the popup's longest wait, the content is
  // held back. A broken one fails by itself, with no time passing.
  if (fault === 'late') {
    await expect.element(page.getByText('offer')).not.toBeInTheDocument();
    vi.advanceTimersByTime(3000);
  }
  await expect.element(page.getByText('offer')).toBeVisible();
  expect(document.querySelector('img')?.dataset.src).toBe(placeholder);
});

test('a tap on the picture is not one beside it', async () => {
  const onTap = vi.fn();
  const onDismiss = vi.fn();
  await render(
    <AppBannerPopup placeholder={placeholder} onTap={onTap} onDismiss={onDismiss}>
      <button type="button" style={{ position: 'absolute', left: 1280, top: 592 }}>
        offer
      </button>
    </AppBannerPopup>,
  );
  // The button lies over the tap area as its sibling, not inside it, so its click must reach
  // neither handler.
  await page.getByText('offer').click();
  expect([onTap.mock.calls.length, onDismiss.mock.calls.length]).toEqual([0, 0]);
  const { innerWidth, innerHeight } = window;
  // Takes a share of the window's width at half its height: 0.3 falls on the picture but left of
  // the button, 0.05 falls beside the picture.
  const tapAt = (x: number) =>
    userEvent.click(document.body, { position: { x: innerWidth * x, y: innerHeight / 2 } });
  await tapAt(0.3);
  expect([onTap.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 0]);
  await tapAt(0.05);
  expect([onTap.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 1]);
});
