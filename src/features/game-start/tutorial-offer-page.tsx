/*
 * Asks whether to play the tutorial and passes the answer to NavigationCubit. The scenario chooses
 * only the words; the two buttons call the same methods in every case.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { MainBackground } from '#features/main/main-background.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';

export default function TutorialOfferPage() {
  const navigation = useBloc(NavigationCubit);
  const scenario = useBlocState(NavigationCubit, (state) => state.scenario);
  const texts = useLocalizations();
  const isResumed = scenario === 'resumeTutorial';
  // The middle part of the text keys: `offerUpdatedTutorial` leads to
  // `gameStartUpdatedTutorialTitle`, `resumeTutorial` to `gameStartResumeTutorialTitle`, and any
  // other scenario to `gameStartTutorialTitle`. Renaming such a text means changing this part as
  // well.
  const kind = isResumed ? 'Resume' : scenario === 'offerUpdatedTutorial' ? 'Updated' : '';
  return (
    <>
      <AppResponsiveWrapper>
        <MainBackground />
      </AppResponsiveWrapper>
      <AppDialogMessage
        dim="overUi"
        title={texts[`gameStart${kind}TutorialTitle`]}
        message={texts[`gameStart${kind}TutorialDescription`]}
        primaryText={
          isResumed ? texts.gameStartResumeTutorialAction : texts.gameStartTutorialAction
        }
        onPrimary={() => navigation.onTutorialOfferAccepted()}
        secondaryText={texts.gameStartSkipTutorialAction}
        onSecondary={() => navigation.onTutorialOfferDeclined()}
      />
    </>
  );
}
