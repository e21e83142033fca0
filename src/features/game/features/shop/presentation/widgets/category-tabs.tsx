/*
 * Draws the shop's category navigation and reports taps through `onSelect`; the selection itself
 * belongs to the parent. Each category is a row whose subcategories unfold under it, save for the
 * one that `hasSideList` picks, whose subcategories fill a second column while it is current. The
 * only navigation state kept here is which category the player has folded. Rows of all three kinds
 * are drawn by `CategoryItem`.
 */
import { Fragment, useDeferredValue, useState } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { afterLayout } from '#core/routing/after-layout.ts';
import { computedHasNewBadge, type ShopCategoryEntity } from '#game/core/catalogue/category.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { ShopNavigationSelectionEntity } from '../../domain/shop-selection.ts';
import styles from './category-tabs.module.css';

/** Its subcategories stand in a column of their own; those of the others unfold below them. */
const hasSideList = ({ code }: ShopCategoryEntity) => code === 'skins_accessories';

interface CategoryTabsProps {
  categories: readonly ShopCategoryEntity[];
  selection: ShopNavigationSelectionEntity;
  onSelect: (category: string, sub?: string) => void;
}

export function CategoryTabs({ categories, selection, onSelect }: CategoryTabsProps) {
  const { categoryCode, subCategoryCode } = selection;
  // The cards come first, as they do before the bars.
  const shownCategories = useDeferredValue(true, false) ? categories : [];
  // Holds the code of the folded category rather than a flag, so a fold never carries over to
  // another category. Undefined means that the selected one is unfolded.
  const [folded, setFolded] = useState<string>();
  // Set during render, so React starts over before any child shows the stale fold. Once cleared,
  // the condition is false and the render settles. Coming back to a category later finds it
  // unfolded.
  if (folded !== undefined && folded !== categoryCode) setFolded(undefined);
  // An unknown code falls back to the first category, but just for the side column: the rows
  // compare with the raw `categoryCode`, so none is marked. It stays undefined while the list is
  // empty.
  const current = categories.find(({ code }) => code === categoryCode) ?? categories[0];

  function pressTab(category: ShopCategoryEntity, sub?: ShopCategoryEntity) {
    const { title } = sub ?? category;
    getIt.get(AnalyticsInteractor).logEvent(AnalyticsEventType.pressTab, { tab_name: title });
    onSelect(category.code, sub?.code);
  }

  return (
    <div className={styles.tabs}>
      <ScrollEdgeFade className={styles.categories}>
        {shownCategories.map((category) => {
          const isSelected = category.code === categoryCode;
          // Empty for a category with a side column, which would otherwise show its subcategories
          // twice. Being empty also leaves the row without an arrow.
          const inline = (!hasSideList(category) && category.subcategories) || [];
          // With `a` selected, a tap on `a` stores `a` in `folded` and its list closes; the next
          // tap stores undefined and it opens. Neither calls `onSelect`.
          const isExpanded = isSelected && folded === undefined;
          return (
            <Fragment key={category.code}>
              <CategoryItem
                kind="category"
                category={category}
                isSelected={isSelected}
                isExpanded={inline.length > 0 ? isExpanded : undefined}
                onTap={() =>
                  isSelected ? setFolded(isExpanded ? categoryCode : undefined) : pressTab(category)
                }
              />
              {(isExpanded ? inline : []).map((sub) => (
                <CategoryItem
                  key={sub.code}
                  kind="inline"
                  category={sub}
                  isSelected={sub.code === subCategoryCode}
                  onTap={() => onSelect(category.code, sub.code)}
                />
              ))}
            </Fragment>
          );
        })}
      </ScrollEdgeFade>
      {current && hasSideList(current) && (
        <>
          <span className={styles.indicator} />
          <ScrollEdgeFade className={styles.sideList}>
            {current.subcategories?.map((sub) => (
              <CategoryItem
                key={sub.code}
                kind="side"
                category={sub}
                isSelected={sub.code === subCategoryCode}
                onTap={() => sub.code === subCategoryCode || pressTab(current, sub)}
              />
            ))}
          </ScrollEdgeFade>
        </>
      )}
    </div>
  );
}

const iconSizes = { category: 56, inline: 40, side: 96 };

/** A link may select what lies below the fold. */
const reveal = (cell: HTMLElement | null) =>
  afterLayout(() => cell?.scrollIntoView({ block: 'nearest' }));

/**
 * `kind` picks the CSS class and the icon size. A side cell draws no title, so `aria-label`
 * carries its name, or the code when there is no title.
 */
function CategoryItem(props: {
  kind: keyof typeof iconSizes;
  category: ShopCategoryEntity;
  isSelected: boolean;
  /** Only what can unfold has an arrow. */
  isExpanded?: boolean;
  onTap: () => void;
}) {
  const { kind, category, isSelected, isExpanded } = props;
  const { title, code, iconImage, selectedIconImage } = category;
  // A category without a picture for the selected state keeps its ordinary one.
  const icon = (isSelected && selectedIconImage) || iconImage;
  const size = iconSizes[kind];
  // `reveal` is one module-level function, so React calls it when a cell becomes selected, not at
  // each render. An inline arrow would drag the list back to the selected cell whenever the
  // component rendered.
  return (
    <NotificationBadge isVisible={computedHasNewBadge(category)} top={16} right={16}>
      <button
        ref={isSelected ? reveal : undefined}
        type="button"
        className={styles[kind]}
        aria-label={title ?? code}
        aria-current={isSelected}
        aria-expanded={isExpanded}
        onClick={props.onTap}
      >
        <AppImage
          src={icon?.url}
          fit="contain"
          width={size}
          height={size}
          priority="high"
          fallback={<AppIcon src="assets/svg/shop/other.svg" size={size} />}
        />
        {kind !== 'side' && title && (
          <AppTextWithBorder borderWidth={8} borderOpacity={0.4} maxLines={2}>
            {title}
          </AppTextWithBorder>
        )}
        {isExpanded !== undefined && (
          <span className={styles.arrow}>
            <AppIcon src="assets/svg/shop/expand.svg" />
          </span>
        )}
      </button>
    </NotificationBadge>
  );
}
