import { appModalRoute, appRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';
import { fade, modalFade } from '#core/routing/route-transition.ts';

const gemsPage = lazy(() => import('./presentation/gems/velno-gems-purchase-page.tsx'));

/**
 * A flow lists those that it pushes. The confirmation and the popup of insufficient funds can be
 * pushed from anywhere in the game; the gem pages need the HUD's state holders, or their flow's.
 */
export const purchaseRoutes = {
  productDetails: appModalRoute(
    'ProductDetailsModalRoute',
    lazy(() => import('./presentation/product-popup/product-details-modal-page.tsx')),
  ),
  confirmation: appModalRoute(
    'PurchaseConfirmationRoute',
    lazy(() => import('./presentation/purchase-confirmation-page.tsx')),
  ),
  insufficientFunds: appModalRoute(
    'InsufficientFundsPopupRoute',
    lazy(() => import('#shared/pages/insufficient-funds-popup.tsx')),
  ),
  gemsPurchase: appModalRoute('VelnoGemsPurchaseRoute', gemsPage),
  insufficientGems: appModalRoute(
    'InsufficientGemsRoute',
    lazy(() => import('./presentation/gems/insufficient-gems-page.tsx')),
  ),
};

export const gemsPurchaseFlowRoute = appRoute(
  'VelnoGemsPurchaseFlowRouteWrapper',
  lazy(() => import('./presentation/gems/velno-gems-purchase-flow-page.tsx')),
  {
    opaque: false,
    trackInAnalytics: false,
    transition: modalFade(),
    routes: [
      appRoute('VelnoGemsPurchaseRoute', gemsPage, { initial: true }),
      purchaseRoutes.confirmation,
      purchaseRoutes.insufficientFunds,
    ],
  },
);

export const checkoutRoute = appRoute(
  'AghanimCheckoutRoute',
  lazy(() => import('./presentation/checkout/aghanim-checkout-page.tsx')),
  { opaque: false, transition: fade(100) },
);
