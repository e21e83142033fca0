/*
 * Mounts a text field over a cubit in a real page and checks when the hook redraws it. Each render
 * adds its text to `drawn`, so that list tells how often and with what React drew. The first tests
 * take over frames and timers through `holdFrames`, and the last one types with the browser's own
 * clock.
 */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { BaseBloc } from './base-bloc.ts';
import { repaints } from './repaints.ts';
import { useSelectedState } from './use-selected-state.ts';

class TextCubit extends BaseBloc<string> {
  set(text: string) {
    this.safeEmit(text);
  }
}

let cubit: TextCubit;
let drawn: string[];
let frames: FrameRequestCallback[];

function Field() {
  const text = useSelectedState(cubit, (state) => state);
  drawn.push(text);
  return <input value={text} onChange={({ target }) => cubit.set(target.value)} />;
}

beforeEach(() => {
  cubit = new TextCubit('ad');
  drawn = [];
  frames = [];
  // Set again before each test because `repaints` is one object shared by the whole module.
  repaints.waitsForFrame = true;
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  // Draws synchronously, so `drawn` already holds 'ad' when a test body starts.
  flushSync(() => root.render(<Field />));
  return () => root.unmount();
});

/**
 * Frames are collected here and run when a test calls them. `push` gives the new length, so the
 * first handle is 1.
 */
function holdFrames() {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('requestAnimationFrame', (frame: FrameRequestCallback) => frames.push(frame));
}

test.each([
  ['with the next frame', () => frames[0]?.(0)],
  ['when no frame comes', () => vi.advanceTimersByTime(100)],
])('of many states the latest is drawn %s, and then all rests', async (_, goOn) => {
  holdFrames();
  for (const text of ['1', '2', '3']) {
    cubit.set(text);
    await vi.advanceTimersByTimeAsync(1);
  }
  expect(drawn).toEqual(['ad']);
  goOn();
  await vi.advanceTimersByTimeAsync(0);
  // Three states asked for one frame, and no timer is left whichever of the two came first.
  expect([drawn, frames.length, vi.getTimerCount()]).toEqual([['ad', '3'], 1, 0]);
});

test('a hidden page waits for neither frames nor timers', async () => {
  holdFrames();
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
  cubit.set('next');
  await vi.advanceTimersByTimeAsync(0);
  expect(drawn).toEqual(['ad', 'next']);
});

test('typing in the middle of a text keeps the caret', async () => {
  const field = document.querySelector('input');
  field?.focus();
  field?.setSelectionRange(1, 1);
  await userEvent.keyboard('bc');
  // From 'a|d', 'b' and 'c' give 'abc|d', so the caret is at 3. A value drawn too late would throw
  // it to the end.
  expect([field?.value, field?.selectionStart]).toEqual(['abcd', 3]);
});
