/*
 * Gives an account one accessory for its first purchase of coins. The status goes from locked to
 * available to claimed; it is worked out from the ledger's sales and the claimed set on each
 * request, so a purchase needs no call here. Seen is kept apart and affects the novelty badge
 * alone.
 */
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { prize, putInStorage } from '../cases/prizes.ts';
import { bookOf } from '../ledger/ledger.ts';
import { findProduct } from '../shop/catalogue.ts';

const attachmentPoints = {
  wings: 'Back',
  carnival_mask: 'Face',
  crown: 'Head',
  guitar: 'Back',
  star_glasses: 'Face',
  headphones: 'Head',
};

const bonuses = () => ({ seen: new Set<string>(), claimed: new Set<string>() });

/**
 * Claimed is tested first, because the sale that opened the bonus stays in the book and would make
 * it available again.
 */
export function bonusStatus(call: Call) {
  const { account, sales } = bookOf(call);
  if (call.state(bonuses).claimed.has(account)) return 'claimed';
  const hasToppedUp = sales.some((it) => findProduct(call.state, it.storeItemId)?.type === 'coins');
  return hasToppedUp ? 'available' : 'locked';
}

export const routes: Routes = {
  'GET /api/v1/ftub/state': (call) => {
    const rewards = Object.entries(attachmentPoints).map(([gameObjectId, attachmentPoint]) => {
      const { title, rarity, zezEdeduvAd, image } = prize(gameObjectId);
      return { gameObjectId, zezEdeduvAd, title, attachmentPoint, rarity, image };
    });
    const novelty = !call.state(bonuses).seen.has(bookOf(call).account);
    return ok({ status: bonusStatus(call), rewards, badges: { availability: '1/1', novelty } });
  },

  'POST /api/v1/ftub/claim': (call) => {
    const book = bookOf(call);
    const code = String(call.json.gameObjectId);
    if (bonusStatus(call) !== 'available') throw new Refusal(409, 'NOT_AVAILABLE', 'No bonus');
    // Own keys only, so that an inherited name such as toString is refused too. The status was
    // tested before, so a locked account gets 409 even for an unknown code.
    if (!Object.hasOwn(attachmentPoints, code)) {
      throw new Refusal(400, 'REWARD_NOT_FOUND', `No accessory ${code}`);
    }
    // Marked in the same step as the prize is stored, so a second claim meets the 409 above.
    call.state(bonuses).claimed.add(book.account);
    putInStorage(book, prize(code));
    return ok({ success: true });
  },

  'POST /api/v1/ftub/seen': (call) => {
    call.state(bonuses).seen.add(bookOf(call).account);
    return ok({ success: true });
  },
};
