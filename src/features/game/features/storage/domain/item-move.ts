import type { CategoryType } from '#game/features/shop/domain/entities/category.ts';

/** How the client is asked whether a good has room. */
export type ItemMoveCategory = 'transport' | 'accessory' | 'skin' | 'other' | 'unknown';

export const ItemMoveCategory = {
  fromCategoryType(category: CategoryType, subcategory = ''): ItemMoveCategory {
    if (category === 'transport' || category === 'other') return category;
    if (category !== 'skins_accessories') return 'unknown';
    return subcategory.toLowerCase().includes('skins') ? 'skin' : 'accessory';
  },
};

export interface ItemMove {
  readonly category?: ItemMoveCategory;
  readonly ignoreSlotLimit?: boolean | null;
  /** The client's id of the good. */
  readonly zezEdeduvAd?: number | null;
  readonly quantity: number;
}

/** `error`: the client gave no answer. */
export type ItemMoveValidationResult =
  'proceed' | 'noTransportSlots' | 'noInventorySlots' | 'error';
