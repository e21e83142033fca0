import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { PlayerService, PlayerValues } from '#game/core/player/player-service.ts';

/** The ammunition comes after the weapon: of their replayed values it has the last word. */
const names = [
  'hp',
  'armour',
  'satiety',
  'realsAmount',
  'velnoCoinsAmount',
  'level',
  'exp',
  'weaponId',
  'weaponAmmo',
  'wantedLevel',
  'isWeaponEquipped',
] as const;

/** A value is absent until the client has told it. */
export class PlayerStatusesCubit extends BaseBloc<Partial<PlayerValues>> {
  readonly isGauge = true;

  constructor(player: PlayerService) {
    super({});
    for (const name of names) {
      this.listen(name, player.stream(name), (value) => this.#apply({ [name]: value }));
    }
  }

  #apply(change: Partial<PlayerValues>): void {
    const { weaponAmmo } = change;
    const isSpent = weaponAmmo && weaponAmmo.ammo <= 0 && weaponAmmo.ammoInClip <= 0;
    this.change({ ...change, ...(isSpent && { weaponId: 0 }) });
  }
}
