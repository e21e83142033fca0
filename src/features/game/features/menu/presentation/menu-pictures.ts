/*
 * Paths of the pictures that the phone's widgets draw, with a tile's icon path built from its
 * section's icon name.
 */
import { iconNameOf, type MenuSection } from '../domain/menu-section.ts';

export const phonePicture = 'assets/images/menu/phone_bg.webp';
export const tileOverlay = 'assets/images/menu/menu_tile_overlay.webp';

export const tileIcon = (section: MenuSection) =>
  `assets/images/menu/menu_tile_icon_${iconNameOf(section)}.webp`;

/**
 * The keys match those of the balances, so the wallet looks up a picture and its amount by one
 * key.
 */
export const currencyIcons = {
  reals: 'assets/images/reals_currency.webp',
  velnoCoins: 'assets/images/menu/wallet_icon_velno_coins.webp',
  velnoGem: 'assets/images/velno_gem_icon.webp',
  dust: 'assets/images/menu/wallet_icon_dust.webp',
  casinoChips: 'assets/images/casino/casino_chip.webp',
};

/** Those that the counter bar shows. */
export const everydayCurrencies = ['reals', 'velnoCoins', 'casinoChips'] as const;
