/*
 * Checks choosing, choosing the same again, leaving by a press outside, and reopening during the
 * closing animation. Both tests look at the dialog element itself and let animations finish where
 * the next step depends on it.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { DirectionalDropdown } from './directional-dropdown.tsx';

/**
 * The values are objects, so the initial value, a separate but equal one, has to be matched by
 * content and not by identity.
 */
const regions = ['Europe', 'Asia'].map((name) => ({ value: { name }, child: name }));
const menu = () => document.querySelector('dialog');
const settled = () => Promise.all(document.getAnimations().map(({ finished }) => finished));

test('the player chooses from the menu, or leaves it', async () => {
  const onChanged = vi.fn();
  const beside = vi.fn();
  await render(
    <div style={{ padding: 400 }}>
      <button type="button" onClick={beside}>
        beside
      </button>
      <DirectionalDropdown
        items={regions}
        initialValue={{ name: 'Europe' }}
        onChanged={onChanged}
      />
    </div>,
  );
  const button = page.getByRole('button', { name: /^(Europe|Asia)$/ }).first();

  await button.click();
  await page.getByRole('button', { name: 'Asia' }).click();
  await expect.element(button).toHaveTextContent('Asia');
  expect(menu()?.open).toBe(false);
  await button.click();
  // The main button says Asia too by now; only the menu's item has a pressed state.
  await page.getByRole('button', { name: 'Asia', pressed: true }).click();
  expect(onChanged.mock.calls).toEqual([[{ name: 'Asia' }], [{ name: 'Asia' }]]);

  await button.click();
  await settled();
  // Forced, since the open modal dialog makes the button beside it inert.
  await page.getByText('beside').click({ force: true });
  await expect.poll(() => menu()?.open).toBe(false);
  expect(beside).not.toHaveBeenCalled();
});

test('a menu that is opened again while it closes turns around and stays', async () => {
  await render(<DirectionalDropdown items={regions} onChanged={() => {}} />);
  const button = document.querySelector('button');
  button?.click();
  await settled();
  menu()?.close();
  // Makes sure that the closing has begun to animate, so the next press falls into it.
  await expect.poll(() => document.getAnimations()).not.toHaveLength(0);
  button?.click();
  await settled();
  expect(menu()?.checkVisibility({ opacityProperty: true })).toBe(true);
});
