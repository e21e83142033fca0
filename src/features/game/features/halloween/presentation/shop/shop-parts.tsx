/*
 * Small pieces that the shop page and the quantity dialog share, for showing a purchase limit and
 * a price. They only display what they are given and set data attributes for the styles, which
 * tell a spent limit or a price beyond the balance.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import type { HalloweenShopLimit } from '../../domain/halloween-shop-product.ts';
import { Lettering } from '../widgets/lettering.tsx';
import styles from './shop.module.css';

/**
 * For other kinds this gives false, which React draws as nothing.
 */
const RefreshMark = ({ kind }: HalloweenShopLimit) =>
  kind === 'daily' && <AppIcon src="assets/svg/halloween/halloween_refresh.svg" size={40} />;

/**
 * With 2 of 5 left it reads 2/5; at 0/5 it is marked as spent.
 */
export const HalloweenShopLimitBadge = ({ limit }: { limit: HalloweenShopLimit }) => (
  <span className={styles.limitBadge} data-spent={limit.remaining === 0}>
    <RefreshMark {...limit} />
    <Lettering borderWidth={3}>{`${limit.remaining}/${limit.total}`}</Lettering>
  </span>
);

export const HalloweenShopLimitLine = ({ limit }: { limit: HalloweenShopLimit }) => (
  <div className={styles.limitLine} data-spent={limit.remaining === 0}>
    <RefreshMark {...limit} />
    <span>{useLocalizations().halloweenShopAvailable(limit.remaining, limit.total)}</span>
  </div>
);

export function HalloweenShopPrice(props: { amount: number; iconSize: number; balance?: number }) {
  // Without a balance any amount counts as affordable. With one, equality is enough: 300 against
  // 300 is affordable, against 250 it is not.
  const { amount, iconSize, balance = Infinity } = props;
  return (
    <span className={styles.price} data-affordable={amount <= balance}>
      <AppImage
        src="assets/images/halloween/halloween_currency.webp"
        width={iconSize}
        height={iconSize}
      />
      <Lettering>{IntExtension.separated(amount)}</Lettering>
    </span>
  );
}
