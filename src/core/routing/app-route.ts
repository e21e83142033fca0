import type { LazyPage, Page } from './lazy-page.ts';
import { modalFade, noTransition, type RouteTransition } from './route-transition.ts';

/**
 * What every page gets beside its arguments: it closes the page and answers whoever pushed it. A
 * page that answers says with what: `{ pop }: { pop: Pop<boolean> }`.
 */
export type Pop<R = undefined> = (result?: R) => void;

/** What a route needs to be opened (`A`) and what its page answers (`R`) follow from its page. */
export interface AppRoute<A = never, R = unknown> {
  /** The name under which logs and screen analytics know the route. */
  readonly name: string;
  readonly page: Page<A & { pop: Pop<R> }> | LazyPage<A & { pop: Pop<R> }>;
  /** The child that the stack of this flow opens on. */
  readonly initial: boolean;
  /** What can be opened on the stack that this route's page hosts. */
  readonly routes: readonly AppRoute[];
  readonly trackInAnalytics: boolean;
  /** The game client is paused while the route is anywhere on a stack. */
  readonly pausesGameClient: boolean;
  /** Plays its entrance always, also where a page would be there at once. */
  readonly isStackScreen: boolean;
  /** A link from outside may push it; its page needs no arguments. */
  readonly opensByLink: boolean;
  /** Routes below it are not painted once it has entered. */
  readonly opaque: boolean;
  readonly transition: RouteTransition;
}

/** A list, or an object of named routes that pages open by `shopRoutes.productDetails`. */
type Routes = readonly AppRoute[] | Readonly<Record<string, AppRoute>>;

export type RouteOptions = Partial<Omit<AppRoute, 'name' | 'page' | 'routes'>> & {
  routes?: Routes;
};

type AnswerOf<P> = P extends { pop: Pop<infer R> } ? R : undefined;

export function appRoute<P>(
  name: string,
  page: Page<P> | LazyPage<P>,
  options: RouteOptions = {},
): AppRoute<Omit<P, 'pop'>, AnswerOf<P>> {
  return {
    initial: false,
    trackInAnalytics: true,
    pausesGameClient: false,
    isStackScreen: false,
    opensByLink: false,
    opaque: true,
    transition: noTransition,
    ...options,
    routes: Object.values(options.routes ?? []),
    name,
    // The arguments and `pop` together are the props.
    page: page as never,
  };
}

/** A dialog or popup over what is below it. */
export const appModalRoute = <P>(
  name: string,
  page: Page<P> | LazyPage<P>,
  options: Pick<RouteOptions, 'isStackScreen' | 'routes'> = {},
) => appRoute(name, page, { ...options, opaque: false, transition: modalFade() });

/** A page for a flow to show. Its arguments are data: equal ones make it the same page as before. */
export interface PageRequest {
  readonly name: string;
  readonly args?: object;
}

/** The arguments of a route; they may be left out when none is required. */
export type ArgsOf<A> = Partial<A> extends A ? [args?: A] : [args: A];

export const to = <A extends object>({ name }: AppRoute<A>, ...[args]: ArgsOf<A>): PageRequest => ({
  name,
  args,
});
