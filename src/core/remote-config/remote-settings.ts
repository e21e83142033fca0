/*
 * Defines typed readers for single remote settings, grouped by feature. Each reader takes the
 * config as an argument and reads the value when called, so nothing is cached here. Integers go
 * through a shared range check whose limits are inclusive.
 */
import type { FirebaseRemoteConfigCustom } from './firebase-remote-config-custom.ts';

/** An integer with the range that is accepted; outside of it the default holds. */
const bounded =
  (key: string, defaultValue: number, minimum: number, maximum = Number.POSITIVE_INFINITY) =>
  (remoteConfig: FirebaseRemoteConfigCustom): number => {
    // An absent key gives the default at once. Unreadable text gives 0, which falls back to the
    // default where the minimum is 1 but stands where the minimum is 0.
    const value = remoteConfig.getInt(key, defaultValue);
    return value < minimum || value > maximum ? defaultValue : value;
  };

export const RemoteConfigFeatureFlags = {
  newbieOfferGpOnlyEnabled: (remoteConfig: FirebaseRemoteConfigCustom) =>
    remoteConfig.getBool('newbie_offer_gp_only_enabled', true),
};

/**
 * The range is checked in seconds, before the conversion below: 600 gives 600000 ms, while 601
 * falls back to 60 and gives 60000 ms.
 */
const ftueStepWriteWindowSec = bounded('ftue_step_write_window_sec', 60, 1, 600);

export const FtueProgressRemoteConfig = {
  /** In milliseconds. */
  ftueStepWriteWindow: (remoteConfig: FirebaseRemoteConfigCustom) =>
    ftueStepWriteWindowSec(remoteConfig) * 1000,
};

export const GamePingRemoteConfig = {
  gamePingResponseTimeoutSec: bounded('game_ping_response_timeout_sec', 5, 1, 60),
  gamePingRequestIntervalSec: bounded('game_ping_request_interval_sec', 5, 1, 300),
};

export const LoadingScreenRemoteConfig = {
  extendedLoadingPlateDurationSec: bounded('extended_loading_plate_duration_sec', 15, 1),
  extendedLoadingThresholdMb: bounded('extended_loading_threshold_mb', 100, 0),
  loadingBgCarouselIntervalSec: bounded('loading_bg_carousel_interval_sec', 10, 1),
  loadingUspIntervalSec: bounded('loading_usp_interval_sec', 5, 1),
};
