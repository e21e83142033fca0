/*
 * Runs navigation from the client's JSON calls down to what is sent back, with only the client and
 * the launch phase replaced by stubs. Before each test a container is built, and `receive` then
 * plays calls through the real `MethodInvoker` and wrappers. The tests look at the stack, at
 * `sent` for the order of outgoing calls, and at the log for refusals. The stack can be checked
 * right after a call, while anything that comes through a stream needs an awaited microtask first.
 */
import { BehaviorSubject } from 'rxjs';
import { beforeEach, expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { cameraEditor } from '#game/features/camera-editor/registrations.ts';
import { mapOverlay } from '#game/features/map-overlay/registrations.ts';
import '#game/features/camera-editor/data/ffi/camera-editor-wrapper.ts';
import '#game/features/map-overlay/data/ffi/map-overlay-wrapper.ts';
import {
  GameLaunchInteractor,
  type GameLaunchPhase,
} from '#game/core/bootstrap/game-launch-interactor.ts';
import { wrapperClasses } from '#game/core/client-interaction/client-callable.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { MethodInvoker } from '#game/core/client-interaction/method-invoker.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import './ffi/navigation-wrapper.ts';
import { GameNavigationCubit } from './game-navigation-cubit.ts';
import { GameNavigationInteractor } from './game-navigation-interactor.ts';
import { registerNavigation } from './registrations.ts';
import { ScreenAddress } from './screen-address.ts';

const invoker = new MethodInvoker();
// Relies on the bare wrapper imports above, which are there for their side effect of adding the
// classes to `wrapperClasses`.
invoker.registerAll(wrapperClasses);

let sent: string[];
let phase: BehaviorSubject<GameLaunchPhase>;
let navigation: GameNavigationInteractor;

beforeEach(async () => {
  sent = [];
  // Starts at `ready`, so no session reset happens until a test sends `initializing`.
  phase = new BehaviorSubject<GameLaunchPhase>('ready');
  // Records each call as one line of text, so a test can check method, arguments and order
  // together.
  const client = {
    async callMethod(method: string, args: unknown) {
      sent.push(`${method} ${JSON.stringify(args)}`);
    },
  };
  await getIt.build(
    (it) => {
      it.singleton(ClientInteraction, () => client as never);
      it.lazySingleton(PlayerClient, [ClientInteraction]);
      it.singleton(GameLaunchInteractor, () => ({ phaseStream: phase }) as never);
    },
    (it) => cameraEditor.register?.(it),
    (it) => mapOverlay.register?.(it),
    registerNavigation,
  );
  navigation = getIt.get(GameNavigationInteractor);
});

/** Calls of the client, each a method and its arguments as JSON, with semicolons between them. */
function receive(calls: string) {
  // For `push "/dealer","{}"` the method is `push` and the rest becomes the argument list, giving
  // `navigation:push` with `["/dealer","{}"]`. A name with a colon, such as `gameMap:open`, keeps
  // its own prefix. Since calls are split at "; ", no argument may contain that.
  for (const call of calls.split('; ')) {
    const [, method = '', args] = /^(\S+) ?(.*)$/.exec(call) ?? [];
    const name = method.includes(':') ? method : `navigation:${method}`;
    expect(invoker.callMethod(`{"method":"${name}","args":[${args}]}`)).toBe('');
  }
}

/**
 * The prefix is cut, so the tables hold just the message.
 */
const warnings = () =>
  getIt
    .get(Talker)
    .history.filter(({ level }) => level === 'warning')
    .map(({ message }) => message.replace('[GameNavigationInteractor] ', ''));

/**
 * With the HUD these make eight entries, which is the depth limit: one more screen is refused, but
 * a screen already open can still be pushed to the top.
 */
const seven = '"/shop","/map","/tire","/styling","/camera","/phone","/binder"';

// In the first row the second push of `/shop` moves it above `/map` instead of adding it again. In
// the third, replacing the top `/shop` by `/map` leaves `/map` there once.
test.each([
  ['push "/shop"; push "/map"; push "/shop?section=cases"', '/hud, /map, /shop'],
  [
    `setStack [${seven}]; push "/shop"`,
    '/hud, /map, /tire, /styling, /camera, /phone, /binder, /shop',
  ],
  ['push "/map"; push "/shop"; replace "/map"', '/hud, /map'],
  ['push "/dealer","{}"; push "/hud?a=1"', '/hud, /dealer'],
  ['push "/tire"; setStack ["/hud","/shop","/map"]', '/hud, /shop, /map'],
  ['push "/tire"; setStack []', '/hud'],
  ['push "/casino/dice"; close "/casino/dice"; close "/hud"', '/hud'],
  ['push "/dealer","{}"; suspend "a"; push "/map"; resume "a"', '/hud, /dealer'],
  ['setStack ["/shop","/map"]; suspend "a"; close "/map"; resume "a"', '/hud, /shop'],
  ['cameraMovement:toggle true; gameMap:open', '/hud, /camera, /map'],
  ['gameMap:open; cameraMovement:toggle true; cameraMovement:toggle false', '/hud, /map'],
])('%s leads to [%s]', (calls, stack) => {
  receive(calls);
  // A printed stack shows paths without parameters, so these rows say nothing about
  // `?section=cases`.
  expect(`${navigation.stack}`).toBe(`[${stack}]`);
  expect(warnings()).toEqual([]);
});

test.each([
  ['push "/nowhere"', 'push rejected: bad address /nowhere'],
  ['push "/dealer",""', 'push rejected: /dealer needs a payload'],
  ['push "/players"', 'push(/players) rejected'],
  ['replace "/hud"', 'replace(/hud) rejected'],
  ['setStack ["/shop",5]', 'setStack rejected: non-string element 5'],
  ['setStack ["/shop","/dealer"]', 'setStack rejected: /dealer is not restorable'],
  ['setStack ["/tire","/tire"]', 'setStack rejected: depth limit or duplicate in [/tire, /tire]'],
  [
    `setStack [${seven},"/players"]`,
    'setStack rejected: depth limit or duplicate in ' +
      '[/shop, /map, /tire, /styling, /camera, /phone, /binder, /players]',
  ],
  ['close "shop"', 'close rejected: unknown screen shop'],
  ['suspend ""', 'suspend rejected: empty key'],
  ['resume ""', 'resume rejected: empty key'],
  ['resume "a"', 'resume: unknown key a'],
])('%s is refused and changes nothing', (call, warning) => {
  // Starts from a full stack, which is what makes `push "/players"` fail; the same push succeeds
  // on a shorter one.
  receive(`setStack [${seven}]`);
  const { stack } = navigation;
  // Forgets the call that the setup caused, so that `sent` must stay empty afterwards.
  sent = [];
  receive(call);
  expect(warnings()).toEqual([warning]);
  // Checks for the same object, not just an equal one: a refused call must not store a new stack.
  expect(navigation.stack).toBe(stack);
  expect(sent).toEqual([]);
});

test('the client hears of changed screens first, then of what follows from them', () => {
  receive('push "/players"; push "/players"; push "/players?a=1"');
  // Three pushes cause one notification: the second changes nothing and the third changes only a
  // parameter. `splice(0)` also empties the record for the next step.
  expect(sent.splice(0)).toEqual([
    'navigation:onStackChanged [["/hud","/players"]]',
    'game:onWidgetsToggle [false]',
  ]);
  receive('push "/actions"');
  // No widget call here, since `/players` already hides the widgets.
  expect(sent.splice(0)).toEqual(['navigation:onStackChanged [["/hud","/players","/actions"]]']);
  receive('reset');
  expect(sent).toEqual([
    'navigation:onStackChanged [["/hud"]]',
    'game:onWidgetsToggle [true]',
    'actionsMenu:onTogglePause [false]',
  ]);
});

test('a new session of the game starts at the HUD and forgets suspended stacks', () => {
  receive('push "/tire"; suspend "a"; setStack ["/shop","/map"]');
  phase.next('initializing');
  expect(sent.at(-1)).toBe('navigation:onStackChanged [["/hud"]]');
  receive('push "/shop"');
  // The phase is `initializing` already, so this repeat isn't a new session and `/shop` stays
  // open.
  phase.next('initializing');
  // The snapshot of `/tire` went with the first reset, so this is refused and the stack stays.
  receive('resume "a"');
  expect(`${navigation.stack}`).toBe('[/hud, /shop]');
});

test('listeners are told of each change once, after the operation', async () => {
  const heard: string[] = [];
  navigation.screenAddedStream.subscribe((id) => heard.push(`+${id}`));
  navigation.screenRemovedStream.subscribe((id) => heard.push(`-${id}`));
  navigation.screenDismissedStream.subscribe((id) => heard.push(`dismissed ${id}`));
  navigation.addressOf('shop').subscribe((address) => heard.push(`${address}`));
  receive('push "/shop"; push "/map"; push "/shop"; push "/shop?a=1"');
  navigation.dismissScreen('shop');
  navigation.dismissScreen('shop');
  navigation.dismissScreen('hud');
  receive('close "/map"');
  // Nothing has been delivered yet, although the stack has already changed several times.
  expect(heard).toEqual([]);
  await Promise.resolve();
  // The first `undefined` is the closed shop at the time of subscribing. Pushing `/shop` a second
  // time only moves it and is not heard. The shop is dismissed once despite two calls, the HUD
  // never, and `/map`, closed by the client, is removed without being dismissed.
  expect(heard).toEqual([
    'undefined',
    '/shop',
    '+shop',
    '+map',
    '/shop?{a: 1}',
    'undefined',
    '-shop',
    'dismissed shop',
    '-map',
  ]);
});

test('the player opens and leaves screens, except those that only the client closes', async () => {
  const cubit = getIt.get(GameNavigationCubit);
  cubit.openScreen('spawnSelect');
  cubit.openScreen('casinoDice');
  cubit.closeScreen('casinoDice');
  expect(`${navigation.stack}`).toBe('[/hud, /casino/dice]');
  // An address passed directly skips the payload check, so the dealer opens here without one.
  navigation.pushAddress(new ScreenAddress('dealer'));
  // The cubit follows `stackStream`, so its state catches up only after a microtask.
  await Promise.resolve();
  expect([`${cubit.state.stack}`, cubit.canGoBack]).toEqual([
    '[/hud, /casino/dice, /dealer]',
    true,
  ]);
  // Takes the top screen from the cubit's state, the dealer, whereas the replacement below works
  // on the interactor's current stack, where the dice table is then on top.
  cubit.closeTopScreen();
  cubit.replaceTopScreen(new ScreenAddress('map'));
  expect(`${navigation.stack}`).toBe('[/hud, /map]');
});
