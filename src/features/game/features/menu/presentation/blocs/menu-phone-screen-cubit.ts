/*
 * Tracks which screen the phone shows, as a ring of four states: a request starts a transition and
 * its completion ends it. A call that doesn't fit the current state is ignored.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';

export type MenuPhoneScreen = 'home' | 'openingVehicles' | 'vehicles' | 'closingVehicles';

export class MenuPhoneScreenCubit extends BaseBloc<MenuPhoneScreen> {
  constructor() {
    super('home');
  }

  readonly showVehicles = () => this.#move('home', 'openingVehicles');
  readonly completeShowVehicles = () => this.#move('openingVehicles', 'vehicles');
  readonly showHome = () => this.#move('vehicles', 'closingVehicles');
  readonly completeShowHome = () => this.#move('closingVehicles', 'home');

  #move(from: MenuPhoneScreen, to: MenuPhoneScreen): void {
    if (this.state === from) this.safeEmit(to);
  }
}
