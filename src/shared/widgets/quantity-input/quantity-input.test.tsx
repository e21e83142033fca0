import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { QuantityInput } from './quantity-input.tsx';

function Tens() {
  const [value, setValue] = useState('5');
  return <QuantityInput value={value} onChanged={setValue} max={47} step={10} showStepButtons />;
}

test('keeps the text in range, moves by steps and snaps when it is left', async () => {
  await render(<Tens />);
  const field = page.getByRole('textbox');
  const button = (name: string) => page.getByRole('button', { name });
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
