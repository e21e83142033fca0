import {
  type ComponentType,
  memo,
  type RefObject,
  Suspense,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { afterLayout } from './after-layout.ts';
import { FailureBoundary } from './failure-boundary.tsx';
import { LazyPage } from './lazy-page.ts';
import { noTransition, playEntrance, playExit } from './route-transition.ts';
import { PageContext } from './router-hooks.ts';
import styles from './router-outlet.module.css';
import type { StackPage } from './stack-page.ts';
import type { Presentation, StackRouter } from './stack-router.ts';

interface Props extends Partial<Presentation> {
  router: StackRouter;
}

/**
 * Draws a stack. With `pages`, the flow decides what is on it; otherwise it opens on the initial
 * child of the flow's route and changes by push and pop.
 */
export function RouterOutlet({ router, pages, onPop, activeRoutes }: Props) {
  const drawn = useSyncExternalStore(router.subscribe, () => router.pages);
  useLayoutEffect(() => {
    if (pages) router.present({ pages, onPop, activeRoutes });
    else router.start();
  }, [router, pages, onPop, activeRoutes]);

  return (
    <div className={styles.outlet}>
      {drawn.map((page, index) => {
        const above = drawn.slice(index + 1);
        const isCovered = above.some(({ route, phase }) => route.opaque && phase === 'shown');
        const isShielded =
          !isCovered &&
          above.some(
            ({ route, phase }) => route.opaque && (phase === 'waiting' || phase === 'entering'),
          );
        return (
          <PageView
            key={page.key}
            page={page}
            motion={page.phase === 'leaving' ? exitOf(isCovered, above) : page.phase}
            isTop={page === router.top}
            isInert={!isShielded && (router.isBlocked(page) || page.phase === 'leaving')}
            look={isCovered ? 'covered' : isShielded ? 'shielded' : 'page'}
          />
        );
      })}
    </div>
  );
}

/** A page that another one replaces stays below it for as long as it would leave a gap. */
function exitOf(isCovered: boolean, above: readonly StackPage[]) {
  if (isCovered) return 'covered';
  const isHeld = above.some(
    ({ route, phase }) => phase === 'waiting' || (phase === 'entering' && route.opaque),
  );
  return isHeld ? 'held' : 'leaving';
}

interface PageViewProps {
  page: StackPage;
  motion: StackPage['phase'] | ReturnType<typeof exitOf>;
  isTop: boolean;
  isInert: boolean;
  look: 'page' | 'shielded' | 'covered';
}

const PageView = memo(function PageView(props: PageViewProps) {
  const { page, motion, isTop, isInert, look } = props;
  const ref = useRef<HTMLDivElement>(null);
  const isWaiting = motion === 'waiting';

  useLayoutEffect(() => {
    const element = ref.current;
    const { transition } = page.route;
    if (!element) return;
    if (motion === 'entering') {
      playEntrance(element, page.playsEntrance ? transition : noTransition, page.finishEntrance);
    }
    if (motion === 'leaving') playExit(element, transition, page.finishExit);
    if (motion === 'covered') page.finishExit();
  }, [page, motion]);

  useHiding(ref, isWaiting);
  useFocus(ref, isTop && !isWaiting);

  return (
    <div
      ref={ref}
      className={styles[look]}
      data-route={page.name}
      style={page.route.transition.passesTouches ? { pointerEvents: 'none' } : undefined}
      inert={isInert}
      tabIndex={-1}
    >
      <PageContext value={page}>
        <FailureBoundary onFailure={page.pop}>
          <Suspense>
            <PageContent page={page} />
          </Suspense>
        </FailureBoundary>
      </PageContext>
    </div>
  );
});

/** Hiding styles all of a page twice, so one whose wait ends in this very turn is spared it. */
function useHiding(ref: RefObject<HTMLElement | null>, isWaiting: boolean): void {
  useLayoutEffect(() => {
    const page = ref.current;
    if (!page || !isWaiting) return;
    let isOver = false;
    queueMicrotask(() => isOver || page.style.setProperty('visibility', 'hidden'));
    return () => {
      isOver = true;
      page.style.removeProperty('visibility');
    };
  }, [ref, isWaiting]);
}

const isField = (element: unknown) =>
  element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;

/** The top page has the focus, and gives it back to where it was when it is on top again. */
function useFocus(ref: RefObject<HTMLElement | null>, hasFocus: boolean): void {
  // Weak, or it would keep the whole of an inner page that has closed since.
  const last = useRef<WeakRef<HTMLElement>>(null);
  useLayoutEffect(() => {
    const page = ref.current;
    if (!page || !hasFocus) return;
    // Who still types into a page that has been taken away must not go on in a field below it.
    const isTyping = isField(document.activeElement);
    const cancel = afterLayout(() => {
      if (page.contains(document.activeElement)) return;
      const before = last.current?.deref();
      const isGivenBack = before?.isConnected && !(isTyping && isField(before));
      (isGivenBack ? before : page).focus({ preventScroll: true });
    });
    return () => {
      cancel();
      const focused = document.activeElement;
      last.current =
        focused instanceof HTMLElement && page.contains(focused) ? new WeakRef(focused) : null;
    };
  }, [ref, hasFocus]);
}

const PageContent = memo(function PageContent({ page }: { page: StackPage }) {
  const source = page.route.page;
  const [Page, setPage] = useState(() => (source instanceof LazyPage ? source.loaded : source));
  useLayoutEffect(() => {
    if (Page) page.arrive();
    else if (source instanceof LazyPage) {
      source.load().then(
        (loaded) => setPage(() => loaded),
        (error: unknown) => page.router.abandon(page, error),
      );
    }
  }, [page, source, Page]);
  // The route was opened with the arguments that its page wants.
  const Content = Page as ComponentType<Pick<StackPage, 'pop'>> | undefined;
  return Content && <Content {...page.args} pop={page.pop} />;
});
