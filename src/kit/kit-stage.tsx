/*
 * Nests its children in the cubit provider, then the theme, then the responsive wrapper. The kit
 * page and the tests' `render` both use it, after the container has been built.
 */
import type { ReactNode } from 'react';
import { BlocProvider } from '#core/bloc/bloc-provider.tsx';
import { HapticCubit } from '#core/haptic/haptic-cubit.ts';
import { LocaleAwareTheme } from '#core/theme/locale-aware-theme.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';

const blocs = [HapticCubit];

/** What components find above them in the application. */
export function KitStage({ children }: { children: ReactNode }) {
  return (
    <BlocProvider blocs={blocs}>
      <LocaleAwareTheme>
        <AppResponsiveWrapper>{children}</AppResponsiveWrapper>
      </LocaleAwareTheme>
    </BlocProvider>
  );
}
