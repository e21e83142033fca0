/*
 * Sends raw touches through the browser's debugging protocol to check what several fingers do at
 * once. The first test opens things beneath a resting finger, the second mixes steering, scrolling
 * and pressing. Both drive a small stack of fingers in which the one put down last is the one that
 * moves or lifts, so the order of the calls decides which finger acts. Places are measured
 * beforehand, while the target stands still, since raw touches do not wait for an element as
 * ordinary taps do.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

interface Point {
  x: number;
  y: number;
}

async function fingersOf({ page }: Player) {
  const session = await page.context().newCDPSession(page);
  const send = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    touchPoints: (Point & { id: number })[],
  ) => session.send('Input.dispatchTouchEvent', { type, touchPoints });
  // The fingers now on the screen, in the order in which they came. Because the last one is also
  // the first to leave, the length of the list is an id that no resting finger has.
  const resting: (Point & { id: number })[] = [];
  return {
    async down(point: Point) {
      const finger = { ...point, id: resting.length };
      resting.push(finger);
      await send('touchStart', resting);
    },
    /** Both mean the one that came last. */
    async move(x: number, y: number) {
      // Taken off and put back with its id, so the browser sees the same finger at a new place.
      // The distances are relative: 150, 300 moved by 30, 0 becomes 180, 300. With no finger down,
      // the test fails here.
      const [finger = expect.fail()] = resting.splice(-1);
      resting.push({ ...finger, x: finger.x + x, y: finger.y + y });
      await send('touchMove', resting);
      // A busy browser makes one move of those that come within a frame.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    },
    // The lifted finger leaves the list and is the one named in the event. Those below it stay and
    // are part of the next start or move.
    lift: () => send('touchEnd', resting.splice(-1)),
  };
}

const middleOf = async (target: ReturnType<Player['find']>): Promise<Point> => {
  // Once it stands still and nothing covers it.
  await target.click({ trial: true });
  // A box at 100, 40 that is 80 wide and 20 high gives 140, 50. An element without a box fails the
  // test.
  const { x, y, width, height } = (await target.boundingBox()) ?? expect.fail();
  return { x: x + width / 2, y: y + height / 2 };
};

test('a resting finger presses nothing that opens below it, and leaves the others free', async () => {
  const player = await openPlayer();
  const { page, client } = player;
  const finger = await fingersOf(player);
  await player.enterGame();

  type Call = Parameters<typeof client.call>;
  const ask = (question: string): Call => [
    'dialog:show',
    ['id', 0, 'Agency', question, ['Yes', 'No'], [1, 0], '', 0],
  ];
  const offer = (id: number): Call => [
    'actionLabel:show',
    [6, 'Ana', 'sells a car', 60, id, 'Accept', 'Decline'],
  ];
  const button = (name: string) => page.getByRole('button', { name }).last();
  const card = page.locator('[data-step="9"] button').first();
  // What is there before, what opens, what of it comes below the finger, and what that tells the client.
  const cases: [before: Call, open: Call, target: typeof card, told: string][] = [
    [['dialog:hide'], ask('Sell your house?'), button('Yes'), 'dialog:response'],
    [ask('Look at it?'), ask('Sell your house?'), button('Yes'), 'dialog:response'],
    [ask('Look at it?'), ['dialog:hide'], button('Store'), 'navigation:onStackChanged'],
    [
      ['navigation:close', ['/shop']],
      ['navigation:push', ['/shop']],
      button('Close'),
      'navigation:onStackChanged',
    ],
    [['actionLabel:hide'], offer(1), button('Accept'), 'actionLabel:click'],
    [offer(1), offer(2), button('Accept'), 'actionLabel:click'],
    [['death:hide'], ['death:show', [50, 0]], button('Call ambulance'), 'death:onCallAmbulance'],
    [
      ['ftue:toggleUIForStep', [9, false]],
      ['ftue:toggleUIForStep', [9, true]],
      card,
      'ftue:onStepAccepted',
    ],
  ];
  // Each case runs twice. The first pass shows where the target will appear. Then the earlier
  // state returns, a finger comes down on that place, and the target opens beneath it. Lifting the
  // finger must tell the client nothing, while a proper tap afterwards must count once.
  for (const [before, open, target, told] of cases) {
    const change = async (at: Point, ...call: Call) => {
      const buttonAt = ({ x, y }: Point) => document.elementFromPoint(x, y)?.closest('button');
      // The handle keeps the element itself, taken before the call. A new button counts as a
      // change even if it looks the same as the old one, as when one offer replaces another.
      const present = await page.evaluateHandle(buttonAt, at);
      await client.call(...call);
      await page.waitForFunction(
        ({ at: { x, y }, present }) =>
          document.elementFromPoint(x, y)?.closest('button') !== present,
        { at, present },
      );
    };
    await client.call(...before);
    await client.call(...open);
    const place = await middleOf(target);
    await change(place, ...before);
    await finger.down(place);
    await change(place, ...open);
    // The place is known already. This call is made for its waiting, so that the finger lifts when
    // the target is settled and uncovered.
    await middleOf(target);
    // Counted after the opening, because opening a screen may itself report a changed stack.
    const earlier = (await client.received(told)).length;
    await finger.lift();
    // Sooner, it would count as the second of two quick taps.
    await page.waitForTimeout(400);
    await player.tap(target);
    // A press caused by the lifted finger would bring the count to two more than before.
    await expect.poll(async () => (await client.received(told)).length).toBe(earlier + 1);
  }

  // One rests while another enters a text field.
  await client.call('dialog:show', ['id', 1, 'Agency', 'Name it', ['OK'], [1], '', 0]);
  // Sooner, nobody could have seen it.
  await page.waitForTimeout(300);
  // This finger stays down until the test ends. The second one, on the text field, must still
  // bring the keyboard's input there.
  await finger.down({ x: 20, y: 200 });
  await finger.down(await middleOf(page.getByRole('textbox')));
  await finger.lift();
  await page.keyboard.type('Home');
  await player.tap('OK');
  // The list also holds the answers from the cases above, so it is searched rather than compared
  // as a whole.
  await expect.poll(() => client.received('dialog:response')).toContainEqual([1, -1, 'Home']);
});

test('a swipe over the game delays no press, and lists scroll beside a thumb that steers', async () => {
  const player = await openPlayer();
  const { page, client } = player;
  const finger = await fingersOf(player);
  await player.enterGame();
  const thumb = { x: 150, y: 300 };
  const presses = async () => (await client.received('command:call')).length;

  await player.scene('drive');
  await player.tap('Phone');
  const tileOf = (name: string) => player.route('MenuPhoneRoute').getByRole('button', { name });
  const tile = tileOf('Contacts');
  await tile.waitFor();
  // The phone slides in, and its first frames look like a halt.
  await page.waitForFunction(() =>
    document
      .getAnimations()
      .every((it) => it.playState !== 'running' || it.effect?.getTiming().iterations === Infinity),
  );
  // Measured once and reused, since waiting for each target would hide a delay between the swipe
  // and the press.
  const place = await middleOf(tile);
  const light = await middleOf(page.getByRole('button', { name: 'Light' }));
  // Another than the pressed one, which pulses under its finger.
  const top = async () => (await tileOf('Messages').boundingBox())?.y;
  const before = (await top()) ?? 0;
  // Four rounds with steering alone, then four in which the list also scrolls, up and back down in
  // turn, so that each pair ends where it began.
  for (const scroll of [0, 0, 0, 0, -1, 1, -1, 1]) {
    await finger.down(thumb);
    if (scroll) {
      await finger.down(place);
      // Where it begins to scroll, and how far the list then goes with it.
      for (const step of [25, 30, 30]) await finger.move(0, step * scroll);
      // Of the 85 pixels that the finger travels, the first 25 start the scrolling and the other
      // 60 move the list. Upwards that gives 60 less than before, and downwards the starting place
      // again.
      await expect.poll(top).toBeCloseTo(scroll < 0 ? before - 60 : before, 0);
      await finger.lift();
    }
    // The scrolling finger is gone by now, so these moves belong to the thumb: 4 × 30 = 120 pixels
    // to the right. The light is pressed directly after it lifts.
    for (let step = 0; step < 4; step++) await finger.move(30, 0);
    await finger.lift();
    await finger.down(light);
    await finger.lift();
  }
  // One press for each of the eight rounds. A press swallowed after a swipe leaves the count
  // short.
  await expect.poll(presses).toBe(8);

  // The browser scrolls for a finger that is alone, and only for as long.
  await finger.down(place);
  for (const step of [-30, -30]) await finger.move(0, step);
  await expect.poll(top).toBeLessThan(before - 10);
  await finger.down(thumb);
  await finger.move(40, 0);
  const halt = await top();
  await finger.move(0, 40);
  // The thumb began at 150, 300 and moved by 40 each way, hence 190, 340. The game must get these
  // moves even though the first finger had been scrolling.
  await expect
    .poll(async () => (await player.device.received('client', 'game:touchEvent')).at(-1))
    .toEqual([3, 0, 190, 340, 0, 0, 0, 0]);
  await finger.down(light);
  await finger.lift();
  await expect.poll(presses).toBe(9);
  // The list has stood still since the thumb came down. The check after it confirms that no finger
  // resting or scrolling on a tile has opened its section.
  expect(await top()).toBe(halt);
  expect(await client.received('playerMenu:onSectionClick')).toEqual([]);
});
