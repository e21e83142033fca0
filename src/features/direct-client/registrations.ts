import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { ClientPlatformDomainService } from '#game/core/client-interaction/client-platform-domain-service.ts';
import { DirectClientInteractor } from './direct-client-interactor.ts';
import { DirectClientRepository } from './direct-client-repository.ts';

export function registerDirectClient(it: Registry) {
  it.factory(DirectClientRepository, [
    named.masterAnonymousDio,
    named.apiBaseUrl,
    named.downloadDio,
  ]);
  it.lazySingleton(DirectClientInteractor, [
    DirectClientRepository,
    ClientPlatformDomainService,
    named.flavor,
    named.platformName,
  ]);
}
