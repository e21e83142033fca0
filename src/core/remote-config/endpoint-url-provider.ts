/*
 * Looks up one endpoint in a JSON object stored under a single remote config key and returns its
 * replacement address, or undefined when there is no usable one. The text is read and parsed on
 * each call, so newly activated values count from the next call on.
 */
import { isSecureAddress } from '#core/http/trusted-hosts.ts';
import { isJsonObject } from '#core/json/json-object.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';

/** Lets remote configuration move single REST endpoints to another address. */
export class EndpointUrlProvider extends Loggable {
  protected override readonly logSource = 'remoteConfig';

  constructor(private readonly remoteConfig: FirebaseRemoteConfigCustom) {
    super();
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
      // Text that starts with a scheme or with two slashes or backslashes names a host of its own,
      // so it is no path and must pass isSecureAddress. "path" is accepted directly; "//x.test/y"
      // is not.
      const isPath = !/^([a-z][a-z\d+.-]*:|[\\/]{2})/i.test(trimmed);
      return trimmed && (isPath || isSecureAddress(trimmed)) ? trimmed : undefined;
    } catch (error) {
      this.logHandle(error, '[EndpointUrlProvider] Failed to parse endpoint_urls JSON');
      return undefined;
    }
  }
}
