import { cssColor } from '#core/color/color.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import plate from '../../../../art/svg/shop/rarity_label.svg?raw';
import type { RarityType } from '../../models/rarity-type.ts';
import styles from './rarity-label.module.css';

/** The plate that names a rarity; things of an event and those without a rarity have none. */
export function RarityLabel({ rarity }: { rarity: RarityType }) {
  if (rarity === 'unknown' || rarity === 'event') return null;
  const color = cssColor(tokenColor(`--color-${rarity}-item`));
  const picture = encodeURIComponent(plate.replaceAll('#FFC236', color));
  return (
    <span
      className={styles.plate}
      style={{ backgroundImage: `url("data:image/svg+xml,${picture}")` }}
    >
      {rarity}
    </span>
  );
}
