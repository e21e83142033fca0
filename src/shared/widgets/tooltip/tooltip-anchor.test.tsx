/*
 * Opens one tooltip three times and closes it by a tap elsewhere, on the tooltip itself and on its
 * target. Its place is measured at the first opening, and two mocks record which taps reach the
 * neighbouring button and the card around.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { TooltipAnchor } from './tooltip-anchor.tsx';

const outside = vi.fn();
const around = vi.fn();

function Hint() {
  const [isVisible, setVisible] = useState(false);
  return (
    // biome-ignore lint/a11y: stands for a card that can be tapped
    <div style={{ padding: 600 }} onClick={around}>
      <TooltipAnchor
        side="top"
        gap={100}
        isVisible={isVisible}
        onDismiss={() => setVisible(false)}
        tooltip="the hint"
      >
        <button type="button" onClick={() => setVisible(true)}>
          info
        </button>
      </TooltipAnchor>
      <button type="button" onClick={outside}>
        other
      </button>
    </div>
  );
}

test('any tap closes a tooltip; one beside it still does its work', async () => {
  await render(<Hint />);
  const hint = page.getByText('the hint');
  const info = page.getByText('info');

  await info.click();
  await expect.element(hint).toBeVisible();
  const target = info.element().getBoundingClientRect();
  const { bottom, left, width } = hint.element().getBoundingClientRect();
  // The gap is expected to scale with the window: 100 at a width of 2560, 50 at 1280.
  expect(target.top - bottom).toBeCloseTo((100 * window.innerWidth) / 2560, 0);
  expect(left + width / 2).toBeCloseTo(target.left + target.width / 2, 0);

  await page.getByText('other').click();
  await expect.element(hint).not.toBeVisible();
  expect(outside).toHaveBeenCalledOnce();

  await info.click();
  await expect.element(hint).toBeVisible();
  // The taps on the buttons have bubbled up to the card, so its count starts anew here.
  around.mockClear();
  await hint.click();
  await expect.element(hint).not.toBeVisible();
  // The tooltip lies inside the card in the DOM, so its tap would arrive there if it were not
  // stopped.
  expect(around).not.toHaveBeenCalled();

  await info.click();
  await expect.element(hint).toBeVisible();
  // This tap asks to show the tooltip again, but the dismissal runs after it and wins.
  await info.click();
  await expect.element(hint).not.toBeVisible();
});
