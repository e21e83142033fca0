import type { RequestState } from '#core/bloc/request-state.ts';
import type { CaseEntity, SpecialCaseProgressEntity } from '../domain/case-entities.ts';

export interface ShopCasesState {
  readonly status: RequestState;
  readonly cases: readonly CaseEntity[];
  readonly specialCaseProgress?: SpecialCaseProgressEntity;
  /** Both lie within their lists, unless these are empty. */
  readonly selectedCaseIndex: number;
  readonly selectedItemIndex: number;
  readonly isOpeningCase: boolean;
  /** How the last opening has failed. */
  readonly openProblem?: 'refused' | 'unknown';
  readonly hasSeenCasesTutorial: boolean;
}

export const selectedCaseOf = (state: ShopCasesState): CaseEntity | undefined =>
  state.cases[state.selectedCaseIndex];
