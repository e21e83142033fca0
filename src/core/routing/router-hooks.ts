import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import type { AppRoute } from './app-route.ts';
import type { StackPage } from './stack-page.ts';
import { StackRouter } from './stack-router.ts';

export const PageContext = createContext<StackPage | undefined>(undefined);

/** The page that the component belongs to. */
export function usePage(): StackPage {
  const page = useContext(PageContext);
  if (!page) throw new Error('No page above this component');
  return page;
}

/** The router on whose stack the component's page stands. */
export const useRouter = (): StackRouter => usePage().router;

/**
 * The router of the flow that the component's page hosts, for a `RouterOutlet` to draw. `routesOf`
 * is for a flow that learns its routes only when it opens.
 */
export function useNestedRouter(routesOf?: () => readonly AppRoute[]): StackRouter {
  const page = usePage();
  const [router] = useState(() => new StackRouter(routesOf?.() ?? page.route.routes, page));
  useLayoutEffect(() => {
    page.flow = router;
  }, [page, router]);
  useEffect(() => () => router.dispose(), [router]);
  return router;
}

/** Whether the page is closed, for one that plays an exit of its own. */
export function useIsLeaving(): boolean {
  const page = usePage();
  return useSyncExternalStore(page.router.subscribe, () => page.phase === 'leaving');
}

/** Whether a page above the component's takes the touches. */
export function useIsBlocked(): boolean {
  const page = usePage();
  return useSyncExternalStore(page.router.subscribe, () => page.router.isBlocked(page));
}

/**
 * Takes the system's back gesture over while the component's page is on top; a handler that does
 * nothing blocks it. Without a handler the page is closed.
 */
export function useBackGesture(handler: (() => void) | undefined): void {
  const { backHandlers } = usePage();
  const onBack = useEffectEvent(() => handler?.());
  const isTaken = handler !== undefined;
  useEffect(() => {
    if (!isTaken) return;
    const entry = () => onBack();
    backHandlers.push(entry);
    return () => void backHandlers.splice(backHandlers.indexOf(entry), 1);
  }, [backHandlers, isTaken]);
}
