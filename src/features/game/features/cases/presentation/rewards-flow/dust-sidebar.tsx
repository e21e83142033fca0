/*
 * Shows how much of the required dust the player has, and how far a planned spraying would take
 * it. `DustSidebar` turns the amounts into shares from 0 to 1, and `DustProgressBar` lets them
 * glide on clocks that its canvas follows, so a moving bar needs no new drawing of the component.
 * Once the preview reaches 1, the case picture pulses, the glow comes up and the whole fill turns
 * gold.
 */
import { useLayoutEffect, useRef } from 'react';
import { type Easing, easeOut } from '#core/animation/easing.ts';
import { drawNode } from '#core/animation/motion-scene.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './dust-sidebar.module.css';
import { useChange, useClock } from './motion/motion-clock.ts';
import { RepeatingLayer } from './motion/motion-layer.tsx';
import { type Context, SceneCanvas } from './motion/scene-canvas.tsx';
import { drawGlow, shade } from './motion/sprites.ts';
import { fill, type Point } from './scenes/case-flow-shapes.ts';
import { salvageBar, salvageBarFill, salvageBarPulse } from './scenes/case-salvage-scene.tsx';

interface DustSidebarProps {
  currentDust: number;
  requiredDust: number;
  /** What the player is about to add. */
  previewDust?: number;
  /** Gives its height, unless its place stretches it. */
  className?: string;
}

/** How far the player's dust reaches towards the next special case. */
export function DustSidebar(props: DustSidebarProps) {
  const { currentDust, requiredDust, previewDust = 0 } = props;
  // With 600 required, 150 gives 0.25 and 700 is held at 1. A requirement below 1 gives 0 and so
  // is never divided by.
  const share = (dust: number) =>
    requiredDust < 1 ? 0 : Math.min(Math.max(dust / requiredDust, 0), 1);
  // Includes the dust already there: 150 and a preview of 150 out of 600 give 0.5, not 0.25.
  const preview = share(currentDust + previewDust);
  return (
    <div className={classNames(styles.sidebar, props.className)}>
      <RepeatingLayer
        duration={salvageBarPulse.duration}
        node={salvageBarPulse.nodes.picture}
        isActive={preview === 1}
        className={styles.case}
      >
        <AppImage
          src="assets/images/shop/case_for_dust_bar.webp"
          fit="contain"
          width={144}
          height={144}
        />
      </RepeatingLayer>
      <div className={styles.count}>
        <AppImage src="assets/images/dust_icon.webp" fit="contain" className={styles.icon} />
        <AppTextWithBorder>{`${currentDust}/${requiredDust}`}</AppTextWithBorder>
      </div>
      <DustProgressBar progress={share(currentDust)} preview={preview} />
    </div>
  );
}

/** Follows a value from where it is shown; the first one is there at once. */
function useGlide(target: number, motion: { duration: number; easing: Easing }) {
  // Begins at 1, the end of the movement, which is why the first value does not glide in.
  const clock = useClock(motion, 1);
  const way = useRef({ from: target, to: target });
  const shown = () => {
    const { from, to } = way.current;
    // At the end the target itself is returned, so the check for a full bar's share meets no
    // rounding. Halfway from 0.2 to 0.6 it gives 0.4.
    return clock.value === 1 ? to : from + (to - from) * motion.easing(clock.value);
  };
  useChange(target, () => {
    // `shown` has to be read before the clock goes back to 0. A target that changes in mid-glide
    // then continues from the value on the screen instead of jumping.
    way.current = { from: shown(), to: target };
    clock.forward({ from: 0 });
  });
  return { clock, shown };
}

/** Above and below the bar, for its glow. */
const margin = 32;

function DustProgressBar({ progress, preview }: { progress: number; preview: number }) {
  const isFull = preview === 1;
  const filled = useGlide(progress, salvageBarFill);
  const previewed = useGlide(preview, { duration: 200, easing: easeOut });
  const sweep = useClock(salvageBar);
  const pulse = useClock(salvageBarPulse);
  useLayoutEffect(() => {
    if (!isFull) return;
    sweep.forward();
    pulse.repeat();
    // Runs when the bar is no longer full: the glow fades back from where it is, and the pulse
    // stops. When the component goes, `useClock` stops both afterwards.
    return () => {
      sweep.reverse();
      pulse.stop();
    };
  }, [isFull, sweep, pulse]);

  function paint(context: Context, height: number) {
    // The path of the glow is 20 shorter than the bar, so a lower bar would leave it no height.
    if (height <= 20) return;
    drawNode(context, salvageBar.nodes.glow, sweep.value, () => {
      const path = new Path2D();
      path.roundRect(-8, 10 - height / 2, 16, height - 20, 8);
      const glow = { path, width: 16, height, token: 'dust-bar-glow', sigma: 12 };
      // The path depends on the height, so the key names it too.
      const draw = () => drawGlow(context, glow, `bar ${height}`);
      // Multiplied, not set, so that the opacity already on the context still counts.
      context.globalAlpha *= 0.46;
      draw();
      drawNode(context, salvageBarPulse.nodes.glow, pulse.value, draw);
    });
    fill(context, slantedBar(24, height / 2, height, 11, 4), 'white');

    // The origin lies in the middle of the bar, and the fill keeps 8 from both ends. A height of
    // 216 gives a floor of 100 and a room of 200, so a share of 0.25 is 50 high.
    const [floor, room] = [height / 2 - 8, height - 16];
    const level = room * filled.shown();
    // Only the part above the current level. The two values glide at their own pace, so it can be
    // negative for a while and is then not painted.
    const extra = room * previewed.shown() - level;
    if (level > 0) paintFill(context, floor, level, isFull ? 'gold' : 'blue');
    // The end of the level falls by up to 8 towards the left, so the extra part starts 8 lower to
    // fit against it and is 8 longer to still reach the previewed height.
    if (extra > 0) paintFill(context, floor - level + 8, extra + 8, 'gold');
  }

  // The canvas is larger than the bar by `margin` at both ends, and `paint` gets the height
  // without it: 264 becomes 200.
  return (
    <div className={styles.bar}>
      <div className={styles.canvas} style={{ insetBlock: -margin }}>
        <SceneCanvas
          clocks={[filled.clock, previewed.clock, sweep, pulse]}
          paint={(context, { height }) => paint(context, height - 2 * margin)}
        />
      </div>
    </div>
  );
}

function paintFill(context: Context, bottom: number, height: number, tone: 'gold' | 'blue') {
  const gradient = context.createLinearGradient(-8, 0, 8, 0);
  // The three shades sit at 0, 0.5 and 1 across the width.
  ['light', 'base', 'dark'].forEach((step, index) => {
    gradient.addColorStop(index / 2, shade(`dust-${tone}-${step}`));
  });
  context.fillStyle = gradient;
  context.fill(slantedBar(16, bottom, height, 8, 2));
}

/** Upright sides, ends that rise to the right, and round corners. */
function slantedBar(width: number, bottom: number, height: number, slant: number, radius: number) {
  // The slant is held to half the height, so that the sides of a low bar do not turn over: a
  // height of 10 with a slant of 8 rises by 5.
  const [side, top, rise] = [width / 2, bottom - height, Math.min(slant, height / 2)];
  // Halfway down the left side, so the outline begins and ends on a straight piece and all four
  // corners can be rounded.
  const start: Point = [-side, (top + rise + bottom) / 2];
  const corners: Point[] = [
    [-side, top + rise],
    [side, top],
    [side, bottom - rise],
    [-side, bottom],
  ];
  const path = new Path2D();
  path.moveTo(...start);
  // Each arc needs the point after its corner; after the last corner that is `start`, which closes
  // the outline.
  corners.forEach((corner, index) => {
    path.arcTo(...corner, ...(corners[index + 1] ?? start), Math.min(radius, height / 4));
  });
  return path;
}
