/*
 * Lays out the slot machine's room, with the reels as the game, the paytable, bet and spin button
 * as controls, and the notices above them. The parts don't talk to each other but share one cubit:
 * the controls call it, the reels play its spin events and report back when they stand still, and
 * that report brings the win event which the notices show. Texts and pictures are chosen here,
 * while the rules of a spin stay in the cubit.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { useNotice } from '#shared/widgets/notifications/use-notice.ts';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { casinoModalRoutes } from '../../casino-modal-routes.ts';
import {
  CasinoActionButton,
  CasinoBetStepper,
  CasinoInfoPanelCard,
  CasinoPhaseHeader,
  CasinoPhasePanel,
} from '../../core/presentation/casino-controls.tsx';
import {
  CasinoStrip,
  type CasinoWin,
  CasinoWinNotice,
} from '../../core/presentation/casino-notices.tsx';
import { CasinoRoom } from '../../core/presentation/casino-room.tsx';
import { CasinoTopBar } from '../../core/presentation/casino-top-bar.tsx';
import { canSpin } from '../../core/presentation/spin-cubit.ts';
import { SlotsCubit } from './slots-cubit.ts';
import styles from './slots-page.module.css';
import { SlotsReels, symbolPicture } from './slots-reels.tsx';

export default function SlotsPage({ pop }: { pop: Pop }) {
  const { casinoSlotsTitle } = useLocalizations();
  const cubit = useBloc(SlotsCubit);
  return (
    <CasinoRoom
      background="assets/images/casino/casino_slots_bg.webp"
      topBar={
        <CasinoTopBar title={<OverlayTitle>{casinoSlotsTitle}</OverlayTitle>} onClose={pop} />
      }
      game={
        <div className={styles.machine}>
          <SlotsReels events={cubit.eventStream} onSpinComplete={() => cubit.onSpinComplete()} />
        </div>
      }
      controls={<Controls />}
    >
      <Notices />
    </CasinoRoom>
  );
}

/**
 * Reads the whole state, so it renders again on each change of bet, phase or availability. Whether
 * the button is enabled is left to canSpin, and the cubit checks the phase once more when the tap
 * arrives.
 */
function Controls() {
  const texts = useLocalizations();
  const cubit = useBloc(SlotsCubit);
  const state = useBlocState(SlotsCubit);
  // There is no state until both the machine and the paytable have been told, so a loading circle
  // stands in for the controls.
  if (!state)
    return (
      <div className={styles.loading}>
        <CircularProgress size={96} />
      </div>
    );
  // An empty paytable leaves out the card but keeps the bet and the button. Each line draws its
  // symbol three times, once for each reel, with the multiplier behind it: a multiplier of 10
  // reads x10.
  return (
    <>
      {state.paytable.length > 0 && (
        <CasinoInfoPanelCard className={styles.paytable}>
          {state.paytable.map(({ symbol, multiplier }) => (
            <div key={symbol} className={styles.line}>
              {[0, 1, 2].map((reel) => (
                <AppImage key={reel} src={symbolPicture(symbol)} width={84} height={84} />
              ))}
              <AppTextWithBorder
                className={styles.multiplier}
              >{`x${multiplier}`}</AppTextWithBorder>
            </div>
          ))}
        </CasinoInfoPanelCard>
      )}
      <CasinoPhasePanel>
        <CasinoPhaseHeader title={texts.casinoSlotsTotalBet} />
        <CasinoBetStepper
          bet={state.bet}
          maxBet={state.maxBet}
          onStep={(direction) => cubit.onBetStep(direction)}
        />
      </CasinoPhasePanel>
      <CasinoActionButton isEnabled={canSpin(state)} onPressed={() => void cubit.onSpinTap()}>
        {texts.casinoSpinPriceLabel}
      </CasinoActionButton>
    </>
  );
}

/**
 * One notice value serves both widgets. It is filled with either a text or a win, so a message and
 * a win are not on show together.
 */
function Notices() {
  const texts = useLocalizations();
  const router = useRouter();
  const [notice, show] = useNotice<{ text?: string; win?: CasinoWin }>();
  useBlocEvents(SlotsCubit, (event) => {
    if (event.kind === 'error') show({ text: texts.casinoSlotsErrorMessage });
    if (event.kind === 'wait') show({ text: texts.casinoSlotsWaitMessage });
    if (event.kind !== 'win') return;
    const subtitle = `${IntExtension.separated(event.winChips)} ${texts.casinoSlotsWinChipsLabel}`;
    // A jackpot has no notice because it gets a page of its own below. The constant assertion
    // keeps 'fullScreen' a literal type instead of widening it to string.
    const wins = {
      standard: { title: texts.casinoSlotsYouWonTitle, subtitle },
      superWin: { title: texts.casinoSlotsSuperWinTitle, subtitle, big: 'fullScreen' },
      jackpot: undefined,
    } as const;
    // For a jackpot this sets a notice with neither text nor win, so both widgets are given
    // nothing to show while the reward page opens.
    show({ win: wins[event.tier] });
    if (event.tier === 'jackpot') {
      void router.push(casinoModalRoutes.rewardReveal, {
        reward: { jackpotChips: event.winChips },
      });
    }
  });
  return (
    <>
      <CasinoWinNotice win={notice?.win} bottom={96} />
      <CasinoStrip text={notice?.text} bottom={120} />
    </>
  );
}
