import { line, picture } from '../parts/drawing.ts';

/** Across, down, length and width of streaks that all lean the way the sheet travels. */
const streaks = [
  [20, 900, 700, 10],
  [130, 1080, 980, 34],
  [90, 1480, 420, 14],
  [420, 820, 640, 8],
  [250, 1500, 1300, 64],
  [330, 1660, 520, 18],
  [660, 1020, 860, 22],
  [520, 1600, 1080, 12],
  [700, 1520, 620, 44],
  [1030, 820, 340, 16],
  [880, 1640, 640, 9],
] as const;

export default {
  'case_transition_lines.svg': picture(
    1226,
    1727,
    ...streaks.map(([x, y, length, width]) =>
      line(`M${x} ${y}l${Math.round(0.484 * length)} ${-length}`, width, '#e2f7ff'),
    ),
  ),
};
