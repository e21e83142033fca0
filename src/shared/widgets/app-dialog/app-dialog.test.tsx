/*
 * Checks in a browser how dialogs close, where their buttons stand and when these are blocked, and
 * how the size follows from the text. The handlers are mocks, so a dialog stays on the screen
 * after it has asked to close and can be tapped again.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { render } from '#kit/render.tsx';
import { AppDialogMessage } from './app-dialog-message.tsx';
import { AppDialogScaffold } from './app-dialog-scaffold.tsx';
import { AppDialogSizeX } from './app-dialog-size.ts';

/**
 * The tag is there to be removed: the dialog is later found by the plain name `News`.
 */
const texts = { title: '{FF0000}News', primaryText: 'Yes', secondaryText: 'No' };
const button = (name: string) => page.getByRole('button', { name });

test('the close button and a tap on the dim close a dialog, a tap on its card does not', async () => {
  const onClose = vi.fn();
  await render(
    <AppDialogScaffold title="{FF0000}News" subtitle="{FF0000}text" onClose={onClose} />,
  );
  await page.getByText('text', { exact: true }).click();
  expect(onClose).not.toHaveBeenCalled();
  await button('Close').click();
  // The dim takes no tap that comes right after the one that opened the dialog.
  await vi.waitFor(async () => {
    // The point is in the corner, far from the card. Taps are repeated until one counts, and the
    // two empty lists mean two calls without arguments.
    await page.getByRole('dialog', { name: 'News' }).click({ position: { x: 5, y: 5 } });
    expect(onClose.mock.calls).toEqual([[], []]);
  });
});

test('the actions stay in a dialog of any length, in the same order in every language', async () => {
  const press = vi.fn();
  const actions = { ...texts, onPrimary: press, onSecondary: press };
  await render(<AppDialogMessage {...actions} message={'long '.repeat(1000)} />);
  getIt.get(LocaleController).applyLocaleInMemory({ language: 'ar' });
  // The language changes after the dialog is drawn, so the positions are measured once the
  // document has followed.
  await expect.poll(() => document.documentElement.lang).toBe('ar');
  const [no, yes] = ['No', 'Yes'].map((name) => button(name).element().getBoundingClientRect());
  expect(no?.right).toBeLessThan(yes?.left ?? 0);
  expect(yes?.bottom).toBeLessThan(window.innerHeight);
  // Without `onClose` there is no close button.
  expect(page.getByRole('button').elements()).toHaveLength(2);
});

test('while the first action runs, neither can be pressed', async () => {
  const press = vi.fn();
  await render(<AppDialogMessage {...texts} onPrimary={press} onSecondary={press} isLoading />);
  await expect.element(button('No')).toBeDisabled();
  // `force` skips the wait for a button that can be pressed, so the click is really tried.
  await button('Yes').click({ force: true });
  expect(press).not.toHaveBeenCalled();
});

// The family is one letter to the reader but 8 UTF-16 units, so 400 of them have a `length` of
// 3200 and still fit `small`. The limit itself is included; 401 is the first to be `large`.
test.each([
  ['👨‍👩‍👧'.repeat(400), 'small'],
  ['a'.repeat(401), 'large'],
])('%#: a text is as long as the player sees it', (text, size) => {
  expect(AppDialogSizeX.forText(text)).toBe(size);
});
