/*
 * Paints three shapes on a canvas, frame by frame: dots at the bottom, rays above them and a
 * splash on top. The shapes are built once, when the module loads, and are filled with white; the
 * rarity's colour reaches the stylesheet as `--glow`. Keyframes rule the entrance, whereas the
 * rays turn by the elapsed time itself and so go on after it.
 */
import { easeOut, smooth } from '#core/animation/easing.ts';
import { MotionCanvas } from '#core/animation/motion-canvas.tsx';
import { drawNode, type MotionScene } from '#core/animation/motion-scene.ts';
import type { RarityType } from '../../models/rarity-type.ts';
import styles from './reward-burst.module.css';

/**
 * Moments are shares of the duration: the splash has faded at 0.8004 × 500, about 400 ms, and the
 * dots start to show at 250 ms.
 */
const { duration, nodes } = {
  duration: 500,
  nodes: {
    splash: {
      opacity: [
        [0, 1, easeOut],
        [0.8004, 0],
      ],
      scale: [
        [0, 0, easeOut],
        [0.8004, 3],
      ],
    },
    dots: {
      opacity: [
        [0.5, 0, smooth],
        [1, 1],
      ],
    },
    rays: {
      opacity: [
        [0, 0, smooth],
        [1, 1],
      ],
      scale: [
        [0, 0],
        [1, 1],
      ],
    },
  },
} satisfies MotionScene;

/** Radians in a millisecond. */
const spin = -0.00035;

/** Light in the colour of a rarity that bursts out behind a reward and keeps turning. */
export function RewardBurst({ rarity }: { rarity: RarityType }) {
  return (
    <div className={styles.burst} style={{ '--glow': `var(--color-${rarity}-item)` }}>
      <MotionCanvas size={size} paint={paint} />
    </div>
  );
}

function paint(context: CanvasRenderingContext2D, elapsed: number): void {
  const time = elapsed / duration;
  context.fillStyle = 'white';
  drawNode(context, nodes.dots, time, () => {
    // Multiplied, not set, so that the opacity already in the context still counts.
    context.globalAlpha *= 0.1;
    context.fill(dots);
  });
  drawNode(context, nodes.rays, time, () => {
    // Evenly bright up to 200 from the centre, then fading to nothing at 650, just where the
    // blades end.
    const light = context.createRadialGradient(0, 0, 200, 0, 0, size / 2);
    light.addColorStop(0, 'rgb(255 255 255 / 55%)');
    light.addColorStop(1, 'rgb(255 255 255 / 0%)');
    context.fillStyle = light;
    // Taken from the whole time, so skipped frames do not slow the turning. One turn takes about
    // 18 seconds, counterclockwise.
    context.rotate(spin * elapsed);
    context.fill(rays);
  });
  drawNode(context, nodes.splash, time, () => {
    context.globalAlpha *= 0.2;
    context.fill(disc);
  });
}

/**
 * Has to stand above `rays`, as `sunburst` reads it while the module loads.
 */
const size = 1300;

const disc = new Path2D();
disc.arc(0, 0, 197, 0, 2 * Math.PI);

const rays = sunburst();
const dots = halftoneRing();

/** Twelve blades, every second one narrower. */
function sunburst(): Path2D {
  const path = new Path2D();
  for (let blade = 0; blade < 12; blade++) {
    const angle = (blade * Math.PI) / 6;
    const half = blade % 2 ? 0.05 : 0.11;
    // Starts each blade at the centre; otherwise a line would join it to the blade before.
    path.moveTo(0, 0);
    path.arc(0, 0, size / 2, angle - half, angle + half);
  }
  return path;
}

/** Rings of dots that are largest in the middle ring. */
function halftoneRing(): Path2D {
  const path = new Path2D();
  for (let ring = -4; ring <= 4; ring++) {
    const reach = 320 + 14 * ring;
    for (let dot = 0; dot < 120; dot++) {
      // Dots are 3 degrees apart, and odd rings are shifted by half of that, so that neighbouring
      // rings interlock.
      const angle = ((dot + (ring % 2) / 2) * Math.PI) / 60;
      const x = reach * Math.cos(angle);
      const y = reach * Math.sin(angle);
      path.moveTo(x, y);
      // The radius falls from 7 in the middle ring to 1.8 in the outermost ones. It must not drop
      // below 0, for which `arc` throws.
      path.arc(x, y, 7 - 1.3 * Math.abs(ring), 0, 2 * Math.PI);
    }
  }
  return path;
}
