/*
 * Holds the one effect in force and publishes it on a stream that replays the current value to a
 * new subscriber, with undefined for no effect. Setting, clearing, expiry and a new game launch
 * all go through the same subject, so subscribers see a single sequence of changes.
 */
import { dequal } from 'dequal';
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import { type PlayerEffect, playerEffectIcons } from './player-effect.ts';

/** The last second that a date can hold. */
const latestTime = 8_640_000_000_000;

/** The character's one timed bonus or ailment; a new one takes its place. */
export class PlayerEffectInteractor extends Loggable {
  protected override readonly logSource = 'playerEffect';
  readonly #current = new BehaviorSubject<PlayerEffect | undefined>(undefined);
  readonly #launches: Subscription;

  readonly currentStream: Observable<PlayerEffect | undefined> = this.#current.asObservable();

  constructor(launch: GameLaunchInteractor) {
    super();
    this.#launches = launch.launchStartedStream.subscribe(() => this.clear());
  }

  /** @param time is the effect's end, in seconds since 1970. */
  set(iconId: number, title: string, description: string, time: number): void {
    // An id outside the table, such as 24, gives undefined and is refused, and the effect in force
    // stays.
    const icon = playerEffectIcons[iconId];
    if (!icon || time < 0 || time > latestTime) {
      this.logWarning(`[PlayerEffectInteractor] invalid iconId=${iconId} or UTC deadline=${time}`);
      return;
    }
    const [picture, tone = 'green'] = icon;
    const deadline = new Date(time * 1000);
    // A valid effect that is already over still takes the place of the current one, which leaves
    // none.
    if (deadline <= new Date()) this.clear();
    else this.#current.next({ picture, tone, title, description, deadline });
  }

  clear(): void {
    // Clearing when there is no effect emits nothing.
    if (this.#current.value) this.#current.next(undefined);
  }

  expire(effect: PlayerEffect): void {
    // The expiry may come from an effect that has since been replaced, so it must equal the
    // current one and be past its deadline; otherwise it would remove its successor.
    if (dequal(effect, this.#current.value) && effect.deadline <= new Date()) this.clear();
  }

  dispose(): void {
    this.#launches.unsubscribe();
    this.#current.complete();
  }
}
