import { BaseBloc } from '#core/bloc/base-bloc.ts';

/** Whether a reward of the season pass can be claimed: never, while the pass has no screens. */
export class VelnoPassBadgeCubit extends BaseBloc<boolean> {
  constructor() {
    super(false);
  }
}
