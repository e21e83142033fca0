/*
 * Keeps the one dialogue that is active, or undefined, and publishes it as a stream. Calls from
 * the client set or clear it after checks, and a new launch clears it too. Taps go the other way,
 * from the presentation through here to the service.
 */
import { dequal } from 'dequal';
import { BehaviorSubject, type Observable, type Subscription } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { NpcDialogueService } from '../data/npc-dialogue-service.ts';
import { type NpcDialogue, npcDialogueTypes } from './npc-dialogue.ts';

const tag = '[NpcDialogueInteractor]';

/** Holds the line that a character is speaking. */
export class NpcDialogueInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'npcDialogue';
  readonly #current = new BehaviorSubject<NpcDialogue | undefined>(undefined);
  readonly #launches: Subscription;

  readonly currentStream: Observable<NpcDialogue | undefined> = this.#current.asObservable();

  constructor(
    private readonly service: NpcDialogueService,
    launch: GameLaunchInteractor,
  ) {
    super();
    // Without this a line from the last game would stay up in the next.
    this.#launches = launch.launchStartedStream.subscribe(() => this.resetOverlay());
  }

  get current(): NpcDialogue | undefined {
    return this.#current.value;
  }

  show(id: string, typeCode: number, text: string, imageId: number, durationMs: number): void {
    // The code is an index into the list of types: 0 is fullscreen, 1 is modal, and 2 finds
    // nothing and is refused.
    const type = npcDialogueTypes[typeCode];
    if (!type) {
      this.logWarning(`${tag} unknown dialogue type: ${typeCode} (id=${id})`);
      return;
    }
    // A negative duration is only logged; the dialogue is still shown.
    if (durationMs < 0) {
      this.logWarning(
        `${tag} negative dialogue duration: ${durationMs} ms (id=${id}), default typing speed used`,
      );
    }
    // Zero and negative both become undefined, which selects the default typing pace.
    const duration = durationMs > 0 ? durationMs : undefined;
    const dialogue = { id, type, text, imageId, duration };
    // Compared by value, since the object is new on each call. Publishing an equal one would make
    // the cubit start typing again from the first letter.
    if (dequal(dialogue, this.current)) {
      this.logWarning(`${tag} duplicate show of active dialogue id=${id}, ignored`);
      return;
    }
    this.logDebug(
      `${tag} show id=${id} type=${type} imageId=${imageId} duration=${duration ?? null} (was id=${this.current?.id ?? null})`,
    );
    this.#current.next(dialogue);
  }

  hide(id: string): void {
    // With nothing active this is null, which no string id equals, so such a hide is ignored too.
    // A late hide for an older line cannot remove the newer one.
    const activeId = this.current?.id ?? null;
    if (id !== activeId) {
      this.logWarning(`${tag} hide of unknown dialogue id=${id}, ignored (active id=${activeId})`);
      return;
    }
    this.logDebug(`${tag} hide id=${id}`);
    this.#current.next(undefined);
  }

  onTap(isOnDialogue: boolean): void {
    // Taps on a modal, or with nothing shown, are not reported.
    if (this.current?.type !== 'fullscreen') return;
    this.logDebug(`${tag} tap on id=${this.current.id}, isOnDialogue: ${isOnDialogue}`);
    this.service.onTap(this.current.id, isOnDialogue);
  }

  resetOverlay(): void {
    if (!this.current) return;
    this.logDebug(`${tag} reset overlay: hide id=${this.current.id}`);
    this.#current.next(undefined);
  }

  /**
   * Leaves the launch stream first, then completes its own so that subscribers are released.
   */
  dispose(): void {
    this.#launches.unsubscribe();
    this.#current.complete();
  }
}
