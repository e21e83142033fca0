/*
 * Tells the container how to build the authorization services. The link service and the repository
 * are made on first use, and the cubit at once, which also brings the interactor into being.
 * Building the interactor subscribes to nothing; that is left to its start(), by which time the
 * cubit should be listening.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AuthRepository } from '#core/auth/auth-repository.ts';
import { BuildConfig } from '#core/build-config/build-config.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { appLinks } from '#platform/device/app-links.ts';
import { UrlLauncher } from '#platform/device/url-launcher.ts';
import { AghanimAuthLinkDomainService } from './aghanim-auth-link-domain-service.ts';
import { AghanimAuthorizationCubit } from './aghanim-authorization-cubit.ts';
import { AghanimAuthorizationInteractor } from './aghanim-authorization-interactor.ts';
import { AghanimAuthorizationRepository } from './aghanim-authorization-repository.ts';

export function registerAghanimAuth(it: Registry) {
  it.lazySingleton(AghanimAuthLinkDomainService, (get) => {
    // The build's own files host: a remote value must not decide which links are trusted.
    const files = URL.parse(get(BuildConfig).settings.fileUrl);
    // An address that cannot be parsed gives null, and one that is not https is passed over, so in
    // both cases the service gets no host.
    return new AghanimAuthLinkDomainService(
      files?.protocol === 'https:' ? files.hostname : undefined,
    );
  });
  // The list is in the order of the constructor's parameters; the two must change together.
  it.lazySingleton(AghanimAuthorizationRepository, [
    named.masterAuthorizedDio,
    named.shopUrl,
    UrlLauncher,
    AuthRepository,
    AccountStoreRepository,
  ]);
  it.lazySingleton(
    AghanimAuthorizationInteractor,
    (get) =>
      new AghanimAuthorizationInteractor(
        get(AghanimAuthLinkDomainService),
        get(AghanimAuthorizationRepository),
        get(AuthRepository).isAuthenticatedStream,
        appLinks,
      ),
  );
  // From the start: the link that launched the application comes before the first frame.
  it.singleton(AghanimAuthorizationCubit, [AghanimAuthorizationInteractor]);
}
