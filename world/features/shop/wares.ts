/*
 * Turns a catalogue product into something the ledger can sell. shopWare finds the product and
 * ties its price, stock check and delivery together; deliver then credits a balance or grants a
 * good.
 */
import { type Call, Refusal } from '../../server/route.ts';
import { type Book, type Good, grant, type Sale, type Ware } from '../ledger/ledger.ts';
import { findProduct, type Product } from './catalogue.ts';

/**
 * Types that are missing here, such as weapon, go to "other".
 */
export const storageTabs: Record<string, string> = {
  vip: 'vip',
  skin: 'skins',
  vehicle: 'transport',
  accessory: 'accessories',
};

function deliver(book: Book, product: Product, sale: Sale): Good['place'] | undefined {
  const { type, code, title, items, rarity, description, productImage, icon } = product;
  // Five kits in a part, bought twice, make 10.
  const quantity = (product.quantity ?? 1) * sale.quantity;
  // map delivers every part before find picks the first place; searching directly would stop at
  // the first good granted.
  if (items) return items.map((item) => deliver(book, item, sale)).find(Boolean);
  if (type === 'coins' || type === 'reals')
    book.balances[type === 'coins' ? 'vc' : type] += quantity;
  if (['coins', 'reals', 'service'].includes(type)) return undefined;
  const hours = product.options?.find(({ name }) => name === 'duration_hours')?.value;
  const { zezEdeduvAd, options, attributes } = product;
  // Only an explicit false sends the good to storage; a missing answer means the inventory.
  return grant(book, {
    place: sale.extra.hasInventorySlots === false ? 'storage' : 'inventory',
    code,
    title,
    quantity,
    category: storageTabs[type] ?? 'other',
    details: { rarity, description, productImage, icon, zezEdeduvAd, options, attributes, hours },
  }).place;
}

/** A product of the catalogue, as the ledger sells it. */
export function shopWare({ state }: Call, storeItemId: string): Ware | undefined {
  const product = findProduct(state, storeItemId);
  // The record's own counter, so that lowering it below is seen by later checks.
  const stock = product?.counterLimited;
  return (
    product && {
      title: product.title,
      picture: product.productImage.url,
      price: product.isFree ? null : product.price,
      check(_, quantity) {
        // Buying exactly what is left is still allowed.
        if (stock && stock.left < quantity) throw new Refusal(409, 'SOLD_OUT', 'None is left');
      },
      deliver(book, sale) {
        if (stock) {
          stock.left = Math.max(stock.left - sale.quantity, 0);
          stock.text = `${stock.left} / ${stock.total}`;
        }
        return deliver(book, product, sale);
      },
    }
  );
}
