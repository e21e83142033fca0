import { useMemo, useState } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { to } from '#core/routing/app-route.ts';
import { useBackGesture, useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { gameStartRoutes } from './game-start-routes.ts';

/** Shows the phase of the game's start, over the loading page. */
export default function GameStartPageWrapper() {
  const current = useBlocState(NavigationCubit, (state) => state.gameStartPhase);
  // The last phase stays for as long as this page fades.
  const [phase, setPhase] = useState(current);
  if (current && current !== phase) setPhase(current);
  const pages = useMemo(() => (phase ? [to(gameStartRoutes[phase])] : []), [phase]);
  useBackGesture(() => {});
  return <RouterOutlet router={useNestedRouter()} pages={pages} />;
}
