/*
 * Reads a mode and a comma-separated list of log sources from remote configuration and sets the
 * log filter accordingly, as a list of either allowed or blocked keys.
 */
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { ClassSourceTalkerFilter } from './class-source-talker-filter.ts';

/** Lets remote configuration say which records are kept. */
export class LogFilterRemoteConfigService {
  constructor(
    private readonly filter: ClassSourceTalkerFilter,
    private readonly remoteConfig: FirebaseRemoteConfigCustom,
  ) {}

  updateFromRemoteConfig(): void {
    const mode = this.remoteConfig.getString('log_filter_mode', 'disabled');
    const sources = new Set(
      this.remoteConfig
        .getString('log_filter_sources', '[]')
        .split(',')
        .map((source) => source.trim())
        .filter((source) => source !== ''),
    );
    // Clearing first keeps a former list from surviving a change of mode. It also drops the
    // sources blocked at construction, so with any other mode every record passes.
    this.filter.clearAll();
    if (mode === 'whitelist') this.filter.updateAllowedSourcesFromStrings(sources);
    else if (mode === 'blacklist') this.filter.updateBlockedSourcesFromStrings(sources);
  }
}
