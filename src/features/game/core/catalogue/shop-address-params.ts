/*
 * Translates between a screen address with text parameters and a typed place in the shop. Reading
 * checks the section against the known names and takes the vehicle as an integer; writing turns
 * each given field back into text under the same key.
 */
import { ScreenAddress } from '#game/core/navigation/screen-address.ts';
import type { SubcategoryType } from './category.ts';
import type { ShopSection } from './shop.ts';

/** A place in the shop; without any field it opens where it was. */
export interface ShopAddressParams {
  readonly section?: ShopSection;
  readonly category?: string;
  readonly sub?: string;
  readonly product?: string;
  /** The game object of a vehicle that is on sale. */
  readonly vehicle?: number;
  readonly case?: string;
}

const sections = ['main', 'storage', 'cases'] as const;
const keys = ['section', 'category', 'sub', 'product', 'vehicle', 'case'] as const;

export const ShopAddressParams = {
  from(address: ScreenAddress): ShopAddressParams {
    const { params } = address;
    const section = sections.find((name) => name === params.get('section'));
    // An unknown section counts as missing. A case alone is enough to open its section: `case=a`
    // without a section gives 'cases'.
    return {
      section: section ?? (params.has('case') ? 'cases' : undefined),
      category: params.get('category'),
      sub: params.get('sub'),
      product: params.get('product'),
      vehicle: address.integer('vehicle'),
      case: params.get('case'),
    };
  },

  currencies: (sub: SubcategoryType): ShopAddressParams => ({ category: 'currencies', sub }),

  toAddress(place: ShopAddressParams = {}): ScreenAddress {
    // Only undefined is left out; an empty text or a 0 still becomes a parameter.
    const given = keys.filter((key) => place[key] !== undefined);
    return new ScreenAddress('shop', new Map(given.map((key) => [key, String(place[key])])));
  },
};
