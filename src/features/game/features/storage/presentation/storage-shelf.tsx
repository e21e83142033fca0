/*
 * Draws the storage as a row of category tabs over a grid of cells, both read from the state of
 * StorageCubit. The grid is worked out on each render from the items and the chosen category. A
 * cell's place in it is the index that a tap hands to selectItem and that comes back as
 * selectedItemIndex, so taps change nothing here until the cubit's state does.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { vipDurationHours } from '#game/core/catalogue/product.ts';
import { ExtraBadges, ProductTimer } from '#game/core/catalogue/widgets/badges.tsx';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { isExpired, isIn, sizeOf, storageCategories } from '../domain/storage-item.ts';
import { StorageCubit } from './storage-cubit.ts';
import styles from './storage-shelf.module.css';
import { filteredItemsOf } from './storage-state.ts';

/**
 * Each of storageCategories needs an entry, since a tab looks its icon up by category.
 */
const icons = {
  all: 'assets/svg/shop/all.svg',
  vip: 'assets/svg/shop/vip.svg',
  skins: 'assets/svg/shop/skin.svg',
  transport: 'assets/svg/shop/car.svg',
  accessories: 'assets/svg/shop/accessories.svg',
  other: 'assets/svg/shop/other.svg',
} as const;

const columns = 8;

/** The tabs, and under them the stacks of the chosen one. */
export function StorageShelf() {
  const cubit = useBloc(StorageCubit);
  const items = useBlocState(StorageCubit, (state) => state.items);
  const selectedCategory = useBlocState(StorageCubit, (state) => state.selectedCategory);
  const selectedIndex = useBlocState(StorageCubit, (state) => state.selectedItemIndex);
  // The filter is the one that selectedItemOf uses, so an index means the same stack here and in
  // the state. Sorting or filtering once more here would make a tap select another stack.
  const shown = filteredItemsOf({ items, selectedCategory });
  // Whole rows, with 33 to 40 empty cells after the last stack: no stacks give (0 + 5) * 8 = 40
  // cells, 17 stacks give (2 + 5) * 8 = 56. Past the end `shown[index]` is undefined, which marks
  // the cell as empty.
  const cells = Array.from(
    { length: (Math.floor(shown.length / columns) + 5) * columns },
    (_, index) => ({ index, item: shown[index] }),
  );
  // The tab badges look through all items, not just the shown ones. The scroll area is keyed by
  // category, so React mounts a new one for each tab.
  return (
    <div className={styles.shelf}>
      <div className={styles.tabs}>
        {storageCategories.map((category) => (
          <NotificationBadge
            key={category}
            isVisible={!!items?.some((item) => item.hasNewBadge && isIn(category, item))}
            top={16}
            right={16}
          >
            <BaseButton
              className={styles.tab}
              aria-label={category}
              aria-pressed={category === selectedCategory}
              onPressed={() => cubit.selectCategory(category)}
            >
              <AppIcon src={icons[category]} size={80} />
            </BaseButton>
          </NotificationBadge>
        ))}
      </div>
      <ScrollEdgeFade key={selectedCategory} className={styles.grid}>
        {cells.map(({ index, item }) =>
          item ? (
            <NotificationBadge key={index} isVisible={!!item.hasNewBadge} top={-3} right={-3}>
              <ItemSlotWidget
                src={item.icon?.url}
                alt={item.title}
                rarity={item.rarity}
                quantity={sizeOf(item)}
                duration={vipDurationHours(item)}
                isSelected={index === selectedIndex}
                onPressed={() => cubit.selectItem(index)}
              />
              {item.expiresAt !== undefined && !isExpired(item) && (
                <ExtraBadges top={-3} topLeft={<ProductTimer compact endsAt={item.expiresAt} />} />
              )}
            </NotificationBadge>
          ) : (
            <div key={index} className={styles.empty} />
          ),
        )}
      </ScrollEdgeFade>
    </div>
  );
}
