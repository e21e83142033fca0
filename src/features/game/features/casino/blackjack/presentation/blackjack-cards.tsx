/*
 * Lays out the deck and the hands, and flies newly dealt cards from one to the other.
 * `BlackjackDeckScope` shares one coordinator through context: the deck puts its top card there as
 * the starting point, and flying cards register their animations with it. A hand compares its new
 * cards with the previous ones to find which were just dealt and staggers their delays. When the
 * last animation has ended, the coordinator calls `onSettled`.
 */
import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { cubic, easeOutCubic } from '#core/animation/easing.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { canvasRect } from '#shared/widgets/canvas-rect.ts';
import { classNames } from '#shared/widgets/class-names.ts';
import { sampledFrames } from '../../core/presentation/sampled-frames.ts';
import type { BlackjackCardEntity } from '../domain/blackjack-entities.ts';
import styles from './blackjack-cards.module.css';

/** Knows where cards come from, and when the last of them has landed. */
class DealCoordinator {
  readonly deckTop: RefObject<HTMLDivElement | null> = { current: null };
  readonly #inFlight = new Set<Animation>();

  constructor(private readonly onSettled: () => void) {}

  begin(deal: Animation): void {
    this.#inFlight.add(deal);
  }

  end(deal: Animation): void {
    // An animation can end twice, by finishing and again when its card unmounts. The second call
    // finds nothing to delete and returns, so clearing away cards that landed long ago does not
    // report a settled table.
    if (!this.#inFlight.delete(deal)) return;
    // The update that takes one hand away may deal the next.
    queueMicrotask(() => this.#inFlight.size === 0 && this.onSettled());
  }
}

const DeckContext = createContext<DealCoordinator | undefined>(undefined);

export function BlackjackDeckScope(props: { onSettled: () => void; children: ReactNode }) {
  // Created once per mounted scope, so the `onSettled` of the first render is the one kept; a
  // different callback passed later has no effect.
  const [coordinator] = useState(() => new DealCoordinator(props.onSettled));
  return <DeckContext value={coordinator}>{props.children}</DeckContext>;
}

const back = 'assets/images/casino/cards/casino_card_back.webp';
const courts: Record<number, string> = { 11: 'j', 12: 'q', 13: 'k' };

function faceOf({ rank, suit }: BlackjackCardEntity): string {
  // Ranks 2 to 10 stand for themselves and 11 to 13 become letters; whatever else comes, such as 1
  // or 14, is drawn as an ace.
  const sign = rank >= 2 && rank <= 10 ? rank : (courts[rank] ?? 'a');
  return `assets/images/casino/cards/casino_card_${sign}_${suit}.webp`;
}

// biome-ignore format: left and top of each card, the lowest first
const deckOffsets = [
  [30, 27], [34, 19], [29, 23], [31, 22], [35, 19], [31, 17],
  [28, 12], [32, 4], [27, 8], [29, 7], [33, 4], [29, 2],
];

export function BlackjackDeck({ cardsDealt }: { cardsDealt: number }) {
  const deckTop = useContext(DeckContext)?.deckTop;
  // The pile loses a card from the top per card dealt but keeps at least two: 5 dealt leave 7 of
  // 12, and 11 dealt still leave 2. The last one shown carries the ref, so flights start from the
  // visible top.
  const shown = deckOffsets.slice(0, Math.max(deckOffsets.length - cardsDealt, 2));
  return (
    <div className={styles.deck}>
      {shown.map(([left, top], index) => (
        <div
          key={`${left} ${top}`}
          ref={index === shown.length - 1 ? deckTop : undefined}
          className={styles.card}
          style={{ left, top }}
        >
          <AppImage src={back} className={styles.side} />
        </div>
      ))}
    </div>
  );
}

/** A hand. The cards that it begins with lie there; later ones are dealt, one after another. */
export function BlackjackCardStack({ cards }: { cards: readonly BlackjackCardEntity[] }) {
  const [hand, setHand] = useState({ cards, dealt: [] as number[] });
  if (hand.cards !== cards) {
    // State is set during render so that React renders again before the new cards mount; they need
    // their delay at that moment. A new array with the same indexes yields an empty `dealt`, and
    // nothing flies.
    const isNew = (index: number) => hand.cards.every(({ cardIndex }) => cardIndex !== index);
    setHand({ cards, dealt: cards.map(({ cardIndex }) => cardIndex).filter(isNew) });
  }
  if (cards.length === 0) return null;
  return (
    <div className={styles.stack} style={{ width: (cards.length - 1) * 36 + 196 }}>
      {cards.map((card, place) => {
        // The position among the new cards, not in the hand, sets the delay: if cards 3 and 4 of a
        // hand arrive together, they start at 0 and 180 ms. Cards that were there before get -1
        // and so no delay.
        const turn = hand.dealt.indexOf(card.cardIndex);
        return (
          <Card
            key={card.cardIndex}
            card={card}
            left={place * 36}
            delay={turn < 0 ? undefined : turn * 180}
          />
        );
      })}
    </div>
  );
}

const dealDuration = 700;
const easeInOutCubic = cubic(0.645, 0.045, 0.355, 1);

function Card({ card, left, delay }: { card: BlackjackCardEntity; left: number; delay?: number }) {
  const coordinator = useContext(DeckContext);
  const flight = useRef<HTMLDivElement>(null);
  const sides = useRef<HTMLDivElement>(null);
  // Keeps the values from mounting. Later renders change `delay` and may reveal the card, and with
  // live values the effect would run again and repeat the flight.
  const [arrival] = useState({ delay, isHidden: card.isHidden });

  useLayoutEffect(() => {
    const { delay, isHidden } = arrival;
    if (delay === undefined || !flight.current) return;
    const deck = coordinator?.deckTop.current && canvasRect(coordinator.deckTop.current);
    const place = canvasRect(flight.current);
    // The path is relative to the resting place: a deck 400 px to the right gives x = 400, which
    // shrinks to 0. Without a deck to measure, the card comes from a fixed point up and to the
    // left.
    const [x, y] = deck ? [deck.x - place.x, deck.y - place.y] : [-160, -240];
    const timing = { duration: dealDuration, delay, fill: 'backwards' } as const;
    const deal = flight.current.animate(
      sampledFrames(dealDuration, (time) => {
        // Travel is over at 65% of the time, 455 ms of 700, after a lift of up to 56 px on the
        // way. The opacity is 0 at time 0, and with the backwards fill this hides a card until its
        // delay has passed.
        const travel = easeInOutCubic(Math.min(time / 0.65, 1));
        const arc = Math.sin(travel * Math.PI);
        const shift = `${x * (1 - travel)}px, ${y * (1 - travel) - 56 * arc}px`;
        return {
          transform: `translate(${shift}) rotate(${-0.08 * arc}rad)`,
          opacity: Math.sign(time),
        };
      }),
      timing,
    );
    if (!isHidden) {
      // The turn begins at 55%, 385 ms in, so it overlaps the end of the flight. It shares
      // `timing` with the flight, which keeps both in step for delayed cards.
      const turnAt = (time: number) => easeOutCubic(Math.max((time - 0.55) / 0.45, 0));
      sides.current?.animate(
        sampledFrames(dealDuration, (time) => ({ transform: `rotateY(${180 * turnAt(time)}deg)` })),
        timing,
      );
    }
    coordinator?.begin(deal);
    deal.onfinish = () => coordinator?.end(deal);
    return () => coordinator?.end(deal);
  }, [arrival, coordinator]);

  return (
    <div ref={flight} className={styles.card} style={{ left }}>
      <div ref={sides} className={classNames(styles.sides, !card.isHidden && styles.faceUp)}>
        <AppImage src={back} className={styles.side} />
        {!card.isHidden && (
          <AppImage src={faceOf(card)} className={classNames(styles.side, styles.face)} />
        )}
      </div>
    </div>
  );
}
