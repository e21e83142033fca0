import { distinctUntilChanged, fromEvent, map, merge, type Observable, share } from 'rxjs';

export type AppLifecycleState = 'resumed' | 'inactive' | 'hidden' | 'paused' | 'detached';

const current = (): AppLifecycleState => {
  // A page can't tell a hidden application from a paused one.
  if (document.visibilityState === 'hidden') return 'paused';
  return document.hasFocus() ? 'resumed' : 'inactive';
};

/** Whether the player looks at the application. */
export class AppLifecycle {
  readonly changes: Observable<AppLifecycleState> = merge(
    merge(
      fromEvent(document, 'visibilitychange'),
      fromEvent(window, 'focus'),
      fromEvent(window, 'blur'),
    ).pipe(map(current)),
    fromEvent(window, 'pagehide').pipe(map((): AppLifecycleState => 'detached')),
  ).pipe(distinctUntilChanged(), share());

  get state(): AppLifecycleState {
    return current();
  }
}

/** The player can't see the application. */
export const isBackground = (state: AppLifecycleState) =>
  state === 'hidden' || state === 'paused' || state === 'detached';
