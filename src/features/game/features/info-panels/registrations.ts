/*
 * Offers the two notices to the HUD under the block names gpsActive and greenArea.
 */
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { GpsActiveWidget, GreenAreaWidget } from './info-panels.tsx';

export const infoPanels: GameFeature = {
  hudBlocks: { gpsActive: GpsActiveWidget, greenArea: GreenAreaWidget },
};
