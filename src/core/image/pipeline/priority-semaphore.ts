import { type ImagePriority, imagePriorities } from '../image-entity.ts';

/** A place in a line. Its holder may make it more urgent while it waits. */
export interface Ticket {
  priority: ImagePriority;
}

const rank = (priority: ImagePriority) => imagePriorities.indexOf(priority);

/** Slots for work that waits by priority, and within one the newest first: it is on the screen. */
export class PrioritySemaphore {
  /** Oldest first. */
  readonly #waiters = new Map<Ticket, () => void>();
  #inUse = 0;

  constructor(private readonly maxSlots: number) {}

  async run<T>(ticket: Ticket, task: () => Promise<T>): Promise<T> {
    if (this.#inUse < this.maxSlots) this.#inUse++;
    else await new Promise<void>((start) => this.#waiters.set(ticket, start));
    try {
      return await task();
    } finally {
      this.#passOn();
    }
  }

  /** A raised waiter is the newest of its new priority. */
  raisePriority(ticket: Ticket, priority: ImagePriority): void {
    const start = this.#waiters.get(ticket);
    if (!start || rank(priority) >= rank(ticket.priority)) return;
    ticket.priority = priority;
    this.#waiters.delete(ticket);
    this.#waiters.set(ticket, start);
  }

  #passOn(): void {
    let next: Ticket | undefined;
    for (const ticket of this.#waiters.keys()) {
      if (!next || rank(ticket.priority) <= rank(next.priority)) next = ticket;
    }
    if (!next) {
      this.#inUse--;
      return;
    }
    this.#waiters.get(next)?.();
    this.#waiters.delete(next);
  }
}
