/*
 * Shows the controls beside the table: the player's bet, the current phase with its timer, and the
 * buttons for betting or playing. `columnOf` reduces the cubit's state to what is needed here, and
 * `Phase` receives the result as props. Taps go straight to the cubit, which decides whether they
 * count; nothing is kept in local state.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { AutoSizeGroup } from '#shared/widgets/text/auto-size-text.tsx';
import {
  CasinoActionButton,
  CasinoBetStepper,
  CasinoChips,
  CasinoGameStatus,
  CasinoHint,
  CasinoInfoPanelCard,
  CasinoPhaseHeader,
  CasinoPhasePanel,
} from '../../core/presentation/casino-controls.tsx';
import styles from './blackjack-right-column.module.css';
import { CasinoBlackjackCubit } from './casino-blackjack-cubit.ts';
import { type CasinoBlackjackData, meOf } from './casino-blackjack-state.ts';

function columnOf(data: CasinoBlackjackData) {
  // The bet is read from the full data, since `meOf` searches the seats that are dropped here. A
  // spectator has no seat, so the bet becomes 0 and `mySeatId` is -1.
  const { seats: _seats, dealer: _dealer, chips: _chips, ...column } = data;
  return { ...column, myBet: meOf(data)?.bet ?? 0, isSpectator: data.mySeatId < 0 };
}

export function BlackjackRightColumn() {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoBlackjackCubit);
  // There is no state until the cubit has had its first inputs, and the column stays empty until
  // then.
  const column = useBlocState(CasinoBlackjackCubit, (data) => data && columnOf(data));
  if (!column) return null;
  // The bet panel is hidden while betting, when the stepper shows the amount instead. A spectator
  // gets the Stand and Hit buttons even then, because the bet button needs a seat.
  const { phase, isMyTurn } = column;
  return (
    <>
      {phase !== 'betting' && (
        <CasinoInfoPanelCard className={styles.betPanel}>
          <div className={styles.myBet}>
            <p>{texts.casinoBlackjackYourBet}</p>
            <CasinoChips amount={column.myBet} />
          </div>
          <p className={styles.limit}>
            {texts.casinoDiceTableMaxBet(IntExtension.separated(column.maxBet))}
          </p>
        </CasinoInfoPanelCard>
      )}
      <CasinoPhasePanel>
        <Phase {...column} />
      </CasinoPhasePanel>
      {phase === 'betting' && !column.isSpectator ? (
        <CasinoActionButton isEnabled={!column.isBetPlaced} onPressed={() => cubit.onBetTap()}>
          {texts.casinoDicePlaceBet}
        </CasinoActionButton>
      ) : (
        <div className={styles.actions}>
          <AutoSizeGroup>
            <CasinoActionButton
              type="purple"
              isEnabled={isMyTurn}
              onPressed={() => cubit.onAction('stand')}
            >
              {texts.casinoBlackjackStand}
            </CasinoActionButton>
            <CasinoActionButton isEnabled={isMyTurn} onPressed={() => cubit.onAction('hit')}>
              {texts.casinoBlackjackHit}
            </CasinoActionButton>
          </AutoSizeGroup>
        </div>
      )}
    </>
  );
}

function Phase(column: ReturnType<typeof columnOf>) {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoBlackjackCubit);
  const { phase, phaseTimeLeft, isBetPlaced } = column;
  // The order matters: waiting and result look the same to everyone, so they come before the
  // spectator check. Past these returns there is a seated player who is either betting or in the
  // turns of the players.
  if (phase === 'waiting') return <CasinoHint>{`${texts.casinoDiceWaiting}...`}</CasinoHint>;
  if (phase === 'result') return <CasinoGameStatus nextIn={phaseTimeLeft} />;
  if (column.isSpectator) return <CasinoGameStatus />;
  if (phase === 'dealerTurn') return <CasinoHint>{texts.casinoDiceWaitGameEnd}</CasinoHint>;

  // Below one second the timer is dropped, and in the betting phase the title changes with it,
  // from the one that introduces a countdown to the plain request for bets.
  const timer = column.timeLeftSeconds >= 1 ? phaseTimeLeft : undefined;
  // Title and hint are chosen together per phase. During the turns the title stays the same for
  // all seated players, and the hint tells whether to act or to wait.
  const [title, hint] =
    phase === 'betting'
      ? [
          timer ? texts.casinoBlackjackGameStartsIn : texts.casinoBlackjackPlaceBets,
          isBetPlaced ? texts.casinoDiceBetAccepted : texts.casinoDiceConfirmOrIncrease,
        ]
      : [
          texts.casinoBlackjackTurnPhase,
          column.isMyTurn ? texts.casinoBlackjackHitOrStand : texts.casinoDiceWaitGameEnd,
        ];
  return (
    <>
      <CasinoPhaseHeader title={title} timer={timer} isEnding={column.isTimerEnding} />
      <CasinoHint>{hint}</CasinoHint>
      {phase === 'betting' && !isBetPlaced && (
        <CasinoBetStepper
          bet={column.currentBet}
          maxBet={column.maxBet}
          onStep={(direction) => cubit.onBetStep(direction)}
        />
      )}
    </>
  );
}
