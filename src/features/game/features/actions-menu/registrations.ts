/*
 * Plugs the actions menu into the game: its page as the lazily loaded route of the 'actions'
 * screen, and its button, which is imported at once, as a HUD block.
 */
import { lazy } from '#core/routing/lazy-page.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { screenRoute } from '#game/core/navigation/screen-route-mapper.ts';
import { HudMenuButton } from './presentation/hud-menu-button.tsx';

export const actionsMenu: GameFeature = {
  routes: [
    screenRoute(
      'actions',
      lazy(() => import('./presentation/actions-menu-page.tsx')),
    ),
  ],
  hudBlocks: { menuButton: HudMenuButton },
};
