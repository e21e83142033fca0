import type { AppRoute, PageRequest } from './app-route.ts';
import type { StackRouter } from './stack-router.ts';

/** A page on a stack. It keeps its components' state until its exit is over. */
export class StackPage implements PageRequest {
  static #made = 0;

  readonly key = ++StackPage.#made;
  /** A page waits until it has something to show. */
  phase: 'waiting' | 'entering' | 'shown' | 'leaving' = 'waiting';
  /** The router of the flow that the page hosts. */
  flow: StackRouter | undefined;
  /** What the page does with the system's back gesture; the last one counts. */
  readonly backHandlers: (() => void)[] = [];
  readonly answer = Promise.withResolvers<unknown>();

  constructor(
    readonly router: StackRouter,
    readonly route: AppRoute,
    readonly args: object = {},
    readonly playsEntrance = route.isStackScreen,
  ) {}

  get name(): string {
    return this.route.name;
  }

  readonly pop = (result?: unknown): void => this.router.close(this, result);

  /** The page is drawn. One that hosts a flow waits for the top page of that flow. */
  readonly arrive = (): void => {
    if (this.phase !== 'waiting' || this.flow?.top?.phase === 'waiting') return;
    this.phase = 'entering';
    this.router.refresh();
  };

  readonly finishEntrance = (): void => {
    if (this.phase !== 'entering') return;
    this.phase = 'shown';
    this.router.refresh();
  };

  readonly finishExit = (): void => this.router.refresh(this);
}
