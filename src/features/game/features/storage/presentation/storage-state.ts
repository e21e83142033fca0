import type { RequestState } from '#core/bloc/request-state.ts';
import type { Loadable } from '#shared/models/loadable.ts';
import { isIn, type StorageCategory, type StorageItemEntity } from '../domain/storage-item.ts';
import { type OpenStack, stackKeyOf } from '../domain/takes-interactor.ts';

/** Why the game has no room for a stack. */
export type MoveRefusal = 'noInventorySlots' | 'noTransportSlots';

export interface StorageState {
  readonly status: RequestState;
  /** Absent until a load has succeeded. */
  readonly items?: readonly StorageItemEntity[];
  readonly dustBalance: number;
  readonly selectedCategory: StorageCategory;
  /** In `filteredItemsOf`. */
  readonly selectedItemIndex?: number;
  /** Of the selected stack; a refusal stays until another one is selected. */
  readonly moveCheck?: 'checking' | MoveRefusal;
  readonly isLoadingMaxTakeQuantity: boolean;
  readonly itemCountInInventory: Loadable<number>;
  readonly openStacks: readonly OpenStack[];
  readonly isDusting: boolean;
  /** A check or a move runs. */
  readonly isActivating: boolean;
}

export type StorageEvent =
  | { readonly type: MoveRefusal | 'requestError' | 'itemExpired' | 'movedToInventory' }
  | { readonly type: 'dusted'; readonly dustAdded: number };

type Shelf = Pick<StorageState, 'items' | 'selectedCategory'>;

export const filteredItemsOf = ({ items = [], selectedCategory }: Shelf) =>
  items.filter((item) => isIn(selectedCategory, item));

export const isBeingTaken = ({ openStacks }: StorageState, item: StorageItemEntity) =>
  openStacks.some(({ key, isHeld }) => isHeld && key === stackKeyOf(item));

export const selectedItemOf = (state: StorageState): StorageItemEntity | undefined =>
  filteredItemsOf(state)[state.selectedItemIndex ?? -1];
