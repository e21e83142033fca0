/*
 * Plays the outro cinematic for the current locale and reports how it ends. Finishing and skipping
 * both call `onVideoCompleted`, and a failure is logged by the cubit and then completes as well,
 * so the tutorial goes on in all three cases.
 */
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { ftueOutroCinematic } from '#core/cinematics/ftue-cinematics.ts';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppCinematic } from '#shared/widgets/cinematics/app-cinematic.tsx';
import { TutorialVideoSkip } from '#shared/widgets/tutorial/tutorial-video-skip.tsx';
import { FtueCubit } from './ftue-cubit.ts';

export function FtueVideoSurface() {
  const cubit = useBloc(FtueCubit);
  const texts = useLocalizations();
  // The locale is read from the controller on each render, without a subscription of its own.
  return (
    <AppResponsiveWrapper>
      <AppCinematic
        cinematic={ftueOutroCinematic(getIt.get(LocaleController).locale, texts)}
        onCompleted={cubit.onVideoCompleted}
        onFailed={cubit.onVideoFailed}
      />
      <TutorialVideoSkip onSkip={cubit.onVideoCompleted} />
    </AppResponsiveWrapper>
  );
}
