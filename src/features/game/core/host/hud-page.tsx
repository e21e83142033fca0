/*
 * Builds the HUD's layers from what the features bring and keeps its pages in step with two shared
 * holders. The navigation's stack and the features' joined status together decide which pages the
 * router shows. In the other direction, a popped page or a back gesture goes to the navigation,
 * whose new stack then yields the new pages.
 */
import { type ComponentType, createElement, useLayoutEffect, useMemo } from 'react';
import { BlocProvider, useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { FailureBoundary } from '#core/routing/failure-boundary.tsx';
import { useBackGesture, useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { GameRouteStackBuilder } from '#game/core/navigation/game-route-stack-builder.ts';
import { ScreenRouteMapper, withEveryScreen } from '#game/core/navigation/screen-route-mapper.ts';
import { gameFeatures, type OverlayLayer, overlayLayers } from './game-feature.ts';
import { GameStatusCubit } from './game-status-cubit.ts';

/**
 * Each component gets a boundary of its own, so one that fails to render doesn't take its
 * neighbours down.
 */
const each = (components: readonly ComponentType[]) =>
  components.map((component, key) =>
    createElement(FailureBoundary, { key }, createElement(component)),
  );

/** Stands over the running game and holds what its screens share. */
export function HudPageWrapper() {
  const features = getIt.get(gameFeatures);
  // The order of `names` comes first and that of the features second, so a layer's place doesn't
  // depend on which feature brings it.
  const layers = (names: readonly OverlayLayer[]) =>
    each(names.flatMap((name) => features.flatMap(({ overlays }) => overlays?.[name] ?? [])));
  const content = (
    <>
      {layers(overlayLayers.under)}
      <HudPages />
      {layers(overlayLayers.over)}
      {each(features.flatMap(({ listeners = [] }) => listeners))}
    </>
  );
  // The reduce starts at the content and wraps outwards: with features A and B, B's surround lies
  // around A's.
  return (
    <BlocProvider
      blocs={[GameNavigationCubit, GameStatusCubit, ...features.flatMap(({ blocs = [] }) => blocs)]}
    >
      {features.reduce(
        (inside, { surrounds }) => (surrounds ? createElement(surrounds, null, inside) : inside),
        content,
      )}
    </BlocProvider>
  );
}

function HudPages() {
  const features = getIt.get(gameFeatures);
  const read = useReadBloc();
  const status = useBloc(GameStatusCubit);
  // `follow` emits the joined status at once, and a layout effect runs before the browser paints,
  // so the pages aren't first painted with an empty status.
  useLayoutEffect(() => {
    const sources = features.flatMap(({ status = [] }) => status);
    status.follow(sources, read);
  }, [features, read, status]);

  const navigation = useBloc(GameNavigationCubit);
  const stack = useBlocState(GameNavigationCubit, (state) => state.stack);
  const pages = useBlocState(GameStatusCubit, (state) => GameRouteStackBuilder.build(stack, state));
  const activeRoutes = useMemo(() => stack.entries.map(ScreenRouteMapper.toRoute), [stack]);

  // Of the game itself nobody gets out by a gesture.
  useBackGesture(() => {
    // Read from the holder when the gesture comes, not from a render, so it is the current status.
    // A cinematic swallows the gesture.
    if (status.state.isCinematicActive) return;
    if (navigation.canGoBack) navigation.closeTopScreen();
    else if (status.state.isClassicHud) navigation.openScreen('actions');
  });

  return (
    <RouterOutlet
      router={useNestedRouter(() => withEveryScreen(features.flatMap(({ routes = [] }) => routes)))}
      pages={pages}
      activeRoutes={activeRoutes}
      onPop={({ name }) => {
        const screenId = ScreenRouteMapper.screenIdOfRouteName(name);
        // A page that stands for no screen of the stack leaves the navigation alone.
        if (screenId) navigation.closeScreen(screenId);
        // All features are told of each pop, so a feature has to check the route name itself.
        for (const feature of features) feature.onPagePopped?.(name, read);
      }}
    />
  );
}
