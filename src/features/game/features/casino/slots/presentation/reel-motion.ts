import { cubic } from '#core/animation/easing.ts';
import { modulo, sampledFrames } from '../../core/presentation/sampled-frames.ts';
import { type SlotsSymbol, slotsSymbols } from '../domain/slots-entities.ts';

const row = 216;
const tape = row * slotsSymbols.length;
/** Pixels in a millisecond. */
const cruiseSpeed = 2.4;

const easeIn = cubic(0.42, 0, 1, 1);
const decelerateFromCruise = (t: number) => t + t ** 2 - t ** 3;

function progressAt(time: number): number {
  if (time < 0.15) return 0.15 * easeIn(time / 0.15);
  return time < 0.7 ? time : 0.7 + 0.3 * decelerateFromCruise((time - 0.7) / 0.3);
}

/** How a reel runs from the offset at which it rests until the symbol stands on the pay line. */
export function reelMotion(reel: number, rest: number, symbol: SlotsSymbol) {
  const duration = 1800 + 600 * reel;
  const start = modulo(rest, tape);
  const travelled = start + cruiseSpeed * duration;
  const end = travelled + modulo((1 - slotsSymbols.indexOf(symbol)) * row - travelled, tape);

  const shifted = (y: number, offset: Keyframe['offset']) => ({
    transform: `translateY(${y}px)`,
    offset,
  });
  const samples = sampledFrames(duration, (time) => ({
    y: start + (end - start) * progressAt(time),
  }));
  const frames = samples.flatMap(({ y, offset }, index) => {
    const turns = tape * Math.floor(Number(y) / tape);
    const last = samples[index - 1];
    // Where the tape comes round, it jumps back by its length, which nobody can see.
    const jump =
      last && Number(last.y) < turns ? [shifted(Number(last.y) - turns, last.offset)] : [];
    return [...jump, shifted(Number(y) - turns, offset)];
  });
  return { duration, end, frames };
}
