/*
 * Types, presses Enter and taps the buttons of a quantity input in a browser and reads the field
 * after each move. A small owner component keeps the text in state. One test walks a single field
 * through a list of actions, each starting from the text that the last one left. The other plays
 * one scene for three ways of leaving the second text box, which takes the focus when a keyboard
 * covers the window.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppDialogKeyboardOverlayScope } from '../app-dialog/keyboard-overlay-scope.ts';
import { coverWindow } from '../app-dialog/keyboard-stand-in.tsx';
import { QuantityInput } from './quantity-input.tsx';

function Tens() {
  // Not a multiple of the step: the text is rounded only when the field is left.
  const [value, setValue] = useState('5');
  return <QuantityInput value={value} onChanged={setValue} max={47} step={10} showStepButtons />;
}

test('keeps the text in range, moves by steps and snaps when it is left', async () => {
  await render(<Tens />);
  const field = page.getByRole('textbox');
  const button = (name: string) => page.getByRole('button', { name });
  // `0` is below the minimum and leaves the old text, and `75` is cut to 47. On Enter 23 goes down
  // to 20, but 7 goes up to 10, the lowest multiple in range.
  const steps: [act: () => Promise<void>, text: string][] = [
    [() => field.fill('0'), '5'],
    [() => field.fill('75'), '47'],
    [() => field.fill('2x3'), '23'],
    [() => userEvent.keyboard('{Enter}'), '20'],
    [() => button('+').click({ force: true }), '30'],
    [() => button('−').click({ force: true }), '20'],
    [() => button('MAX').click({ force: true }), '40'],
    [() => field.fill(''), ''],
    [() => field.fill('7'), '7'],
    [() => userEvent.keyboard('{Enter}'), '10'],
  ];
  for (const [act, text] of steps) {
    await act();
    await expect.element(field).toHaveValue(text);
  }
  await expect.element(button('−')).toBeDisabled();
});

test.each([
  ['Done', () => userEvent.keyboard('{Enter}')],
  ['a touch beside it', () => userEvent.click(document.body, { position: { x: 5, y: 5 } })],
  ['the closing keyboard', async () => coverWindow(0)],
])('snaps when the bar above the keyboard is left by %s', async (_, leave) => {
  await render(
    <AppDialogKeyboardOverlayScope value={true}>
      <Tens />
    </AppDialogKeyboardOverlayScope>,
  );
  const fields = page.getByRole('textbox');
  await fields.click();
  coverWindow(100);
  // Typing has to wait for the focus, or the keys would go to the first text box.
  await expect.poll(() => document.activeElement === fields.elements()[1]).toBe(true);
  await userEvent.keyboard('{Backspace}17');
  expect(fields.elements()[1]).toHaveProperty('value', '17');
  await leave();
  // The locator has to match a single text box, so the second one must be gone by now.
  await expect.element(fields).toHaveValue('10');
  coverWindow(0);
});
