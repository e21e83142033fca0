import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { GameNavigationInteractor } from './game-navigation-interactor.ts';
import type { ScreenAddress } from './screen-address.ts';
import { type ScreenId, screenSpecs } from './screen-id.ts';
import type { ScreenStack } from './screen-stack.ts';

export interface GameNavigationState {
  readonly stack: ScreenStack;
}

/** Lets the in-game screens see and change the screen stack on behalf of the player. */
export class GameNavigationCubit extends BaseBloc<GameNavigationState> {
  readonly opensPages = true;

  constructor(private readonly navigation: GameNavigationInteractor) {
    super({ stack: navigation.stack });
    this.listen('stack', navigation.stackStream, (stack) => this.safeEmit({ stack }));
  }

  get canGoBack(): boolean {
    return this.state.stack.entries.length > 1;
  }

  /** Opens a screen that needs no more than its path. */
  openScreen(screenId: ScreenId): void {
    this.navigation.push(screenSpecs[screenId].path);
  }

  /** Does nothing to a screen that only the client may close. */
  closeScreen(screenId: ScreenId): void {
    if (screenSpecs[screenId].closePolicy === 'launcher') this.navigation.dismissScreen(screenId);
  }

  closeTopScreen(): void {
    this.closeScreen(this.state.stack.top.screenId);
  }

  replaceTopScreen(address: ScreenAddress): void {
    this.navigation.replaceAddress(address);
  }
}
