/*
 * Puts the button that opens the actions menu into the HUD, wrapped as the tutorial's menuButton
 * anchor. A press goes straight to GameNavigationCubit.
 */
import { useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { HudButton } from '#game/features/hud/presentation/hud-button.tsx';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { TutorialAnchorTarget } from '#shared/widgets/tutorial/tutorial-anchor-target.tsx';

export function HudMenuButton() {
  // Gives a reader instead of the cubit itself: the cubit is looked up in the press handler, at
  // the moment of the press.
  const read = useReadBloc();
  return (
    <TutorialAnchorTarget anchor="menuButton">
      <HudButton
        aria-label={useLocalizations().actions}
        onPressed={() => read(GameNavigationCubit).openScreen('actions')}
      >
        <AppIcon src="assets/svg/hud_menu.svg" size={72} />
      </HudButton>
    </TutorialAnchorTarget>
  );
}
