import type { ClientFeature } from '../../page/client/game.ts';
import { player, tellMoney } from '../player/client.ts';
import type { Book, Good } from './ledger.ts';

const slotKinds = ['item-additional_business_slot', 'item-additional_car_slot'];

/** What the ledger has handed to the game. */
export const belongings = () => ({ goods: [] as Good[] });

/** The game's server reads the ledger whenever it hears of a purchase, and tells the client. */
export const client: ClientFeature = (game) => {
  const me = game.state(player);
  // The game earns and spends too, so only what has changed in the ledger is taken over.
  let known = { vc: me.coins, reals: me.reals, sales: 0, goods: 0 };
  let accountKey: string | undefined;
  let reading = Promise.resolve();

  async function read() {
    accountKey ??= await game.resultOf('launcher:getAccountKey');
    const answer = await fetch(`https://outside.tavermo.example/ledger/${accountKey}`);
    if (!answer.ok) return;
    const { balances, sales, goods }: Book = await answer.json();
    const { vc, reals } = balances;
    for (const { storeItemId, quantity } of sales.slice(known.sales)) {
      const slots = me.slots[slotKinds.indexOf(storeItemId)];
      if (!slots) continue;
      slots.count += quantity;
      slots.free += quantity;
    }
    for (const { category, place, quantity, details } of goods.slice(known.goods)) {
      const garage = me.slots[1];
      if (place !== 'inventory') continue;
      if (category === 'transport' && garage) garage.free = Math.max(garage.free - quantity, 0);
      if (category === 'vip') me.vipSeconds += Number(details?.hours ?? 0) * quantity * 3600;
    }
    game.state(belongings).goods = goods.filter(({ place }) => place === 'inventory');
    me.coins += vc - known.vc;
    me.reals += reals - known.reals;
    const hasMoneyChanged = vc !== known.vc || reals !== known.reals;
    known = { vc, reals, sales: sales.length, goods: goods.length };
    if (hasMoneyChanged) tellMoney(game);
    if (me.vipSeconds > 0) game.tell('player:sendInfo', [2, me.vipSeconds]);
  }

  function catchUp() {
    reading = reading.then(read).catch(() => {});
  }

  // The web checkout tells the client nothing: its server hears of that from the back end.
  addEventListener('worldpayment', catchUp);
  game.onEnd(() => removeEventListener('worldpayment', catchUp));

  return {
    opening: catchUp,
    answers: {
      'purchaseFlow:onPurchaseSuccess': catchUp,
      'purchaseFlow:onBalanceChanged': catchUp,
      'newShop:openCases': catchUp,
      'storage:itemMoved': catchUp,
    },
  };
};
