/*
 * Hosts the nested pages of the gem exchange and what they need around them: cubits for labels and
 * navigation, the widget that shows the labels, and fresh balances. While an exchange runs, an
 * overlay covers the pages.
 */
import { useEffect } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { PlayerBalanceCubit } from '#game/core/currency/player-balance-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { ActionLabelWidget } from '#game/features/action-label/presentation/action-label-widget.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { GradientLoadingOverlay } from '#shared/widgets/loading/gradient-loading-overlay.tsx';

/** The exchange outside the shop. It stands beside the HUD, and so has none of its holders. */
export default function VelnoGemsPurchaseFlowPageWrapper() {
  // The widget is a sibling of the pages under one provider, so that it shows the labels they
  // send.
  return (
    <BlocProvider blocs={[ActionLabelCubit, GameNavigationCubit]}>
      <Flow />
      <ActionLabelWidget />
    </BlocProvider>
  );
}

function Flow() {
  const { shopCaseProcessingText } = useLocalizations();
  // The wallet is not among the cubits provided above; it comes from further out.
  const wallet = useBloc(PlayerBalanceCubit);
  const isExchanging = useBlocState(PlayerBalanceCubit, (state) => state.isExchanging);
  useEffect(() => void wallet.loadBalances(), [wallet]);
  // The overlay is added beside the outlet and doesn't replace it: the page below stays mounted,
  // and its pending exchange can still finish there.
  return (
    <AppResponsiveWrapper>
      <RouterOutlet router={useNestedRouter()} />
      {isExchanging && <GradientLoadingOverlay>{shopCaseProcessingText}</GradientLoadingOverlay>}
    </AppResponsiveWrapper>
  );
}
