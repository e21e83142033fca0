/*
 * Sets up the shop screen: its blocs, a router for the content and the modals, and a cover that
 * lies over both while the player has to wait. The cover draws on purchase, shop, promotions and
 * processing, and shows at most one text.
 */
import { useEffect, useState } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { patience } from '#core/time/in-time.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import {
  isPurchaseInProgress,
  ProductPurchaseCubit,
} from '#game/features/purchase/presentation/product-purchase-cubit.ts';
import { useIsWaitingForStore } from '#game/features/purchase/presentation/purchase-loading-overlay.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { GradientLoadingOverlay } from '#shared/widgets/loading/gradient-loading-overlay.tsx';
import { ShopBadgesCubit } from '../blocs/shop-badges-cubit.ts';
import { ShopCubit } from '../blocs/shop-cubit.ts';
import { loadedOf } from '../blocs/shop-state.ts';
import { shopBlocs, shopModals, shopProcessing, shopPromotions } from '../shop-guests.ts';
import { useLateReadings, useReadings } from '../use-readings.ts';
import { ShopContentPageWrapper } from './shop-content-page.tsx';

const contentRoute = appRoute('ShopContentRouteWrapper', ShopContentPageWrapper, {
  initial: true,
  trackInAnalytics: false,
});

export default function ShopRootPageWrapper() {
  const shop = useBloc(ShopCubit);
  const router = useNestedRouter(() => [contentRoute, ...shopModals]);
  // The effect does nothing on mount; the inner function is its cleanup. ShopCubit is provided
  // from above this page, so it has to be told when the screen goes away.
  useEffect(() => () => shop.onShopScreenDisposed(), [shop]);
  return (
    <BlocProvider blocs={[ShopBadgesCubit, ...shopBlocs]}>
      <AppResponsiveWrapper>
        <RouterOutlet router={router} />
        <WaitingCover />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/** A first load covers nothing; after a purchase, the cover stays until all has been loaded anew. */
function WaitingCover() {
  const texts = useLocalizations();
  const wallet = useBloc(PlayerBalanceCubit);
  useEffect(() => void wallet.loadBalances(), [wallet]);

  const isBuying = useBlocState(ProductPurchaseCubit, isPurchaseInProgress);
  const isWaitingForStore = useIsWaitingForStore();
  // Folds the state into one word, so that a refresh can be told from a plain 'loaded'.
  const shop = useBlocState(ShopCubit, (it) =>
    loadedOf(it)?.isRefreshing ? 'refresh' : it.status,
  );
  const promotions = useReadings(shopPromotions);
  const isProcessing = useLateReadings(shopProcessing).includes(true);
  const isLoading =
    shop === 'loading' || shop === 'refresh' || promotions.some((it) => it.isLoading);

  const [wasBuying, setWasBuying] = useState(false);
  // Remembers that the current loading came after a purchase. Buying sets the flag, a refresh that
  // is under way when buying ends keeps it, and the first render with neither clears it. A first
  // load without a purchase never sets it. Setting state during render is fine here because the
  // comparison stops it as soon as both values agree.
  const followsPurchase = isBuying || (wasBuying && isLoading);
  if (followsPurchase !== wasBuying) setWasBuying(followsPurchase);

  const isUpdating =
    followsPurchase || shop === 'refresh' || promotions.some((it) => it.isAfterPurchase);
  // The wait is timed only from the end of the purchase, so a slow payment does not use it up.
  const isOverdue = useIsOverdue(isUpdating && !isBuying);
  // The first text that applies wins: processing, then buying, then refreshing. Being overdue
  // takes away only the last.
  const text =
    (isProcessing && texts.shopCaseProcessingText) ||
    (isBuying && texts.shopPurchaseLoadingText) ||
    (isUpdating && !isOverdue && texts.shopRefreshLoadingText);
  // The store's cover lies on top, with a text of its own in the same place.
  return text && !isWaitingForStore && <GradientLoadingOverlay>{text}</GradientLoadingOverlay>;
}

/**
 * Turns true after `patience` seconds of unbroken updating. The cleanup also resets it, so the
 * next update gets the full time again.
 */
function useIsOverdue(isUpdating: boolean): boolean {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    if (!isUpdating) return;
    const timer = setTimeout(setOverdue, patience * 1000, true);
    return () => {
      clearTimeout(timer);
      setOverdue(false);
    };
  }, [isUpdating]);
  return isOverdue;
}
