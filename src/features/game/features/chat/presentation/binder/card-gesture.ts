import { tapSlop } from '#shared/widgets/buttons/use-tap.ts';

/** A finger that stays longer is no tap. */
const tapMs = 150;
const holdMs = 1000;
/** Of the card's width. */
const fullSwipe = 0.35;

export interface CardLook {
  readonly isHolding?: boolean;
  /** From 0 to 1, while the finger swipes. */
  readonly swipe?: number;
}

export type CardAction = 'tap' | 'hold' | 'swipe';

interface Pointer {
  readonly pointerId: number;
  readonly clientX: number;
  readonly clientY: number;
}

/** Tells a tap, a hold and a swipe along the line apart. It follows one finger at a time. */
export class CardGesture {
  #press: (Pointer & { width: number; forward: 1 | -1 }) | undefined;
  #look: CardLook = {};
  #timers: ReturnType<typeof setTimeout>[] = [];

  constructor(
    private readonly onLook: (look: CardLook) => void,
    private readonly onAction: (action: CardAction) => void,
  ) {}

  down({ pointerId, clientX, clientY }: Pointer, width: number, isRightToLeft: boolean): void {
    if (this.#press) return;
    this.#press = { pointerId, clientX, clientY, width, forward: isRightToLeft ? -1 : 1 };
    this.#timers = [
      setTimeout(() => this.#show({ isHolding: true }), tapMs),
      setTimeout(() => this.onAction('hold'), holdMs),
    ];
  }

  move({ pointerId, clientX, clientY }: Pointer): void {
    const press = this.#press;
    if (press?.pointerId !== pointerId) return;
    const along = (clientX - press.clientX) * press.forward;
    const across = Math.abs(clientY - press.clientY);
    if (this.#look.swipe === undefined) {
      if (Math.hypot(along, across) <= tapSlop) return;
      if (along <= across) {
        this.end();
        return;
      }
      this.#timers.forEach(clearTimeout);
    }
    this.#show({ swipe: Math.min(Math.max(along / (press.width * fullSwipe), 0), 1) });
  }

  up({ pointerId }: Pointer): void {
    if (this.#press?.pointerId !== pointerId) return;
    const { isHolding, swipe } = this.#look;
    this.end();
    if (swipe === 1) this.onAction('swipe');
    else if (swipe === undefined && !isHolding) this.onAction('tap');
  }

  cancel({ pointerId }: Pointer): void {
    if (this.#press?.pointerId === pointerId) this.end();
  }

  /** Nothing more comes of the finger that is down. */
  end(): void {
    this.#timers.forEach(clearTimeout);
    this.#press = undefined;
    this.#show({});
  }

  #show(look: CardLook): void {
    this.#look = look;
    this.onLook(look);
  }
}
