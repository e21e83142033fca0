const actions = { up: 1, down: 2, move: 3, cancel: 4 };
const slots = [0, 1, 2];

interface Finger {
  readonly slot: number;
  x: number;
  y: number;
  hasMoved: boolean;
}

/** Halves go away from zero. */
const whole = (value: number) =>
  Number.isFinite(value) ? Math.sign(value) * Math.round(Math.abs(value)) || 0 : 0;

/**
 * Follows up to three fingers and turns them into the client's messages: the action, the finger's
 * slot, and x and y of all three slots in physical pixels. Moves go out once a frame, and always
 * before whatever happened after them.
 */
export class TouchTracker {
  readonly #fingers = new Map<number, Finger>();
  #flushing: { frame: number; fallback: number } | undefined;

  constructor(
    private readonly send: (message: number[]) => void,
    private readonly frameMs: () => number,
    private readonly pixelRatio = () => window.devicePixelRatio,
  ) {}

  /** A finger that finds no free slot is ignored for as long as it lasts. */
  down(pointerId: number, x: number, y: number): void {
    // A mouse can be let go where no page hears of it.
    this.lift(pointerId, 'cancel');
    const slot = slots.find((slot) => !this.#in(slot));
    if (slot === undefined) return;
    this.#flush();
    this.#fingers.set(pointerId, { slot, x, y, hasMoved: false });
    this.#tell('down', slot);
  }

  move(pointerId: number, x: number, y: number): void {
    const finger = this.#fingers.get(pointerId);
    if (!finger) return;
    Object.assign(finger, { x, y, hasMoved: true });
    this.#flushing ??= {
      frame: requestAnimationFrame(this.#flush),
      fallback: window.setTimeout(this.#flush, this.frameMs()),
    };
  }

  lift(pointerId: number, action: 'up' | 'cancel'): void {
    const finger = this.#fingers.get(pointerId);
    if (!finger) return;
    this.#flush();
    this.#tell(action, finger.slot);
    this.#fingers.delete(pointerId);
  }

  releaseAll(): void {
    for (const pointerId of this.#fingers.keys()) this.lift(pointerId, 'cancel');
  }

  readonly #flush = () => {
    if (!this.#flushing) return;
    cancelAnimationFrame(this.#flushing.frame);
    clearTimeout(this.#flushing.fallback);
    this.#flushing = undefined;
    for (const slot of slots) {
      const finger = this.#in(slot);
      if (!finger?.hasMoved) continue;
      finger.hasMoved = false;
      this.#tell('move', slot);
    }
  };

  #in(slot: number): Finger | undefined {
    for (const finger of this.#fingers.values()) if (finger.slot === slot) return finger;
    return undefined;
  }

  #tell(action: keyof typeof actions, slot: number): void {
    const ratio = this.pixelRatio();
    if (!Number.isFinite(ratio) || ratio <= 0) return;
    const places = slots.flatMap((slot) => {
      const { x = 0, y = 0 } = this.#in(slot) ?? {};
      return [whole(x * ratio), whole(y * ratio)];
    });
    this.send([actions[action], slot, ...places]);
  }
}
