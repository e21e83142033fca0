/*
 * Measures auto-sized texts in a real browser while their width, words, line height or the page's
 * language change. Most expectations poll, because a change is answered later, by an observer, an
 * animation frame or the arrival of a font.
 */
import { useState } from 'react';
import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { canvasRect } from '../canvas-rect.ts';
import { AutoSizeGroup, AutoSizeText } from './auto-size-text.tsx';

/**
 * Only the first label is held to a narrow place. The second is short, so its size shows the scale
 * that the group shares.
 */
function Labels() {
  const [width, setWidth] = useState(300);
  return (
    <AutoSizeGroup>
      <button type="button" onClick={() => setWidth(2000)}>
        widen
      </button>
      <div style={{ width }}>
        <AutoSizeText>
          <span>A label too long for its place</span>
        </AutoSizeText>
      </div>
      <AutoSizeText>
        <span>short</span>
      </AutoSizeText>
    </AutoSizeGroup>
  );
}

test('texts of a group shrink and grow together, with their places and their words', async () => {
  await render(<Labels />);
  const sizeOf = (text: string) => canvasRect(page.getByText(text).element());
  const narrow = sizeOf('short').height;
  expect(sizeOf('too long').width).toBeLessThanOrEqual(300);
  await page.getByRole('button').click();
  await expect.poll(() => sizeOf('short').height).toBeGreaterThan(narrow * 1.2);
  // Written past React, so only the observer of the text's nodes can notice it. 400 characters now
  // need the smaller scale, and the other label must follow.
  page.getByText('short').element().textContent = 'no longer '.repeat(40);
  await expect.poll(() => sizeOf('too long').height).toBeLessThan(narrow * 1.2);
});

test('lines that lie close together are counted', async () => {
  await render(
    <div style={{ width: 300, lineHeight: 0.5 }}>
      <AutoSizeText>
        <span>A label too long for its place</span>
      </AutoSizeText>
    </div>,
  );
  await expect.poll(() => page.getByText('too long').element().getClientRects().length).toBe(1);
});

test("a text that stays as it is fits its place in another language's font too", async () => {
  const label = 'A label too long for its place';
  const root = document.documentElement;
  await render(
    <div style={{ width: 300 }}>
      <AutoSizeText>
        <span style={{ whiteSpace: 'nowrap' }}>{label}</span>
      </AutoSizeText>
    </div>,
  );
  const text = page.getByText(label).element();
  const { lang } = root;
  onTestFinished(() => root.setAttribute('lang', lang));
  // By the last change both fonts are there, and no arrival makes it measure again.
  for (const language of ['ar', 'en', 'ar']) {
    root.lang = language;
    // Forces a layout in the new language, so that its font is already requested when
    // `fonts.ready` is read.
    text.getBoundingClientRect();
    await document.fonts.ready;
    // Allows 289 to 301 pixels: the text must fit the 300, yet be no smaller than the search's
    // steps of scale explain.
    await expect.poll(() => Math.abs(canvasRect(text).width - 295)).toBeLessThanOrEqual(6);
  }
});
