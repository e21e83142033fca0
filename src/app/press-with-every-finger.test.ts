import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { pressWithEveryFinger } from './press-with-every-finger.ts';

beforeEach(() => {
  const end = new AbortController();
  pressWithEveryFinger(end.signal);
  return () => end.abort();
});

test('a button can be pressed while another finger steers', () => {
  const button = document.createElement('button');
  button.textContent = 'Fire';
  document.body.append(button);
  const onClick = vi.fn();
  button.addEventListener('click', onClick);
  const { x, y } = button.getBoundingClientRect();
  const touch = (type: string, pointerId: number, target: Element, at = x + 1) =>
    target.dispatchEvent(
      new PointerEvent(type, {
        pointerId,
        pointerType: 'touch',
        clientX: at,
        clientY: y + 1,
        bubbles: true,
      }),
    );

  // The browser itself makes the click of a finger that is alone.
  touch('pointerdown', 1, button);
  touch('pointerup', 1, button);
  expect(onClick).toHaveBeenCalledTimes(0);

  touch('pointerdown', 2, document.body);
  touch('pointerdown', 3, button);
  touch('pointerup', 3, button);
  expect(onClick).toHaveBeenCalledTimes(1);

  touch('pointerdown', 4, button);
  touch('pointerup', 4, button, x + 500);
  touch('pointerdown', 5, button);
  touch('pointercancel', 5, button);
  expect(onClick).toHaveBeenCalledTimes(1);
});

test('a tap on a label ticks its box', async () => {
  const label = document.createElement('label');
  label.innerHTML = '<span>I agree</span><input type="checkbox" />';
  document.body.append(label);
  await userEvent.click(label.firstElementChild as Element);
  expect(label.control).toHaveProperty('checked', true);
});
