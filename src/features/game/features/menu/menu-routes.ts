/*
 * Declares the modal with the chips information; its page is loaded lazily.
 */
import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

export const walletChipsInfoRoute = appModalRoute(
  'WalletChipsInfoModalRoute',
  lazy(() => import('./presentation/wallet-chips-info-modal-page.tsx')),
);
