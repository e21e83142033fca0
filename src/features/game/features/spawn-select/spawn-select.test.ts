/*
 * Drives the spawn choice through a started app: places go in as client navigation calls, and the
 * checks read the cubit's state, the messages sent back and the analytics events. One table covers
 * how offers are read, and one long test follows a choice over two offers, a failure and a double
 * confirmation.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { startApp } from '#test/start-app.ts';
import { SpawnSelectCubit } from './presentation/spawn-select-cubit.ts';

async function open(places: string) {
  const app = await startApp();
  const cubit = getIt.get(SpawnSelectCubit);
  // The first offer pushes the screen; later ones replace it by default.
  async function offer(places: string, method = 'navigation:replace') {
    await app.call(method, '/spawn-select', `{"places":${places}}`);
    await expect.poll(() => cubit.state.step).toBe('choosing');
  }
  await offer(places, 'navigation:push');
  const events = () => app.events.filter(([type]) => type.startsWith('spawn'));
  return { app, cubit, offer, events };
}

// Cards come in a fixed order, not the offered one: 6, 0, 2 is shown as 0, 6, 2. In the second row
// 1.7 counts as 1, while the unknown 9 and the badly typed entries drop out.
test.each([
  ['[[6,true],[0,true],[2,false]]', 'lastPosition,newbieVillage,house', 'newbieVillage'],
  ['[[2,true],[1.7,true],[9,true],["0",true],[3,"true"],[4],5]', 'station,house', 'station'],
  ['[[0,false]]', 'lastPosition', undefined],
  ['7', '', undefined],
])('%s shows %s and selects %s', async (places, shown, selected) => {
  const { state } = (await open(places)).cubit;
  expect([state.places.map(({ id }) => id).join(), state.selectedPlaceId]).toEqual([
    shown,
    selected,
  ]);
});

test('a new offer drops a closed choice, a failed confirmation can be repeated, and only one counts', async () => {
  const { app, cubit, offer, events } = await open('[[6,true],[1,true],[2,false]]');
  cubit.selectCard('house');
  cubit.selectCard('station');
  await offer('[[6,true],[1,false]]');
  // The step is already 'choosing' before a second offer, so the wait inside offer may pass at
  // once; this one waits for the new places.
  await expect.poll(() => cubit.state.selectedPlaceId).toBeUndefined();
  cubit.selectCard('newbieVillage');

  const client = getIt.get(ClientInteraction);
  const failing = vi.spyOn(client, 'callMethod').mockRejectedValue(new Error('gone'));
  await cubit.confirm();
  expect(cubit.state.step).toBe('choosing');
  failing.mockRestore();
  await Promise.all([cubit.confirm(), cubit.confirm()]);

  expect(app.sent.filter((it) => it.startsWith('spawnSelect'))).toEqual([
    'spawnSelect:selectPlace [6]',
  ]);
  // The closed 'house' leaves no event, nor does the failed confirmation. The 2 counts 'station'
  // and 'newbieVillage' over both offers.
  expect(events()).toMatchObject([
    ['spawn_select_open', { available_spawn_points: '6,1', default_selected: 6 }],
    ['spawn_select', { selected_spawn: 1 }],
    ['spawn_select', { selected_spawn: 6, available_spawn_points: '6' }],
    [
      'spawn_select_confirm',
      { final_spawn: 6, is_default_confirmed: true, selection_changed_count: 2 },
    ],
  ]);
  await app.call('navigation:close', '/spawn-select');
  await expect.poll(() => app.sent).toContain('game:stopScriptSound [7318]');
});
