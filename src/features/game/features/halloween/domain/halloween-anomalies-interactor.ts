/*
 * Keeps the latest wave the client has reported and lets its reward be claimed. A report replaces
 * the whole wave or, if its status or counts are out of range, changes nothing; a claim then
 * judges by the reward status held at that moment.
 */
import { BehaviorSubject } from 'rxjs';
import { CountdownTime } from '#core/time/countdown-time.ts';
import type { HalloweenActivityService } from '../data/halloween-activity-service.ts';
import { ClaimInteractor } from './claim-interactor.ts';

// By their codes on the wire.
const rewardStatuses = ['locked', 'claimable', 'claimed'] as const;
const results = ['success', 'alreadyClaimed', 'notAvailable', 'waveEnded'] as const;

export type HalloweenAnomaliesRewardStatus = (typeof rewardStatuses)[number];

export interface HalloweenAnomaliesWave {
  readonly found: number;
  readonly total: number;
  readonly rewardStatus: HalloweenAnomaliesRewardStatus;
  readonly nextWaveAt?: Date;
}

/** The hunt for hidden pumpkins, which come in waves. */
export class HalloweenAnomaliesInteractor extends ClaimInteractor<(typeof results)[number]> {
  protected override readonly logSource = 'halloweenAnomalies';
  readonly #wave = new BehaviorSubject<HalloweenAnomaliesWave | undefined>(undefined);

  readonly waveStream = this.#wave.asObservable();

  constructor(private readonly service: HalloweenActivityService) {
    super('HalloweenAnomaliesInteractor', results);
  }

  onWave(found: number, total: number, code: number, seconds: number): void {
    const rewardStatus = rewardStatuses[code];
    // A wave has 1 to 10 pumpkins, and no more can be found than it has: 5 of 5 passes, while 6 of
    // 5 and 1 of 11 are refused.
    if (!rewardStatus || total < 1 || total > 10 || found < 0 || found > total) {
      this.warn(
        `sendWave: invalid wave found=${found}, total=${total}, rewardStatus=${code}, ignored`,
      );
      return;
    }
    this.debug(`sendWave: ${found}/${total}, reward=${rewardStatus}, nextWaveSeconds=${seconds}`);
    // Zero or negative seconds mean that no next wave is announced, so an earlier time is dropped.
    const nextWaveAt =
      seconds > 0 ? CountdownTime.fromRemaining(seconds, this.#wave.value?.nextWaveAt) : undefined;
    this.#wave.next({ found, total, rewardStatus, nextWaveAt });
  }

  claim(): Promise<boolean> {
    // Before the first wave the value is undefined, which counts as not ready.
    const isReady = this.#wave.value?.rewardStatus === 'claimable';
    return this.request('claim', undefined, isReady ? () => this.service.call('claim') : undefined);
  }

  override dispose(): void {
    this.#wave.complete();
    super.dispose();
  }
}
