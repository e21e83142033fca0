/*
 * Brings the storage's tabs and the shop's categories down to one set of move categories, and
 * holds the shapes of a move and its outcomes. The category decides which check StorageInteractor
 * makes: slots, inventory room or none.
 */
import { type CategoryType, holdsSkins } from '#game/core/catalogue/category.ts';
import type { StorageCategory } from './storage-item.ts';

/** How the client is asked whether a good has room. */
export type ItemMoveCategory = 'transport' | 'accessory' | 'skin' | 'other' | 'unknown';

/**
 * 'unknown' leads to no room check, so a VIP good may always proceed.
 */
const byStorageCategory = {
  all: 'unknown',
  vip: 'unknown',
  skins: 'skin',
  transport: 'transport',
  accessories: 'accessory',
  other: 'other',
} as const;

export const ItemMoveCategory = {
  fromStorageCategory: (category: StorageCategory): ItemMoveCategory => byStorageCategory[category],

  fromCategoryType(category: CategoryType, subcategory?: string): ItemMoveCategory {
    // These two names are the same in both sets and pass through; 'skins_accessories' is split by
    // its subcategory below.
    if (category === 'transport' || category === 'other') return category;
    if (category !== 'skins_accessories') return 'unknown';
    return holdsSkins(subcategory) ? 'skin' : 'accessory';
  },
};

export interface ItemMove {
  readonly category?: ItemMoveCategory;
  readonly ignoreSlotLimit?: boolean | null;
  readonly clientObjectId?: number | null;
  readonly quantity: number;
}

export type MaxMoveQuantityResult = number | 'noTransportSlots';

/** `error`: the client gave no answer. */
export type ItemMoveValidationResult =
  'proceed' | 'noTransportSlots' | 'noInventorySlots' | 'error';
