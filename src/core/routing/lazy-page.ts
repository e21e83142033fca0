import type { ReactNode } from 'react';

export type Page<P> = (props: P) => ReactNode;

/** A page whose code arrives when the page is first opened. */
export class LazyPage<P> {
  loaded: Page<P> | undefined;

  constructor(private readonly importPage: () => Promise<{ default: Page<P> }>) {}

  async load(): Promise<Page<P>> {
    this.loaded ??= (await this.importPage()).default;
    return this.loaded;
  }
}

/**
 * `lazy(() => import('./main-page.tsx'))`. React's own `lazy` works as well, but React holds back
 * what it waited for by up to 300 ms, and a first screen within several flows would feel it.
 */
export const lazy = <P>(importPage: () => Promise<{ default: Page<P> }>) =>
  new LazyPage(importPage);

/** Fetches the code of pages that may come next, one by one, while nothing else is to be done. */
export async function loadAhead(routes: readonly { page: unknown }[]): Promise<void> {
  for (const { page } of routes) {
    if (!(page instanceof LazyPage) || page.loaded) continue;
    await new Promise((resolve) => requestIdleCallback(resolve));
    // Whoever opens the page tries again, and hears of it.
    await page.load().catch(() => {});
  }
}
