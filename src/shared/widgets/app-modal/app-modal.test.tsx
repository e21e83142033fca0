import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppModalDismissArea } from './app-modal-dismiss-area.tsx';
import { AppModalHost } from './app-modal-host.tsx';

const pressed: string[] = [];
const Key = ({ name }: { name: string }) => (
  <button type="button" onClick={() => pressed.push(name)}>
    {name}
  </button>
);

function Screen() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setOpen(true)}>
        open
      </button>
      {isOpen && (
        <AppModalHost dim="none" onDismiss={() => setOpen(false)}>
          <AppModalDismissArea>
            <Key name="take" />
          </AppModalDismissArea>
        </AppModalHost>
      )}
    </>
  );
}

test('a modal keeps the focus, then gives it back', async () => {
  await render(<Screen />);
  const opener = page.getByRole('button', { name: 'open' });
  await opener.click();
  await expect.element(page.getByRole('dialog')).toHaveFocus();
  for (let i = 0; i < 5; i++) {
    await userEvent.tab();
    await expect.element(opener).not.toHaveFocus();
  }
  page.getByRole('button', { name: 'Close' }).element().focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(opener).toHaveFocus();
});

test('a tap on a control is not one on the area that dismisses', async () => {
  await render(<Screen />);
  await page.getByRole('button', { name: 'open' }).click();
  await page.getByRole('button', { name: 'take' }).click();
  expect(pressed).toEqual(['take']);
  await page.getByRole('dialog').click({ position: { x: 5, y: 5 } });
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
});
