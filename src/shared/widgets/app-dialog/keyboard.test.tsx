import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { appRoute } from '#core/routing/app-route.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { render } from '#kit/render.tsx';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';
import { fakeHost } from '#test/fake-host.ts';
import { AppDialogTextField } from './app-dialog-text-field.tsx';
import { KeyboardAvoidingArea } from './keyboard-avoiding-area.tsx';
import { KeyboardOverlayInput } from './keyboard-overlay-input.tsx';
import { AppDialogKeyboardOverlayScope } from './keyboard-overlay-scope.ts';
import { coverWindow } from './keyboard-stand-in.tsx';

beforeEach(() => coverWindow(0));

test('the device tells how high its keyboard is', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  let send = (_event: unknown) => {};
  let fail = (_error: unknown) => {};
  fakeHost(
    async (channel, method) =>
      `${channel} ${method}` === 'brenlow/ime_insets/config usesNativeInsets',
  );
  Object.assign(window.platformHost ?? {}, {
    listen(_channel: string, _args: unknown, onEvent: typeof send, onError: typeof fail) {
      send = onEvent;
      fail = onError;
      return () => {};
    },
  });
  const service = new ImeInsetsService();
  const heights: number[] = [];
  service.changes.subscribe((height) => heights.push(height));
  await service.init();

  for (const bottom of [0, 0.3, 0.6, 300, 300.4]) send({ bottom });
  send([120]);
  expect(heights).toEqual([0.6, 300]);
  send({});
  send({ bottom: 320 });
  fail(new Error('no window'));
  vi.advanceTimersByTime(1000);
  send({ bottom: 200 });
  expect(heights).toEqual([0.6, 300, 0, 320, 0, 200]);
});

test('a device whose plug-in fails has the keyboard of the browser', async () => {
  fakeHost(() => Promise.reject({ code: 'broken' }));
  const service = new ImeInsetsService();
  await service.init();
  coverWindow(150);
  expect(service.bottom).toBe(150);
});

function Field({ type }: { type?: string }) {
  const [text, setText] = useState('key');
  return (
    <AppDialogKeyboardOverlayScope value={true}>
      <AppDialogTextField value={text} onChanged={setText} type={type} maxLength={10} />
    </AppDialogKeyboardOverlayScope>
  );
}

const inputs = () => [...document.querySelectorAll('input')];
const texts = () => inputs().map(({ type, value }) => `${type}: ${value}`);

test('a field is edited above the keyboard, and a password stays hidden there', async () => {
  await render(<Field type="password" />);
  inputs()[0]?.focus();
  inputs()[0]?.setSelectionRange(0, 0);
  coverWindow(100);
  await expect.poll(() => document.activeElement === inputs()[1]).toBe(true);
  const bar = inputs()[1]?.parentElement?.getBoundingClientRect();
  expect(bar?.bottom).toBeCloseTo(window.innerHeight - 100, -1);

  await userEvent.keyboard('my ');
  expect(texts()).toEqual(['password: my key', 'password: my key']);
  await expect.element(page.getByText('6/10')).toBeVisible();
  await page.getByRole('button', { name: 'Clear' }).click();
  await userEvent.keyboard('new{Enter}');
  await expect.poll(() => texts()).toEqual(['password: new']);
});

const pressed = vi.fn();
const Dialog = () => (
  <>
    <Field />
    <button type="button" onClick={pressed}>
      below
    </button>
  </>
);

test('the back gesture and a touch beside the copy close it, and nothing else', async () => {
  const router = new AppRouter([appRoute('Dialog', Dialog, { initial: true })]);
  await render(<RouterOutlet router={router} />);
  const open = async () => {
    await page.getByRole('textbox').click();
    await expect.poll(() => document.activeElement === inputs()[1]).toBe(true);
  };
  await expect.poll(() => inputs()).toHaveLength(1);
  coverWindow(100);

  await open();
  expect(router.back()).toBe(true);
  await expect.poll(() => inputs()).toHaveLength(1);

  await open();
  await page.getByText('below').click({ force: true });
  await expect.poll(() => inputs()).toHaveLength(1);
  expect(pressed).not.toHaveBeenCalled();
});

test('an area keeps the focused field ten pixels above the keyboard', async () => {
  await render(
    <KeyboardAvoidingArea>
      <input title="high" />
      <KeyboardOverlayInput
        title="low"
        style={{ position: 'absolute', top: '80vh' }}
        value=""
        onChanged={() => {}}
      />
    </KeyboardAvoidingArea>,
  );
  const bottomOf = (title: string) =>
    page.getByTitle(title).element().getBoundingClientRect().bottom;
  const focus = (title: string) => (page.getByTitle(title).element() as HTMLElement).focus();
  const rest = bottomOf('low');
  const keyboard = window.innerHeight - rest + 50;

  coverWindow(keyboard);
  focus('low');
  await expect.poll(() => bottomOf('low')).toBeCloseTo(rest - 60);
  // Outside a dialog, a field has no copy.
  expect(inputs()).toHaveLength(2);
  focus('high');
  await expect.poll(() => bottomOf('low')).toBeCloseTo(rest);
  focus('low');
  await expect.poll(() => bottomOf('low')).toBeCloseTo(rest - 60);
  coverWindow(0);
  await expect.poll(() => bottomOf('low')).toBeCloseTo(rest);
});
