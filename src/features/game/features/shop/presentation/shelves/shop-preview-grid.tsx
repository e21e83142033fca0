/*
 * Shows a grid of tiles beside a large preview of the selected product, with its price button. The
 * selection is an index kept here: a tile sets it by a tap, and a hint from outside can set it
 * too, while rendering. The index is then fitted to the current list, and the product found there
 * feeds the whole right side. Buying goes through the shelf, a test drive straight to the
 * ShopCubit.
 */
import { useState } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { ProductEntityNew } from '#game/core/catalogue/product.ts';
import { AnimatedAccessoryTag } from '#game/core/catalogue/widgets/badges.tsx';
import { ProductStats } from '#game/core/catalogue/widgets/product-stats.tsx';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { RarityLabel } from '#shared/widgets/rarity/rarity-label.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import {
  hasWideTiles,
  type PreviewedCategory,
  previewImageOf,
  productPictureSides,
} from '../../domain/previewed-category.ts';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import { LazyGrid } from './lazy-grid.tsx';
import { ProductPriceButton } from './product-price-button.tsx';
import { ShopItemCard } from './shop-item-card.tsx';
import styles from './shop-preview-grid.module.css';
import type { Shelf } from './use-shelf.ts';

interface ShopPreviewGridProps {
  type: PreviewedCategory;
  isAccessory?: boolean;
  products: readonly ProductEntityNew[];
  /** Of each product, itself included. */
  variants?: readonly ProductEntityNew[][];
  shelf: Shelf;
  /** The code or the game object of the product to select, again with each new list. */
  hint?: string | number;
}

/** Tiles at the left, and the selected one large at the right. */
export function ShopPreviewGrid(props: ShopPreviewGridProps) {
  const { type, isAccessory, products, shelf, hint } = props;
  const texts = useLocalizations();
  const cubit = useBloc(ShopCubit);
  // An index and not a product, so it outlives a change of the list and may then point past its
  // end.
  const [chosen, choose] = useState(0);
  // The list and the hint that were last dealt with, kept so that each pair moves the selection
  // once.
  const [applied, setApplied] = useState<Pick<ShopPreviewGridProps, 'products' | 'hint'>>();
  // State is set during rendering, so React renders again with the new choice before the tiles are
  // drawn. Storing the pair makes this condition false the next time, without which the rendering
  // would loop. A new list without a hint changes nothing.
  if (applied?.hint !== hint || (hint !== undefined && applied?.products !== products)) {
    setApplied({ products, hint });
    // Without a hint this could match a product that has no clientObjectId, which is why the next
    // line asks for the hint as well.
    const index = products.findIndex((it) => it.code === hint || it.clientObjectId === hint);
    // A hint that matches nothing leaves the selection where it was.
    if (hint !== undefined && index >= 0) choose(index);
  }
  const last = products.length - 1;
  // With index 5 chosen and 3 products left, services fall back to index 2 and the other
  // categories to 0.
  const selected = chosen <= last ? chosen : type === 'services' ? last : 0;
  const product = products[selected];
  // An empty list gives index -1 or 0, and neither holds a product. The hooks all stand above this
  // return, as their order must not change.
  if (!product) return null;
  // Matched to products by position, so both lists must keep the same order.
  const variants = props.variants?.[selected];

  // Variants include the product itself, so a list of one offers no choice and the shelf is opened
  // without it. The test drive button is there for transport alone.
  return (
    <div className={styles[type]}>
      <ScrollEdgeFade className={styles.tiles}>
        <LazyGrid items={products} columns={2} rowsInView={4}>
          {(product, index) => (
            <ShopItemCard
              key={index}
              {...{ type, isAccessory, product, shelf, index }}
              isSelected={index === selected}
              onSelect={choose}
            />
          )}
        </LazyGrid>
      </ScrollEdgeFade>
      <div className={styles.detail}>
        <AppImage
          src={previewImageOf(product, type)?.url}
          fit="contain"
          className={styles.preview}
          targetSize={productPictureSides[type].preview}
        />
        {hasWideTiles(type) && (
          <ProductStats className={styles.stats} attributes={product.attributes} />
        )}
        <div className={styles.info}>
          <RarityLabel rarity={product.rarity} />
          <div className={styles.name}>
            <h2>
              <AppTextWithBorder borderColor="var(--color-plate-background)">
                {product.title}
              </AppTextWithBorder>
            </h2>
            {type === 'skins_accessories' && product.isAnimated && <AnimatedAccessoryTag />}
          </div>
          <div className={styles.buttons}>
            {type === 'transport' && (
              <PictureActionButton
                type="purple"
                className={styles.testDrive}
                aria-label={texts.dealerTestDriveButton}
                onPressed={() => void cubit.testDrive(product)}
              >
                <AppIcon src="assets/svg/test_drive.svg" size={64} />
              </PictureActionButton>
            )}
            <ProductPriceButton
              product={product}
              className={styles.price}
              onPressed={() =>
                shelf.open(product, (variants?.length ?? 0) > 1 ? variants : undefined)
              }
            />
          </div>
        </div>
      </div>
    </div>
  );
}
