/*
 * Draws the prize wheel and turns it. The sectors are laid out once on a disc, and each spin event
 * becomes an end angle, a set of sampled frames and one browser animation of the whole disc. The
 * end angle is carried over to the next spin, so the wheel goes on from where it stopped. When an
 * animation has run to its end, the parent hears of it through the callback.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import type { Observable } from 'rxjs';
import { IntExtension } from '#core/number/int-extension.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { ItemSlotWidget } from '#shared/widgets/item-details-card/item-slot-widget.tsx';
import { giftPicture } from '#shared/widgets/item-picture.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { chipPicture, realsPicture } from '../../core/presentation/casino-pictures.ts';
import { sampledFrames } from '../../core/presentation/sampled-frames.ts';
import { isCurrency, type WheelItemEntity } from '../domain/wheel-entities.ts';
import type { WheelEvent } from './casino-wheel-cubit.ts';
import styles from './spinning-wheel.module.css';
import { wheelMotion } from './wheel-motion.ts';

export const wheelPicture = 'assets/images/casino/casino_wheel_circle.webp';

export const currencyIcons = {
  chips: chipPicture,
  reals: realsPicture,
  velnocoins: 'assets/images/shop/velno_coins.webp',
};

interface SpinningWheelProps {
  sectors: readonly WheelItemEntity[];
  events: Observable<WheelEvent>;
  onSpinComplete: () => void;
}

export function SpinningWheel({ sectors, events, onSpinComplete }: SpinningWheelProps) {
  const disc = useRef<HTMLDivElement>(null);
  // Reads the newest callback without being a dependency of the effect. As a dependency, a new
  // function from the parent would rerun the effect and cancel the spin under way.
  const onStopped = useEffectEvent(onSpinComplete);

  useEffect(() => {
    // Radians, not brought back into one turn. It starts at 0 again when the effect reruns, which
    // fits the disc, as the cleanup has cancelled its rotation.
    let rest = 0;
    let spin: Animation | undefined;
    const subscription = events.subscribe((event) => {
      if (event.kind !== 'spin' || !disc.current) return;
      // Sector n is placed at n twelfths of a turn. From rest 0, sector 3 gives an end of 5.5 PI:
      // three turns less the quarter turn that brings it to the top.
      const { duration, end, angleAt } = wheelMotion(rest, event.sectorId);
      const frames = sampledFrames(duration, (time) => ({ rotate: `${angleAt(time)}rad` }));
      rest = end;
      // A cancelled animation fires no finish event, so a spin that is replaced doesn't report
      // completion.
      spin?.cancel();
      // Without the forwards fill the disc would jump back to its unrotated style at the end.
      spin = disc.current.animate(frames, { duration, fill: 'forwards' });
      spin.onfinish = () => onStopped();
    });
    return () => {
      subscription.unsubscribe();
      spin?.cancel();
    };
  }, [events]);

  return (
    <div className={styles.wheel}>
      <div ref={disc} className={styles.disc}>
        <AppImage src={wheelPicture} width={1536} height={1536} />
        {sectors.map(({ sectorId, rewardType, rewardAmount, rarity, iconUrl }) => (
          <div key={sectorId} className={styles.sector} style={{ '--sector': sectorId }}>
            {isCurrency(rewardType) ? (
              <>
                <AppImage src={currencyIcons[rewardType]} fit="contain" width={128} height={128} />
                <AppTextWithBorder borderWidth={6}>
                  {IntExtension.separated(rewardAmount)}
                </AppTextWithBorder>
              </>
            ) : (
              <ItemSlotWidget
                src={iconUrl || giftPicture}
                rarity={rarity}
                className={styles.item}
              />
            )}
          </div>
        ))}
      </div>
      <AppImage
        src="assets/images/casino/casino_wheel_pointer.webp"
        width={72}
        className={styles.pointer}
      />
    </div>
  );
}
