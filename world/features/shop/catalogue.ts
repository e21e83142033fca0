/*
 * Builds the shop's catalogue as plain data and finds products in it. Small helpers shape prices,
 * discounts and attributes, product() makes a record of them, and the functions for the sections
 * lay the records out in categories. catalogue() joins the sections anew whenever it is called, so
 * end times count from that moment. The other modules reach the products through productsOf, which
 * flattens the tree of categories, and findProduct, which looks one up in the state by its
 * storeItemId.
 */
import type { State } from '../../state.ts';
import { imageOf } from '../pictures/back-end.ts';

interface Image {
  url: string;
}

export interface Product {
  /**
   * Made from the code unless a caller overrides it. It has to be unique among the products that
   * productsOf gives, because findProduct stops at the first match.
   */
  storeItemId: string;
  code: string;
  type: string;
  title: string;
  /** In "velno" (coins), "rsoft" (reals) or "USD". */
  price?: { code: string; amount: string };
  /**
   * Takes the place of a price: shopWare sells such a product at a null price, even if it also has
   * one.
   */
  isFree?: boolean;
  /**
   * What a single purchase holds. Delivery multiplies it by the number bought and takes 1 where it
   * is missing.
   */
  quantity?: number;
  /**
   * Comes from the third column of a Row and is passed on with the granted good. The parts of an
   * offer repeat the number of the same product elsewhere, such as 402 for the Fuego GT.
   */
  zezEdeduvAd?: number;
  /**
   * Marks the product as new for everyone; storeOf clears it for an account that has seen it.
   */
  hasNewBadge?: boolean;
  productImage: Image;
  /**
   * The text repeats the two numbers, so whoever changes left must write the text again, as
   * shopWare does. Without this field the stock has no limit.
   */
  counterLimited?: { text: string; total: number; left: number };
  /**
   * Values are texts even where they mean numbers, as pairs() makes them.
   */
  options?: { name: string; value: string }[];
  /**
   * Filled in only for prices in USD, unless a caller passes its own.
   */
  billingProducts?: { providerCode: string; sku: string; platform: string }[];
  /**
   * The parts of a bundle. They are delivered in place of the bundle itself, and productsOf does
   * not go into them, so findProduct cannot find a part by its own id.
   */
  items?: Product[];
  /**
   * Lets the builders add fields that are not listed, such as rarity, layoutType or bonus. The
   * price is that a misspelt optional field passes the type check, and that these fields read back
   * as unknown.
   */
  [field: string]: unknown;
}

/**
 * A node of the tree: it can hold products, further categories or both.
 */
export interface Category {
  code: string;
  title?: string;
  iconImage: Image;
  selectedIconImage: Image;
  backgroundImage?: Image;
  items?: Product[];
  subcategories?: Category[];
}

/**
 * Takes the currency first and the amount later, which gives one short function for each currency
 * below. The amount becomes a text with two decimals: reals(18000) carries "18000.00".
 */
const price = (code: string) => (amount: number) => ({ code, amount: amount.toFixed(2) });
const [coins, reals, dollars] = [price('velno'), price('rsoft'), price('USD')];
/**
 * In whole Unix seconds, counted from the moment of the call: endsIn(7.5) lies 27,000 seconds
 * ahead. This is why the sections that use it are functions and not constants.
 */
const endsIn = (hours: number) => ({ endTime: Math.round(Date.now() / 1000 + hours * 3600) });
/**
 * What is left comes first, then the total: left(12, 50) reads "12 / 50".
 */
const left = (left: number, total: number) => ({ text: `${left} / ${total}`, total, left });
const pairs = (values: Record<string, string | number>) =>
  Object.entries(values).map(([name, value]) => ({ name, value: String(value) }));

/**
 * What a caller adds to a builder's own fields or puts in their place.
 */
type More = Partial<Product>;

/**
 * The code is the root of the other names: vip_7 gives the storeItemId item-vip_7, and a product
 * in dollars also gets its sku from it. Changing a code therefore changes what clients must ask
 * for.
 */
function product(type: string, code: string, title: string, picture: string, more: More): Product {
  const billingProducts =
    more.price?.code === 'USD'
      ? [{ providerCode: 'google', sku: `com.tavermo.${code}`, platform: 'google' }]
      : undefined;
  const pictures = { productImage: imageOf(picture), icon: imageOf(picture) };
  // The order matters: more is spread last, so its fields win over the ones made here. The VIP
  // part of an offer and rows with their own fields rely on such overriding.
  return { storeItemId: `item-${code}`, code, type, title, ...pictures, billingProducts, ...more };
}

/**
 * The icons are found by the code in lower case: Car_Economy needs the pictures
 * shop/icon_car_economy and shop/icon_car_economy_selected. A new category needs both of them.
 */
const category = (code: string, title: string | undefined, more: Partial<Category>): Category => ({
  code,
  title,
  iconImage: imageOf(`shop/icon_${code.toLowerCase()}`),
  selectedIconImage: imageOf(`shop/icon_${code.toLowerCase()}_selected`),
  ...more,
});

/**
 * The type decides which balance grows on delivery, and quantity by how much. So pack('coins',
 * 550, 'coins_2', …) has the code coins_550 and the title "550 coins", and adds 550 for each one
 * bought.
 */
const pack = (type: 'coins' | 'reals', quantity: number, picture: string, more: More) =>
  product(type, `${type}_${quantity}`, `${quantity} ${type}`, `currency/${picture}`, {
    quantity,
    backgroundImage: imageOf(type === 'coins' ? 'shop/card_blue' : 'shop/card_teal'),
    ...more,
  });

/**
 * Delivery reads duration_hours from the options, so 7 days become "168". Options passed in more
 * would replace the whole list and lose the duration.
 */
const vip = (days: number, metal: string, more: More = {}) =>
  product('vip', `vip_${days}`, days === 1 ? '1 day' : `${days} days`, `items/vip_${metal}`, {
    options: pairs({ duration_hours: days * 24 }),
    ...more,
  });

/**
 * The name does double duty as the product's code and as the name of its picture, so renaming a
 * row changes both. The id ends up in zezEdeduvAd.
 */
type Row = [name: string, title: string, id: number, rarity: string, more: More];

/**
 * Turns a table into products that share a type, a folder and a description. The row 'hatchback'
 * in the folder 'vehicles' gets the code hatchback and the picture vehicles/hatchback. A row can
 * still bring its own description, as more comes last.
 */
const goods = (type: string, folder: string, description: string, rows: Row[]) =>
  rows.map(([name, title, zezEdeduvAd, rarity, more]) =>
    product(type, name, title, `${folder}/${name}`, { zezEdeduvAd, rarity, description, ...more }),
  );

/**
 * Both this and barrel give the field attributes, so a row can use just one of them: the later
 * would replace the earlier, not add to it.
 */
const engine = (speed: number, seconds: number, seats: number) => ({
  attributes: pairs({ 'Top speed': `${speed} km/h`, '0-100 km/h': `${seconds} s`, Seats: seats }),
});

const barrel = (damage: number, range: number, rounds: number) => ({
  attributes: pairs({ Damage: damage, Range: `${range} m`, Rounds: rounds }),
});

/**
 * Both prices are in coins, and the discount is the rounded percentage taken off: sale(420, 600)
 * gives 100 - 70 = 30. The former price must not be 0. Spread it instead of a price, not next to
 * one.
 */
const sale = (now: number, before: number) => ({
  price: coins(now),
  priceOld: coins(before),
  discount: Math.round(100 - (100 * now) / before),
});

/**
 * This and best fill the same field, so a product can show only one of the two badges; the one
 * spread last wins.
 */
const hot = { badgeImage: imageOf('shop/badge_hot') };
const best = { badgeImage: imageOf('shop/badge_best') };
/**
 * Apart from the badge itself, this is what makes the shop report that it has something new.
 */
const isNew = { hasNewBadge: true };

const vehicles = (...rows: Row[]) =>
  goods('vehicle', 'vehicles', 'Comes with a full tank and waits in your inventory.', rows);

/**
 * The shop's client opens a page with sub=Car_Premium, so that code must change in both places.
 * The Diablo V8 starts with 0 of 25 left, which lets the shop show a sold-out product: buying even
 * one is refused.
 */
function transport(): Category[] {
  // biome-ignore format: a table
  return [
    category('Car_Economy', 'Economy', { items: vehicles(
      ['hatchback', 'Pico City', 401, 'common', { price: reals(18000), ...engine(150, 12.4, 4) }],
      ['scooter', 'Brisa 50', 462, 'common', { price: reals(4500), ...engine(80, 21, 2) }],
      ['van', 'Surfer Bus', 483, 'uncommon', { ...sale(120, 150), ...engine(130, 15.8, 6) }],
    ) }),
    category('Car_Mid', 'Comfort', { items: vehicles(
      ['sedan', 'Corsario LX', 405, 'uncommon', { price: coins(350), ...engine(190, 8.9, 4) }],
      ['taxi', 'Corsario Taxi', 420, 'common', { price: reals(42000), ...engine(180, 9.6, 4) }],
      ['pickup', 'Toro Ranch', 422, 'rare', { ...sale(420, 600), timeLimited: endsIn(52), ...engine(170, 9.1, 2) }],
      ['suv', 'Sierra 4x4', 400, 'rare', { price: coins(750), ...hot, ...engine(185, 8.2, 5) }],
    ) }),
    category('Car_High', 'Sport', { items: vehicles(
      ['coupe', 'Fuego GT', 402, 'very_rare', { price: coins(1400), ...hot, ...engine(260, 4.8, 2) }],
      ['motorbike', 'Rayo 900', 522, 'rare', { price: coins(900), ...isNew, ...engine(250, 3.4, 2) }],
      ['cabriolet', 'Flamingo', 480, 'event', { price: coins(1600), counterLimited: left(12, 50), ...engine(230, 5.9, 2) }],
    ) }),
    category('Car_Premium', 'Premium', { items: vehicles(
      ['supercar', 'Dorado RS', 411, 'legendary', { ...sale(4000, 5000), ...best, timeLimited: endsIn(7.5), ...engine(330, 2.8, 2) }],
      ['muscle', 'Diablo V8', 475, 'very_rare', { price: coins(2500), counterLimited: left(0, 25), ...engine(275, 4.1, 2) }],
    ) }),
  ];
}

/**
 * These categories have no titles of their own. Hats, masks and gear differ in their description
 * but share the type accessory, so all three are delivered into the same storage category.
 */
function wardrobe(): Category[] {
  // biome-ignore format: a table
  return [
    category('skins', undefined, { items: goods('skin', 'skins', 'A new look for your character.', [
      ['boss', 'The Boss', 120, 'legendary', { price: coins(1500), ...best }],
      ['queen', 'Carnival Queen', 121, 'legendary', { ...sale(1200, 1500), timeLimited: endsIn(30) }],
      ['rapper', 'MC Oro', 122, 'very_rare', { price: coins(800), ...isNew }],
      ['rocker', 'Pink Riot', 123, 'very_rare', sale(560, 800)],
      ['captain', 'Captain', 124, 'rare', { price: coins(450) }],
      ['racer', 'Racer', 125, 'rare', { price: coins(450) }],
      ['angel', 'Angel', 126, 'event', { price: coins(2000), counterLimited: left(7, 100) }],
      ['cowboy', 'Cowboy', 127, 'uncommon', { price: coins(200) }],
      ['diva', 'Diva', 128, 'uncommon', { price: reals(25000) }],
      ['tourist', 'Tourist', 129, 'common', { price: reals(6000) }],
    ]) }),
    category('hats', undefined, { items: goods('accessory', 'accessories', 'Goes with any outfit.', [
      ['crown', 'Crown', 1901, 'legendary', { price: coins(1000), isAnimated: true }],
      ['fedora', 'Fedora', 1902, 'rare', { price: coins(180) }],
      ['cowboy_hat', 'Cowboy Hat', 1903, 'uncommon', sale(60, 120)],
      ['headphones', 'Headphones', 1904, 'uncommon', { price: coins(90) }],
      ['cap', 'Star Cap', 1905, 'common', { isFree: true }],
    ]) }),
    category('masks', undefined, { items: goods('accessory', 'accessories', 'Nobody will know you.', [
      ['carnival_mask', 'Carnival Mask', 1911, 'very_rare', { price: coins(400), ...hot }],
      ['hockey_mask', 'Hockey Mask', 1912, 'rare', { price: coins(220) }],
      ['star_glasses', 'Star Glasses', 1913, 'uncommon', { price: coins(80) }],
      ['sunglasses', 'Sunglasses', 1914, 'common', { price: reals(2500) }],
    ]) }),
    category('gear', undefined, { items: goods('accessory', 'accessories', 'Worn over any outfit.', [
      ['wings', 'Wings', 1921, 'legendary', { price: coins(1800), isAnimated: true }],
      ['guitar', 'Guitar', 1922, 'very_rare', { price: coins(500) }],
      ['gold_chain', 'Gold Chain', 1923, 'rare', { price: coins(300) }],
      ['army_backpack', 'Army Backpack', 1924, 'uncommon', { price: coins(110) }],
      ['backpack', 'Backpack', 1925, 'common', { price: reals(3000) }],
    ]) }),
  ];
}

// biome-ignore format: a table
const weapons = () => goods('weapon', 'weapons', 'Needs a weapon licence.', [
  ['gold_rifle', 'Golden Rifle', 31, 'legendary', { price: coins(900), ...best, ...barrel(42, 90, 30) }],
  ['rifle', 'Assault Rifle', 30, 'very_rare', { ...sale(300, 400), timeLimited: endsIn(0.8), ...barrel(36, 80, 30) }],
  ['shotgun', 'Shotgun', 25, 'rare', { price: coins(180), ...barrel(70, 20, 8) }],
  ['gold_pistol', 'Golden Pistol', 24, 'event', { price: coins(450), counterLimited: left(31, 200), ...barrel(46, 35, 7) }],
  ['pistol', 'Pistol', 22, 'uncommon', { price: reals(8000), ...barrel(18, 30, 17) }],
  ['bat', 'Baseball Bat', 5, 'common', { price: reals(900) }],
]);

/**
 * Delivery grants no good for the type service, so nothing bought here shows up in the inventory.
 */
function services(): Product[] {
  // One picture serves as both the product's image and its background.
  const service = (code: string, title: string, picture: string, text: string, more: More) =>
    product('service', code, title, picture, {
      description: text,
      backgroundImage: imageOf(picture),
      ...more,
    });
  // The number of digits goes into the code and the option: sim(3, 400) gives
  // unique_sim_card_number_3 with phone_len "3" for 400 coins. Without it in the code, the three
  // cards would share a storeItemId.
  const sim = (digits: number, amount: number) =>
    service(`unique_sim_card_number_${digits}`, 'Unique SIM card', 'items/sim_card', simText, {
      price: coins(amount),
      rarity: 'very_rare',
      options: pairs({ phone_len: digits }),
    });
  // sim reads this only when it is called, so it may stand below it, but it has to stay above the
  // first call. An earlier call would throw a ReferenceError.
  const simText = 'Choose your own phone number. The shorter it is, the more it costs.';
  // biome-ignore format: a table
  return [
    service('change_game_nickname', 'Name change', 'items/passport', 'Start over under a new name.', { price: coins(100), rarity: 'rare' }),
    service('change_family_name', 'Family name change', 'shop/family', 'Only the leader can rename a family.', { price: coins(250), rarity: 'rare' }),
    service('change_game_gender', 'Gender change', 'shop/gender', 'Your character gets a new look to match.', { price: coins(150), rarity: 'uncommon' }),
    sim(2, 2000), sim(3, 400), sim(4, 150),
    service('additional_car_slot', 'Vehicle slot', 'items/garage_slot', 'Room for one more vehicle.', { ...sale(150, 200), rarity: 'uncommon' }),
    service('additional_business_slot', 'Business slot', 'shop/business', 'Own one more business.', { price: coins(500), rarity: 'legendary' }),
  ];
}

/**
 * Mixes bundles, whose parts are delivered one by one, with single products shown as promos.
 */
function offers(): Product[] {
  // The code comes from the picture's file name: skins/racer_bust gives offer_racer_bust. The
  // prefix keeps a part apart from the product sold alone, and the path must have the form
  // folder/name. Two parts with the same file name would get the same id.
  const part = (type: string, title: string, picture: string, rarity: string, more: More = {}) =>
    product(type, `offer_${picture.split('/')[1]}`, title, picture, {
      rarity,
      description: 'Part of this pack.',
      ...more,
    });
  // The code also names the background, so offer_racer needs the picture shop/offer_racer. The
  // product image is the same for all offers.
  const offer = (type: string, code: string, title: string, more: More) =>
    product(type, code, title, 'cases/legendary', {
      layoutType: 'offer',
      backgroundImage: imageOf(`shop/${code}`),
      ...more,
    });
  // Fixes the type to item, so what is delivered falls into the storage category "other".
  const promo = (code: string, title: string, picture: string, more: More) =>
    product('item', code, title, picture, {
      layoutType: 'promo',
      backgroundImage: imageOf('shop/card_purple'),
      ...more,
    });
  // Prices in dollars spell out priceOld and discount by hand, because sale() counts in coins. The
  // VIP part reuses vip(7, …) for its 168 hours but needs its own storeItemId, since the VIP
  // category already has item-vip_7.
  return [
    offer('bundle', 'offer_racer', 'Street racer', {
      description: 'Own the night streets',
      price: dollars(9.99),
      priceOld: dollars(19.99),
      discount: 50,
      timeLimited: endsIn(53),
      counterLimited: left(3, 5),
      items: [
        part('vehicle', 'Fuego GT', 'vehicles/coupe', 'very_rare', { zezEdeduvAd: 402 }),
        part('skin', 'Racer', 'skins/racer_bust', 'rare', { zezEdeduvAd: 125 }),
        part('coins', 'Coins', 'currency/coins_3', 'legendary', { quantity: 500 }),
      ],
    }),
    promo('daily_gift', 'Daily gift', 'items/energy_drink', {
      description: 'A can a day keeps you running.',
      isFree: true,
      zezEdeduvAd: 2001,
      ...isNew,
    }),
    offer('bundle', 'offer_boss', 'Big boss', {
      description: 'Everything to run this town',
      ...sale(2400, 4000),
      items: [
        part('skin', 'The Boss', 'skins/boss_bust', 'legendary', { zezEdeduvAd: 120 }),
        part('vehicle', 'Sierra 4x4', 'vehicles/suv', 'rare', { zezEdeduvAd: 400 }),
        part('weapon', 'Golden Pistol', 'weapons/gold_pistol', 'very_rare', { zezEdeduvAd: 24 }),
        { ...vip(7, 'silver'), storeItemId: 'item-offer_vip', title: 'VIP', rarity: 'very_rare' },
        part('reals', 'Reals', 'currency/cash_2', 'uncommon', { quantity: 50000 }),
        part('item', 'First-aid kit', 'items/medkit', 'common', { quantity: 5, zezEdeduvAd: 2002 }),
      ],
    }),
    promo('repair_kits', 'Repair kits', 'items/repair_kit', {
      description: 'Ten kits for the road.',
      ...sale(35, 50),
      ...hot,
      quantity: 10,
      zezEdeduvAd: 2003,
      timeLimited: endsIn(5.2),
      counterLimited: left(2, 3),
    }),
    offer('newbie', 'offer_newbie', 'Welcome pack', {
      description: 'Only once, for newcomers',
      price: dollars(0.99),
      items: [
        part('vehicle', 'Brisa 50', 'vehicles/scooter', 'common', { zezEdeduvAd: 462 }),
        part('coins', 'Coins', 'currency/coins_2', 'rare', { quantity: 150 }),
      ],
    }),
  ];
}

/**
 * The quantity already includes the bonus: 550 coins are 500 and 10 percent, 2000 are twice 1000.
 * Delivery reads only the quantity, so bonus and quantityOld are there for display and must be
 * kept in step with it by hand.
 */
function currencies(): Category[] {
  // Wrapped in an object so that it can be spread into a pack's other fields.
  const bonus = (type: string, value: number) => ({ bonus: { type, value } });
  // biome-ignore format: a table
  return [
    category('vc', 'Coins', { items: [
      pack('coins', 100, 'coins_1', { price: dollars(0.99) }),
      pack('coins', 550, 'coins_2', { price: dollars(4.99), quantityOld: 500, ...bonus('percent', 10) }),
      pack('coins', 2000, 'coins_3', { price: dollars(9.99), quantityOld: 1000, ...bonus('multiplier', 2), ...hot }),
      pack('coins', 2500, 'coins_4', { price: dollars(19.99), ...bonus('add_number', 500) }),
      pack('coins', 6500, 'coins_5', { price: dollars(39.99), priceOld: dollars(49.99), discount: 20, timeLimited: endsIn(27) }),
      pack('coins', 15000, 'coins_6', { price: dollars(99.99), quantityOld: 10000, ...bonus('percent', 50), ...best }),
    ] }),
    category('rs', 'Reals', { items: [
      pack('reals', 10000, 'cash_1', { price: coins(50) }),
      pack('reals', 55000, 'cash_2', { price: coins(250), quantityOld: 50000, ...bonus('percent', 10) }),
      pack('reals', 250000, 'cash_4', { ...sale(1000, 1250), ...best }),
    ] }),
  ];
}

// biome-ignore format: a table
const supplies = () => goods('item', 'items', 'Good to have at hand.', [
  ['medkit', 'First-aid kit', 2002, 'uncommon', { price: reals(500) }],
  ['repair_kit', 'Repair kit', 2003, 'uncommon', { price: coins(5) }],
  ['fuel_can', 'Fuel can', 2004, 'common', { price: reals(300) }],
  ['burger', 'Burger', 2005, 'common', { price: reals(40) }],
  ['energy_drink', 'Energy drink', 2001, 'common', { price: reals(60) }],
  ['licence', 'Driving licence', 2006, 'rare', sale(30, 40)],
  ['inventory_slot', 'Pocket', 2007, 'rare', { price: coins(80), ignoreSlotLimit: true }],
]).map((item) => ({ ...item, backgroundImage: imageOf('shop/card_blue') }));

/**
 * Serves as the initial value behind state(catalogue), which both the shop's routes and
 * findProduct read. Sales lower the stock in the records themselves, so the counters have to be
 * made anew here and not be shared constants.
 */
export const catalogue = () => ({
  currencies: [
    {
      code: 'velno',
      title: 'Velno Coins',
      type: 'other',
      iconImage: imageOf('currency/coin_icon'),
    },
    { code: 'rsoft', title: 'Reals', type: 'other', iconImage: imageOf('currency/cash_1') },
    { code: 'USD', title: 'US dollar', type: 'fiat' },
  ],
  categories: [
    category('offers', 'Offers', { items: offers() }),
    category('currencies', 'Currency', { subcategories: currencies() }),
    category('vip', 'VIP', {
      items: [
        vip(1, 'bronze', { isFree: true }),
        vip(7, 'bronze', { price: reals(30000) }),
        vip(30, 'silver', { ...sale(400, 500), bonus: { type: 'add_days', value: 7 } }),
        vip(90, 'gold', { price: coins(1100), ...best }),
      ],
    }),
    category('skins_accessories', 'Looks', {
      backgroundImage: imageOf('shop/room_wardrobe'),
      subcategories: wardrobe(),
    }),
    category('transport', 'Transport', {
      backgroundImage: imageOf('shop/room_showroom'),
      subcategories: transport(),
    }),
    category('weapons', 'Weapons', {
      backgroundImage: imageOf('shop/room_armoury'),
      items: weapons(),
    }),
    category('services', 'Services', { items: services() }),
    category('other', 'Supplies', { items: supplies() }),
  ],
});

/**
 * A category's own products come before those of its subcategories, at any depth. The defaults let
 * a category leave out either list. The parts of a bundle are not included.
 */
export const productsOf = ({ items = [], subcategories = [] }: Category): Product[] => [
  ...items,
  ...subcategories.flatMap(productsOf),
];

/**
 * The id may be anything a request has sent; one that is not a text matches nothing and gives
 * undefined. The result is the catalogue's own record, not a copy, and shopWare counts on that
 * when it lowers the stock.
 */
export const findProduct = (state: State, storeItemId: unknown): Product | undefined =>
  state(catalogue)
    .categories.flatMap(productsOf)
    .find((it) => it.storeItemId === storeItemId);
