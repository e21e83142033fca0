import type { Subscription } from 'rxjs';
import { EventChannel } from '#platform/channels/event-channel.ts';
import { StackRouter } from './stack-router.ts';

/** The root of the application's stacks. */
export class AppRouter extends StackRouter {
  /** A pausing route counts anywhere on a stack, also under others. */
  get isGameClientPaused(): boolean {
    for (const route of this.activeRoutes()) if (route?.pausesGameClient) return true;
    return false;
  }

  /** Gives the system's back gesture to the pages; `onRoot` hears of it when none takes it. */
  followBackGesture(onRoot: () => void): Subscription {
    return new EventChannel('navigation/back').events().subscribe({
      next: () => {
        if (!this.back()) onRoot();
      },
      // Not every device has such a gesture.
      error: (error) => this.logDebug('No back gesture', error),
    });
  }
}
