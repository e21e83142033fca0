/*
 * Turns a reward, with whatever content the back end gave for it, into the title, picture and
 * amount to draw. A built-in look covers currencies, VIP time and one event balance, so these can
 * be shown even when their content is missing. Content wins wherever it has a value.
 */
import { TimeFormatter } from '#core/time/time-formatter.ts';
import type { AppLocalizations } from '#i18n/app-localizations.ts';
import type { GameReward, GameRewardDetails, GameRewardType } from './game-reward.ts';

const currencies = {
  velnoCoins: ['velnoCoins', 'assets/images/menu/wallet_icon_velno_coins.webp'],
  reals: ['reals', 'assets/images/reals_currency.webp'],
  casinoChips: ['currencyCasinoChips', 'assets/images/casino/casino_chip.webp'],
  velnoGem: ['currencyVelnoGem', 'assets/images/velno_gem_icon.webp'],
  dust: ['currencyDust', 'assets/images/menu/wallet_icon_dust.webp'],
} as const;

const pumpkins = ['currencyHalloween', 'assets/images/halloween/halloween_currency.webp'] as const;
/**
 * Balances share one reward type and differ by id. One with another id has no look of its own and
 * depends on content.
 */
const pumpkinsId = 4;

const isOwnCurrency = (type: GameRewardType): type is keyof typeof currencies => type in currencies;

/** The message and the picture of what needs no content to be known. */
function ownLookOf({ type, id }: GameReward) {
  if (isOwnCurrency(type)) return currencies[type];
  if (type === 'vip') return ['gameRewardVipTitle'] as const;
  return type === 'balance' && id === pumpkinsId ? pumpkins : undefined;
}

/**
 * Without a title from either source `lookOf` would give an empty one, so a caller can ask here
 * first.
 */
export const hasName = ({ reward, content }: GameRewardDetails) =>
  !!content?.title || !!ownLookOf(reward);

/** How a reward is shown, with or without the back end's content. */
export function lookOf({ reward, content }: GameRewardDetails, texts: AppLocalizations) {
  const { type, amount } = reward;
  const isCurrency = isOwnCurrency(type) || type === 'balance';
  const [label, asset] = ownLookOf(reward) ?? [];
  // VIP amounts are seconds, and a begun hour is dropped: 259200 gives 72, 5400 gives 1.
  const hours = type === 'vip' ? Math.trunc(amount / 3600) : undefined;

  // A currency shows its plain amount, 1500 as `1500`. Other rewards show a count only above one:
  // 2 gives `x2`, 1 gives nothing.
  let amountLabel = isCurrency ? String(amount) : amount > 1 ? `x${amount}` : undefined;
  // The content's title of a VIP time tells its length.
  if (hours !== undefined) {
    amountLabel = content ? undefined : TimeFormatter.formatVipSlotDuration(hours);
  }
  return {
    title: content?.title ?? (label ? texts[label] : ''),
    image: content?.productImage?.url ?? content?.icon?.url ?? asset,
    rarity: content?.rarity ?? 'unknown',
    quantity: isCurrency || type === 'vip' ? undefined : amount,
    amountLabel,
    hours,
    isCurrency,
  };
}
