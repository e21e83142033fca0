/*
 * Hosts the whole rewards flow: it provides the cubit, starts it with the opened result and shows
 * the nested page that fits the phase. Control runs through the cubit, as a change of phase
 * reaches the listener in `Flow`, which replaces the page or starts the closing wipe. The caller's
 * `pop` runs only when that wipe has ended. Meanwhile the pictures of the rewards and of the later
 * pages are loaded, so that they are at hand when their turn comes.
 */
import { useEffect, useState } from 'react';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appRoute, type Pop } from '#core/routing/app-route.ts';
import { loadAhead } from '#core/routing/lazy-page.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { AppModalHost } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { GradientLoadingOverlay } from '#shared/widgets/loading/gradient-loading-overlay.tsx';
import { useImageUrl } from '#shared/widgets/use-image-url.ts';
import type { CaseOpenResultEntity } from '../../domain/case-entities.ts';
import { CaseOpeningPage } from './case-opening-page.tsx';
import { CaseRewardRevealPage } from './case-reward-reveal-page.tsx';
import { CaseRewardSummaryPage } from './case-reward-summary-page.tsx';
import { CaseRewardsCubit } from './case-rewards-cubit.ts';
import { artOf } from './case-rewards-state.ts';
import { useClock, useTicks } from './motion/motion-clock.ts';
import { movingDensity, SceneCanvas } from './motion/scene-canvas.tsx';
import { releaseSprites } from './motion/sprites.ts';
import styles from './rewards-flow.module.css';
import { rewardsFlowRoutes } from './routes.ts';
import { caseIntroMotion, paintTransition } from './scenes/case-transition-scene.ts';
import { rewardArtSize } from './single-reward-hero.tsx';

/**
 * Serves both `transitionIn` and `opening`, for which the listener in `Flow` names no page.
 */
const opening = appRoute('CaseOpeningRoute', CaseOpeningPage, { initial: true });
const reveal = appRoute('CaseRewardRevealRoute', CaseRewardRevealPage);
const summary = appRoute('CaseRewardSummaryRoute', CaseRewardSummaryPage);

/** What the reveal and the summary show from their first frame on. */
const laterPictures = [
  'assets/images/shop/case_reward_halftone_ring.webp',
  'assets/images/shop/case_reward_special_frame.webp',
  'assets/images/shop/checkbox_inactive.webp',
  'assets/images/shop/checkbox_active.webp',
  'assets/images/shop/shop_case_dust_card.webp',
];

/** Of the picture within a card's tile. */
const cardIconSize = 176;

interface Props {
  result: CaseOpenResultEntity;
  caseImageUrl?: string | null;
  pop: Pop;
}

/**
 * `Flow` is a component of its own because `useBloc` has to be called beneath the provider that is
 * set up here.
 */
export default function CaseRewardsFlowWrapperPage(props: Props) {
  const { rewards } = props.result;
  // Neither load is awaited, so the show does not depend on them. The returned function runs when
  // the flow leaves the screen.
  useEffect(() => {
    void getIt.get(AppImageProviderFactory).warmUpAssetsInMemory(laterPictures);
    void loadAhead([rewardsFlowRoutes.sprayConfirmation]);
    return releaseSprites;
  }, []);
  return (
    <BlocProvider blocs={[CaseRewardsCubit]}>
      <AppModalHost>
        <Flow {...props} />
      </AppModalHost>
      {/* What was asked for last comes first, and the show begins with the first reward. */}
      <PicturesAhead urls={rewards.map(({ icon }) => icon?.url)} size={cardIconSize} />
      <PicturesAhead urls={rewards.map(artOf)} size={rewardArtSize} />
    </BlocProvider>
  );
}

/** Loads while the case waits, so that no reward comes out of it as a spinner. */
const PicturesAhead = ({ urls, size }: { urls: (string | undefined)[]; size: number }) =>
  [...new Set(urls)].reverse().map((url) => <PictureAhead key={url ?? ''} url={url} size={size} />);

/**
 * Draws nothing and exists for its hook: hooks cannot be called in a loop over a changing list, so
 * each address gets a component.
 */
function PictureAhead({ url, size }: { url: string | undefined; size: number }) {
  useImageUrl(url, { targetSize: size, priority: 'high' });
  return null;
}

function Flow({ result, caseImageUrl, pop }: Props) {
  const texts = useLocalizations();
  const cubit = useBloc(CaseRewardsCubit);
  // The initializer runs once, during the first drawing and before the pages beneath read the
  // state. In an effect it would come too late, and they would first be drawn with an empty
  // result.
  useState(() => cubit.init(result, caseImageUrl));
  const router = useNestedRouter(() => [reveal, summary, opening]);
  const isProcessing = useBlocState(CaseRewardsCubit, (state) => state.isProcessing);
  const isClosing = useBlocState(CaseRewardsCubit, (state) => state.phase === 'closing');
  const wipe = useClock(caseIntroMotion);
  const [isHidden, setIsHidden] = useState(false);

  useBlocListener(CaseRewardsCubit, ({ phase }, previous) => {
    // Selections and reveal steps change the state as well; without this check each of them would
    // replace the page again.
    if (phase === previous.phase) return;
    if (phase === 'revealing') router.replace(reveal);
    if (phase === 'summary') router.replace(summary);
    // No page is replaced here: the last one stays beneath the wipe until it is covered.
    if (phase === 'closing') wipe.forward({ onEnd: pop });
  });
  useTicks([wipe], () => {
    // Ticks do not draw the component anew, so the state is set just once, when the wipe has
    // covered the page. The rest of the wipe then plays without it.
    if (!isHidden && wipe.value >= caseIntroMotion.markers.wipeCovered) setIsHidden(true);
  });

  // From the closing phase on the page is inert, so its buttons take no more presses while the
  // wipe runs.
  return (
    <>
      <div className={styles.screen} hidden={isHidden} inert={isClosing}>
        <RouterOutlet router={router} />
      </div>
      {isProcessing && (
        <GradientLoadingOverlay>{texts.shopCaseProcessingText}</GradientLoadingOverlay>
      )}
      {isClosing && (
        <SceneCanvas
          clocks={[wipe]}
          density={movingDensity}
          paint={(context, size) => paintTransition(context, size, wipe.value)}
        />
      )}
    </>
  );
}
