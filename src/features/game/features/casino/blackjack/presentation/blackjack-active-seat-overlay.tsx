import { memo } from 'react';
import { CrossFade } from '#shared/widgets/loading/cross-fade.tsx';
import styles from './blackjack-active-seat-overlay.module.css';

/** Clockwise around the frame, at an even speed. */
const [width, height] = [324, 468];
const round = [
  [0, 0, 0],
  [width, 0, width],
  [width, height, width + height],
  [0, height, 2 * width + height],
  [0, 0, 2 * (width + height)],
].map(([x, y, way = 0]) => ({ translate: `${x}px ${y}px`, offset: way / (2 * (width + height)) }));

/** Sets the sprites going: nine of the trail, the farthest first, and then the head. */
function run(lights: HTMLElement | null) {
  [...(lights?.children ?? [])].forEach((sprite, index) => {
    sprite.animate(round, {
      duration: 3900,
      iterations: Infinity,
      iterationStart: 1 - (9 - index) * 0.011,
      easing: 'steps(120)',
    });
  });
}

/** A frame around the seat whose turn it is, with a light that runs along it. */
export const BlackjackActiveSeatOverlay = memo(({ isActive }: { isActive: boolean }) => (
  <div className={isActive ? styles.active : styles.overlay}>
    <CrossFade value={isActive} duration={180}>
      {(isLit) =>
        isLit && (
          <div ref={run} className={styles.lights}>
            {[1, 2, 3, 4, 5, 6, 7, 8, 9].map((k) => (
              <i key={k} className={styles.trail} style={{ '--strength': k / 9 }} />
            ))}
            <i className={styles.head} />
          </div>
        )
      }
    </CrossFade>
  </div>
));
