import { dequal } from 'dequal';
import { Loggable } from '#core/log/loggable.ts';
import type { AppRoute, ArgsOf, PageRequest } from './app-route.ts';
import type { NavigatorObserver } from './navigator-observer.ts';
import { StackPage } from './stack-page.ts';

/** The stack of a flow that computes it from its state. */
export interface Presentation {
  readonly pages: readonly PageRequest[];
  /** A page wants to go, by itself or by the back gesture. It goes when the flow leaves it out. */
  readonly onPop?: (page: PageRequest) => void;
  /** What counts as open, though pages above may keep it from being drawn. */
  readonly activeRoutes?: readonly { readonly name: string }[];
}

/** The stack of one flow. It knows when pages come and go, and nothing of how they are drawn. */
export class StackRouter extends Loggable {
  protected override readonly logSource = 'navigation';
  readonly observers: NavigatorObserver[];
  readonly #listeners = new Set<() => void>();
  #pages: readonly StackPage[] = [];
  #presentation: Presentation | undefined;

  constructor(
    /** What can be opened on this stack. */
    readonly routes: readonly AppRoute[],
    /** The page that hosts the flow; the root has none. */
    readonly host?: StackPage,
  ) {
    super();
    this.observers = host?.router.observers ?? [];
  }

  /** What is drawn, bottom first: the stack, and pages on their way out. */
  get pages(): readonly StackPage[] {
    return this.#pages;
  }

  get stack(): readonly StackPage[] {
    return this.#pages.filter((page) => page.phase !== 'leaving');
  }

  get top(): StackPage | undefined {
    return this.stack.at(-1);
  }

  /** The page that the player has before them: the top one of the deepest flow. */
  get front(): StackPage | undefined {
    return this.top?.flow?.front ?? this.top;
  }

  /** Whether a page above takes the touches. */
  isBlocked(page: StackPage): boolean {
    return this.#pages
      .slice(this.#pages.indexOf(page) + 1)
      .some(({ route, phase }) => phase !== 'leaving' && !route.transition.passesTouches);
  }

  get parent(): StackRouter | undefined {
    return this.host?.router;
  }

  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => void this.#listeners.delete(listener);
  };

  /** Opens the stack on its initial child. */
  start(): void {
    const initial = this.routes.find((route) => route.initial);
    if (initial && !this.top) this.#push(new StackPage(this, initial));
  }

  /**
   * Opens a route on the nearest stack, from this one upwards, that lists it. Gives what the page
   * pops with, and nothing when it goes in another way.
   */
  push<A extends object, R>(route: AppRoute<A, R>, ...args: ArgsOf<A>): Promise<R | undefined> {
    // Only the page itself answers, with what its `pop` takes.
    return this.open(route, ...args).answer.promise as Promise<R | undefined>;
  }

  /** Like `push`, for who may have to close the page. */
  open<A extends object>(route: AppRoute<A>, ...[args]: ArgsOf<A>): StackPage {
    const page = this.#pageFor(route, args);
    page.router.#push(page);
    return page;
  }

  /** Like `push`, in place of that stack's top page. */
  replace<A extends object>(route: AppRoute<A>, ...[args]: ArgsOf<A>): void {
    const page = this.#pageFor(route, args);
    const { router } = page;
    const { stack, top } = router;
    router.#show([...stack.slice(0, -1), page]);
    router.#notify((it) => it.didReplace?.(page.route, top?.route));
  }

  pop(result?: unknown): void {
    this.top?.pop(result);
  }

  /** Takes a page off the stack; the last one takes the page of its flow along. */
  close(page: StackPage, result?: unknown): void {
    const { stack } = this;
    if (!stack.includes(page)) return;
    if (this.#presentation) {
      this.#presentation.onPop?.(page);
    } else if (stack.length === 1) {
      this.host?.pop(result);
    } else {
      page.answer.resolve(result);
      this.#show(stack.filter((it) => it !== page));
      this.#notifyGone(page, page === stack.at(-1));
    }
  }

  /** Shows the pages of a flow. Those with the same name and arguments as before stay. */
  present(presentation: Presentation): void {
    this.#presentation = presentation;
    const before = this.stack;
    const gone = [...before];
    const stack = presentation.pages.flatMap(({ name, args = {} }, index, { length }) => {
      const known = gone.findIndex((page) => page.name === name && dequal(page.args, args));
      if (known >= 0) return gone.splice(known, 1);
      const route = this.#find(name);
      if (!route) {
        this.logWarning(`${this.host?.name} has no ${name} to show`);
        return [];
      }
      const isPushed = before.length > 0 && index === length - 1;
      return new StackPage(this, route, args, isPushed || route.isStackScreen);
    });
    this.#show(stack);
    stack.forEach((page, index) => {
      if (!before.includes(page)) this.#notifyPush(page, stack[index - 1]);
    });
    const top = stack.at(-1);
    const isPop = top && before.includes(top);
    for (const page of gone.reverse()) this.#notifyGone(page, isPop && page === before.at(-1));
    this.#notify();
  }

  /** Gives the back gesture to the top page of the deepest flow; false when no page takes it. */
  back(): boolean {
    const { stack, top } = this;
    if (!top) return false;
    if (top.flow?.back()) return true;
    const handler = top.backHandlers.at(-1);
    if (handler) handler();
    else if (stack.length > 1) this.close(top);
    else return false;
    return true;
  }

  /** Every route that is open on this stack and on those of its pages. */
  *activeRoutes(): Generator<AppRoute | undefined> {
    for (const { name } of this.#presentation?.activeRoutes ?? []) yield this.#find(name);
    for (const { route, flow } of this.stack) {
      yield route;
      if (flow) yield* flow.activeRoutes();
    }
  }

  /** Closes a page whose code did not arrive, so that it can be opened again. */
  abandon(page: StackPage, error: unknown): void {
    this.logHandle(error, `${page.name} could not be loaded`);
    page.pop();
  }

  /** Tells who draws the pages that one of them has changed, or is `gone` for good. */
  refresh(gone?: StackPage): void {
    this.#pages = this.#pages.filter((page) => page !== gone);
    for (const listener of this.#listeners) listener();
    // The page of this flow may have waited for it.
    if (this.host?.flow === this) this.host.arrive();
  }

  /** The flow is no longer drawn. */
  dispose(): void {
    this.#show([]);
    this.#notify();
  }

  #find(name: string): AppRoute | undefined {
    return this.routes.find((route) => route.name === name);
  }

  #pageFor({ name }: { name: string }, args: object | undefined): StackPage {
    for (let router: StackRouter | undefined = this; router; router = router.parent) {
      const route = router.#presentation ? undefined : router.#find(name);
      if (route) return new StackPage(router, route, args, !!router.top || route.isStackScreen);
    }
    throw new Error(`No flow above ${this.top?.name} lets ${name} be pushed`);
  }

  #push(page: StackPage): void {
    const { stack } = this;
    this.#show([...stack, page]);
    this.#notifyPush(page, stack.at(-1));
  }

  #show(stack: readonly StackPage[]): void {
    const pages = [...stack];
    let position = 0;
    for (const page of this.#pages) {
      if (stack.includes(page)) {
        position = pages.indexOf(page) + 1;
        continue;
      }
      page.answer.resolve(undefined);
      // Nobody has seen a page that was still waiting; others leave from where they stood.
      if (page.phase === 'waiting') continue;
      page.phase = 'leaving';
      pages.splice(position++, 0, page);
    }
    this.#pages = pages;
    this.refresh();
  }

  #notifyPush({ route }: StackPage, previous: StackPage | undefined): void {
    this.#notify((it) => it.didPush?.(route, previous?.route));
  }

  #notifyGone({ route }: StackPage, isPop = false): void {
    this.#notify((it) => (isPop ? it.didPop?.(route, this.top?.route) : it.didRemove?.(route)));
  }

  #notify(tell?: (observer: NavigatorObserver) => void): void {
    for (const observer of this.observers) {
      tell?.(observer);
      observer.didChange?.();
    }
  }
}
