import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

interface Run {
  from: number;
  to: number;
  /** Shares of the scene in a millisecond. */
  pace: number;
  /** Its first frame: what was slow before that is not taken from the movement. */
  start?: number;
  onEnd?: () => void;
}

/** Plays a scene from 0 to 1. All clocks share one frame, and none is asked for while they rest. */
export class MotionClock {
  static readonly #runs = new Map<MotionClock, Run>();
  static #frame: number | undefined;

  readonly listeners = new Set<() => void>();

  constructor(
    readonly duration: number,
    /** The value, but it goes on counting while the scene repeats. */
    public turns = 0,
  ) {}

  get value(): number {
    return this.turns > 1 ? this.turns % 1 : this.turns;
  }

  forward({ from = this.value, onEnd }: { from?: number; onEnd?: () => void } = {}): void {
    this.#run({ from, to: 1, pace: 1 / this.duration, onEnd });
  }

  reverse(from = this.value, duration = from * this.duration): void {
    if (from > 0) this.#run({ from, to: 0, pace: -from / duration });
    else this.stop();
  }

  repeat(): void {
    this.#run({ from: this.value, to: Number.POSITIVE_INFINITY, pace: 1 / this.duration });
  }

  stop(): void {
    MotionClock.#runs.delete(this);
  }

  #set(turns: number): void {
    if (turns === this.turns) return;
    this.turns = turns;
    for (const listener of this.listeners) listener();
  }

  #run(run: Run): void {
    this.#set(run.from);
    MotionClock.#runs.set(this, run);
    MotionClock.#askForFrame();
  }

  static #askForFrame(): void {
    if (MotionClock.#runs.size > 0) MotionClock.#frame ??= requestAnimationFrame(MotionClock.#tick);
  }

  static #tick(now: number): void {
    // Who follows several clocks is told once.
    const listeners = new Set<() => void>();
    const ended: Run[] = [];
    for (const [clock, run] of MotionClock.#runs) {
      run.start ??= now;
      const reached = run.from + run.pace * (now - run.start);
      clock.turns = run.pace > 0 ? Math.min(reached, run.to) : Math.max(reached, run.to);
      for (const listener of clock.listeners) listeners.add(listener);
      if (clock.turns !== run.to) continue;
      clock.stop();
      ended.push(run);
    }
    MotionClock.#frame = undefined;
    MotionClock.#askForFrame();
    for (const listener of listeners) listener();
    for (const { onEnd } of ended) onEnd?.();
  }
}

/** A clock that stops with the component. */
export function useClock({ duration }: { duration: number }, value = 0): MotionClock {
  const [clock] = useState(() => new MotionClock(duration, value));
  useEffect(() => () => clock.stop(), [clock]);
  return clock;
}

/** Calls back whenever one of the clocks has moved; no component is drawn anew for it. */
export function useTicks(clocks: readonly MotionClock[], onTick: () => void): void {
  const [followed] = useState(clocks);
  const tick = useEffectEvent(onTick);
  useLayoutEffect(() => {
    const listener = () => tick();
    for (const { listeners } of followed) listeners.add(listener);
    return () => {
      for (const { listeners } of followed) listeners.delete(listener);
    };
  }, [followed]);
}

/** Calls back when the value is another than at the drawing before. */
export function useChange<T>(value: T, onChange: (previous: T) => void): void {
  const [last] = useState({ value });
  useLayoutEffect(() => {
    const previous = last.value;
    last.value = value;
    if (previous !== value) onChange(previous);
  });
}
