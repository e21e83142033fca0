import type { ComponentType } from 'react';
import type { StateHolder } from '#core/bloc/base-bloc.ts';
import type { ReadBloc } from '#core/bloc/bloc-provider.tsx';
import type { ClassToken } from '#core/di/locator.ts';
import type { AppRoute } from '#core/routing/app-route.ts';
import type { StackRouter } from '#core/routing/stack-router.ts';
import type { ShopSection } from '#game/core/catalogue/shop.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { rewardsFlowRoutes } from '#game/features/cases/presentation/rewards-flow/routes.ts';
import { ShopCasesCubit } from '#game/features/cases/presentation/shop-cases-cubit.ts';
import { caseDropRateRoute, casesHelpRoute, shopCasesRoute } from '#game/features/cases/routes.ts';
import { FtubOffersSlot } from '#game/features/first-top-up-bonus/presentation/ftub-card.tsx';
import {
  FtubCubit,
  ftubInShop,
} from '#game/features/first-top-up-bonus/presentation/ftub-cubit.ts';
import { ftubAccessoryPopupRoute } from '#game/features/first-top-up-bonus/routes.ts';
import { purchaseRoutes } from '#game/features/purchase/routes.ts';
import { rewardReceivedRoute } from '#game/features/rewards/routes.ts';
import { StorageCubit } from '#game/features/storage/presentation/storage-cubit.ts';
import { dustConfirmationRoute, shopStorageRoute } from '#game/features/storage/routes.ts';
import {
  VelnoDawnCubit,
  velnoDawnInShop,
} from '#game/features/velno-dawn/presentation/velno-dawn-cubit.ts';
import { VelnoDawnOffersSlot } from '#game/features/velno-dawn/presentation/velno-dawn-offers-slot.tsx';
import { velnoDawnRoutes } from '#game/features/velno-dawn/routes.ts';
import { type Reading, reading } from './use-readings.ts';

// What other features bring into the shop's screen: each thing is one line of a list here.

/** Made when first read, and closed with the shop. */
export const shopBlocs: readonly ClassToken<StateHolder<unknown>>[] = [
  ShopCasesCubit,
  StorageCubit,
];

interface GuestSection {
  readonly route: AppRoute<object>;
  /** The help button beside the title. */
  openHelp?(router: StackRouter): void;
}

export const guestSections: Partial<Record<ShopSection, GuestSection>> = {
  cases: { route: shopCasesRoute, openHelp: (router) => router.push(casesHelpRoute) },
  storage: {
    route: shopStorageRoute,
    openHelp: (router) => router.push(casesHelpRoute, { initialStep: 3 }),
  },
};

/** What any page of the shop can push over it. */
export const shopModals: readonly AppRoute[] = [
  purchaseRoutes.productDetails,
  purchaseRoutes.confirmation,
  purchaseRoutes.gemsPurchase,
  purchaseRoutes.insufficientGems,
  purchaseRoutes.insufficientFunds,
  ...Object.values(rewardsFlowRoutes),
  caseDropRateRoute,
  casesHelpRoute,
  dustConfirmationRoute,
  ftubAccessoryPopupRoute,
  rewardReceivedRoute,
  ...Object.values(velnoDawnRoutes),
];

/** "Processing..." covers the shop while one of these holds. */
export const shopProcessing: readonly Reading<boolean>[] = [
  reading(PlayerBalanceCubit, (state) => state.isExchanging),
  reading(ShopCasesCubit, (state) => state.isOpeningCase),
  reading(StorageCubit, (state) => state.isDusting),
];

interface PromotionStatus {
  readonly isOfferVisible: boolean;
  readonly isLoading: boolean;
  /** It catches up with a purchase. */
  readonly isAfterPurchase: boolean;
}

interface ShopPromotion extends Reading<PromotionStatus> {
  /** Drawn on 1696 by 896, which the row scales. */
  readonly Card: ComponentType;
  onShopOpened(read: ReadBloc): void;
}

/** The cards that lead the row of offers, in this order. */
export const shopPromotions: readonly ShopPromotion[] = [
  {
    ...reading(VelnoDawnCubit, velnoDawnInShop),
    Card: VelnoDawnOffersSlot,
    onShopOpened: (read) => void read(VelnoDawnCubit).refreshOnShopOpened(),
  },
  {
    ...reading(FtubCubit, ftubInShop),
    Card: FtubOffersSlot,
    onShopOpened: (read) => void read(FtubCubit).refreshOnShopOpened(),
  },
];
