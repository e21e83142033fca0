import * as v from 'valibot';
import { expect, test, vi } from 'vitest';
import type { PlayerBalanceEntity } from '#game/core/currency/player-balance-entity.ts';
import { KeylessSpending } from '#game/core/spending/keyless-spending.ts';
import type { StorageInteractor } from '#game/features/storage/domain/storage-interactor.ts';
import { caseOpenResultSchema } from '../../domain/case-entities.ts';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { totalSprayDust } from './case-rewards-state.ts';

/** Rewards "a", "b", …, each two units of ten dust unless it says otherwise. */
function flowOf(...rewards: object[]) {
  /** What the back end keeps, and what becomes of its answers. */
  const backEnd = { dust: 5, sent: [] as string[][], answers: [] as Error[] };
  const dustItems: StorageInteractor['dustItems'] = (idsOf, { figures, load }) => {
    const send = async () => {
      const ids = idsOf();
      backEnd.sent.push([...ids]);
      const lost = backEnd.answers.shift();
      if (lost?.message !== 'offline') backEnd.dust += 20 * ids.length;
      if (lost) throw lost;
      return { dustAdded: 20, dustBalance: backEnd.dust };
    };
    return spending.attempt({ figures, load, send });
  };
  const spending = new KeylessSpending<number>();
  const refresh = async () => ({ dust: backEnd.dust }) as PlayerBalanceEntity;
  const logEvent = vi.fn();
  const play = vi.fn().mockResolvedValue(undefined);
  const cubit = new CaseRewardsCubit(
    { dustItems, settleDusting: () => spending.forget() },
    { balances: undefined, refresh },
    { logEvent },
    { play },
  );
  const filled = rewards.map((own, index) => {
    const code = 'abcdef'[index];
    const usual = { title: code, quantity: 2, canDust: true, dustPrice: 10 };
    return { ...usual, code, storageItemId: `stored-${code}`, ...own };
  });
  cubit.init(v.parse(caseOpenResultSchema, { operationId: 'op', rewards: filled }));
  return {
    cubit,
    backEnd,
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
  const { cubit, backEnd, logged, left, selected } = flowOf({}, {}, { storageItemId: null }, {});
  cubit.toggleSpraySelection(2);
  expect(await cubit.spraySelected()).toBeUndefined();

  for (const index of [3, 1]) cubit.toggleSpraySelection(index);
  expect(totalSprayDust(cubit.state)).toBe(40);
  expect(await cubit.spraySelected()).toEqual({ kind: 'done', answer: 40 });
  cubit.finishSalvage();
  cubit.claimRewards();

  expect(backEnd.sent).toEqual([['stored-d', 'stored-b']]);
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
  const { cubit, backEnd, logged, left, selected, sounds } = flowOf({});
  backEnd.answers.push(new Error('offline'));
  const spray = cubit.spraySelected();
  expect(cubit.state.isProcessing).toBe(true);
  expect(await spray).toMatchObject({ kind: 'unknown' });
  cubit.finishSalvage();
  expect([left(), selected(), cubit.state.isProcessing]).toEqual(['a', [0], false]);
  expect([logged('ItemDelete'), sounds()]).toEqual([[], ['itemDusting']]);
});

test('a spray whose answer was lost is known by the dust that came', async () => {
  const { cubit, backEnd, left } = flowOf({}, {}, {});
  backEnd.answers.push(new Error('lost'));
  for (const index of [0, 2]) cubit.toggleSpraySelection(index);
  expect(await cubit.spraySelected()).toEqual({ kind: 'done', answer: 40 });
  cubit.finishSalvage();
  expect([left(), backEnd.sent.length]).toEqual(['b', 1]);

  cubit.toggleSpraySelection(0);
  expect(await cubit.spraySelected()).toEqual({ kind: 'done', answer: 20 });
  cubit.finishSalvage();
  expect([left(), backEnd.sent[1]]).toEqual(['', ['stored-b']]);
});
