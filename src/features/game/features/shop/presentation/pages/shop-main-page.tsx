import { useMemo } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute, to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { AppErrorWidget } from '#shared/widgets/app-dialog/app-error-widget.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import type { ShopLoaded } from '../blocs/shop-state.ts';
import { CategoryTabs } from '../widgets/category-tabs.tsx';
import { ShopCategoryPage } from './shop-category-page.tsx';
import styles from './shop-pages.module.css';

const categoryRoute = appRoute('ShopCategoryRoute', ShopCategoryPage);

export function ShopMainPageWrapper() {
  const texts = useLocalizations();
  const cubit = useBloc(ShopCubit);
  const state = useBlocState(ShopCubit);
  if (state.status === 'loaded') return <Catalogue {...state} />;
  return (
    <div className={styles.centre}>
      {state.status === 'loading' ? (
        <CircularProgress size={80} strokeWidth={12} />
      ) : (
        <AppErrorWidget
          message={state.isUnavailable ? texts.shopUnavailable : undefined}
          details={state.isUnavailable ? undefined : texts.tryLater}
          onRetry={() => void cubit.loadShop()}
        />
      )}
    </div>
  );
}

function Catalogue({ shop, navigation }: ShopLoaded) {
  const cubit = useBloc(ShopCubit);
  const router = useNestedRouter(() => [categoryRoute]);
  const { categoryCode: categoryId, subCategoryCode: subCategoryId } = navigation;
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
