/*
 * Checks which rarities get a plate and that its picture takes on their colour.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { RarityLabel } from './rarity-label.tsx';

test('only rarities with a name have a plate, each in its colour', async () => {
  await render(
    <div data-testid="labels">
      <RarityLabel rarity="unknown" />
      <RarityLabel rarity="epic" />
      <RarityLabel rarity="event" />
    </div>,
  );
  // The anchors rule out any text from the other two labels.
  await expect.element(page.getByTestId('labels')).toHaveTextContent(/^epic$/);
  const { backgroundImage } = getComputedStyle(page.getByText('epic').element());
  // The picture is a percent-encoded data URL, so its fill can be found only after decoding.
  expect(decodeURIComponent(backgroundImage)).toContain('fill="#c16bffff"');
});
