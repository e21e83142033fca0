/*
 * Draws three reels and runs them with the Web Animations API, outside React's rendering. Each
 * spin event cancels the old animations and starts one for each reel, from the offset at which
 * that reel last ended. These offsets live in the effect, so a new event stream starts from zero
 * again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Observable } from 'rxjs';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { payLineOf, type SlotsSymbol, slotsSymbols } from '../domain/slots-entities.ts';
import { reelMotion } from './reel-motion.ts';
import type { SlotsEvent } from './slots-cubit.ts';
import styles from './slots-reels.module.css';

export const symbolPicture = (symbol: SlotsSymbol) =>
  `assets/images/casino/casino_slots_symbol_${symbol}.webp`;

interface SlotsReelsProps {
  events: Observable<SlotsEvent>;
  onSpinComplete: () => void;
}

export function SlotsReels({ events, onSpinComplete }: SlotsReelsProps) {
  const reels = useRef<HTMLDivElement>(null);
  // Reaches the latest callback without being a dependency. The page passes a new arrow function
  // on each render, which would otherwise resubscribe and cancel a running spin.
  const onStopped = useEffectEvent(onSpinComplete);

  useEffect(() => {
    const tapes = [...(reels.current?.children ?? [])].map((reel) => reel.firstElementChild);
    const spins: { rest: number; animation?: Animation }[] = [];
    const stop = () => {
      for (const { animation } of spins) animation?.cancel();
    };
    const subscription = events.subscribe((event) => {
      if (event.kind !== 'spin') return;
      stop();
      payLineOf(event.grid).forEach((symbol = 'apple', reel) => {
        const { duration, end, frames } = reelMotion(reel, spins[reel]?.rest ?? 0, symbol);
        const animation = tapes[reel]?.animate(frames, { duration, fill: 'forwards' });
        // Reel n runs for 1800 + 600 × n ms, so reel 2 stops last, after 3000 ms, and speaks for
        // all three. A cancelled animation doesn't finish, so a replaced spin reports nothing.
        if (animation && reel === 2) animation.onfinish = () => onStopped();
        spins[reel] = { rest: end, animation };
      });
    });
    return () => {
      subscription.unsubscribe();
      stop();
    };
  }, [events]);

  // Each reel holds this tape twice, so that symbols still follow below when the offset comes near
  // the end of the first copy.
  const tape = slotsSymbols.map((symbol) => (
    <AppImage key={symbol} src={symbolPicture(symbol)} width={216} height={216} />
  ));
  return (
    <div ref={reels} className={styles.reels}>
      {[0, 1, 2].map((reel) => (
        <div key={reel} className={styles.reel}>
          <div className={styles.tape}>
            {tape}
            {tape}
          </div>
        </div>
      ))}
    </div>
  );
}
