/*
 * Receives the game client's calls about the fortune wheel and passes them to the interactor. Bare
 * numbers become named fields and reward types on the way; no state is kept here.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { flag, int, text } from '#game/core/client-interaction/parameter.ts';
import { CasinoWheelInteractor } from '../../domain/casino-wheel-interactor.ts';
import type { WheelRewardType } from '../../domain/wheel-entities.ts';

/**
 * Looked up on each call, so the interactor needn't be registered when this module loads.
 */
const wheel = () => getIt.get(CasinoWheelInteractor);

/** Any other code is an item. */
const rewardTypes: Record<number, WheelRewardType> = {
  2: 'reals',
  3: 'skin',
  4: 'vehicle',
  5: 'velnocoins',
  8: 'chips',
};

@ClientCallableClass('casino')
export class CasinoWheelWrapper {
  @ClientCallable(text)
  showFortuneWheelInfo(json: string) {
    wheel().showInfo(json);
  }

  /**
   * The kinds stand in the order of the arguments, so both lists must change together.
   */
  @ClientCallable(int, int, int, flag, int, flag)
  sendFortuneWheelState(
    freeSpins: number,
    paidSpinPrice: number,
    nextFreeSpinSeconds: number,
    vipFreeSpinAvailable: boolean,
    vipNextFreeSpinSeconds: number,
    isAvailable: boolean,
  ) {
    // The seconds are relative, so the time of arrival is stored with them.
    wheel().onState({
      toldAt: new Date(),
      freeSpins,
      paidSpinPrice,
      nextFreeSpinSeconds,
      vipFreeSpinAvailable,
      vipNextFreeSpinSeconds,
      isAvailable,
    });
  }

  @ClientCallable()
  clearFortuneWheelItems() {
    wheel().clearItems();
  }

  @ClientCallable(int, int, int, int, text)
  sendFortuneWheelItem(
    sectorId: number,
    typeCode: number,
    rewardId: number,
    rewardAmount: number,
    title: string,
  ) {
    // Code 4 gives a vehicle, while an unlisted 6 gives an item. The call brings no rarity, so it
    // starts as unknown until the prize is enriched.
    const rewardType = rewardTypes[typeCode] ?? 'item';
    void wheel().onItem({ sectorId, rewardType, rewardId, rewardAmount, title, rarity: 'unknown' });
  }

  @ClientCallable(int)
  sendFortuneWheelResult(sectorId: number) {
    wheel().onResult(sectorId);
  }
}
