/*
 * Takes the calls of the game client about the player and hands them to `PlayerService`, which
 * keeps or passes on the values. The class decorator gives the prefix and the method gives the
 * rest, so `player:level` with 7 ends in `set('level', 7)`. The parsers in a method's decorator
 * follow the order of its parameters.
 */
import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { double, flag, int } from '#game/core/client-interaction/parameter.ts';
import { PlayerService } from '../player-service.ts';

/**
 * Method names are part of what the client calls, so renaming one breaks that call. The keys given
 * to `set` are free of this, as `wanted` and `wantedLevel` show.
 */
@ClientCallableClass('player')
export class PlayerWrapper {
  @ClientCallable(double)
  hp(hp: number) {
    getIt.get(PlayerService).set('hp', hp);
  }

  @ClientCallable(double)
  armour(armour: number) {
    getIt.get(PlayerService).set('armour', armour);
  }

  @ClientCallable(int)
  satiety(satiety: number) {
    getIt.get(PlayerService).set('satiety', satiety);
  }

  @ClientCallable(int)
  realsAmount(amount: number) {
    getIt.get(PlayerService).set('realsAmount', amount);
  }

  @ClientCallable(int)
  velnoCoinsAmount(amount: number) {
    getIt.get(PlayerService).set('velnoCoinsAmount', amount);
  }

  @ClientCallable(int)
  level(level: number) {
    getIt.get(PlayerService).set('level', level);
  }

  @ClientCallable(int, int)
  exp(currentExp: number, maxExp: number) {
    getIt.get(PlayerService).set('exp', { currentExp, maxExp });
  }

  @ClientCallable(int)
  weaponId(weaponId: number) {
    getIt.get(PlayerService).set('weaponId', weaponId);
  }

  @ClientCallable(int, int)
  weaponAmmo(ammo: number, ammoInClip: number) {
    getIt.get(PlayerService).set('weaponAmmo', { ammo, ammoInClip });
  }

  @ClientCallable(flag)
  weaponEquipped(equipped: boolean) {
    getIt.get(PlayerService).set('isWeaponEquipped', equipped);
  }

  @ClientCallable(int)
  wanted(wantedLevel: number) {
    getIt.get(PlayerService).set('wantedLevel', wantedLevel);
  }

  /**
   * `type` is a raw code: 1 with a count of 15 means 15 `velnoCoins`. The service drops a code
   * that it doesn't know.
   */
  @ClientCallable(int, int)
  sendInfo(type: number, count: number) {
    getIt.get(PlayerService).sendInfo(type, count);
  }

  /**
   * An unknown code is not dropped here: it clears the location.
   */
  @ClientCallable(int)
  sendLocation(location: number) {
    getIt.get(PlayerService).sendLocation(location);
  }

  @ClientCallable(int, int, int)
  sendSlotInfo(type: number, count: number, freeCount: number) {
    getIt.get(PlayerService).sendSlotInfo(type, count, freeCount);
  }
}
