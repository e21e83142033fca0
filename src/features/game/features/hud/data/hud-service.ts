/*
 * Sends the HUD's messages to the client: where the radar lies on the screen, and a change of
 * weapon by swipe. Each method names the call, its arguments and the text for a failure, and
 * leaves the rest to callClient.
 */
import { real } from '#game/core/client-interaction/client-json.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/**
 * The numbers the client gets for a side; SwipeSide takes its names from these keys.
 */
const swipeCodes = { left: 1, right: 2 };

export type SwipeSide = keyof typeof swipeCodes;

/** The square around the radar's circle, in physical pixels of the screen. */
export type RadarRect = readonly [left: number, right: number, bottom: number, top: number];

export class HudService extends ClientService {
  protected override readonly logSource = 'hud';

  constructor(client: PlayerClient) {
    super(client, 'hud');
  }

  sendRadarRectParams(rect: RadarRect): Promise<void> {
    const failure = '[HudService] [hud] error sendRadarRectParams';
    // The edges go out in the order of the tuple, with bottom before top.
    return this.callClient('sendRadarRectParams', rect.map(real), failure);
  }

  swipeWeapon(side: SwipeSide): Promise<void> {
    const failure = '[HudService] [hud] error swipeWeapon';
    return this.callClient('swipeWeapon', [swipeCodes[side]], failure);
  }
}
