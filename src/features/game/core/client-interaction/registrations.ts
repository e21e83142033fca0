/*
 * Registers the client interaction and the services around it. ClientInteraction gets the shared
 * MethodInvoker.instance, which is read when the factory runs, and AppLifecycle is also what the
 * metrics collector depends on.
 */
import type { Registry } from '#core/di/locator.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { ClientInteraction } from './client-interaction.ts';
import { ClientPlatformDomainService } from './client-platform-domain-service.ts';
import { GameClientInteractor } from './game-client-interactor.ts';
import { MethodInvoker } from './method-invoker.ts';

export function registerClientInteraction(it: Registry) {
  it.singleton(AppLifecycle);
  it.lazySingleton(ClientInteraction, () => new ClientInteraction(MethodInvoker.instance));
  it.lazySingleton(ClientPlatformDomainService);
  it.lazySingleton(GameClientInteractor, [ClientPlatformDomainService]);
}
