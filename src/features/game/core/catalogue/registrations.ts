/*
 * Registers the catalogue's two shared services; the shop service gets the player client, the
 * badge notifier takes no dependency.
 */
import type { Registry } from '#core/di/locator.ts';
import { PlayerClient } from '#game/core/client-interaction/player-client.ts';
import { ShopBadgesNotifier } from './shop-badges-notifier.ts';
import { ShopNewService } from './shop-new-service.ts';

export function registerCatalogue(it: Registry) {
  it.singleton(ShopNewService, [PlayerClient]);
  it.lazySingleton(ShopBadgesNotifier);
}
