import { appModalRoute } from '#core/routing/app-route.ts';
import { lazy } from '#core/routing/lazy-page.ts';

/** One collected reward, until a tap. The flow that pushes it lists it. */
export const rewardReceivedRoute = appModalRoute(
  'RewardReceivedRoute',
  lazy(() => import('./presentation/reward-received-page.tsx')),
);
