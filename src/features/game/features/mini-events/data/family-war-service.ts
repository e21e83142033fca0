/*
 * Turns the client's parallel lists of names, colours and scores into one ranked standing and
 * holds the latest for whoever subscribes.
 */
import { BehaviorSubject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

export interface FamilyWarEntity {
  readonly showNames: boolean;
  /** The leader first; colours are 0xRRGGBBAA. */
  readonly families: readonly { name: string; color: number; score: number }[];
  /** In seconds. */
  readonly time: number;
}

const white = 0xffffffff;
/**
 * The lists hold unknown values, so anything but a whole number, a gap past the end of a short
 * list included, becomes the fallback.
 */
const integerOr = (value: unknown, absent: number) =>
  typeof value === 'number' && Number.isInteger(value) ? value : absent;

/** Keeps the last standing, also while the HUD hides its panel. */
export class FamilyWarService extends Loggable {
  protected override readonly logSource = 'familyWar';
  readonly latest = new BehaviorSubject<FamilyWarEntity>({
    showNames: false,
    families: [],
    time: 0,
  });

  update(
    showNames: boolean,
    names: unknown[],
    colors: unknown[],
    scores: unknown[],
    time: number,
  ): void {
    this.logDebug(
      `[familyWar] showNames: ${showNames}, names: [${names}], colors: [${colors}], scores: [${scores}], time: ${time}`,
    );
    // Names decide the length and are joined to the other lists by index before the filter, as
    // dropping an entry first would shift the rest. Equal scores keep the client's order, since
    // the sort is stable.
    const families = names
      .map((name, index) => ({
        name: typeof name === 'string' ? name : '',
        color: integerOr(colors[index], white),
        score: integerOr(scores[index], 0),
      }))
      .filter(({ name, score }) => name !== '' && score >= 0)
      .sort((a, b) => b.score - a.score);
    this.latest.next({ showNames, families, time });
  }
}
