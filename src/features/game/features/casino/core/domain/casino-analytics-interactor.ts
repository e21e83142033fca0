/*
 * Logs casino events through the shared analytics, with the level and the chips read at the moment
 * of each call. It keeps no copy of either.
 */
import type { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { PlayerService } from '#game/core/player/player-service.ts';
import type { CasinoChipsInteractor } from './casino-chips-interactor.ts';

/** Adds the player's level and chips to every event of the casino. */
export class CasinoAnalyticsInteractor {
  constructor(
    private readonly analytics: AnalyticsInteractor,
    private readonly player: PlayerService,
    private readonly chips: CasinoChipsInteractor,
  ) {}

  /**
   * The extra values are spread last, so one named level_id or remains_chips replaces the value
   * set here. A missing level is sent as 0.
   */
  logEvent(type: AnalyticsEventType, extra?: Readonly<Record<string, string | number>>): void {
    this.analytics.logEvent(type, {
      level_id: this.player.currentLevel ?? 0,
      remains_chips: this.chips.chips,
      ...extra,
    });
  }
}
