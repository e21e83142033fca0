/*
 * Shows what the player can do now: a panel that explains the phase, and below it one button or
 * none. Both follow the phase kind that the state builder has chosen, so no rule of the game is
 * decided again here. Taps and bet steps go back to the cubit, whose next state redraws the panel.
 */
import type { ReactNode } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import {
  CasinoActionButton,
  CasinoBetStepper,
  CasinoChips,
  CasinoGameStatus,
  CasinoHint,
  CasinoPhaseHeader,
  CasinoPhasePanel,
} from '../../core/presentation/casino-controls.tsx';
import { CasinoDiceCubit } from './casino-dice-cubit.ts';
import type { CasinoDiceData } from './casino-dice-state.ts';
import { DiceRoll } from './dice-table.tsx';

export function DiceActionPanel() {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoDiceCubit);
  const data = useBlocState(CasinoDiceCubit);
  if (!data) return null;
  // Rolling and rolled share the roll button, which is enabled only before the roll. In progress
  // there is no button at all. The remaining kinds show the bet button, which is enabled only for
  // betting at an available table.
  const { kind } = data.phase;
  return (
    <>
      <CasinoPhasePanel>
        <Phase {...data} />
      </CasinoPhasePanel>
      {kind === 'rolling' || kind === 'rolled' ? (
        // Another button than the bet's: a finger that rests here doesn't bet when the round is over.
        <CasinoActionButton
          key="roll"
          isEnabled={kind === 'rolling'}
          onPressed={() => cubit.onRollTap()}
        >
          {texts.casinoDiceRoll}
        </CasinoActionButton>
      ) : (
        kind !== 'inProgress' && (
          <CasinoActionButton
            isEnabled={kind === 'betting' && data.table.isAvailable}
            onPressed={() => cubit.onBetTap()}
          >
            {texts.casinoDicePlaceBet}
          </CasinoActionButton>
        )
      )}
    </>
  );
}

function Phase({
  phase,
  table,
  me,
  timeLeftSeconds,
  phaseTimeLeft,
  isTimerEnding,
}: CasinoDiceData) {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoDiceCubit);
  // Below one second there is no timer, so the header never shows a zero.
  const timer = timeLeftSeconds >= 1 ? String(timeLeftSeconds) : undefined;
  // The common frame of the phases with a header. The player's own dice appear in it only after
  // the roll, and value is left out where no amount is to be shown.
  const panel = (title: string, hint: string, value?: ReactNode) => (
    <>
      <CasinoPhaseHeader title={title} timer={timer} isEnding={isTimerEnding} />
      {phase.kind === 'rolled' && me && <DiceRoll player={me} />}
      <CasinoHint>{hint}</CasinoHint>
      {value}
    </>
  );
  switch (phase.kind) {
    case 'betting':
      // While the bet is editable the player steps it. Otherwise the amount is the table's running
      // bet, and the player can only agree to it.
      return phase.isEditable
        ? panel(
            texts.casinoDiceBetPhase,
            texts.casinoDiceConfirmOrIncrease,
            <CasinoBetStepper
              bet={phase.bet}
              maxBet={table.maxBet}
              onStep={(direction) => cubit.onBetStep(direction)}
            />,
          )
        : panel(
            texts.casinoDiceBetPhase,
            texts.casinoDiceConfirmParticipation,
            <CasinoChips amount={phase.bet} />,
          );
    case 'betAccepted':
      return panel(
        texts.casinoDiceWaitingPlayersPhase,
        texts.casinoDiceBetAccepted,
        <CasinoChips amount={phase.bet} />,
      );
    case 'rolling':
      return panel(texts.casinoDiceRollPhase, texts.casinoDiceRollHint);
    case 'rolled':
      return panel(texts.casinoDiceRollPhase, texts.casinoDiceAlreadyRolled);
    case 'inProgress':
      return <CasinoGameStatus />;
    // This phase has no header with a timer, so the time until the next round goes into the status
    // line.
    case 'finished':
      return <CasinoGameStatus nextIn={phaseTimeLeft} />;
  }
}
