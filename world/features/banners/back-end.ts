/*
 * Serves the promotional banners from a list that is built anew on each call, with each account's
 * set of seen codes as the state between calls. The ids route leaves out the codes in that set,
 * the impression route adds to it, and the renew route empties it. Reading a banner by its code
 * ignores the set, so one already seen can still be fetched.
 */
import { type Call, ok, type Routes } from '../../server/route.ts';
import { bonusStatus } from '../first-top-up-bonus/back-end.ts';
import { namedBook } from '../ledger/back-end.ts';
import { bookOf } from '../ledger/ledger.ts';
import { imageOf, pictureUrl } from '../pictures/back-end.ts';
import { dawnDaysLeft, dawnProduct } from '../velno-dawn/back-end.ts';

/** One is enough for a first evening. */
const seenBanners = () => ({
  newcomer: new Set(['racer', 'dawn', 'bonus']),
  veteran: new Set(['showroom', 'racer', 'dawn', 'bonus']),
});

/**
 * Deadlines count from the moment of the request, so each new request moves them on:
 * `inHours(5.5)` is 19,800,000 ms ahead of now.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

const item = (picture: string, rarity: string, quantity?: string) => ({
  imageUrl: pictureUrl(`${picture}.webp`),
  rarity,
  quantity,
});

/** A payload tells the client which screen the button opens. */
function bannersOf(call: Call) {
  // Shared by the banners that lead to the offers as a whole; the others name their own screen.
  const payload = { screen: '/shop?category=offers' };
  return [
    {
      code: 'showroom',
      layoutType: 'promo',
      title: 'New in the showroom',
      text: 'The fastest cars on the coast have arrived. Try one today!',
      endsAt: inHours(52),
      badge: 'last_chance',
      payload: { screen: '/shop?category=transport&sub=Car_Premium' },
    },
    {
      code: 'racer',
      layoutType: 'offer',
      title: 'Street racer',
      text: 'All that you need for the night',
      ctaLabel: 'Take a look',
      endsAt: inHours(5.5),
      availability: { left: 3, total: 10 },
      badge: 'super_sale',
      discountPercent: 30,
      closableAfterSec: 3,
      items: [
        item('vehicles/coupe', 'very_rare'),
        item('skins/racer_bust', 'rare'),
        item('currency/coins_2', 'legendary', 'x300'),
      ],
      payload: { screen: '/shop?category=offers&product=offer_racer' },
    },
    {
      code: 'dawn',
      layoutType: 'velno_dawn',
      totalRewardAmount: dawnProduct.totalVg,
      rewardTexts: dawnProduct.rewardTexts,
      purchaseBonusAmount: dawnProduct.purchaseBonusAmount,
      isActivated: dawnDaysLeft(call, bookOf(call)) > 0,
      payload,
    },
    ...(bonusStatus(call) === 'claimed' ? [] : [{ code: 'bonus', layoutType: 'ftub', payload }]),
  ].map((banner, priority) => ({
    ...banner,
    priority,
    image: imageOf(`banners/${banner.code}`),
  }));
}

/**
 * The live set of the caller's account, not a copy: what is added here decides the next answer of
 * the ids route.
 */
const seenBy = (call: Call) => call.state(seenBanners)[bookOf(call).account];

/**
 * Priority is the place in the full list, given before seen banners are filtered out: 'dawn' on
 * its own is still sent with priority 2.
 */
export const routes: Routes = {
  'GET /api/v1/banners/ids': (call) =>
    ok(
      bannersOf(call)
        .filter(({ code }) => !seenBy(call).has(code))
        .map(({ code, priority, image }) => ({ code, priority, imageUrl: image.url })),
    ),

  'GET /api/v1/banners/': (call) =>
    ok(bannersOf(call).filter(({ code }) => code === call.query.get('code'))),

  'POST /api/v1/banners/:code/impression': (call) => {
    // A set holds a code once, so a repeated impression changes nothing.
    seenBy(call).add(call.param('code'));
    return ok({});
  },

  'POST //outside/banners/renew/:whose': (call) => {
    // The account comes from the book that the path names. The codes it started with go too, so a
    // newcomer is then offered 'racer' and 'dawn' as well.
    call.state(seenBanners)[namedBook(call).account].clear();
    return ok({});
  },
};
