/*
 * Provides the main screen's cubits and turns their state into a stack of pages. The main page is
 * at the bottom, and an error or an access denial adds a modal above it. Closing a modal therefore
 * means changing the state, from which the list is built anew. Failures from the navigation cubit
 * are shown as errors of the main cubit.
 */
import { useMemo } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { MainCubit } from './main-cubit.ts';
import { mainRoutes as routes } from './main-routes.ts';
import { SocialNetworksCubit } from './social-networks-cubit.ts';

const blocs = [MainCubit, SocialNetworksCubit];

/** The main screen and the modals that its state asks for. */
export default function MainPageWrapper() {
  return (
    <BlocProvider blocs={blocs}>
      <MainScreenFlow />
    </BlocProvider>
  );
}

/**
 * Kept apart from the wrapper because its hooks need the provider that the wrapper renders.
 */
function MainScreenFlow() {
  const main = useBloc(MainCubit);
  const error = useBlocState(MainCubit, (state) =>
    state.status === 'error' ? state.error : undefined,
  );
  const showRetry = useBlocState(MainCubit, (state) => state.showRetryDialog);
  const denial = useBlocState(MainCubit, (state) => state.accessDenial);
  // A denial comes last and so lies over an error when both are present.
  const pages = useMemo(
    () => [
      to(routes.page),
      ...(error ? [to(routes.error, { error, showRetry })] : []),
      ...(denial ? [to(routes.accessDenied, { message: denial.message })] : []),
    ],
    [error, showRetry, denial],
  );
  useBlocEvents(NavigationCubit, (failure) => main.showError(failure));
  return (
    <RouterOutlet
      router={useNestedRouter()}
      pages={pages}
      onPop={({ name }) => {
        // An error that asks for a retry isn't cleared by a pop: its page stays in the list until
        // the player retries or leaves the app.
        if (name === routes.accessDenied.name) main.dismissAccessDenial();
        else if (!showRetry) main.clearErrorState();
      }}
    />
  );
}
