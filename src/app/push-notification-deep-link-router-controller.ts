/*
 * Takes paths from the push service's stream and opens each one in the game's navigation or in the
 * launcher's router, depending on whether a game runs. Links that the device hands to the app are
 * filtered first and then given to that same service, not opened directly. Nothing happens before
 * start, and dispose ends both subscriptions.
 */
import { Subscription } from 'rxjs';
import type { AghanimAuthLinkDomainService } from '#core/aghanim-auth/aghanim-auth-link-domain-service.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { PushNotificationDeepLinkDomainService } from '#core/push-notifications/push-notification-deep-link-domain-service.ts';
import type { AppRouter } from '#core/routing/app-router.ts';
import type { GameLifecycleInteractor } from '#game/core/bootstrap/game-lifecycle-interactor.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import { ScreenAddressCodec } from '#game/core/navigation/screen-address-codec.ts';
import { appLinks } from '#platform/device/app-links.ts';

const line = (text: string) => `[PushNotificationDeepLinkRouterController] ${text}`;

/** Opens the screen that a push or a link names: over the running game, or in the launcher. */
export class PushNotificationDeepLinkRouterController extends Loggable {
  protected override readonly logSource = 'pushNotifications';
  readonly #subscriptions = new Subscription();

  constructor(
    private readonly links: PushNotificationDeepLinkDomainService,
    private readonly hubLinks: AghanimAuthLinkDomainService,
    private readonly router: AppRouter,
    private readonly screens: GameNavigationInteractor,
    private readonly game: GameLifecycleInteractor,
  ) {
    super();
  }

  /**
   * To be called once: a second call would open each path twice. After dispose it has no lasting
   * effect, since rxjs ends at once whatever is added to a closed Subscription.
   */
  start(): void {
    this.#subscriptions.add(this.links.deepLinkStream.subscribe((path) => this.#open(path)));
    this.#subscriptions.add(
      appLinks.subscribe({
        // The text check catches what parse refuses: a link with two nonces gives undefined there,
        // yet still carries them.
        next: (link) => {
          // The hub's links name no screen, and their secret must stay out of the log.
          if (!this.hubLinks.parse(link) && !link.includes('nonce='))
            this.links.handleDeepLink(link);
        },
        // The hub's listener reports it.
        error() {},
      }),
    );
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
  }

  #open(path: string): void {
    const { isGameRunning } = this.game;
    const spec = ScreenAddressCodec.decode(path)?.spec;
    // While a game runs, the launcher's router isn't tried. A path that can't be decoded, or whose
    // screen isn't restorable or has another closePolicy, ends in the warning below.
    if (isGameRunning && spec?.isRestorable && spec.closePolicy === 'launcher') {
      this.logInfo(line(`opened game deeplink: ${path}`));
      this.screens.push(path);
    } else if (!isGameRunning && this.router.navigatePath(path)) {
      // By now the screen is open: navigatePath does the work inside the condition, and its result
      // tells whether a route took the path.
      this.logInfo(line(`opened deeplink: ${path}`));
    } else {
      this.logWarning(
        line(`navigation failed: path=${path}, failure=no such route is open to links now`),
      );
    }
  }
}
