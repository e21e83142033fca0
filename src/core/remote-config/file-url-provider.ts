/*
 * Reads the address from remote config on each access and falls back to the one in the build
 * settings when the remote text is blank or fails the secure address check.
 */
import type { BuildConfig } from '#core/build-config/build-config.ts';
import { isSecureAddress } from '#core/http/trusted-hosts.ts';
import type { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';

export class FileUrlProvider {
  constructor(
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
    private readonly buildConfig: BuildConfig,
  ) {}

  /** The base address of the files host. */
  get fileUrl(): string {
    const url = this.remoteConfig.getString('file_url').trim();
    return isSecureAddress(url) ? url : this.buildConfig.settings.fileUrl;
  }
}
