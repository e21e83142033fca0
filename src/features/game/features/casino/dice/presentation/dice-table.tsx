/*
 * Draws the table itself: the seats with their players, and the bank with the winner. Both read
 * the cubit's state through selectors and change nothing. A seat's look follows the status worked
 * out in the state, not the raw state of the player. The drawing of two dice is shared with the
 * action panel, which shows the player's own roll.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppScrollbar } from '#shared/widgets/scroll/app-scrollbar.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import {
  CasinoChips,
  CasinoHint,
  CasinoInfoPanelCard,
  CasinoValueText,
} from '../../core/presentation/casino-controls.tsx';
import type { DicePlayerEntity } from '../domain/dice-entities.ts';
import { CasinoDiceCubit } from './casino-dice-cubit.ts';
import type { DiceSeatModel } from './casino-dice-state.ts';
import styles from './dice-table.module.css';

/**
 * Before the first state the list is empty, so the table is drawn without seats.
 */
export function DiceSeats() {
  const seats = useBlocState(CasinoDiceCubit, (data) => data?.seats ?? []);
  return (
    <AppScrollbar className={styles.table}>
      <div className={styles.seats}>
        {seats.map((seat) => (
          <Seat key={seat.seatId} {...seat} />
        ))}
      </div>
    </AppScrollbar>
  );
}

function Seat({ player, status }: DiceSeatModel) {
  const texts = useLocalizations();
  // A seat can be empty in two ways: no player was sent for it, or one was sent with the state
  // empty. Past this check player is defined and the four other statuses remain, which are the
  // keys of the map below.
  if (!player || status === 'empty') {
    return (
      <div className={styles.empty}>
        <AppImage src="assets/images/casino/casino_blackjack_seat_crown.webp" height={140} />
        <p>{texts.casinoDiceEmptySlot}</p>
      </div>
    );
  }
  // These are only descriptions of elements. React mounts just the one picked by status, so the
  // dice don't tumble for a seat that hasn't rolled.
  const statuses = {
    waiting: <Unrolled>{texts.casinoDiceWaiting}</Unrolled>,
    notRolled: <Unrolled>{texts.casinoDiceNotRolled}</Unrolled>,
    betPlaced: <CasinoChips amount={player.bet} />,
    rolled: <DiceRoll player={player} />,
  };
  // The result serves as a class name too, so renaming one of the results means changing the
  // stylesheet as well.
  return (
    <CasinoInfoPanelCard className={classNames(styles.seat, styles[player.result])}>
      <AutoSizeText className={classNames(styles.name, player.isMe && styles.me)}>
        <AppTextWithBorder borderWidth={3}>
          {player.isMe ? texts.casinoYou : player.name}
        </AppTextWithBorder>
      </AutoSizeText>
      {statuses[status]}
    </CasinoInfoPanelCard>
  );
}

function Unrolled({ children }: { children: string }) {
  // One element can stand in two places, since React elements are immutable.
  const blank = (
    <AppImage src="assets/images/casino/casino_die_blank.webp" className={styles.die} />
  );
  return (
    <div className={classNames(styles.roll, styles.unrolled)}>
      {blank}
      {blank}
      <CasinoHint>{children}</CasinoHint>
    </div>
  );
}

/** The two dice, which tumble in, and their points. */
export function DiceRoll({ player }: { player: DicePlayerEntity }) {
  // A number outside 1 to 6 gives false, which React draws as nothing, so no missing image is
  // requested. With dice1 at 3 and dice2 at 0, a single die appears.
  const die = (pips: number) =>
    pips >= 1 &&
    pips <= 6 && (
      <AppImage src={`assets/images/casino/casino_die_${pips}.webp`} className={styles.die} />
    );
  return (
    <div className={styles.roll}>
      {die(player.dice1)}
      {die(player.dice2)}
      <AppTextWithBorder className={styles.points}>{player.points}</AppTextWithBorder>
    </div>
  );
}

export function DiceBankPanel() {
  const texts = useLocalizations();
  // Without a winner the bank stands in for the winnings. A bank of 400 is thus shown as what the
  // winner takes, before anyone has won. The fallback applies only to a missing value, so a winner
  // with 0 chips keeps the 0.
  const panel = useBlocState(CasinoDiceCubit, (data) => {
    const winner = data?.seats.find(({ player }) => player?.result === 'win')?.player;
    return (
      data && {
        bank: data.table.bank,
        maxBet: data.table.maxBet,
        winnings: winner?.winChips ?? data.table.bank,
        winnerName: data.winnerName,
      }
    );
  });
  if (!panel) return null;
  // With nothing to win, as with an empty bank before the first bet, the line names the table's
  // highest bet instead.
  const hasWinnings = panel.winnings > 0;
  return (
    <CasinoInfoPanelCard className={styles.bank}>
      <AppTextWithBorder className={styles.bankTitle}>{texts.casinoDiceBank}</AppTextWithBorder>
      <CasinoChips amount={panel.bank} size={96} className={styles.bankChips} />
      <CasinoHint>
        <CasinoValueText
          message={hasWinnings ? texts.casinoDiceWinnerTakes : texts.casinoDiceTableMaxBet}
          value={IntExtension.separated(hasWinnings ? panel.winnings : panel.maxBet)}
          isAccent={hasWinnings}
        />
      </CasinoHint>
      {panel.winnerName && (
        <AutoSizeText className={styles.winner}>{panel.winnerName}</AutoSizeText>
      )}
    </CasinoInfoPanelCard>
  );
}
