import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Loggable } from '#core/log/loggable.ts';
import { isNonFatal } from '#core/log/non-fatal.ts';
import type { ClientPlatformDomainService } from '#game/core/client-interaction/client-platform-domain-service.ts';
import { DirectClientNonFatalException } from './direct-client-file.ts';
import type { DirectClientRepository } from './direct-client-repository.ts';

/** Lets a build that doesn't come from the store run a newer client library than its package has. */
export class DirectClientInteractor extends Loggable {
  protected override readonly logSource = 'clientLifecycle';
  #prepared: Promise<string | undefined> | undefined;

  constructor(
    private readonly repository: DirectClientRepository,
    private readonly platform: ClientPlatformDomainService,
    private readonly flavor: string,
    private readonly platformName: string,
  ) {
    super();
  }

  /** The library to load; nothing for the packaged one, also after any failure. Decided once in a process. */
  prepare(): Promise<string | undefined> {
    this.#prepared ??= this.#load().catch((error: unknown) => {
      this.logHandle(
        isNonFatal(error) ? error : new DirectClientNonFatalException(error),
        '[DirectClientInteractor] Using bundled client',
      );
      return undefined;
    });
    return this.#prepared;
  }

  async #load(): Promise<string | undefined> {
    const isDirect = this.platformName === 'android' && ['direct', 'dev'].includes(this.flavor);
    if (!isDirect || !featureToggles.directClientUpdate.isEnabled) return undefined;
    const family = await this.platform.directClientPlatform();
    if (family !== 'arm64-v8a' && family !== 'armeabi-v7a') return undefined;
    const loaded = await this.platform.loadDirectClient(await this.repository.getLibrary(family));
    if (!loaded) throw new DirectClientNonFatalException('No loaded library path');
    return loaded;
  }
}
