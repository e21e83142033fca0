import type { ComponentProps, ComponentType } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { FailureBoundary } from '#core/routing/failure-boundary.tsx';
import { gameFeatures, type HudBlocks } from './game-feature.ts';

/** Draws the block that some feature brings for this place of the HUD. */
export function HudBlock<K extends keyof HudBlocks>({
  id,
  ...props
}: { id: K } & ComponentProps<HudBlocks[K]>) {
  const owner = getIt.get(gameFeatures).find(({ hudBlocks }) => hudBlocks?.[id]);
  // The props were checked against this very place.
  const Block = owner?.hudBlocks?.[id] as ComponentType<object> | undefined;
  return <FailureBoundary>{Block && <Block {...props} />}</FailureBoundary>;
}
