/*
 * Turns what happens on a router's stack into debug lines and screen events. Each callback logs
 * first, then hands the routes concerned to `#report`, which tells the analytics if the route is
 * tracked and `onScreen` in either case. It keeps no state between calls.
 */
import { Loggable } from '#core/log/loggable.ts';
import type { AppRoute } from './app-route.ts';
import type { NavigatorObserver } from './navigator-observer.ts';

/** The part of the analytics that hears of screens. */
interface ScreenAnalytics {
  logEvent(
    type: 'ScreenNavigation',
    params: { screen_name: string; screen_action: 'open' | 'close' },
  ): void;
}

/** Logs every change of a stack, and reports the screens that open and close. */
export class AppNavigatorObserver extends Loggable implements NavigatorObserver {
  protected override readonly logSource = 'navigation';

  constructor(
    private readonly analytics: ScreenAnalytics,
    /** Hears of flows too, which analytics leaves out. */
    private readonly onScreen: (action: 'open' | 'close', name: string) => void = () => {},
  ) {
    super();
  }

  didPush(route: AppRoute): void {
    this.logDebug(`[Navigator] Pushed: ${route.name}`);
    this.#report('open', route);
  }

  /**
   * The page below shows again and counts as opened: popping Confirm over ShopMain gives "close
   * Confirm", then "open ShopMain".
   */
  didPop(route: AppRoute, previous: AppRoute | undefined): void {
    this.logDebug(`[Navigator] Popped: ${route.name}`);
    this.#report('close', route);
    this.#report('open', previous);
  }

  didRemove(route: AppRoute): void {
    this.logDebug(`[Navigator] Removed: ${route.name}`);
    this.#report('close', route);
  }

  /**
   * Opens before it closes, the other way round than a pop.
   */
  didReplace(route: AppRoute, old: AppRoute | undefined): void {
    this.logDebug(`[Navigator] ${old?.name ?? null} replaced by: ${route.name}`);
    this.#report('open', route);
    this.#report('close', old);
  }

  /**
   * Without a route it does nothing, which covers a pop with none below and a replacement of
   * nothing.
   */
  #report(action: 'open' | 'close', route: AppRoute | undefined): void {
    if (!route) return;
    if (route.trackInAnalytics) {
      this.analytics.logEvent('ScreenNavigation', {
        screen_name: route.name,
        screen_action: action,
      });
    }
    this.onScreen(action, route.name);
  }
}
