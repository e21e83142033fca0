/*
 * Collects the state holders and routes that the features bring for the whole game, and provides
 * the holders around a nested router, so that every route in it can read them. The HUD is that
 * router's initial route.
 */
import { useState } from 'react';
import { BlocProvider } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { appRoute } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { byPlace, gameFeatures } from './game-feature.ts';
import { HudPageWrapper } from './hud-page.tsx';

const hudRoute = appRoute('HudRouteWrapper', HudPageWrapper, {
  initial: true,
  opaque: false,
  trackInAnalytics: false,
});

/** Holds a whole game: the HUD with its screens, and what is pushed over them. */
export default function GamePageWrapper() {
  const features = getIt.get(gameFeatures);
  // Settled on the first render and kept for the page's life. `flatMap` makes a new array, so
  // sorting leaves the features' own lists as they were.
  const [blocs] = useState(() =>
    features
      .flatMap(({ gameBlocs = [] }) => gameBlocs)
      .sort(byPlace)
      .map(({ bloc }) => bloc),
  );
  const router = useNestedRouter(() => [
    hudRoute,
    ...features.flatMap(({ gameRoutes = [] }) => gameRoutes),
  ]);
  return (
    <BlocProvider blocs={blocs} eager>
      <RouterOutlet router={router} />
    </BlocProvider>
  );
}
