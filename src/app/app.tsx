/*
 * Puts the routed screens and two overlays under shared blocs and one theme. The overlays are
 * siblings of the router outlet, so they stay mounted when the route changes.
 */
import { BlocProvider } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { HapticCubit } from '#core/haptic/haptic-cubit.ts';
import { AppRouter } from '#core/routing/app-router.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { LocaleAwareTheme } from '#core/theme/locale-aware-theme.tsx';
import { BuildInfoCubit } from '#features/build-info-overlay/build-info-cubit.ts';
import { BuildInfoOverlay } from '#features/build-info-overlay/build-info-overlay.tsx';
import { AghanimAuthorizationFeedbackOverlay } from './aghanim-authorization-feedback-overlay.tsx';

/**
 * Kept outside the component, so each render passes the same array.
 */
const blocs = [HapticCubit, BuildInfoCubit];

/** The application root. */
export function App() {
  return (
    <BlocProvider blocs={blocs}>
      <LocaleAwareTheme>
        <RouterOutlet router={getIt.get(AppRouter)} />
        <AghanimAuthorizationFeedbackOverlay />
        <BuildInfoOverlay />
      </LocaleAwareTheme>
    </BlocProvider>
  );
}
