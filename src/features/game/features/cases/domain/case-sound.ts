/*
 * Names the sounds of the cases feature, each with its sound id, for code that plays them.
 */
import type { GameSound } from '#game/core/sound/sound-interactor.ts';

/**
 * The const assertion keeps the literal names and ids in the type, while satisfies still checks
 * every entry against GameSound.
 */
export const CaseSound = {
  transition: { name: 'transition', soundId: 7435 },
  appearance: { name: 'appearance', soundId: 7426 },
  opening: { name: 'opening', soundId: 7427 },
  itemReveal: { name: 'itemReveal', soundId: 7431 },
  legendaryReveal: { name: 'legendaryReveal', soundId: 7430 },
  rewardList: { name: 'rewardList', soundId: 7434 },
  itemSelect: { name: 'itemSelect', soundId: 7432 },
  itemDusting: { name: 'itemDusting', soundId: 7429 },
  dustReceived: { name: 'dustReceived', soundId: 7428 },
  itemToStorage: { name: 'itemToStorage', soundId: 7433 },
} as const satisfies Record<string, GameSound>;
