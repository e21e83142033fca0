/*
 * Describes rewards to whoever asks for them by type code and ids. The route takes the type and
 * the ids from the query, looks each id up in the table of entries and has contentOf turn the row
 * into the content that is sent. VIP is handled apart, since its title is made from an amount and
 * not read from the table.
 */
import { ok, type Routes } from '../../server/route.ts';
import { imageOf } from '../pictures/back-end.ts';

/**
 * The optional fourth place is the description; a row without it gives content whose description
 * is undefined.
 */
type Entry = readonly [title: string, picture: string, rarity: string, description?: string];

/** By the code of the reward's type, then by its id. Currencies have no entries. */
const entries: Record<string, Record<string, Entry>> = {
  0: {
    1901: ['Crown', 'accessories/crown', 'legendary'],
    1911: ['Carnival Mask', 'accessories/carnival_mask', 'very_rare'],
    1912: ['Hockey Mask', 'accessories/hockey_mask', 'rare'],
    1921: ['Wings', 'accessories/wings', 'legendary'],
    1922: ['Guitar', 'accessories/guitar', 'very_rare'],
    2001: ['Energy drink', 'items/energy_drink', 'common'],
    2002: [
      'First-aid kit',
      'items/medkit',
      'uncommon',
      'Restores {FF8A34}50 health{FFFFFF}, wherever the night takes you.',
    ],
    2003: ['Repair kit', 'items/repair_kit', 'uncommon'],
  },
  3: {
    120: ['The Boss', 'skins/boss', 'legendary'],
    123: ['Pink Riot', 'skins/rocker', 'very_rare'],
    126: ['Angel', 'skins/angel', 'event'],
    131: ['Midnight Witch', 'halloween/witch', 'very_rare', 'Broom not included.'],
    132: [
      'Mister Pumpkin',
      'halloween/pumpkin_head',
      'rare',
      'Always the brightest head in the room.',
    ],
  },
  4: {
    402: ['Fuego GT', 'vehicles/coupe', 'very_rare'],
    411: ['Dorado RS', 'vehicles/supercar', 'legendary'],
    442: [
      'Calabaza V8',
      'halloween/pumpkin_car',
      'legendary',
      'Stays a car {FF8A34}after midnight{FFFFFF}.',
    ],
    522: ['Rayo 900', 'vehicles/motorbike', 'rare'],
  },
  10: {
    1: ['Standard case', 'cases/standard', 'rare'],
    2: ['Legendary case', 'cases/legendary', 'legendary'],
  },
};

/**
 * The id comes from the caller because a row does not hold its own key.
 */
const contentOf = (id: string, [title, picture, rarity, description]: Entry) => ({
  id,
  title,
  description,
  rarity,
  productImage: imageOf(picture),
});

export const routes: Routes = {
  'GET /api/v1/content/entries': ({ query }) => {
    const type = query.get('type') ?? '';
    // The amount is in seconds and is rounded up to whole days: 259,200 gives 3, so "VIP for 3
    // days", while 90,000 gives 2.
    if (type === '1') {
      const days = Math.ceil(Number(query.get('amount')) / 86_400);
      const title = `VIP for ${days} ${days === 1 ? 'day' : 'days'}`;
      return ok([contentOf('vip', [title, 'items/vip_gold', 'very_rare'])]);
    }
    // An empty array makes flatMap drop an id that has no entry, so the answer can be shorter than
    // the list of ids. Its order is that of the query, and a repeated id is answered twice.
    return ok(
      query.getAll('ids').flatMap((id) => {
        // A type without a table, such as a currency's, gives undefined here instead of throwing.
        const entry = entries[type]?.[id];
        return entry ? contentOf(id, entry) : [];
      }),
    );
  },
};
