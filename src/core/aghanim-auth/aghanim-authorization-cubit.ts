import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type {
  AghanimAuthorizationFeedback,
  AghanimAuthorizationInteractor,
} from './aghanim-authorization-interactor.ts';

interface AghanimAuthorizationState {
  readonly feedback?: AghanimAuthorizationFeedback;
  /** Tells two equal feedbacks in a row apart. */
  readonly sequence: number;
}

/** What the player is told of a sign-in on the web hub. */
export class AghanimAuthorizationCubit extends BaseBloc<AghanimAuthorizationState> {
  constructor(private readonly interactor: AghanimAuthorizationInteractor) {
    super({ sequence: 0 });
    const subscription = interactor.feedbackStream.subscribe((feedback) =>
      this.safeEmit({ feedback, sequence: this.state.sequence + 1 }),
    );
    this.cancelOnDispose(subscription, 'feedback');
  }

  dismiss(): void {
    this.safeEmit({ sequence: this.state.sequence });
  }

  retry(): void {
    this.dismiss();
    this.interactor.retry();
  }
}
