/*
 * Draws the season pass button of the HUD, in the look that fits the HUD style found in
 * `GameStatusCubit`. A press is logged first and then asks the navigation cubit to open the
 * `velnoPass` screen.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { HudMenuIconButton } from '#game/features/hud/presentation/hud-menu-icon-button.tsx';
import { VelnoPassAnalytics } from '../domain/velno-pass-analytics.ts';

/**
 * `as const` keeps each `image` a tuple of four numbers instead of an array of unknown length. The
 * modern look passes no `size`, so the button has to manage without one.
 */
const looks = {
  classic: {
    src: 'assets/images/velno_pass/velno_pass_hud_icon.webp',
    size: 80,
    image: [0, 0, 80, 88],
  },
  modern: { src: 'assets/images/hud/ic_hud_menu_velno_pass.webp', image: [-12, -18, 120, 132] },
} as const;

export function VelnoPassHudWidget() {
  const navigation = useBloc(GameNavigationCubit);
  const isClassic = useBlocState(GameStatusCubit, (status) => status.isClassicHud);
  return (
    <HudMenuIconButton
      {...looks[isClassic ? 'classic' : 'modern']}
      aria-label={useLocalizations().velnoPassTitle}
      onPressed={() => {
        VelnoPassAnalytics.log(AnalyticsEventType.velnoPassHudButtonPress);
        navigation.openScreen('velnoPass');
      }}
    />
  );
}
