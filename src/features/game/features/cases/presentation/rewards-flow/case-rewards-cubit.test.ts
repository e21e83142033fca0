import * as v from 'valibot';
import { expect, test, vi } from 'vitest';
import { caseOpenResultSchema } from '../../domain/case-entities.ts';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { totalSprayDust } from './case-rewards-state.ts';

/** Rewards "a", "b", …, each two units of ten dust unless it says otherwise. */
function flowOf(...rewards: object[]) {
  const dustItems = vi.fn().mockResolvedValue({});
  const logEvent = vi.fn();
  const play = vi.fn().mockResolvedValue(undefined);
  const cubit = new CaseRewardsCubit({ dustItems }, { logEvent }, { play });
  const filled = rewards.map((own, index) => {
    const code = 'abcdef'[index];
    const usual = { title: code, quantity: 2, canDust: true, dustPrice: 10 };
    return { ...usual, code, storageItemId: `stored-${code}`, ...own };
  });
  cubit.init(v.parse(caseOpenResultSchema, { operationId: 'op', rewards: filled }));
  return {
    cubit,
    dustItems,
    logged: (type: string) =>
      logEvent.mock.calls.flatMap(([it, own]) => (it === type ? [own] : [])),
    sounds: () => play.mock.calls.map(([{ name }]) => name),
    selected: () => [...cubit.state.selectedForSpray],
    left: () => cubit.state.result.rewards.map(({ code }) => code).join(''),
  };
}

test.each([
  { rewards: [], phase: 'summary', selection: [], announced: 0 },
  { rewards: [{}], phase: 'summary', selection: [0], announced: 0 },
  { rewards: [{ canDust: false }], phase: 'summary', selection: [], announced: 0 },
  { rewards: [{}, {}], phase: 'revealing', selection: [], announced: 1 },
])('the opening of $rewards leads to $phase', ({ rewards, phase, selection, announced }) => {
  const { cubit, selected, logged } = flowOf(...rewards);
  cubit.openingComplete();
  expect(cubit.state.phase).toBe('transitionIn');
  cubit.transitionInComplete();
  cubit.openingComplete();
  expect([cubit.state.phase, selected()]).toEqual([phase, selection]);
  expect(logged('ScreenX10Open')).toHaveLength(announced);
  expect(logged('ItemGetFromCase')).toHaveLength(rewards.length);
});

test('the tap on the last reward leads to the summary', () => {
  const { cubit } = flowOf({}, {});
  cubit.transitionInComplete();
  cubit.openingComplete();
  cubit.advanceReveal();
  expect(cubit.state).toMatchObject({ phase: 'revealing', revealIndex: 1 });
  cubit.advanceReveal();
  expect(cubit.state).toMatchObject({ phase: 'summary', revealIndex: 1 });
});

test('only what can be dusted is selected, and only a change makes a sound', () => {
  const { cubit, selected, sounds } = flowOf({}, { canDust: false }, {});
  for (const index of [1, 3, 2]) cubit.toggleSpraySelection(index);
  expect(selected()).toEqual([2]);
  cubit.toggleSelectAll();
  expect(selected()).toEqual([0, 2]);
  cubit.toggleSelectAll();
  expect([selected(), sounds().length]).toEqual([[], 3]);
});

test('only what was sent is counted, logged and removed', async () => {
  const { cubit, dustItems, logged, left, selected } = flowOf({}, {}, { storageItemId: null }, {});
  cubit.toggleSpraySelection(2);
  expect(await cubit.spraySelected()).toBe(false);

  for (const index of [3, 1]) cubit.toggleSpraySelection(index);
  expect(totalSprayDust(cubit.state)).toBe(40);
  expect(await cubit.spraySelected()).toBe(true);
  cubit.finishSalvage();
  cubit.claimRewards();

  expect(dustItems.mock.calls).toEqual([[['stored-d', 'stored-b']]]);
  expect([left(), selected()]).toEqual(['ac', []]);
  expect(logged('ItemDelete')).toEqual(
    ['d', 'b'].map((code) => ({
      item_name: code,
      item_id: code,
      amount: 2,
      distortion_get: 20,
      source: 'case',
    })),
  );
  expect(logged('CaseInteraction')).toEqual([
    { button_name: 'disenchant', amount: 2, value: 40 },
    { button_name: 'claim', items_content: '[{"name":"a","count":2},{"name":"c","count":2}]' },
  ]);
});

test('a failed spray keeps the rewards and the selection', async () => {
  const { cubit, dustItems, logged, left, selected, sounds } = flowOf({});
  dustItems.mockRejectedValue(new Error('offline'));
  const spray = cubit.spraySelected();
  expect(cubit.state.isProcessing).toBe(true);
  expect(await spray).toBe(false);
  cubit.finishSalvage();
  expect([left(), selected(), cubit.state.isProcessing]).toEqual(['a', [0], false]);
  expect([logged('ItemDelete'), sounds()]).toEqual([[], ['itemDusting']]);
});
