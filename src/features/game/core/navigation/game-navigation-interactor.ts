/*
 * Keeps the stack of in-game screens and carries each change of it to the client and to listeners.
 * Links are first decoded and checked, while ready addresses go straight to the stack; both ways
 * end in `#apply`, which compares the old and the new stack, stores the new one and sends out the
 * differences. Stacks set aside under a key live in `#suspended` until they are resumed or a
 * return to the root drops them. The `stack` getter is current at once, but the streams deliver
 * only after the running code has finished.
 */
import { dequal } from 'dequal';
import {
  asapScheduler,
  BehaviorSubject,
  distinctUntilChanged,
  filter,
  map,
  type Observable,
  observeOn,
  Subject,
  type Subscription,
} from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchPhase } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { ActionsMenuService } from './actions-menu-service.ts';
import type { GameNavigationService } from './game-navigation-service.ts';
import type { GameWidgetsService } from './game-widgets-service.ts';
import type { ScreenAddress } from './screen-address.ts';
import { ScreenAddressCodec } from './screen-address-codec.ts';
import { type ScreenId, screenIdOfPath, screenSpecs } from './screen-id.ts';
import { ScreenStack } from './screen-stack.ts';

/**
 * A screen that isn't restorable can't be opened from its link alone: `/dealer` without a payload
 * is refused, with `{}` it opens.
 */
const canOpen = ({ spec, payload }: ScreenAddress) => spec.isRestorable || payload !== undefined;

const hidesGameWidgets = (stack: ScreenStack) =>
  stack.entries.some(({ spec }) => spec.hidesGameWidgets);

/** Owns the stack of in-game screens, which the client and the application both change. */
export class GameNavigationInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'navigation';
  readonly #stack = new BehaviorSubject(ScreenStack.root);
  readonly #added = new Subject<ScreenId>();
  readonly #removed = new Subject<ScreenId>();
  readonly #dismissed = new Subject<ScreenId>();
  readonly #suspended = new Map<string, ScreenStack>();
  readonly #sessions: Subscription;

  /**
   * The scheduler puts delivery off to a microtask, so a listener never runs in the middle of
   * `#apply` and can't change the stack between two calls to the client.
   */
  readonly stackStream: Observable<ScreenStack> = this.#stack.pipe(observeOn(asapScheduler));
  readonly screenAddedStream: Observable<ScreenId> = this.#added.pipe(observeOn(asapScheduler));
  readonly screenRemovedStream: Observable<ScreenId> = this.#removed.pipe(observeOn(asapScheduler));
  /** Screens that the player left; those that the client closed are only removed. */
  readonly screenDismissedStream: Observable<ScreenId> = this.#dismissed.pipe(
    observeOn(asapScheduler),
  );

  constructor(
    private readonly client: GameNavigationService,
    private readonly hud: GameWidgetsService,
    private readonly actionsMenu: ActionsMenuService,
    launchPhase: Observable<GameLaunchPhase>,
  ) {
    super();
    // Repeats are dropped before the filter. A second `initializing` in a row is ignored, but
    // `initializing`, `ready`, `initializing` resets twice; with the filter first, the later
    // session would be swallowed as a repeat.
    this.#sessions = launchPhase
      .pipe(
        distinctUntilChanged(),
        filter((phase) => phase === 'initializing'),
      )
      .subscribe(() => {
        this.logInfo('[GameNavigationInteractor] new game session: dropping stack and snapshots');
        this.#returnToRoot('session start');
      });
  }

  get stack(): ScreenStack {
    return this.#stack.value;
  }

  /** The present address of a screen, then each change of it; nothing while it is closed. */
  addressOf(screenId: ScreenId): Observable<ScreenAddress | undefined> {
    // Addresses are compared by content, so a change elsewhere in the stack, or a move of this
    // screen with the same parameters, emits nothing.
    return this.stackStream.pipe(
      map((stack) => stack.addressOf(screenId)),
      distinctUntilChanged(dequal),
    );
  }

  push(link: string, payload?: string): void {
    const address = this.#decode('push', link, payload);
    if (address) this.#apply(this.stack.push(address), `push(${link})`);
  }

  replace(link: string, payload?: string): void {
    const address = this.#decode('replace', link, payload);
    if (address) this.#apply(this.stack.replaceTop(address), `replace(${link})`);
  }

  /** Opens all of the links above the HUD, or none when one can't be opened. */
  setStack(links: readonly unknown[]): void {
    const stack = this.#stackOf(links);
    if (stack) this.#apply(stack, `setStack([${links.join(', ')}])`);
  }

  /** The client may close any screen. */
  close(path: string): void {
    const screenId = screenIdOfPath(path);
    if (screenId) this.#closeEverywhere(screenId, `close(${path})`);
    else this.#refuse(`close rejected: unknown screen ${path}`);
  }

  reset(): void {
    this.#returnToRoot('reset()');
  }

  resetOverlay(): void {
    this.reset();
  }

  suspend(key: string): void {
    if (key === '') {
      this.#refuse('suspend rejected: empty key');
      return;
    }
    // A second suspend under the same key overwrites the first snapshot.
    this.#suspended.set(key, this.stack);
    this.#apply(ScreenStack.root, `suspend(${key})`);
  }

  resume(key: string): void {
    const stack = this.#suspended.get(key);
    if (!stack) {
      this.#refuse(key === '' ? 'resume rejected: empty key' : `resume: unknown key ${key}`);
      return;
    }
    // A snapshot can be resumed once. It replaces the present stack, so screens opened since the
    // suspend are dropped.
    this.#suspended.delete(key);
    this.#apply(stack.withOnly(canOpen), `resume(${key})`);
  }

  /**
   * Skips the `canOpen` check that links go through, so the caller answers for a payload the
   * screen may need.
   */
  pushAddress(address: ScreenAddress): void {
    this.#apply(this.stack.push(address), `pushAddress(${address})`);
  }

  replaceAddress(address: ScreenAddress): void {
    this.#apply(this.stack.replaceTop(address), `replaceAddress(${address})`);
  }

  /** The player leaves a screen. */
  dismissScreen(screenId: ScreenId): void {
    // Checks the present stack only, so a screen that is merely suspended isn't reported as
    // dismissed, and a repeated call does nothing.
    if (screenId === 'hud' || !this.stack.addressOf(screenId)) return;
    this.#closeEverywhere(screenId, `dismissScreen(${screenSpecs[screenId].path})`);
    // Comes after the removal, so listeners get "removed" before "dismissed" for the same screen.
    this.#dismissed.next(screenId);
  }

  closeScreen(screenId: ScreenId): void {
    this.#closeEverywhere(screenId, `closeScreen(${screenSpecs[screenId].path})`);
  }

  dispose(): void {
    this.#sessions.unsubscribe();
    for (const subject of [this.#stack, this.#added, this.#removed, this.#dismissed]) {
      subject.complete();
    }
  }

  #decode(operation: string, link: string, payload?: string): ScreenAddress | undefined {
    const address = ScreenAddressCodec.decode(link, payload);
    if (!address) return this.#refuse(`${operation} rejected: bad address ${link}`);
    if (canOpen(address)) return address;
    return this.#refuse(`${operation} rejected: ${address.spec.path} needs a payload`);
  }

  /**
   * Builds the whole stack aside and returns it only when each link fits, so a refusal at the last
   * link leaves the present screens untouched.
   */
  #stackOf(links: readonly unknown[]): ScreenStack | undefined {
    const addresses: ScreenAddress[] = [];
    for (const link of links) {
      if (typeof link !== 'string') {
        return this.#refuse(`setStack rejected: non-string element ${JSON.stringify(link)}`);
      }
      const address = ScreenAddressCodec.decode(link);
      if (!address) return this.#refuse(`setStack rejected: bad address ${link}`);
      if (!address.spec.isRestorable) {
        return this.#refuse(`setStack rejected: ${address.spec.path} is not restorable`);
      }
      addresses.push(address);
    }
    // The root stack already holds the HUD. Without this, `["/hud","/shop"]` would fail the growth
    // check below at its first element.
    if (addresses[0]?.screenId === 'hud') addresses.shift();

    let stack = ScreenStack.root;
    for (const address of addresses) {
      const next = stack.push(address);
      // Each push must add exactly one entry. With `["/tire","/tire"]` the first push grows the
      // stack from 1 to 2, the second leaves it at 2 instead of 3, and the list is refused. A push
      // beyond the depth limit gives no stack and fails here as well.
      if (next?.entries.length !== stack.entries.length + 1) {
        return this.#refuse(`setStack rejected: depth limit or duplicate in [${links.join(', ')}]`);
      }
      stack = next;
    }
    return stack;
  }

  /** A suspended screen must not come back after it was closed. */
  #closeEverywhere(screenId: ScreenId, label: string): void {
    for (const [key, stack] of this.#suspended) {
      this.#suspended.set(key, stack.closeById(screenId));
    }
    this.#apply(this.stack.closeById(screenId), label);
  }

  #returnToRoot(label: string): void {
    // Snapshots go even when the stack is already at the root, where `#apply` finds no difference
    // and returns.
    this.#suspended.clear();
    this.#apply(ScreenStack.root, label);
  }

  /** The one place where the stack changes. The client relies on the order of the calls. */
  #apply(next: ScreenStack | undefined, label: string): void {
    const last = this.stack;
    if (!next) {
      this.#refuse(`${label} rejected`);
      return;
    }
    // An equal stack ends here, so repeating an operation reaches neither the client nor the
    // listeners.
    if (dequal(next, last)) return;
    this.logDebug(`[GameNavigationInteractor] ${label} -> ${next}`);
    // Stored before the calls below, so whoever reads `stack` during them gets the new one.
    this.#stack.next(next);

    // Only paths matter to the client: going from `/players` to `/players?a=1` updates the stack
    // but sends nothing.
    if (!dequal(next.paths, last.paths)) void this.client.notifyStackChanged(next.paths);
    if (hidesGameWidgets(next) !== hidesGameWidgets(last)) {
      void this.hud.gameHUDWidgetsToggle(!hidesGameWidgets(next));
    }
    // Membership is compared, not position. A screen that is pushed again just moves to the top
    // and counts as neither added nor removed.
    const removed = last.screenIds.filter((id) => !next.addressOf(id));
    if (removed.includes('actions')) void this.actionsMenu.onTogglePause(false);
    for (const id of removed) this.#removed.next(id);
    for (const id of next.screenIds) if (!last.addressOf(id)) this.#added.next(id);
  }

  /**
   * Returns `undefined` so that a caller can log and give up in one `return`.
   */
  #refuse(message: string): undefined {
    this.logWarning(`[GameNavigationInteractor] ${message}`);
  }
}
