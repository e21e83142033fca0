import type { AppRoute } from './app-route.ts';

/** Is told what happens on the stacks of all routers. */
export interface NavigatorObserver {
  didPush?(route: AppRoute, previous: AppRoute | undefined): void;
  didPop?(route: AppRoute, previous: AppRoute | undefined): void;
  didRemove?(route: AppRoute): void;
  didReplace?(route: AppRoute, old: AppRoute | undefined): void;
  /** After any of these, and when only routes that a flow doesn't draw have changed. */
  didChange?(): void;
}
