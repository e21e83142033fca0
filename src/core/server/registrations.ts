import type { Registry } from '#core/di/locator.ts';
import { SelectedServerIdCache } from './selected-server-id-cache.ts';

export function registerServer(it: Registry) {
  // Nobody can select a server yet, so no account has one.
  it.lazySingleton(SelectedServerIdCache, () => new SelectedServerIdCache(async () => undefined));
}
