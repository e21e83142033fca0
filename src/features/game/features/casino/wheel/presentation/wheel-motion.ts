import { modulo } from '../../core/presentation/sampled-frames.ts';

const { PI, cos, sin, exp } = Math;

const impulse = (t: number) => 1 - cos((PI * t) / 2);
const friction = (t: number) => 1 - (1 - t) ** 2;
const swing = (t: number) => 1 - exp(-3 * t) * (cos(1.5 * PI * t) + (2 / PI) * sin(1.5 * PI * t));
const springSettle = (t: number) => swing(t) / swing(1);

/** The push's share of the way, such that friction takes over at the speed at which it ends. */
const impulseShare = (0.08 * (2 / PI)) / (0.08 * (2 / PI) + 0.84 / 2);

/** About three turns from the resting angle, a little past the sector, and back onto it. */
export function wheelMotion(rest: number, sectorId: number) {
  const missing = modulo(-rest - (sectorId * PI) / 6, 2 * PI);
  const end = rest + 6 * PI + (missing > PI ? missing - 2 * PI : missing);
  const past = end + 0.02 * PI;
  const pushed = rest + (past - rest) * impulseShare;
  const angleAt = (time: number) => {
    if (time < 0.08) return rest + (pushed - rest) * impulse(time / 0.08);
    if (time < 0.92) return pushed + (past - pushed) * friction((time - 0.08) / 0.84);
    return past + (end - past) * springSettle((time - 0.92) / 0.08);
  };
  return { duration: 4200, end, angleAt };
}
