/*
 * Assembles the hub screen: it provides the cubits, hosts a nested router for the content and the
 * info modal, and lays the backdrop, page, side panel and top bar out by the resolved geometry.
 * The open tab in the hub cubit drives the content, as one table gives its route, backdrop and
 * graffiti. The inner router receives the matching page as its whole stack. In the other
 * direction, the cubit's events become a label or a modal.
 */
import { useMemo } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute, to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import type { HalloweenCategory } from '../../domain/halloween-category.ts';
import { HalloweenAdventCubit } from '../advent/halloween-advent-cubit.ts';
import { HalloweenAdventPage } from '../advent/halloween-advent-page.tsx';
import { HalloweenAnomaliesCubit } from '../anomalies/halloween-anomalies-cubit.ts';
import { HalloweenAnomaliesPage } from '../anomalies/halloween-anomalies-page.tsx';
import { HalloweenRatingCubit } from '../rating/halloween-rating-cubit.ts';
import { HalloweenRatingPage } from '../rating/halloween-rating-page.tsx';
import { useHalloweenLabel } from '../use-halloween-label.ts';
import { HalloweenHubGeometry } from '../widgets/halloween-hub-geometry.ts';
import { halloweenInfoModalRoute } from '../widgets/halloween-info-modal.tsx';
import { HalloweenScreen, ScaledRegion } from '../widgets/halloween-screen.tsx';
import { HalloweenTopBar } from '../widgets/halloween-top-bar.tsx';
import { Piece } from '../widgets/piece.tsx';
import { ContentOverscan } from './content-overscan.ts';
import { type HalloweenActivityTab, HalloweenActivityView } from './halloween-activity-view.tsx';
import { HalloweenHubCubit, type HalloweenHubUiEvent } from './halloween-hub-cubit.ts';
import { HalloweenSidePanel } from './halloween-side-panel.tsx';
import { HubBackground } from './hub-background.tsx';

/**
 * The tab is bound in the closure, so one view serves several routes and none of them needs a
 * parameter.
 */
const activity = (name: string, tab: HalloweenActivityTab) =>
  appRoute(name, () => <HalloweenActivityView tab={tab} />);

/** A tab's page, its backdrop, and whether it has the cross graffiti. */
const tabPages = {
  event: [activity('HalloweenEventRoute', 'event'), 'carnival', true],
  rating: [appRoute('HalloweenRatingRoute', HalloweenRatingPage), 'bay', true],
  anomalies: [appRoute('HalloweenAnomaliesRoute', HalloweenAnomaliesPage), 'bay', true],
  witchingHours: [
    activity('HalloweenWitchingHoursRoute', 'witchingHours'),
    'witching_hours',
    false,
  ],
  familyWars: [activity('HalloweenFamilyWarsRoute', 'familyWars'), 'family_wars', false],
  darkDuel: [activity('HalloweenDarkDuelRoute', 'darkDuel'), 'dark_duel', true],
  hellRace: [activity('HalloweenHellRaceRoute', 'hellRace'), 'hell_race', true],
  night: [activity('HalloweenNightRoute', 'night'), 'night', false],
  advent: [appRoute('HalloweenAdventRoute', HalloweenAdventPage), 'notebook', true],
} as const;

/**
 * The second entry of a row is the end of the file name: `darkDuel` gives
 * `halloween_bg_dark_duel.webp`.
 */
const backdropOf = (tab: HalloweenCategory) =>
  `assets/images/halloween/halloween_bg_${tabPages[tab][1]}.webp`;

/**
 * The tab routes are children of this wrapper, for the router inside `HubContentPage` to show,
 * while the info modal is its sibling in the outer router. The wrapper itself is kept out of
 * analytics. `HubContentPage` can be named before its definition because function declarations are
 * hoisted.
 */
const contentRoute = appRoute('HalloweenHubContentRouteWrapper', HubContentPage, {
  initial: true,
  trackInAnalytics: false,
  routes: Object.values(tabPages).map(([route]) => route),
});

/**
 * The cubits are provided above both routers, so a change of tab swaps the page without unmounting
 * the provider of the rating, anomalies and advent cubits.
 */
export default function HalloweenHubRootPage() {
  return (
    <BlocProvider
      blocs={[
        HalloweenHubCubit,
        HalloweenRatingCubit,
        HalloweenAnomaliesCubit,
        HalloweenAdventCubit,
      ]}
    >
      <AppResponsiveWrapper>
        <HubFlow />
      </AppResponsiveWrapper>
    </BlocProvider>
  );
}

/**
 * A component of its own because its hooks need the hub cubit: called in the root page, they would
 * run outside the provider which that page renders.
 */
function HubFlow() {
  const router = useNestedRouter(() => [contentRoute, halloweenInfoModalRoute]);
  const texts = useLocalizations();
  const label = useHalloweenLabel();
  // The string is the only event without data; anything else is the info itself and is handed to
  // the modal as its argument.
  useBlocEvents<HalloweenHubUiEvent>(HalloweenHubCubit, (event) => {
    if (event === 'openTabFinished') label(texts.halloweenEventFinished);
    else void router.push(halloweenInfoModalRoute, event);
  });
  return <RouterOutlet router={router} />;
}

function HubContentPage() {
  const router = useNestedRouter();
  const openTab = useBlocState(HalloweenHubCubit, (state) => state.openTab);
  const [route, , hasCross] = tabPages[openTab];
  // The stack has a single entry that is replaced on a tab change, not pushed onto, so visited
  // tabs do not pile up. The memo keeps the array identical while the route stays the same.
  const pages = useMemo(() => [to(route)], [route]);
  return (
    <HalloweenScreen>
      {(area) => {
        // Without a geometry for this area only the backdrop is drawn, as the regions would have
        // no place or scale.
        const geometry = HalloweenHubGeometry.resolve(area);
        return (
          <>
            <HubBackground src={backdropOf(openTab)} area={area} />
            {geometry && (
              <ContentOverscan value={geometry.overscan}>
                <ScaledRegion region={geometry.content}>
                  {hasCross && (
                    <Piece
                      src="assets/images/halloween/halloween_graffiti_cross.webp"
                      at={[1611, 893, 253, 209]}
                    />
                  )}
                  <RouterOutlet router={router} pages={pages} />
                </ScaledRegion>
                <ScaledRegion region={geometry.sidePanel}>
                  <HalloweenSidePanel height={geometry.sidePanel.height} />
                </ScaledRegion>
                <ScaledRegion region={geometry.topBar}>
                  <HubTopBar />
                </ScaledRegion>
              </ContentOverscan>
            )}
          </>
        );
      }}
    </HalloweenScreen>
  );
}

/**
 * Reads the currency amount by itself, so the page around it does not have to follow that value.
 * The arrow function for the info button calls `requestInfo` without arguments, so nothing the
 * button passes can be taken for a tab.
 */
function HubTopBar() {
  const hub = useBloc(HalloweenHubCubit);
  const navigation = useBloc(GameNavigationCubit);
  return (
    <HalloweenTopBar
      amount={useBlocState(HalloweenHubCubit, (state) => state.currencyAmount)}
      onInfo={() => hub.requestInfo()}
      onClose={() => navigation.closeScreen('halloweenHub')}
    />
  );
}
