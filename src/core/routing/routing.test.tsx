/*
 * Draws a root router with a game flow and a shop flow inside it, then checks what is on the page,
 * what pushes answer and what the observers hear. Each test starts with a new router and React
 * root once the main page has settled, while routes and mocks are shared. Tests change the game
 * flow's stack by `setHud`, the other stacks by push, pop and replace. Drawing is asynchronous, so
 * they wait with `settled`, which ends running transitions, or with `shows`, which leaves them
 * running.
 */
import { lazy as reactLazy, useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { fakeHost } from '#test/fake-host.ts';
import { AppNavigatorObserver } from './app-navigator-observer.ts';
import { appModalRoute, appRoute, type PageRequest, type Pop, to } from './app-route.ts';
import { AppRouter } from './app-router.ts';
import { GameClientPauseObserver } from './game-client-pause-observer.ts';
import { lazy } from './lazy-page.ts';
import { fade, passThrough } from './route-transition.ts';
import { useBackGesture, useNestedRouter } from './router-hooks.ts';
import { RouterOutlet } from './router-outlet.tsx';

// Transitions end by themselves, outside of `act`.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

const Screen = () => <input />;
const Flow = () => <RouterOutlet router={useNestedRouter()} />;
const Confirm = ({ price, pop }: { price: number; pop: Pop<boolean> }) => (
  <button type="button" onClick={() => pop(true)}>
    Pay {price}
  </button>
);

interface HudState {
  pages: readonly PageRequest[];
  /**
   * Routes that count as open whether or not `pages` draws them.
   */
  activeRoutes?: readonly { name: string }[];
  leavesBack?: boolean;
}
/**
 * Set when `Hud` renders, so it works only once the game page is there; `beforeEach` waits for
 * that.
 */
let setHud: (state: HudState) => void;
const popped = vi.fn<(page: PageRequest) => void>();
const back = vi.fn();

/** A flow that shows what its state says. */
function Hud() {
  const [state, setState] = useState<HudState>({ pages: [to(hud.main)] });
  setHud = setState;
  useBackGesture(state.leavesBack ? undefined : back);
  return <RouterOutlet router={useNestedRouter()} {...state} onPop={popped} />;
}

// No transition ends before a test has looked at it.
const slowly = fade(10_000);
const confirmRoute = appModalRoute('Confirm', Confirm);
const settingsRoute = appRoute('Settings', Screen, { transition: slowly });
/**
 * ShopMain comes by React's own `lazy` and suspends. `PageContent` is inside the same `Suspense`,
 * so its call of `arrive` waits for the code too.
 */
const shop = {
  main: appRoute(
    'ShopMain',
    reactLazy(async () => ({ default: Screen })),
    { initial: true },
  ),
  confirm: confirmRoute,
};
const hud = {
  main: appRoute('MainHud', Screen, { opaque: false }),
  shop: appRoute('Shop', Flow, {
    routes: shop,
    isStackScreen: true,
    pausesGameClient: true,
    trackInAnalytics: false,
    transition: slowly,
  }),
  actions: appRoute('Actions', Screen, {
    opaque: false,
    isStackScreen: true,
    transition: slowly,
  }),
  phone: appRoute('Phone', Screen, { opaque: false, transition: passThrough(10_000) }),
  dialog: appModalRoute('Dialog', ({ text }: { text: string }) => <p>{text}</p>),
  // Listed here too, but nobody pushes onto a stack that follows a state.
  settings: settingsRoute,
};
const gameRoute = appRoute('Game', Hud, { routes: hud, initial: true, trackInAnalytics: false });
/**
 * Fails once, then gives `Screen`. A failed import leaves `loaded` unset, so the next push calls
 * this again.
 */
const load = vi.fn(async () => ({ default: Screen })).mockRejectedValueOnce(new Error('offline'));
const brokenRoute = appRoute('Broken', lazy(load));
/**
 * The shop lists Confirm as well, but not Settings. Pushed from the shop, Confirm therefore stays
 * there, while Settings goes up to this root stack.
 */
const routes = [gameRoute, settingsRoute, confirmRoute, brokenRoute];

let root: Root;
let router: AppRouter;
let pauses: boolean[];
const analytics = { logEvent: vi.fn() };

beforeEach(async () => {
  router = new AppRouter(routes);
  pauses = [];
  const setPaused = async (isPaused: boolean) => {
    // The observer reports after every change, so only a value that differs from the last one is
    // kept, with "not paused" as the start.
    if (isPaused !== (pauses.at(-1) ?? false)) pauses.push(isPaused);
  };
  router.observers.push(
    new AppNavigatorObserver(analytics),
    new GameClientPauseObserver(router, { setPaused }),
  );
  const element = document.body.appendChild(document.createElement('div'));
  // React logs errors caught by a boundary unless it is given a handler; one test makes a page
  // fail on purpose.
  root = createRoot(element, { onCaughtError() {} });
  root.render(<RouterOutlet router={router} />);
  await settled('Game MainHud');
});

afterEach(() => {
  root.unmount();
  vi.clearAllMocks();
});

const elements = () => [...document.querySelectorAll<HTMLElement>('[data-route]')];
const elementOf = (name: string) => {
  const element = elements().find((it) => it.dataset.route === name);
  if (!element) throw new Error(`${name} is not there`);
  return element;
};
/**
 * Asks about the content, so styles on the page element and its ancestors count, including the
 * `visibility` that hides a waiting page. A page without content yet counts as not painted.
 */
const isPainted = (page: HTMLElement) =>
  page.firstElementChild?.checkVisibility({ visibilityProperty: true });
/** The pages that are there, bottom first; those that aren't painted in brackets. */
const drawn = () =>
  elements()
    .map((it) => (isPainted(it) ? it.dataset.route : `(${it.dataset.route})`))
    .join(' ');
const settled = (pages: string) =>
  expect
    .poll(() => {
      // Repeated at each poll, because the end of one transition can start another. A reversed
      // animation finishes at its beginning, so exits end as well.
      for (const animation of document.getAnimations()) animation.finish();
      return drawn();
    })
    .toBe(pages);
const shows = (pages: string) => expect.poll(() => drawn()).toBe(pages);
const reported = () =>
  analytics.logEvent.mock.calls.map(([, it]) => `${it.screen_action} ${it.screen_name}`);

test('a route opens on the nearest stack that lists it, and its page answers', async () => {
  analytics.logEvent.mockClear();
  setHud({ pages: [to(hud.main), to(hud.shop)] });
  await settled('Game (MainHud) Shop ShopMain');
  // From the root's Game page to the game flow, and from its Shop page to the shop's own router.
  const main = router.top?.flow?.top?.flow;

  const answer = main?.push(confirmRoute, { price: 3 });
  await settled('Game (MainHud) Shop ShopMain Confirm');
  elementOf('Confirm').querySelector('button')?.click();
  expect(await answer).toBe(true);
  await settled('Game (MainHud) Shop ShopMain');
  // The last page of a flow takes the page of the flow along.
  main?.pop();
  expect(popped.mock.lastCall?.[0]).toMatchObject({ name: 'Shop' });

  const replaced = main?.push(settingsRoute);
  await settled('(Game) (MainHud) (Shop) (ShopMain) Settings');
  router.replace(confirmRoute, { price: 4 });
  expect(await replaced).toBeUndefined();
  await settled('Game (MainHud) Shop ShopMain Confirm');
  const unanswered = router.push(confirmRoute, { price: 5 });
  router.pop();
  expect(await unanswered).toBeUndefined();
  // The "open ShopMain" after the first "close Confirm" shows that Confirm stood on the shop's
  // stack. On the root stack the last pop uncovers the other Confirm instead. Game and Shop are
  // missing because they aren't tracked.
  expect(reported()).toEqual([
    'open ShopMain',
    'open Confirm',
    'close Confirm',
    'open ShopMain',
    'open Settings',
    'open Confirm',
    'close Settings',
    'open Confirm',
    'close Confirm',
    'open Confirm',
  ]);
});

test('a page whose code does not arrive is closed and can be opened again', async () => {
  expect(await router.push(brokenRoute)).toBeUndefined();
  const messages = getIt.get(Talker).history.map(({ message }) => message);
  expect(messages.slice(-3)).toEqual([
    '[Navigator] Pushed: Broken',
    '[navigation] Broken could not be loaded',
    '[Navigator] Popped: Broken',
  ]);
  void router.push(brokenRoute);
  await settled('(Game) (MainHud) Broken');
});

test('a page that fails while it is drawn closes alone', async () => {
  // React throws when it has to draw a plain object as text. The boundary then pops the page,
  // which answers the push with undefined.
  const unreadable = {} as number;
  expect(await router.push(confirmRoute, { price: unreadable })).toBeUndefined();
  await settled('Game MainHud');
});

test('a flow decides what is on its stack; a page keeps its state while it stays', async () => {
  const text = to(hud.dialog, { text: 'a' });
  setHud({ pages: [to(hud.main), text] });
  await settled('Game MainHud Dialog');
  const input = elementOf('MainHud').querySelector('input');

  // On a stack that follows a state, this only asks through `onPop`. The state stays as it was,
  // and so does the dialog.
  router.top?.flow?.pop();
  expect(popped.mock.lastCall?.[0]).toMatchObject(text);
  await settled('Game MainHud Dialog');
  // Another dialog is another page; the same main page stays, wherever it stands.
  setHud({ pages: [to(hud.phone), to(hud.main), to(hud.dialog, { text: 'b' })] });
  await settled('Game Phone MainHud Dialog');
  expect(elementOf('MainHud').querySelector('input')).toBe(input);
  expect(elementOf('Dialog').textContent).toBe('b');
});

test('a closed page stays without taking touches until its time is over', async () => {
  setHud({ pages: [to(hud.main), to(hud.phone)] });
  await shows('Game MainHud Phone');
  setHud({ pages: [to(hud.main)] });
  await expect.poll(() => elementOf('Phone').inert).toBe(true);
  expect(elementOf('MainHud').inert).toBe(false);
  // This animation has no frames and only measures time: `passThrough` enters in 0 ms and leaves
  // in 10,000.
  const [exit] = elementOf('Phone').getAnimations();
  expect(exit?.effect?.getComputedTiming().endTime).toBe(10_000);
  await settled('Game MainHud');
});

test('an entrance that is cut short turns back from where it is', async () => {
  void router.push(settingsRoute);
  await shows('Game MainHud Settings');
  const settings = elementOf('Settings');
  for (const entrance of settings.getAnimations()) entrance.currentTime = 4_000;
  router.pop();
  await expect.poll(() => settings.inert).toBe(true);
  // The fade is linear, so 4,000 of 10,000 ms is an opacity of 0.4, whereas a new exit would start
  // at 1. The tolerance of 0.05 leaves 500 ms of playing before the reading.
  expect(Number(getComputedStyle(settings).opacity)).toBeCloseTo(0.4, 1);
  await settled('Game MainHud');
});

test('a replaced page stays below until the next one covers it', async () => {
  setHud({ pages: [to(hud.shop), to(hud.actions)] });
  // Needs `shows`: while Shop is still entering, `exitOf` holds MainHud below it. Once Shop is
  // shown it covers MainHud, which then goes without an exit.
  await shows('Game MainHud Shop ShopMain Actions');
  // A stack screen fades in although it isn't the one on top.
  expect(elementOf('Shop').getAnimations()).toHaveLength(1);
  await settled('Game Shop ShopMain Actions');
});

test('the back gesture goes to the top page of the deepest flow', async () => {
  let press = () => {};
  fakeHost(() => Promise.resolve());
  // Has to be in place before `followBackGesture` subscribes, as `press` does nothing until
  // `listen` has been called.
  Object.assign(window.platformHost ?? {}, {
    listen: (_name: string, _args: unknown, onEvent: () => void) => {
      press = onEvent;
      return () => {};
    },
  });
  const onRoot = vi.fn();
  router.followBackGesture(onRoot);

  setHud({ pages: [to(hud.main), to(hud.shop)] });
  await settled('Game (MainHud) Shop ShopMain');
  void router.top?.flow?.top?.flow?.push(confirmRoute, { price: 1 });
  await settled('Game (MainHud) Shop ShopMain Confirm');
  press();
  await settled('Game (MainHud) Shop ShopMain');

  // A page alone on its stack leaves the gesture to the page of its flow.
  press();
  expect(popped.mock.calls).toMatchObject([[{ name: 'Shop' }]]);
  setHud({ pages: [to(hud.shop)] });
  await settled('Game Shop ShopMain');
  press();
  // Shop was alone on its stack, so the gesture went on to the Game page, where `Hud` has its
  // handler.
  expect([popped, back, onRoot].map((it) => it.mock.calls.length)).toEqual([1, 1, 0]);
  // Flushing also runs the effect that takes the handler off, so the next press finds none and
  // reaches `onRoot`.
  flushSync(() => setHud({ pages: [to(hud.shop)], leavesBack: true }));
  press();
  expect([back, onRoot].map((it) => it.mock.calls.length)).toEqual([1, 1]);

  router.replace(settingsRoute);
  await settled('Settings');
  press();
  expect([back, onRoot].map((it) => it.mock.calls.length)).toEqual([1, 2]);
});

test('the client is paused while a pausing route is open, drawn or not', async () => {
  setHud({ pages: [to(hud.shop)] });
  await settled('Game Shop ShopMain');
  void router.top?.flow?.top?.flow?.push(confirmRoute, { price: 1 });
  await settled('Game Shop ShopMain Confirm');
  // Shop is no longer drawn but still active. As `pauses` records each change, a single `true`
  // shows that the client wasn't resumed in between.
  setHud({ pages: [to(hud.actions)], activeRoutes: [hud.shop, hud.actions] });
  await settled('Game Actions');
  expect(pauses).toEqual([true]);
  setHud({ pages: [to(hud.actions)], activeRoutes: [hud.actions] });
  await expect.poll(() => pauses).toEqual([true, false]);
});

test.each([{ view: 'open' }, { view: 'covered, so that no frames come' }])(
  'the top page has the focus and gives it back; the web view is $view',
  async ({ view }) => {
    // Without observing, the focus moves only when the timeout in `afterLayout` runs out. Clearing
    // the mocks doesn't undo this replacement, so the case that uses it stands last.
    if (view !== 'open') vi.spyOn(ResizeObserver.prototype, 'observe').mockReturnValue();
    const input = elementOf('MainHud').querySelector('input');
    input?.focus();
    void router.push(confirmRoute, { price: 1 });
    // The page element itself takes the focus, not the button in it.
    await expect.poll(() => document.activeElement?.getAttribute('data-route')).toBe('Confirm');
    router.pop();
    // The Game page noted this input when it ceased to be on top.
    await expect.poll(() => document.activeElement).toBe(input);
  },
);
