/*
 * Drives pressWithEveryFinger with hand-made pointer events in a real browser and checks which
 * clicks and scrolls come out. Each test starts with fresh listeners on the window. Events sent by
 * script bring no click of their own, so a test either sends the click itself or counts one that
 * the code under test has made. The places and times of the events matter as much as their order,
 * because a press is judged by what lies at a point and by how long ago the last one was.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { noteArrival } from '#core/routing/unseen.ts';
import { pressWithEveryFinger } from './press-with-every-finger.ts';

beforeEach(() => {
  const end = new AbortController();
  pressWithEveryFinger(end.signal);
  // Vitest runs the returned function after the test. The abort takes the listeners off the
  // window, or those of earlier tests would answer the next one's events too.
  return () => end.abort();
});

test('a button can be pressed while another finger steers', () => {
  const button = document.createElement('button');
  button.textContent = 'Fire';
  document.body.append(button);
  const onClick = vi.fn();
  button.addEventListener('click', onClick);
  const { x, y } = button.getBoundingClientRect();
  // Only finger 1 is primary, and a primary finger that comes down clears whatever the code still
  // remembers of others. The point lies just inside the button, because the end of a touch is
  // looked up by its coordinates and not by its target.
  const touch = (type: string, pointerId: number, target: Element, at = x + 1) =>
    target.dispatchEvent(
      new PointerEvent(type, {
        pointerId,
        pointerType: 'touch',
        isPrimary: pointerId === 1,
        clientX: at,
        clientY: y + 1,
        bubbles: true,
      }),
    );

  // The browser itself makes the click of a finger that is alone.
  touch('pointerdown', 1, button);
  touch('pointerup', 1, button);
  expect(onClick).toHaveBeenCalledTimes(0);

  // The steering finger must land away from the button. On the same spot, the press that follows
  // within 350 ms would count as meant for what was tapped before, and be dropped.
  touch('pointerdown', 2, document.body, x + 500);
  touch('pointerdown', 3, button);
  touch('pointerup', 3, button);
  expect(onClick).toHaveBeenCalledTimes(1);

  // Finger 2 is still down, so neither 4 nor 5 is alone. Finger 4 lifts 500 px beside the button
  // and 5 is cancelled, so the count stays at 1.
  touch('pointerdown', 4, button);
  touch('pointerup', 4, button, x + 500);
  touch('pointerdown', 5, button);
  touch('pointercancel', 5, button);
  // The end of the one that steers was never told.
  touch('pointerdown', 1, button);
  touch('pointerup', 1, button);
  expect(onClick).toHaveBeenCalledTimes(1);
});

test.each([
  ['auto', 30],
  ['none', 0],
  ['pan-x', 0],
])('beside another finger, one on what says "%s" scrolls the list by %i', (touchAction, by) => {
  const list = document.createElement('div');
  list.innerHTML = `<div style="height: 900px; touch-action: ${touchAction}"></div>`;
  Object.assign(list.style, { height: '100px', overflow: 'auto' });
  document.body.append(list);
  const touch = (type: string, pointerId: number, target: Element | null, clientY: number) =>
    target?.dispatchEvent(
      new PointerEvent(type, { pointerId, pointerType: 'touch', clientY, bubbles: true }),
    );
  touch('pointerdown', 1, document.body, 0);
  touch('pointerdown', 2, list.firstElementChild, 90);
  // The first move, from 90 to 60, only picks the list. Scrolling counts from there, so the second
  // gives 60 - 30 = 30 and not 60.
  for (const y of [60, 30]) touch('pointermove', 2, list.firstElementChild, y);
  expect(list.scrollTop).toBe(by);
});

test.each([
  { gap: 200, isMeant: false },
  { gap: 400, isMeant: true },
])('what comes into the place of a pressed button is pressed after $gap ms: $isMeant', (it) => {
  const place = document.createElement('div');
  document.body.append(place);
  const onClick = vi.fn();
  const tap = (name: string, at: number) => {
    const button = document.createElement('button');
    button.textContent = name;
    button.addEventListener('click', () => onClick(name));
    // The new button takes the very place of the old one, as when a page opens under the finger.
    // With a limit of 350 ms, a gap of 200 is swallowed and one of 400 gets through.
    place.replaceChildren(button);
    const { x, y } = button.getBoundingClientRect();
    const init = { pointerId: 1, clientX: x + 2, clientY: y + 2, bubbles: true };
    const down = new PointerEvent('pointerdown', init);
    // An event's timeStamp is read-only and set by the browser, so an own property hides it.
    Object.defineProperty(down, 'timeStamp', { value: at });
    button.dispatchEvent(down);
    button.dispatchEvent(new PointerEvent('click', init));
  };
  tap('Players', 1000);
  tap('Wave', 1000 + it.gap);
  expect(onClick.mock.calls).toEqual(it.isMeant ? [['Players'], ['Wave']] : [['Players']]);
});

test('what has only just come takes no press', () => {
  const dialog = document.createElement('div');
  dialog.innerHTML = '<button>Sell</button>';
  document.body.append(dialog);
  const onClick = vi.fn();
  dialog.addEventListener('click', onClick);
  noteArrival(dialog);
  const now = performance.now();
  // The counts add up over the loop. It is the same button each time, so the rule for quick second
  // taps stays out of it and only the time since the arrival decides.
  for (const [at, presses] of [
    [now - 20, 0],
    [now + 200, 0],
    [now + 700, 1],
  ] as const) {
    const down = new PointerEvent('pointerdown', { pointerId: 1, bubbles: true });
    Object.defineProperty(down, 'timeStamp', { value: at });
    dialog.firstElementChild?.dispatchEvent(down);
    // The click needs the pointerId of its press, or it would pass as one made by a key or by
    // code.
    dialog.firstElementChild?.dispatchEvent(
      new PointerEvent('click', { pointerId: 1, bubbles: true }),
    );
    expect(onClick).toHaveBeenCalledTimes(presses);
  }
});

test('a tap on a label ticks its box', async () => {
  const label = document.createElement('label');
  label.innerHTML = '<span>I agree</span><input type="checkbox" />';
  document.body.append(label);
  // This makes two clicks, one on the text and one by the browser on the box. Both must get
  // through.
  await userEvent.click(label.firstElementChild as Element);
  expect(label.control).toHaveProperty('checked', true);
});
