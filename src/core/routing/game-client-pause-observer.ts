import type { AppRouter } from './app-router.ts';
import type { NavigatorObserver } from './navigator-observer.ts';

/** Keeps the game client paused while a route that pauses it is open. */
export class GameClientPauseObserver implements NavigatorObserver {
  constructor(
    private readonly router: AppRouter,
    private readonly client: { setPaused(isPaused: boolean): Promise<void> },
  ) {}

  didChange(): void {
    // By then a change that consists of several steps is complete.
    queueMicrotask(() => void this.client.setPaused(this.router.isGameClientPaused));
  }
}
