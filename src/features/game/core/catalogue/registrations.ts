import type { Registry } from '#core/di/locator.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ShopBadgesNotifier } from './shop-badges-notifier.ts';
import { ShopNewService } from './shop-new-service.ts';

export function registerCatalogue(it: Registry) {
  it.singleton(ShopNewService, [ClientInteraction]);
  it.lazySingleton(ShopBadgesNotifier);
}
