/*
 * Keeps the list of event queues that the client reports and publishes it as a new array on each
 * change. Updates are checked against the current list, and an invalid one is logged and leaves
 * the list as it was. A teleport deadline is attached to a queue the player has joined. The list
 * empties on a new game launch, an overlay reset or a clear call.
 */
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';

/** By the client's ids. */
const games = ['hellRace', 'darkDuel'] as const;

export interface EventQueueEntry {
  readonly game: (typeof games)[number];
  readonly joined: number;
  readonly capacity: number;
  /** This player waits in it. */
  readonly isJoined: boolean;
  readonly teleportAt?: Date;
}

/** The queues for the event's matches, the duel first. A player waits in one at most. */
export class EventQueueInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'eventQueue';
  readonly #entries = new BehaviorSubject<readonly EventQueueEntry[]>([]);
  readonly #launches: Subscription;

  readonly entriesStream: Observable<readonly EventQueueEntry[]> = this.#entries.asObservable();

  constructor(launch: GameLaunchInteractor) {
    super();
    this.#launches = launch.launchStartedStream.subscribe(() => this.clear());
  }

  setQueue(gameId: number, joined: number, capacity: number, isJoined: boolean): void {
    const game = games[gameId];
    // For an unknown id the game is undefined and the others are the whole list; the test below
    // rejects that call in either case.
    const isInBoth = isJoined && this.#others(game).some((other) => other.isJoined);
    // Joined may exceed capacity, so 9 of 8 is accepted, but a capacity of 0 is not.
    if (!game || joined < 0 || capacity < 1 || isInBoth) {
      this.#reject('setQueue');
      return;
    }
    // An update brings no deadline, so the old one is carried over as long as the player stays
    // joined and it lies in the future. Otherwise a change in numbers would wipe it.
    const deadline = this.#entry(gameId)?.teleportAt;
    const teleportAt = isJoined && deadline && deadline > new Date() ? deadline : undefined;
    this.#put({ game, joined, capacity, isJoined, teleportAt });
  }

  teleport(gameId: number, remainingSeconds: number): void {
    const entry = this.#entry(gameId);
    if (!entry?.isJoined || remainingSeconds <= 0) this.#reject('teleport');
    else this.#put({ ...entry, teleportAt: new Date(Date.now() + remainingSeconds * 1000) });
  }

  removeQueue(gameId: number): void {
    const entry = this.#entry(gameId);
    if (entry) this.#entries.next(this.#others(entry.game));
    else this.#reject('removeQueue');
  }

  clear(): void {
    if (this.#entries.value.length > 0) this.#entries.next([]);
  }

  resetOverlay(): void {
    this.clear();
  }

  dispose(): void {
    this.#launches.unsubscribe();
    this.#entries.complete();
  }

  #entry(gameId: number): EventQueueEntry | undefined {
    // An id outside the table looks for undefined, which no entry has, so nothing is found.
    return this.#entries.value.find(({ game }) => game === games[gameId]);
  }

  #others(game?: EventQueueEntry['game']): EventQueueEntry[] {
    return this.#entries.value.filter((entry) => entry.game !== game);
  }

  #put(entry: EventQueueEntry): void {
    const others = this.#others(entry.game);
    // The old entry is replaced, not doubled, and the duel goes to the front whichever queue
    // arrived first.
    this.#entries.next(entry.game === 'darkDuel' ? [entry, ...others] : [...others, entry]);
  }

  #reject(method: string): void {
    this.logWarning(`[EventQueueInteractor] ignored invalid halloweenQueue:${method}`);
  }
}
