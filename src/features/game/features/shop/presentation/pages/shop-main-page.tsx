/*
 * Shows the catalogue once the shop is loaded, and a placeholder for loading or failure until
 * then. Choosing a tab only tells ShopCubit; the new navigation comes back through its state, and
 * the nested router then gets a category page with the new codes. No selection is kept here.
 */
import { useMemo } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute, to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import type { ShopLoaded } from '../blocs/shop-state.ts';
import { CategoryTabs } from '../widgets/category-tabs.tsx';
import { SectionPlaceholder } from '../widgets/section-placeholder.tsx';
import { ShopCategoryPage } from './shop-category-page.tsx';
import styles from './shop-pages.module.css';

const categoryRoute = appRoute('ShopCategoryRoute', ShopCategoryPage);

export function ShopMainPageWrapper() {
  const texts = useLocalizations();
  const cubit = useBloc(ShopCubit);
  const state = useBlocState(ShopCubit);
  if (state.status === 'loaded') return <Catalogue {...state} />;
  // Only an unavailable shop has a message of its own; other failures pass none. Retrying starts
  // the load again through the cubit.
  const hasFailed = state.status === 'failure';
  return (
    <SectionPlaceholder
      status={hasFailed ? 'error' : 'loading'}
      message={hasFailed && state.isUnavailable ? texts.shopUnavailable : undefined}
      onRetry={() => void cubit.loadShop()}
    />
  );
}

function Catalogue({ shop, navigation }: ShopLoaded) {
  const cubit = useBloc(ShopCubit);
  const router = useNestedRouter(() => [categoryRoute]);
  const { categoryCode: categoryId, subCategoryCode: subCategoryId } = navigation;
  // Depends on the two codes and not on the navigation object, so a new state with the same
  // selection keeps the same page list.
  const pages = useMemo(
    () => [to(categoryRoute, { categoryId, subCategoryId })],
    [categoryId, subCategoryId],
  );
  return (
    <div className={styles.catalogue}>
      <CategoryTabs
        categories={shop.categories}
        selection={navigation}
        onSelect={(category, sub) => cubit.selectSubCategory(category, sub)}
      />
      <RouterOutlet router={router} pages={pages} />
    </div>
  );
}
