/*
 * Wraps the game's screens, draws the current step over them and watches pointer events in the
 * capture phase, so the screens below still get them. The cubit's state gives the step; measured
 * anchor rectangles, the pixel scale and the HUD's cover go back to the cubit. Each step has its
 * own key on the failure boundary, so one that failed to draw doesn't hide the next.
 */
import { type PointerEvent, type ReactNode, useEffect } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { canvasWidth } from '#core/image/image-size-util.ts';
import { FailureBoundary } from '#core/routing/failure-boundary.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { GameRouteStackBuilder } from '#game/core/navigation/game-route-stack-builder.ts';
import { useTap } from '#shared/widgets/buttons/use-tap.ts';
import { TutorialScope } from '#shared/widgets/tutorial/tutorial-scope.tsx';
import { FtueAnchor, type FtueRect } from '../domain/ftue-anchor.ts';
import { FtueStep } from '../domain/ftue-step.ts';
import { FtueCubit } from './ftue-cubit.ts';
import { FtueStepLayer } from './ftue-step-layer.tsx';
import { placeStep } from './ftue-step-layouts.ts';

/** Lies over the HUD and its screens, and sees every finger without taking it. */
export function FtueOverlay({ children }: { children: ReactNode }) {
  const cubit = useBloc(FtueCubit);
  const step = useBlocState(FtueCubit, (state) => state.currentStep);
  // Goes through `placeStep`, so the target is lit only once its rectangle is known.
  const isLit = useBlocState(FtueCubit, (state) => placeStep(state)?.dim === 'lit');
  const anchor = step && FtueStep.rulesOf(step).anchor;

  const isHudCovered = useBlocState(GameNavigationCubit, ({ stack }) =>
    GameRouteStackBuilder.isHudCovered(stack),
  );
  // Runs after the first render as well, so the interactor also learns the starting value.
  useEffect(() => cubit.onHudCoverChanged(isHudCovered), [cubit, isHudCovered]);

  useEffect(() => {
    const tellScale = () => {
      // CSS pixels times the device ratio are physical pixels: 1280 at a ratio of 2 gives 2560,
      // and the scale is then `canvasWidth / 2560`.
      const width = innerWidth * devicePixelRatio;
      // A window without width would make the scale infinite.
      if (width > 0) cubit.updateClientPixelScale(canvasWidth / width);
    };
    tellScale();
    addEventListener('resize', tellScale);
    return () => removeEventListener('resize', tellScale);
  }, [cubit]);

  const tap = useTap(
    (event) => {
      // Read from the cubit at the moment of the tap, not from the last render. Steps that capture
      // their target are reported by `FtueStepLayer` instead.
      const placed = placeStep(cubit.state);
      if (placed?.targetTap === 'passthrough' && isIn(placed.hole, event)) cubit.onTapTarget();
    },
    () => cubit.state.currentStep,
  );

  function onDown(event: PointerEvent) {
    // The tap is told first, while the state still has the step on which the finger came down; the
    // next line may move it on.
    tap.onPointerDown(event);
    if (isIn(placeStep(cubit.state)?.pressZone, event)) cubit.onTapTarget();
  }

  return (
    <TutorialScope
      isActive={!!anchor && !FtueAnchor.clientIdOf(anchor)}
      onTargetRect={(name, { left, top, right, bottom }) =>
        cubit.updateAnchorRect(name as FtueAnchor, { left, top, right, bottom })
      }
      litTarget={isLit ? anchor : undefined}
    >
      <div
        style={{ display: 'contents' }}
        onPointerDownCapture={onDown}
        onPointerUpCapture={tap.onPointerUp}
      >
        {children}
        {step && (
          <FailureBoundary key={step}>
            <FtueStepLayer />
          </FailureBoundary>
        )}
      </div>
    </TutorialScope>
  );
}

function isIn(rect: FtueRect | undefined, { clientX, clientY }: PointerEvent): boolean {
  if (!rect) return false;
  // Both axes use the width's ratio, as the canvas is scaled evenly: with `innerWidth` at half of
  // `canvasWidth`, a press at 300, 100 becomes 600, 200.
  const [x, y] = [(clientX * canvasWidth) / innerWidth, (clientY * canvasWidth) / innerWidth];
  // The right and bottom edges are outside, so touching rectangles never share a point and an
  // empty one holds none.
  return x >= rect.left && x < rect.right && y >= rect.top && y < rect.bottom;
}
