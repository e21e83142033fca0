/*
 * Checks in a browser that a new badge joins the column at its end, and that a removed one goes
 * away after its leaving animation.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AnimatedStatusesContainer } from './animated-statuses-container.tsx';

let show = (_items: string[]) => {};
function Column() {
  const [items, setItems] = useState(['b']);
  // Hands the state's setter to the test, which changes the list from outside.
  show = setItems;
  return (
    <div title="column">
      <AnimatedStatusesContainer items={items}>{(item) => item}</AnimatedStatusesContainer>
    </div>
  );
}

test('a badge enters at the bottom, and is gone once it has left', async () => {
  await render(<Column />);
  const shown = () => page.getByTitle('column').query()?.textContent;
  await expect.poll(shown).toBe('b');
  show(['a', 'b']);
  await expect.poll(shown).toBe('ba');
  show(['a']);
  await expect.poll(shown).toBe('a');
});
