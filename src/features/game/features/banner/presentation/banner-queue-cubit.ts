/*
 * Mirrors the queue's current banner into a bloc for the interface, and tells the queue whether
 * the slot on screen is free.
 */
import { tap } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { QueuedBanner } from '../domain/banner.ts';
import type { BannerInteractor } from '../domain/banner-interactor.ts';
import type { BannerQueueInteractor } from '../domain/banner-queue-interactor.ts';

/** The banner on screen. Without a HUD, and so without this, none starts. */
export class BannerQueueCubit extends BaseBloc<QueuedBanner | undefined> {
  protected override readonly logSource = 'banner';

  constructor(
    private readonly queue: BannerQueueInteractor,
    readonly banners: BannerInteractor,
  ) {
    super(undefined);
    const log = (it?: QueuedBanner) => this.logDebug(`[BannerQueueCubit] current=${it?.code}`);
    // The log runs before the state changes, and prints undefined when no banner is current.
    this.mirror(queue.currentStream.pipe(tap(log)), 'current');
  }

  setSlotFree(isFree: boolean): void {
    this.queue.setSlotFree(isFree);
  }

  /**
   * The queue is shared and outlives this cubit, so the slot is taken back first; otherwise the
   * queue would go on believing that a banner can be shown.
   */
  override close(): Promise<void> {
    this.setSlotFree(false);
    return super.close();
  }
}
