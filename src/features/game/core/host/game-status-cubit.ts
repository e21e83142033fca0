import { BaseBloc, type StateHolder } from '#core/bloc/base-bloc.ts';
import type { ReadBloc } from '#core/bloc/bloc-provider.tsx';
import type { ClassToken } from '#core/di/locator.ts';
import type { GameOverlays } from '#game/core/navigation/game-route-stack-builder.ts';

/** What features tell the hosts and each other; each value has one feature that gives it. */
export interface GameStatus extends GameOverlays {
  readonly isTutorialStepActive?: boolean;
  readonly canSkipTutorial?: boolean;
  /** Settled when the game begins. */
  readonly isClassicHud?: boolean;
  /** The HUD draws the block `chat` while this holds. */
  readonly isChatVisible?: boolean;
  readonly hasPassReward?: boolean;
  readonly isPhoneLeaving?: boolean;
  readonly hasEventQueue?: boolean;
  /** Something is new in the shop, the cases or the storage. */
  readonly hasShopNews?: boolean;
  readonly hasUnreadMessages?: boolean;
}

export interface StatusSource {
  readonly bloc: ClassToken<StateHolder<unknown>>;
  select(state: unknown): GameStatus;
}

/** `statusOf(FileCheckCubit, ({ status }) => ({ isFileCheckFailed: status === 'failed' }))` */
export const statusOf = <S>(
  bloc: ClassToken<StateHolder<S>>,
  select: (state: S) => GameStatus,
): StatusSource => ({ bloc, select });

/** The features' parts of the status, put together. */
export class GameStatusCubit extends BaseBloc<GameStatus> {
  constructor() {
    super({});
  }

  follow(sources: readonly StatusSource[], read: ReadBloc): void {
    const holders = sources.map(({ bloc, select }) => ({ holder: read(bloc), select }));
    const update = () =>
      this.safeEmit(
        Object.assign({}, ...holders.map(({ holder, select }) => select(holder.state))),
      );
    holders.forEach(({ holder }, index) => {
      this.listen(`source ${index}`, holder.stream, update);
    });
    update();
  }
}
