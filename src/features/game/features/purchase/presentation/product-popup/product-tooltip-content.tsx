/*
 * Shows one product as a tooltip: a picture, a rarity label, the title, the description and the
 * attribute stats. It keeps no state, and a part whose data is missing is left out.
 */
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import { ProductStats } from '#game/core/catalogue/widgets/product-stats.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { TooltipBase } from '#shared/widgets/tooltip/tooltip-base.tsx';
import styles from './product-tooltip-content.module.css';

/**
 * The picked fields are the ones drawn here, so a thing without a price or a store item id can be
 * shown too.
 */
type Thing = Pick<
  ProductEntityNew,
  'title' | 'description' | 'rarity' | 'attributes' | 'productImage' | 'backgroundImage'
>;

/** All that is known of one thing in a bundle or in the storage. */
export function ProductTooltipContent({ product }: { product: Thing }) {
  const { rarity, description, attributes } = product;
  // The product's own image wins; with neither image the tooltip starts at the facts.
  const picture = product.productImage ?? product.backgroundImage;
  return (
    <TooltipBase width={624}>
      {picture && (
        <AppImage src={picture.url} fit="contain" height={408} className={styles.picture} />
      )}
      <div className={styles.facts}>
        {rarity !== 'unknown' && rarity !== 'event' && <RarityLabel rarity={rarity} />}
        <h3 className={styles.title}>{product.title}</h3>
        {description && <p className={styles.description}>{description}</p>}
        <ProductStats className={styles.stats} attributes={attributes} />
      </div>
    </TooltipBase>
  );
}
