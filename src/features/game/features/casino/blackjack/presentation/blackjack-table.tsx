/*
 * Draws the table: the deck, the dealer and the seats, all from one selection of the cubit's
 * state. Dealer and seats share `Panel`, which places a status above the hand and a name or score
 * below it. The deck scope around them joins the card animations to the cubit: once they have
 * landed, `onCardsSettled` lets it release the scores and results it held back.
 */
import type { ReactNode } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { PlaceholderSentence } from '#core/text/placeholder-sentence.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { CasinoChips } from '../../core/presentation/casino-controls.tsx';
import { type BlackjackCardEntity, isBlackjack } from '../domain/blackjack-entities.ts';
import { BlackjackActiveSeatOverlay } from './blackjack-active-seat-overlay.tsx';
import { BlackjackCardStack, BlackjackDeck, BlackjackDeckScope } from './blackjack-cards.tsx';
import styles from './blackjack-table.module.css';
import { CasinoBlackjackCubit } from './casino-blackjack-cubit.ts';
import { type BlackjackSeatVm, cardsDealt } from './casino-blackjack-state.ts';

export function BlackjackTable() {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoBlackjackCubit);
  const table = useBlocState(
    CasinoBlackjackCubit,
    (data) => data && { seats: data.seats, dealer: data.dealer, cardsDealt: cardsDealt(data) },
  );
  if (!table) return null;
  const { dealer, seats } = table;
  const hasCards = dealer.cards.length > 0;
  // Keep the deck ahead of the hands. React attaches refs and runs layout effects in tree order,
  // so with the deck behind them new cards could measure their flight before the ref to its top
  // card is set.
  return (
    <BlackjackDeckScope onSettled={() => cubit.onCardsSettled()}>
      <div className={styles.deck}>
        <BlackjackDeck cardsDealt={table.cardsDealt} />
      </div>
      <div className={styles.dealer}>
        <Panel
          cards={dealer.cards}
          top={<Label className={styles.dealerName}>{texts.casinoBlackjackDealer}</Label>}
          bottom={hasCards && <ScoreBadge points={dealer.points} />}
        />
      </div>
      <div className={styles.seats}>
        {seats.map((seat) => (
          <Seat key={seat.seatId} seat={seat} />
        ))}
      </div>
    </BlackjackDeckScope>
  );
}

function Seat({ seat }: { seat: BlackjackSeatVm }) {
  const { casinoYou, casinoBlackjackFreeSeat } = useLocalizations();
  const { player, cards, isActive } = seat;
  // Three cases: the player's own seat shows a fixed word instead of the name, an opponent's seat
  // the name, and a seat without a player the faint text for a free one.
  const name = player?.isMe ? (
    <Label className={styles.me}>{casinoYou}</Label>
  ) : (
    <Label className={player ? styles.opponent : styles.faint}>
      {player?.name ?? casinoBlackjackFreeSeat}
    </Label>
  );
  return (
    <Panel cards={cards} bet={player?.bet} top={<SeatStatus seat={seat} />} bottom={name}>
      <BlackjackActiveSeatOverlay isActive={isActive} />
    </Panel>
  );
}

interface PanelProps {
  cards: readonly BlackjackCardEntity[];
  bet?: number;
  top: ReactNode;
  bottom: ReactNode;
  children?: ReactNode;
}

/**
 * The frame is filled only while the hand is empty, with the chips for a bet of 1 or more and the
 * crown otherwise. The dealer passes no bet, so the default of 0 gives the crown. `children` come
 * last, which puts the active seat's overlay after the rest.
 */
function Panel({ cards, bet = 0, top, bottom, children }: PanelProps) {
  return (
    <div className={styles.panel}>
      <div className={styles.frame}>
        {cards.length === 0 &&
          (bet >= 1 ? (
            <CasinoChips amount={bet} size={56} className={styles.bet} />
          ) : (
            <AppImage src="assets/images/casino/casino_blackjack_seat_crown.webp" width={204} />
          ))}
      </div>
      <div className={styles.top}>{top}</div>
      <div className={styles.hand}>
        <BlackjackCardStack cards={cards} />
      </div>
      <div className={styles.bottom}>{bottom}</div>
      {children}
    </div>
  );
}

function SeatStatus({ seat: { status, player, cards } }: { seat: BlackjackSeatVm }) {
  const texts = useLocalizations();
  if (status === 'betPlaced')
    return <Label className={styles.badge}>{texts.casinoBlackjackBetPlaced}</Label>;
  if (status === 'noBet')
    return (
      <Label className={classNames(styles.badge, styles.faint)}>{texts.casinoBlackjackNoBet}</Label>
    );
  if (status === 'waiting')
    return <Label className={styles.faint}>{`${texts.casinoDiceWaiting}...`}</Label>;
  // The status alone does not prove that there is a player: while cards fly, `buildBlackjackData`
  // keeps the earlier status, so a seat can still read `inRound` after its player has gone.
  if (status === 'empty' || !player) return null;

  const { points, result, state } = player;
  if (result === 'win') {
    // The same 21 points can be either kind of win, so the cards are passed along with the points
    // to choose the suffix.
    const suffix = isBlackjack(points, cards)
      ? texts.casinoBlackjackResultBlackjack
      : texts.casinoBlackjackResultWin;
    // A number plus a string joins them, so 20 points give "20" followed by the suffix; any space
    // between the two must come from the translation.
    return <Label className={styles.win}>{points + suffix}</Label>;
  }
  // Either sign is enough: a player whose state is already `busted` is shown so without waiting
  // for the result of the round.
  if (result === 'bust' || state === 'busted') {
    return <Label className={styles.bust}>{points + texts.casinoBlackjackResultBust}</Label>;
  }
  // Every other case shows the plain score: a hand still being played, a push, or a loss without a
  // bust.
  return <ScoreBadge points={points} />;
}

function ScoreBadge({ points }: { points: number }) {
  const { casinoBlackjackPoints } = useLocalizations();
  // The sentence is split around its placeholder so that the number alone gets its own style,
  // wherever a translation puts it.
  const parts = PlaceholderSentence.split(
    ([value = '']) => casinoBlackjackPoints(value),
    [String(points)],
  );
  return (
    <Label className={styles.badge}>
      {parts.map(({ text, placeholderIndex }) => ({
        text,
        className: placeholderIndex === 0 ? styles.points : undefined,
      }))}
    </Label>
  );
}

/**
 * Takes the children type from `AppTextWithBorder`, since `ScoreBadge` passes a list of styled
 * text parts and not just a string.
 */
function Label({
  children,
  className,
}: Pick<Parameters<typeof AppTextWithBorder>[0], 'children' | 'className'>) {
  return (
    <div className={classNames(styles.label, className)}>
      <AutoSizeText>
        <AppTextWithBorder borderWidth={3}>{children}</AppTextWithBorder>
      </AutoSizeText>
    </div>
  );
}
