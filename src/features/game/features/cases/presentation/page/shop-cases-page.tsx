/*
 * Shows the shop's cases section and runs what happens there without a press. A hook loads the
 * catalogue on entry, and the page renders a placeholder until a case is chosen. When loading
 * succeeds, the hook fetches backdrops ahead, grants special cases that are ready and may offer
 * the help. Opening results arrive as events of ShopCasesCubit and lead to the rewards flow, after
 * which the catalogue is loaded again. An object kept for the whole visit holds the flags that
 * keep these steps from colliding or repeating.
 */
import { useLayoutEffect, useState } from 'react';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { useBlocEvents, useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { loadAhead } from '#core/routing/lazy-page.ts';
import { usePageSteps } from '#core/routing/use-page-steps.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { pendingCasesTabExit } from '#game/features/shop/domain/cases-tab-exit.ts';
import { SectionPlaceholder } from '#game/features/shop/presentation/widgets/section-placeholder.tsx';
import { useImageUrl } from '#shared/widgets/use-image-url.ts';
import { CasesHelpRepository } from '../../data/cases-help-repository.ts';
import type { CaseEntity, CaseOpenResultEntity } from '../../domain/case-entities.ts';
import { casesHelpRoute } from '../../routes.ts';
import { DustSidebar } from '../rewards-flow/dust-sidebar.tsx';
import { rewardsFlowRoutes } from '../rewards-flow/routes.ts';
import { ShopCasesCubit } from '../shop-cases-cubit.ts';
import { type ShopCasesState, selectedCaseOf } from '../shop-cases-state.ts';
import { backdropOf, CaseContents } from './case-contents.tsx';
import { CaseList } from './case-list.tsx';
import { CaseOpenPanel } from './case-open-panel.tsx';
import styles from './shop-cases-page.module.css';
import { gemIcon } from './use-case-opening.ts';

/** One of the application's own is kept once, for every size. */
const ownPictures = [
  'assets/images/shop/shop_case_roulette_arrow.webp',
  'assets/images/shop/shop_case_info_panel.webp',
  'assets/images/shop/shop_info_icon.webp',
  gemIcon,
  'assets/images/shop/cardback_horisont_stroke.webp',
  'assets/images/shop/shop_case_rarity_common.webp',
  'assets/images/shop/case_transition_logo.webp',
  'assets/images/shop/case_bg_rewardscreen.webp',
];

/**
 * Prefers the image to the preview, the reverse of thumbnailOf, and does not fall back to the
 * icon.
 */
const largePictureOf = (it: CaseEntity | undefined) => (it?.image ?? it?.preview)?.url;

export default function ShopCasesPage() {
  const cubit = useBloc(ShopCasesCubit);
  const status = useBlocState(ShopCasesCubit, (state) => state.status);
  const chosen = useBlocState(ShopCasesCubit, selectedCaseOf);
  const progress = useBlocState(ShopCasesCubit, (state) => state.specialCaseProgress);
  // Called above the early returns, because hooks must run on every render and because this one
  // starts the load that ends the initial status.
  useCasesVisit();
  // The opening shows it within half a second, at this size.
  useImageUrl(largePictureOf(chosen), { targetSize: 600 });

  // An error with a case still chosen keeps the page as it was, and only an error with nothing to
  // show offers the retry.
  if (status === 'initial' || status === 'loading' || (status === 'error' && !chosen)) {
    return <SectionPlaceholder status={status} onRetry={() => void cubit.loadCases()} />;
  }
  // Loading has ended, but no case is selected, as with an empty catalogue.
  if (!chosen) return null;
  return (
    <div className={styles.page}>
      <div className={styles.showcase}>
        <CaseList />
        <CaseContents />
        <DustSidebar
          className={styles.dust}
          currentDust={progress?.currentDust ?? 0}
          requiredDust={progress?.requiredDust ?? 0}
        />
      </div>
      <CaseOpenPanel chosen={chosen} />
    </div>
  );
}

/** All that happens by itself while the player is on the page. */
function useCasesVisit(): void {
  const texts = useLocalizations();
  const read = useReadBloc();
  const cubit = useBloc(ShopCasesCubit);
  const { router, isShown, run } = usePageSteps();
  // Created once per mount by the state initializer and then changed in place. Changes to it cause
  // no render, and every callback of the visit sees the same object.
  const [visit] = useState(() => {
    const precached = new Set<string>();
    return {
      isRewardFlowOpen: false,
      wasHelpOffered: false,
      // Asks for each path once per visit. Many items share a backdrop, so the lists passed in
      // repeat themselves. A path is remembered without waiting for the outcome, so a failed fetch
      // is not tried again from here.
      precache(paths: readonly string[]) {
        for (const path of paths) {
          if (!precached.has(path)) void getIt.get(AppImageProviderFactory).precache(path);
          precached.add(path);
        }
      },
    };
  });

  // Grants all ready special cases in one call: a readyCount of 2 asks for two at once and shows
  // one page for both.
  async function grantSpecialCases({ cases, specialCaseProgress }: ShopCasesState) {
    const count = specialCaseProgress?.readyCount ?? 0;
    const special = cases.find(({ caseType }) => caseType === 'special');
    // Nothing is granted while rewards are on screen, as its page would open over them. The reload
    // after the flow brings a fresh readyCount.
    if (visit.isRewardFlowOpen || count < 1 || !special) return;
    // A refused grant ends here. So does one that succeeded after the player had left, since its
    // page would open over another screen.
    if (!(await cubit.grantSpecialCase(special.caseId, count)) || !isShown()) return;
    const caseImageUrl = largePictureOf(special);
    await router.push(rewardsFlowRoutes.specialCaseReceived, { count, caseImageUrl });
    // Loaded again after the page is closed, so that the dust progress and the held count include
    // the grant.
    if (isShown()) void cubit.loadCases();
  }

  function offerHelp() {
    const help = getIt.get(CasesHelpRepository);
    // Checked at call time, because this runs a frame after the load and the player may have gone
    // by then.
    if (!isShown() || !cubit.shouldAutoShowHelp(help.isHelpRead)) return;
    // Marked when it is offered, not when it is finished, so dismissing the help early does not
    // bring it back.
    void help.markHelpRead();
    void router.push(casesHelpRoute);
  }

  async function showRewards(result: CaseOpenResultEntity) {
    // Set before the push, so that a load finishing during the flow finds it and grants nothing.
    visit.isRewardFlowOpen = true;
    // Read before waiting, so the picture belongs to the case selected when the result came.
    const caseImageUrl = largePictureOf(selectedCaseOf(cubit.state));
    await router.push(rewardsFlowRoutes.flow, { result, caseImageUrl });
    // Cleared before the check below, so leaving the page cannot leave the flag set.
    visit.isRewardFlowOpen = false;
    if (!isShown()) return;
    cubit.onRewardFlowClosed();
    void cubit.loadCases();
  }

  useBlocEvents<CaseOpenResultEntity>(ShopCasesCubit, (result) => void showRewards(result));
  useBlocListener(ShopCasesCubit, (state, previous) => {
    // Reacts to a problem appearing and not to later states that still carry it, so one failure
    // gives one message.
    if (state.openProblem && !previous.openProblem) {
      const { shopPurchaseErrorNetwork, networkErrorMessageConnection } = texts;
      const isRefused = state.openProblem === 'refused';
      const problem = isRefused ? shopPurchaseErrorNetwork : networkErrorMessageConnection;
      read(ActionLabelCubit).showFromLauncher(3, 'warning', problem);
    }
    // Continues only on the change into success. Later states, such as a new selection, pass here
    // without repeating the steps below.
    if (state.status !== 'success' || previous.status === 'success') return;
    visit.precache(state.cases.flatMap(({ items }) => items.map(backdropOf)));
    run(() => grantSpecialCases(state));
    // Waits a frame, and the flag below is set whether or not the help was shown, so there is one
    // attempt per visit.
    if (!visit.wasHelpOffered) requestAnimationFrame(offerHelp);
    visit.wasHelpOffered = true;
  });

  // Entry and leaving are logged as a pair by the effect and its cleanup. The visit object keeps
  // its identity, so only another cubit would run this again while the page is mounted. The exit
  // type is taken in the cleanup, when the reason for leaving can be known.
  useLayoutEffect(() => {
    const analytics = getIt.get(AnalyticsInteractor);
    analytics.logEvent(AnalyticsEventType.casesTabOpen, { screen: 'ScreenShopMain' });
    void cubit.loadCases();
    visit.precache(ownPictures);
    // A paid opening must not wait for its code.
    void loadAhead([rewardsFlowRoutes.flow]);
    return () =>
      analytics.logEvent(AnalyticsEventType.casesTabLeave, {
        exit_type: pendingCasesTabExit.take(),
      });
  }, [cubit, visit]);
}
