import type { Subscription } from 'rxjs';
import { EventChannel } from '#platform/channels/event-channel.ts';
import type { AppRoute } from './app-route.ts';
import type { StackPage } from './stack-page.ts';
import { StackRouter } from './stack-router.ts';

const kebabCase = (name: string) => name.replace(/(?<=.)[A-Z]/g, '-$&').toLowerCase();

/** The root of the application's stacks. */
export class AppRouter extends StackRouter {
  /** A pausing route counts anywhere on a stack, also under others. */
  get isGameClientPaused(): boolean {
    for (const route of this.activeRoutes()) if (route?.pausesGameClient) return true;
    return false;
  }

  /**
   * Opens a path of route names in kebab case. All but the last must be open already, so that no
   * link gets past a gate or a sign-in. Says whether the route is open now.
   */
  navigatePath(path: string): boolean {
    const segments = path.split(/[?#]/, 1)[0]?.split('/').filter(Boolean) ?? [];
    let router: StackRouter | undefined = this;
    for (const [index, segment] of segments.entries()) {
      const route: AppRoute | undefined = router?.routes.find(
        ({ name }) => kebabCase(name) === segment,
      );
      if (!router || !route) return false;
      const page: StackPage | undefined = router.stack.findLast(({ name }) => name === route.name);
      if (!page) {
        if (!route.opensByLink || index < segments.length - 1) return false;
        // What opens by a link takes no arguments.
        void router.push(route as AppRoute<object>);
      }
      router = page?.flow;
    }
    return true;
  }

  /** Gives the system's back gesture to the pages; `onRoot` hears of it when none takes it. */
  followBackGesture(onRoot: () => void): Subscription {
    return new EventChannel('navigation/back').events().subscribe({
      next: () => {
        // An open menu lies above every page.
        const menu = document.querySelector<HTMLDialogElement>('dialog:modal');
        if (menu) menu.close();
        else if (!this.back()) onRoot();
      },
      // Not every device has such a gesture.
      error: (error) => this.logDebug('No back gesture', error),
    });
  }
}
