/*
 * Follows the interactor's current rewards and plays the reward sound when the page asks for it.
 * Dismissing leaves the state here alone and only tells the interactor.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { GameRewardDetails } from '#game/core/rewards/game-reward.ts';
import type { GameRewardsInteractor } from '#game/core/rewards/game-rewards-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';

const rewardScreen = { name: 'rewardScreen', soundId: 7609 };

/** The rewards on show, or next to be once no table or race is played. */
export class GameRewardsCubit extends BaseBloc<{ rewards?: readonly GameRewardDetails[] }> {
  constructor(
    private readonly interactor: GameRewardsInteractor,
    private readonly sound: SoundInteractor,
  ) {
    super({});
    this.listen('rewards', interactor.currentStream, (rewards) => this.safeEmit({ rewards }));
  }

  onShown(): void {
    // Not awaited, so the page does not wait for the sound.
    void this.sound.play(rewardScreen);
  }

  dismiss(): void {
    this.interactor.dismiss();
  }
}
