/*
 * Checks the catalogue's schemas and price rules together, from raw JSON to the text and the
 * purchase route. The helpers build a minimal product and parse it, and one shared shop serves the
 * tests of routes and of the top bar. Its currencies hold a duplicate and an odd spelling on
 * purpose.
 */
import * as v from 'valibot';
import { expect, test } from 'vitest';
import { groupByCode, priceString, productSchema } from './product.ts';
import { purchaseRouteFor, shopSchema, topBarCurrencies } from './shop.ts';

/**
 * The three fields without which a product doesn't parse; `more` is spread last, so it can replace
 * them.
 */
const json = (more: object) => ({ code: 'x', type: 'item', title: 'X', ...more });
const product = (more: object) => v.parse(productSchema, json(more));

// In turn: a number as the amount, an attribute that isn't an object, a number as the rarity, and
// a bundle part without type and title.
test.each([
  { price: { code: 'velno', amount: 1500 } },
  { attributes: [1] },
  { rarity: 3 },
  { items: [{ code: 'part' }] },
])('one wrong type fails the whole catalogue: %j', (fault) => {
  const read = (more: object) => {
    const category = { code: 'a', subcategories: [{ code: 'b', items: [json(more)] }] };
    return v.safeParse(shopSchema, { currencies: [], categories: [category] }).success;
  };
  // The first result shows that the surrounding category is valid, so the failure can only come
  // from the fault.
  expect([read({}), read(fault)]).toEqual([true, false]);
});

test('what is loose in a product is read leniently', () => {
  const loose = { attributes: 'none', rarity: 'Very_Rare ', discount: 29.9, layoutType: 'Offer' };
  expect(product({ ...loose, isFree: null })).toMatchObject({
    attributes: [],
    options: [],
    rarity: 'epic',
    discount: 29,
    layoutType: undefined,
    isFree: false,
  });
});

/**
 * 'reals' and 'rsoft' are the same currency to the game. The type 'Fiat' is read as 'other', since
 * only the lower-case 'fiat' is recognised.
 */
const shop = v.parse(shopSchema, {
  categories: [],
  currencies: [
    { code: 'reals', type: 'other' },
    { code: 'rsoft', type: 'other' },
    { code: 'EUR', type: 'fiat' },
    { code: 'velno', type: 'Fiat' },
  ],
});

// A free product is paid the internal way even when it is priced in euros. 'VELNO' still gets the
// short price text, which ignores case, but the shop lists only 'velno', so no price type is found
// and the route is 'unavailable'.
test.each([
  ['velno', false, '1500', 'internal'],
  ['EUR', false, '1500.00 EUR', 'fiat'],
  ['EUR', true, '1500.00 EUR', 'internal'],
  ['VELNO', false, '1500', 'unavailable'],
])('a price in %s (free: %s) reads %s and is paid the %s way', (code, isFree, text, route) => {
  const priced = product({ isFree, price: { code, amount: '1500.00' } });
  expect([priceString(priced), purchaseRouteFor(shop, priced)]).toEqual([text, route]);
});

test('the top bar has each of the game’s currencies once', () => {
  expect(topBarCurrencies(shop).map(({ code }) => code)).toEqual(['reals', 'velno']);
});

// The gender change stands between the two SIM numbers, which shows that a group needn't be
// contiguous and takes the place of its first member.
test('SIM numbers make one group, cheapest first', () => {
  const rows = {
    unique_sim_card_number_3: '1000',
    change_game_gender: '5',
    unique_sim_card_number_6: '200',
  };
  const products = Object.entries(rows).map(([code, amount]) =>
    product({ code, price: { code: 'velno', amount } }),
  );
  expect(groupByCode(products).map((group) => group.map((it) => it.price?.amount))).toEqual([
    ['200', '1000'],
    ['5'],
  ]);
});
