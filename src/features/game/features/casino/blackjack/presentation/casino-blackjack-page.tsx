/*
 * Puts the blackjack screen together: title bar, table, controls and the notices over them. The
 * page reads the cubit's state only to tell the exit handler whether a bet is at stake. `Notices`
 * draws on two sources: the cubit's one-time events for messages and results, and its state for
 * the lasting text that a spectator sees.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { useNotice } from '#shared/widgets/notifications/use-notice.ts';
import { casinoModalRoutes } from '../../casino-modal-routes.ts';
import {
  CasinoNotification,
  CasinoStrip,
  type CasinoWin,
  CasinoWinNotice,
} from '../../core/presentation/casino-notices.tsx';
import { CasinoRoom } from '../../core/presentation/casino-room.tsx';
import { CasinoTitleRibbon, CasinoTopBar } from '../../core/presentation/casino-top-bar.tsx';
import { useCasinoExit } from '../../core/presentation/use-casino-exit.ts';
import { BlackjackRightColumn } from './blackjack-right-column.tsx';
import { BlackjackTable } from './blackjack-table.tsx';
import { CasinoBlackjackCubit } from './casino-blackjack-cubit.ts';
import { hasActiveBet } from './casino-blackjack-state.ts';

export default function CasinoBlackjackPage() {
  const { casinoBlackjackTitle } = useLocalizations();
  const router = useRouter();
  const cubit = useBloc(CasinoBlackjackCubit);
  // Before the first state there is no bet to lose, so the flag is false. The leave callback goes
  // through the cubit, which tells the interactor to exit.
  const exit = useCasinoExit(
    useBlocState(CasinoBlackjackCubit, (state) => state !== undefined && hasActiveBet(state)),
    () => cubit.onExitTap(),
  );
  const title = (
    <CasinoTitleRibbon onHelp={() => void router.push(casinoModalRoutes.blackjackRules)}>
      {casinoBlackjackTitle}
    </CasinoTitleRibbon>
  );
  return (
    <CasinoRoom
      background="assets/images/casino/casino_blackjack_bg.webp"
      topBar={<CasinoTopBar place="table" title={title} onClose={exit} />}
      game={<BlackjackTable />}
      controls={<BlackjackRightColumn />}
    >
      <Notices />
    </CasinoRoom>
  );
}

/**
 * One map serves both the info messages and the results of `BlackjackEvent`, so a new value in
 * either needs an entry here. `as const` keeps the values literal, which lets them index the
 * localized texts.
 */
const messages = {
  betAlreadyPlaced: 'casinoBlackjackBetAlreadyPlaced',
  maxCardsTaken: 'casinoBlackjackMaxCardsTaken',
  waitNewGame: 'casinoBlackjackWaitNewGame',
  lose: 'casinoBlackjackLose',
  push: 'casinoBlackjackPush',
  bust: 'casinoBlackjackBust',
} as const;

function Notices() {
  const texts = useLocalizations();
  // Info, results and wins have a notice each, so a tap that brings up an info message does not
  // take the place of a result.
  const [info, showInfo] = useNotice<string>();
  const [result, showResult] = useNotice<string>();
  const [win, showWin] = useNotice<CasinoWin>();
  const toSpectator = useBlocState(CasinoBlackjackCubit, (data) => {
    // Someone with a seat gets no strip, and neither does anyone before the first state.
    if (!data || data.mySeatId >= 0) return undefined;
    // Both must hold: the table is not available and all seats have a player. If it is unavailable
    // with a seat free, the check below applies, and the spectator reads that a game is in
    // progress unless the phase is `waiting`.
    if (!data.isAvailable && data.seats.every(({ player }) => player))
      return texts.casinoBlackjackNoFreeSeats;
    return data.phase === 'waiting' ? undefined : texts.casinoBlackjackGameInProgressWait;
  });

  useBlocEvents(CasinoBlackjackCubit, (event) => {
    if (event.kind === 'info') return showInfo(texts[messages[event.message]]);
    if (event.kind === 'result') return showResult(texts[messages[event.result]]);
    const chips = IntExtension.separated(event.chips);
    // After the two returns above the event is a win. A blackjack gets the big notice over the
    // table with the chips in a sentence; an ordinary win shows the amount as a small subtitle.
    showWin(
      event.isBlackjack
        ? {
            title: texts.casinoBlackjackCongratsBlackjack,
            subtitle: texts.casinoBlackjackYouWon(chips),
            big: 'overTable',
          }
        : {
            title: texts.casinoBlackjackYouWonTitle,
            subtitle: texts.casinoBlackjackChipsAmount(chips),
            hasSmallSubtitle: true,
          },
    );
  });

  return (
    <>
      <CasinoStrip text={toSpectator} bottom={96} />
      <CasinoNotification text={result} bottom={96} />
      <CasinoStrip text={info} bottom={96} />
      <CasinoWinNotice win={win} bottom={96} />
    </>
  );
}
