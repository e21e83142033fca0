/*
 * Sells a subscription in blocks of 28 days, reports how it stands and credits the VG of the day.
 * Each account keeps only the day on which its subscription ends and the day last credited; the
 * days left, the purchases left and the waiting times are worked out from these and the clock. The
 * seller that is registered here checks and delivers a purchase, and the claim pays once a day
 * while days are left.
 */
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { addSeller, type Book, bookOf } from '../ledger/ledger.ts';
import { pictureUrl } from '../pictures/back-end.ts';

const day = 86_400_000;
const daysPerPurchase = 28;
const purchasesMax = 6;
/** Days are counted from 1970, and begin at five in the morning. */
const dayStart = 5 * 3_600_000;
/**
 * The start is taken off before dividing, so 04:59 UTC still belongs to the day before.
 */
const today = () => Math.floor((Date.now() - dayStart) / day);
/**
 * Counts to the start of a day that lies so many days ahead: at 04:00 UTC, 1 gives 3600.
 */
const secondsUntil = (days: number) =>
  Math.ceil(((today() + days) * day + dayStart - Date.now()) / 1000);

export const dawnProduct = {
  name: 'Velno Dawn',
  storeItemId: 'item-velno_dawn',
  totalVg: 1240,
  purchaseBonusAmount: 100,
  rewardTexts: ['+100 VG at once', '+35 VG from Saturday to Thursday', 'Every Friday: +75 VG'],
  termsText: '',
  price: { code: 'USD', amount: '5.99' },
  priceOld: { code: 'USD', amount: '9.99' },
  discount: 40,
  badgeText: 'Best value',
};

/** The first day without a subscription, and the last one that was credited. */
const subscriptions = () => ({
  newcomer: { end: 0, credited: 0 },
  veteran: { end: 0, credited: 0 },
});

/**
 * An `end` that has passed, like the 0 at the beginning, gives 0 and not a negative number.
 */
export const dawnDaysLeft = ({ state }: Call, { account }: Book) =>
  Math.max(state(subscriptions)[account].end - today(), 0);

/**
 * A block that has begun counts as a whole: 29 days left are 2 blocks, which leaves 4 of the 6
 * purchases.
 */
const purchasesLeft = (days: number) => purchasesMax - Math.ceil(days / daysPerPurchase);

addSeller((call, storeItemId) =>
  storeItemId === dawnProduct.storeItemId
    ? {
        title: dawnProduct.name,
        picture: pictureUrl('currency/gems_1.webp'),
        price: dawnProduct.price,
        check(book) {
          if (purchasesLeft(dawnDaysLeft(call, book)) > 0) return;
          throw new Refusal(409, 'SOLD_OUT', 'No further subscription can be added');
        },
        deliver(book) {
          // New days are added to those left: bought with 10 remaining, the subscription ends 38
          // days from today. After a lapse it counts from today.
          const end = today() + dawnDaysLeft(call, book) + daysPerPurchase;
          call.state(subscriptions)[book.account].end = end;
          book.balances.vg += dawnProduct.purchaseBonusAmount;
          return undefined;
        },
      }
    : undefined,
);

export const routes: Routes = {
  'GET /api/v1/velno-dawn/': (call) => {
    const days = dawnDaysLeft(call, bookOf(call));
    const canBuy = purchasesLeft(days) > 0;
    // At the maximum, buying opens again when the days left fall to 5 * 28 = 140, so with 150 left
    // that is 10 days ahead.
    const unlockInSec = secondsUntil(days - (purchasesMax - 1) * daysPerPurchase);
    return ok({
      product: dawnProduct,
      subscription: {
        isActive: days > 0,
        daysRemaining: Math.max(days - 1, 0),
        secondsUntilDailyReset: secondsUntil(1),
        purchasesLeft: purchasesLeft(days),
        purchasesMax,
      },
      purchaseButton: { canBuy, unlockInSec: canBuy ? null : unlockInSec },
    });
  },

  'POST /api/v1/velno-dawn/claim-notification': (call) => {
    const book = bookOf(call);
    const subscription = call.state(subscriptions)[book.account];
    const days = dawnDaysLeft(call, book);
    // A second claim on the same day, or one without a subscription, gets an empty answer and adds
    // nothing.
    if (days === 0 || subscription.credited === today()) return ok({});
    subscription.credited = today();
    // Made from the day's number and not from the clock, so Friday too lasts from five to five
    // UTC.
    const isFriday = new Date(today() * day).getUTCDay() === 5;
    const vgAmount = isFriday ? 75 : 35;
    book.balances.vg += vgAmount;
    // Rounded up to whole blocks: 30 days left give 56.
    const totalDays = Math.ceil(days / daysPerPurchase) * daysPerPurchase;
    return ok({ vgAmount, daysRemaining: days - 1, totalDays });
  },
};
