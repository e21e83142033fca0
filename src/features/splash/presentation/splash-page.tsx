import { useEffect } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { named } from '#core/di/named.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { systemUi } from '#platform/device/system-ui.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { FullScreenAssetBackground } from '#shared/widgets/backgrounds/full-screen-asset-background.tsx';
import { LoadingStateWidget } from '#shared/widgets/loading/loading-state-widget.tsx';
import { SplashCubit } from './splash-cubit.ts';
import styles from './splash-page.module.css';

const stageTexts = {
  compatibilityCheck: 'splashStatusCompatibilityCheck',
  resourcesSetup: 'splashStatusResourcesSetup',
  permissionsCheck: 'splashStatusPermissionsCheck',
  updatesCheck: 'splashStatusUpdatesCheck',
} as const;

export function SplashPage() {
  const texts = useLocalizations();
  const state = useBlocState(SplashCubit);
  const hasBegun = state.kind !== 'initial';
  // The platform's splash stays until there is a frame to take its place.
  useEffect(() => {
    if (!hasBegun) return;
    document.getElementById('splash')?.remove();
    void systemUi.removeSplash();
  }, [hasBegun]);
  return (
    <AppResponsiveWrapper>
      <main className={styles.page}>
        {/* Not built yet: BackgroundImageWidget with BackgroundImageInteractor.backgroundFor('splash') */}
        {hasBegun && <FullScreenAssetBackground asset={getIt.get(named.defaultSplashBackground)} />}
        {state.kind === 'loadingApk' ? (
          <LoadingStateWidget {...state} title={`${texts.appUpdateDownloading}...`} />
        ) : (
          <LoadingStateWidget
            status={state.kind === 'loading' ? texts[stageTexts[state.stage]] : undefined}
          />
        )}
      </main>
    </AppResponsiveWrapper>
  );
}
