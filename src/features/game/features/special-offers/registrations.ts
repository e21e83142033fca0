/*
 * Registers the special offers cubit and two HUD blocks that differ only in their button, since
 * both are made by specialOffersBlock.
 */
import { AghanimHubLaunchInteractor } from '#core/aghanim-auth/aghanim-hub-launch-interactor.ts';
import { CommandService } from '#game/core/command/command-service.ts';
import type { GameFeature } from '#game/core/host/game-feature.ts';
import { HudGiftButton } from '#game/features/hud/presentation/modern/modern-menu-right.tsx';
import { SpecialOffersButton, specialOffersBlock } from './special-offers-block.tsx';
import { SpecialOffersCubit } from './special-offers-cubit.ts';

export const specialOffers: GameFeature = {
  register(it) {
    // The list follows the cubit's constructor parameters: the commands first, then the hub.
    it.factory(SpecialOffersCubit, [CommandService, AghanimHubLaunchInteractor]);
  },
  hudBlocks: {
    specialOffers: specialOffersBlock(SpecialOffersButton),
    modernSpecialOffers: specialOffersBlock(HudGiftButton),
  },
};
