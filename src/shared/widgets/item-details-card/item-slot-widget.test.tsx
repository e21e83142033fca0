/*
 * Checks which text a tile shows: a label goes before the duration, and the duration before the
 * quantity.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { ItemSlotWidget } from './item-slot-widget.tsx';

// A single thing has no text, and 47 hours count as one whole day.
test.each([
  [{ quantity: 1 }, ''],
  [{ quantity: 2 }, 'x2'],
  [{ quantity: 2, duration: 23 }, '23h'],
  [{ duration: 47 }, '1d'],
  [{ quantity: 2, duration: 23, label: '1,500' }, '1,500'],
])('a tile of %o says "%s"', async (props, text) => {
  await render(<ItemSlotWidget src="" onPressed={() => {}} {...props} />);
  await expect.element(page.getByRole('button')).toHaveTextContent(new RegExp(`^${text}$`));
});
