/*
 * Turns a stream of download percentages into one short notice. The first value shows it and
 * starts the timer, later ones only update the number, and values after the dismissal are ignored.
 */
import { type Observable, timer } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';

interface GameStartNoticeState {
  isVisible: boolean;
  isDismissed: boolean;
  progressPercent: number;
}

/** Says once, for three seconds, that files are being downloaded behind the intro. */
export class GameStartNoticeCubit extends BaseBloc<GameStartNoticeState> {
  constructor(downloadPercent: Observable<number>) {
    super({ isVisible: false, isDismissed: false, progressPercent: 0 });
    this.listen('download', downloadPercent, (percent) => this.#show(percent));
  }

  #show(progressPercent: number): void {
    if (this.state.isDismissed) return;
    // Only the value that makes the notice visible starts the timer, so further progress doesn't
    // prolong it.
    if (!this.state.isVisible) {
      const dismiss = () => this.change({ isVisible: false, isDismissed: true });
      this.listen('hide', timer(3000), dismiss);
    }
    this.change({ isVisible: true, progressPercent });
  }
}
