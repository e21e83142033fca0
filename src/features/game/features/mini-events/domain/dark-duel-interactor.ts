/*
 * Checks what the client reports of a duel and publishes it in two ways: as a state with the stats
 * and the kill feed, which late subscribers get too, and as announcements, which reach only those
 * listening at the time. A report that fails its check is logged and dropped without touching
 * either. Changes to the feed go through one private method, which also keeps the expiry timers in
 * step with the kills shown.
 */
import { BehaviorSubject, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { MatchAnnouncement } from './match-announcement.ts';

export interface DarkDuelStats {
  readonly deaths: number;
  readonly kills: number;
  readonly currentPlayers: number;
  readonly initialPlayers: number;
  readonly remainingSeconds: number;
}

export interface DarkDuelKill {
  /**
   * Counts up through the life of the interactor and is not reset, so two like kills stay
   * distinct.
   */
  readonly number: number;
  readonly killerName: string;
  readonly victimName: string;
  readonly isLocalKiller: boolean;
}

export interface DarkDuelState {
  readonly stats?: DarkDuelStats;
  /** The newest first. */
  readonly killFeed: readonly DarkDuelKill[];
}

const feedLength = 3;
const killLifetime = 5000;

/** The duel as the client reports it. */
export class DarkDuelInteractor extends Loggable implements OverlayResettable {
  protected override readonly logSource = 'darkDuel';
  readonly #state = new BehaviorSubject<DarkDuelState>({ killFeed: [] });
  readonly #announcements = new Subject<MatchAnnouncement>();
  /**
   * One pending timer for each kill in the feed, and none for kills that have left it.
   */
  readonly #expiries = new Map<DarkDuelKill, number>();
  #killCount = 0;

  readonly stateStream = this.#state.asObservable();
  readonly announcements = this.#announcements.asObservable();

  updateMatchInfo(
    deaths: number,
    kills: number,
    currentPlayers: number,
    initialPlayers: number,
    remainingSeconds: number,
  ): void {
    // Math.min lets one comparison cover three values. At least one player must remain, and no
    // more than began: 7 of 6 is refused.
    const isValid =
      Math.min(deaths, kills, remainingSeconds) >= 0 &&
      currentPlayers >= 1 &&
      currentPlayers <= initialPlayers;
    if (!this.#accepts('updateMatchInfo', isValid)) return;
    const stats = { deaths, kills, currentPlayers, initialPlayers, remainingSeconds };
    this.#state.next({ ...this.#state.value, stats });
  }

  addKill(killerName: string, victimName: string, isLocalKiller: boolean): void {
    if (!this.#accepts('addKill', killerName !== '' && victimName !== '')) return;
    const kill = { number: ++this.#killCount, killerName, victimName, isLocalKiller };
    // Compares by identity, so an equal kill reported later stays.
    const expire = () => this.#setFeed(this.#state.value.killFeed.filter((it) => it !== kill));
    this.#expiries.set(kill, window.setTimeout(expire, killLifetime));
    // With d, c and b shown, a new kill e gives e, d, c; b falls out and loses its timer.
    this.#setFeed([kill, ...this.#state.value.killFeed].slice(0, feedLength));
  }

  combatNotice(isLocalKiller: boolean, playerName: string): void {
    if (!this.#accepts('combatNotice', playerName !== '')) return;
    this.#announcements.next({ kind: 'combat', isLocalKiller, playerName });
  }

  weaponReceived(weaponName: string, ammo: number): void {
    if (!this.#accepts('weaponReceived', weaponName !== '' && ammo >= 1)) return;
    this.#announcements.next({ kind: 'weaponReceived', weaponName, ammo });
  }

  countdown(seconds: number): void {
    if (!this.#accepts('countdown', seconds >= 0)) return;
    // Zero is not a number to show but the signal to fight.
    this.#announcements.next(seconds > 0 ? { kind: 'countdown', seconds } : { kind: 'fight' });
  }

  showEndBanner(won: boolean): void {
    this.#announcements.next({ kind: 'duelResult', won });
  }

  reset(keepResultBanner: boolean): void {
    // The empty rest drops the stats too; the default would carry them over.
    this.#setFeed([], {});
    this.#announcements.next({ kind: 'reset', keepResultBanner });
  }

  resetOverlay(): void {
    this.reset(false);
  }

  dispose(): void {
    // Cancels the pending timers before the streams complete.
    this.#setFeed([]);
    this.#state.complete();
    this.#announcements.complete();
  }

  #setFeed(killFeed: DarkDuelKill[], rest: Partial<DarkDuelState> = this.#state.value): void {
    for (const [kill, timer] of this.#expiries) {
      if (killFeed.includes(kill)) continue;
      clearTimeout(timer);
      this.#expiries.delete(kill);
    }
    this.#state.next({ ...rest, killFeed });
  }

  #accepts(method: string, isValid: boolean): boolean {
    if (!isValid) this.logWarning(`[DarkDuelInteractor] ignored invalid halloweenDuel:${method}`);
    return isValid;
  }
}
