/*
 * Draws the header of a tab's page: a skewed plate in three layers, the title, a timer and an info
 * button. The plate's shapes are computed once, when the module loads, from polygons and affine
 * matrices, and become clip paths that stretch with the header. The component reads its tab's
 * status and deadline from the hub cubit, and one `timer` function renders the line both with and
 * without a countdown.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import type { HalloweenCategory } from '../../domain/halloween-category.ts';
import { HalloweenTimerUrgency } from '../../domain/halloween-timer-urgency.ts';
import { Lettering } from '../widgets/lettering.tsx';
import { HalloweenClock } from '../widgets/page-parts.tsx';
import { Piece } from '../widgets/piece.tsx';
import { HalloweenHubCubit } from './halloween-hub-cubit.ts';
import styles from './halloween-hub-header.module.css';

export type HalloweenAccent = 'purple' | 'violet' | 'red' | 'green' | 'dark' | 'cyan';

type Point = readonly [x: number, y: number];
/**
 * Maps a point to x' = ax + by + c and y' = dx + ey + f, so c and f are the shift in pixels.
 */
type Affine = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

/** A skewed polygon, drawn for a header 1,080 wide, as a box that stretches with the header. */
function stretching(points: readonly Point[], [a, b, c, d, e, f]: Affine) {
  const corners = points.map(([x, y]): Point => [a * x + b * y + c, d * x + e * y + f]);
  const left = Math.min(...corners.map(([x]) => x));
  const right = Math.max(...corners.map(([x]) => x));
  // Horizontal positions are shares of the box's width and vertical ones stay in pixels, so a
  // wider header stretches the shape sideways without making it taller. A corner halfway between
  // `left` and `right` lands at 50%.
  const path = corners.map(([x, y]) => `${((x - left) / (right - left)) * 100}% ${y}px`);
  // Both values are gaps to the header's edges, and a negative one lets the shape stick out. The
  // stripe of `otherPlate` runs from x = -7 to about 1077.8, which gives a left of -7 and a right
  // of about 2.2.
  return { left, right: 1080 - right, clipPath: `polygon(${path})` };
}

// biome-ignore format: a table
const rectangle = (width: number, height: number): Point[] => [[0, 0], [width, 0], [width, height], [0, height]];

// biome-ignore format: a table
const plateOf = (base: Point, [topRight, bottomRight, bottomLeft]: [number, number, number]) => ({
  stripe: stretching(rectangle(...base), [0.99977, 0.03123, -7, -0.02136, 0.99951, 64.923]),
  plate: stretching(rectangle(1064.1, 177.195), [0.99932, 0.0528, -0.049, -0.03675, 0.99861, 48.051]),
  swirl: stretching(
    [[0, 0], [1064.06, topRight], [1065.57, bottomRight], [1.481, bottomLeft]],
    [0.999, 0.04333, 0, -0.04479, 0.99906, 48.206],
  ),
});

const greenPlate = plateOf([1082.972, 154.471], [8.65, 185.089, 178.293]);
const otherPlate = plateOf([1080.32, 150.735], [8.668, 185.479, 178.669]);

/**
 * Hidden has an entry too, so that the lookup is defined for each status.
 */
const timerLabels = {
  upcoming: 'halloweenEventStartsInLabel',
  finished: 'halloweenEventFinished',
  active: 'halloweenEventTimerLabel',
  hidden: 'halloweenEventTimerLabel',
} as const;

const tinted = (accent: HalloweenAccent) => ({ '--accent': `var(--color-halloween-${accent})` });

interface Props {
  tab: HalloweenCategory;
  title: string;
  accent: HalloweenAccent;
  /**
   * Falls back to `accent`, and gives way to cyan once the remaining time is highly urgent.
   */
  timerAccent?: HalloweenAccent;
}

/** The title of a tab's page, with its info button and its category's countdown. */
export function HalloweenHubHeader({ tab, title, accent, timerAccent = accent }: Props) {
  const texts = useLocalizations();
  const hub = useBloc(HalloweenHubCubit);
  const { status, deadline } = useBlocState(HalloweenHubCubit, ({ tabs }) => tabs[tab]);
  const { stripe, plate, swirl } = accent === 'green' ? greenPlate : otherPlate;

  // Called directly when there is no deadline, as a plain function and not a component, so it must
  // not use hooks: they would run in one branch and not in the other.
  function timer(remaining?: number) {
    // While upcoming, the countdown runs towards the start, so little time left is no reason for
    // alarm.
    const isCalm = remaining === undefined || status === 'upcoming';
    const urgency = isCalm ? 'low' : HalloweenTimerUrgency.forRemaining(remaining);
    return (
      <div className={styles.timer} style={tinted(urgency === 'high' ? 'cyan' : timerAccent)}>
        <HalloweenClock />
        <p>
          {texts[timerLabels[status]]}{' '}
          {remaining !== undefined && (
            <bdi data-urgency={urgency}>{TimeFormatter.formatOfferRemaining(remaining)}</bdi>
          )}
        </p>
      </div>
    );
  }

  return (
    <header className={styles.header} style={tinted(accent)}>
      <Piece src="assets/images/halloween/halloween_header_arrow.webp" at={[-84, -73, 234, 271]} />
      <div className={styles.plates}>
        <div className={styles.stripe} style={stripe} />
        <div className={styles.plate} style={plate} />
        <div className={styles.swirl} style={swirl} />
      </div>
      <h2 className={styles.title}>
        <Lettering maxLines={1}>{title}</Lettering>
      </h2>
      {deadline ? (
        <CountdownBuilder endsAt={deadline} tickInterval={60_000}>
          {timer}
        </CountdownBuilder>
      ) : (
        timer()
      )}
      <BaseButton
        className={styles.info}
        aria-label={`${title}?`}
        onPressed={() => hub.requestInfo(tab)}
      >
        <Piece src="assets/images/halloween/halloween_info_button.webp" at={[-4, -4, 80, 88]} />
      </BaseButton>
    </header>
  );
}
