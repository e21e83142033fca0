/*
 * Lays out the dice screen: seats as the game, bank and action panel as the controls, and the
 * notices on top. The parts read the cubit themselves, so the page passes no data down to them.
 * The page itself follows only whether a bet is active, which it needs for the exit, and the
 * notices follow the cubit's events.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { useNotice } from '#shared/widgets/notifications/use-notice.ts';
import {
  CasinoNotification,
  CasinoStrip,
  type CasinoWin,
  CasinoWinNotice,
} from '../../core/presentation/casino-notices.tsx';
import { CasinoRoom } from '../../core/presentation/casino-room.tsx';
import { CasinoTitleRibbon, CasinoTopBar } from '../../core/presentation/casino-top-bar.tsx';
import { useCasinoExit } from '../../core/presentation/use-casino-exit.ts';
import { CasinoDiceCubit } from './casino-dice-cubit.ts';
import { hasActiveBet } from './casino-dice-state.ts';
import { DiceActionPanel } from './dice-action-panel.tsx';
import { DiceBankPanel, DiceSeats } from './dice-table.tsx';

export default function CasinoDicePage() {
  const { casinoDiceTitle } = useLocalizations();
  const cubit = useBloc(CasinoDiceCubit);
  // The hook gets both the question whether a bet is at stake and the action that leaves the
  // table. While there is no state yet, no bet counts as active.
  const exit = useCasinoExit(
    useBlocState(CasinoDiceCubit, (state) => state !== undefined && hasActiveBet(state)),
    () => cubit.onExitTap(),
  );
  const title = <CasinoTitleRibbon>{casinoDiceTitle}</CasinoTitleRibbon>;
  return (
    <CasinoRoom
      background="assets/images/casino/casino_dice_bg.webp"
      topBar={<CasinoTopBar place="table" title={title} onClose={exit} />}
      game={<DiceSeats />}
      controls={
        <>
          <DiceBankPanel />
          <DiceActionPanel />
        </>
      }
    >
      <Notices />
    </CasinoRoom>
  );
}

/**
 * Kept literal by as const, so each value is checked as a key of the texts. A new message of the
 * cubit without an entry here fails to compile at the lookup in Notices.
 */
const messages = {
  minBetReached: 'casinoDiceMinBetReached',
  maxBetReached: 'casinoDiceMaxBetReached',
  betAlreadyPlaced: 'casinoDiceBetAlreadyPlaced',
  alreadyRolled: 'casinoDiceAlreadyRolledHint',
  gameFinished: 'casinoDiceGameFinishedHint',
} as const;

function Notices() {
  const texts = useLocalizations();
  // Each kind has its own notice, so a hint about the bet doesn't replace a win that is still
  // shown.
  const [info, showInfo] = useNotice<string>();
  const [gameOver, showGameOver] = useNotice<string>();
  const [win, showWin] = useNotice<CasinoWin>();
  // After the two early returns only the win is left, which is why event.chips can be read without
  // another check.
  useBlocEvents(CasinoDiceCubit, (event) => {
    if (event.kind === 'info') return showInfo(texts[messages[event.message]]);
    if (event.kind === 'gameOver') return showGameOver(texts.casinoDiceGameOverForYou);
    showWin({
      title: texts.casinoDiceYouWonTitle,
      subtitle: texts.casinoDiceWinChips(IntExtension.separated(event.chips)),
    });
  });
  return (
    <>
      <CasinoStrip text={info} bottom={200} />
      <CasinoNotification text={gameOver} bottom={200} />
      <CasinoWinNotice win={win} bottom={200} />
    </>
  );
}
