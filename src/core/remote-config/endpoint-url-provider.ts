import { isSecureAddress } from '../http/trusted-hosts.ts';
import type { LogSource } from '../log/log-source.ts';
import { Loggable } from '../log/loggable.ts';
import { isJsonObject } from '../utils/json-object.ts';
import type { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';

/** Lets remote configuration move single REST endpoints to another address. */
export class EndpointUrlProvider extends Loggable {
  constructor(private readonly remoteConfig: FirebaseRemoteConfigCustom) {
    super();
  }

  protected override get logSource(): LogSource {
    return 'remoteConfig';
  }

  /** A path below the endpoint's own base address, or a whole encrypted address. */
  urlFor(endpointKey: string): string | undefined {
    const text = this.remoteConfig.getString('endpoint_urls').trim();
    if (!text) return undefined;
    try {
      const urls: unknown = JSON.parse(text);
      if (!isJsonObject(urls)) return undefined;
      const url = urls[endpointKey];
      if (typeof url !== 'string') return undefined;
      const trimmed = url.trim();
      const isPath = !/^([a-z][a-z\d+.-]*:|[\\/]{2})/i.test(trimmed);
      return trimmed && (isPath || isSecureAddress(trimmed)) ? trimmed : undefined;
    } catch (error) {
      this.logHandle(error, '[EndpointUrlProvider] Failed to parse endpoint_urls JSON');
      return undefined;
    }
  }
}
