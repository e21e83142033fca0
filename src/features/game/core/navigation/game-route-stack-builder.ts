/*
 * Turns the screen stack and the overlays of other features into one ordered list of pages.
 * `build` first works out which screens are visible and what state the game is in, then writes all
 * candidate pages in stacking order and drops those whose conditions fail. It keeps no state, so
 * the same input gives the same list. `visibleScreens` serves both `build` and `isHudCovered`,
 * which keeps the two in agreement about what hides the HUD.
 */
import type { ScreenAddress } from './screen-address.ts';
import { ScreenRouteMapper } from './screen-route-mapper.ts';
import type { ScreenStack } from './screen-stack.ts';

interface Dialog {
  readonly importance: 'normal' | 'system';
}

interface Banner {
  readonly kind: keyof typeof bannerRoutes;
}

/**
 * The keys are also the permitted values of `Banner.kind`, so a new kind of banner needs its page
 * here to compile.
 */
export const bannerRoutes = {
  promo: 'PromoBannerModalRoute',
  offer: 'OfferBannerModalRoute',
  velnoDawn: 'VelnoDawnBannerModalRoute',
  ftub: 'FtubBannerModalRoute',
};

/**
 * Two kinds share one page. A switch between them keeps the page name, and with it the page's key.
 */
const deathRoutes = {
  unconscious: 'DeathUnconsciousRoute',
  ambulanceCalled: 'DeathScreenRoute',
  criticallyWounded: 'DeathScreenRoute',
};

/** What other features show over the screens. */
export interface GameOverlays {
  readonly dialog?: Dialog;
  /** The banner that the queue offers now; empty until it is loaded. */
  readonly queuedBanner?: { readonly banner?: Banner };
  readonly isRateUsVisible?: boolean;
  readonly isDailyRewardPending?: boolean;
  readonly rewards?: readonly unknown[];
  readonly death?: { readonly kind: keyof typeof deathRoutes };
  readonly isDeathInfoVisible?: boolean;
  readonly isInsufficientFundsVisible?: boolean;
  readonly isCinematicActive?: boolean;
  readonly isFileCheckFailed?: boolean;
  readonly isDuelShown?: boolean;
  readonly isRaceShown?: boolean;
}

/** A page over the game. No name occurs twice in a list, so it is the page's key too. */
export interface GameRoute {
  readonly name: string;
  readonly args?: Pick<GameOverlays, 'dialog' | 'rewards'> & { readonly banner?: Banner };
}

/** Tells which pages stand over the game, bottom first. */
export const GameRouteStackBuilder = {
  build(stack: ScreenStack, overlays: GameOverlays): GameRoute[] {
    const { dialog, queuedBanner, rewards, death, isFileCheckFailed } = overlays;
    const { isRateUsVisible, isCinematicActive } = overlays;
    const banner = queuedBanner?.banner;
    const visibleScreens = GameRouteStackBuilder.visibleScreens(stack);
    const spawnSelect = stack.addressOf('spawnSelect');
    // Looks through the whole stack. The HUD and spawn selection are left out because death pages
    // may stand over them.
    const isGameCovered = stack.entries.some(
      ({ screenId, spec }) => spec.isFullscreen && screenId !== 'hud' && screenId !== 'spawnSelect',
    );
    const isExchangingChips =
      stack.addressOf('casinoChipsBuy') ?? stack.addressOf('casinoChipsSell');
    // What only the client closes is a table, where a clock runs.
    const isPlaying =
      overlays.isDuelShown ||
      overlays.isRaceShown ||
      visibleScreens.some(({ spec }) => spec.closePolicy === 'game');
    // Made once but listed in three places below, whose conditions exclude each other; otherwise
    // the page name would occur twice.
    const dialogRoute = dialog && { name: 'OmpDialogRoute', args: { dialog } };
    const isSystemDialog = dialog?.importance === 'system';
    // A cinematic hides a normal dialog, but a system dialog stays and is drawn above it.
    const normalDialogRoute = !isSystemDialog && !isCinematicActive && dialogRoute;

    // The order here is the stacking order, so moving an entry changes what covers what. A normal
    // dialog lies below the banner, but above the death pages once there is a death. The rate-us
    // page takes the place of a queued banner. Rewards are tested for presence, not length, so an
    // empty list still opens their page.
    const routes: (GameRoute | false | undefined)[] = [
      ...visibleScreens.map(ScreenRouteMapper.toRoute),
      !death && normalDialogRoute,
      !isCinematicActive &&
        (isRateUsVisible
          ? { name: 'RateUsBannerModalRoute' }
          : banner && { name: bannerRoutes[banner.kind], args: { banner } }),
      overlays.isDailyRewardPending &&
        !isCinematicActive &&
        !queuedBanner &&
        !isRateUsVisible &&
        !dialog &&
        !isFileCheckFailed &&
        !isExchangingChips && { name: 'VelnoDawnRewardModalRoute' },
      !isCinematicActive &&
        !isPlaying &&
        rewards && { name: 'GameRewardsReceivedRoute', args: { rewards } },
      spawnSelect && ScreenRouteMapper.toRoute(spawnSelect),
      !isGameCovered && death && { name: deathRoutes[death.kind] },
      !isGameCovered && overlays.isDeathInfoVisible && { name: 'DeathInfoPopupRoute' },
      !isGameCovered &&
        overlays.isInsufficientFundsVisible && { name: 'DeathInsufficientFundsRoute' },
      death && normalDialogRoute,
      isCinematicActive && { name: 'CinematicRoute' },
      isSystemDialog && dialogRoute,
      isFileCheckFailed && { name: 'FileIntegrityErrorModalRoute' },
    ];
    // Failed conditions leave `false` or `undefined` in the list, which are taken out here.
    return routes.filter((route) => !!route);
  },

  /** The screens from the topmost fullscreen one up; spawn selection is drawn with the overlays. */
  visibleScreens(stack: ScreenStack): readonly ScreenAddress[] {
    const screens = stack.entries.filter(({ screenId }) => screenId !== 'spawnSelect');
    // For HUD, shop and phone the last fullscreen index is 1, which leaves shop and phone. The HUD
    // is fullscreen itself, so an index is found; with -1, `slice` would keep just the top screen.
    return screens.slice(screens.findLastIndex(({ spec }) => spec.isFullscreen));
  },

  // The HUD is visible only as the lowest of the visible screens, since a fullscreen screen above
  // it cuts it off.
  isHudCovered: (stack: ScreenStack): boolean =>
    GameRouteStackBuilder.visibleScreens(stack)[0]?.screenId !== 'hud',
};
