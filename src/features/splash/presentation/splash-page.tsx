/*
 * Draws the splash screen: the background once the start has begun, and over it either the
 * download's progress or the text of the current stage. It also takes away the platform's own
 * splash as soon as there is something to show instead.
 */
import { useEffect } from 'react';
import { BackgroundImageInteractor } from '#core/background-image/background-image-interactor.ts';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { systemUi } from '#platform/device/system-ui.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BackgroundImageWidget } from '#shared/widgets/backgrounds/background-image-widget.tsx';
import { LoadingStateWidget } from '#shared/widgets/loading/loading-state-widget.tsx';
import { SplashCubit } from './splash-cubit.ts';
import styles from './splash-page.module.css';

/**
 * Maps a stage to the key of its text. "as const" keeps the keys literal, so a misspelled one
 * fails to compile when it is looked up in the texts.
 */
const stageTexts = {
  compatibilityCheck: 'splashStatusCompatibilityCheck',
  resourcesSetup: 'splashStatusResourcesSetup',
  permissionsCheck: 'splashStatusPermissionsCheck',
  updatesCheck: 'splashStatusUpdatesCheck',
} as const;

/**
 * May be called several times, since the effect's clean-up also runs when hasBegun changes. The
 * first call removes the element; later ones find none and return before reaching the platform.
 */
function removeNativeSplash(): void {
  const cover = document.getElementById('splash');
  if (!cover) return;
  cover.remove();
  void systemUi.removeSplash();
}

export function SplashPage() {
  const texts = useLocalizations();
  const state = useBlocState(SplashCubit);
  const hasBegun = state.kind !== 'initial';
  // The platform's splash stays until there is a frame to take its place. Started out of sight,
  // the application may pass the whole splash without one: then it goes with this page.
  useEffect(() => {
    // While the state is initial the native cover stays, because the background isn't drawn yet.
    if (hasBegun) removeNativeSplash();
    return removeNativeSplash;
  }, [hasBegun]);
  return (
    <AppResponsiveWrapper>
      <main className={styles.page}>
        {hasBegun && (
          <BackgroundImageWidget
            source={getIt.get(BackgroundImageInteractor).backgroundFor('splash')}
          />
        )}
        <div className={styles.veil} />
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
