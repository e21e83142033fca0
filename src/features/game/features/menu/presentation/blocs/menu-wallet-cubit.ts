/*
 * Holds the balances and the open state that the wallet's bar and panel share. Balances arrive by
 * stream; the client's are requested on construction, the server's whenever the panel is toggled
 * open. A request for the chips popup becomes an event, and the player's consent comes back
 * through onChipsInfoGoToCasino, which ends by closing the menu.
 */
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type {
  PlayerCurrencies,
  PlayerCurrencyInteractor,
} from '#game/core/currency/player-currency-interactor.ts';
import type { PlayerLocationInteractor } from '#game/core/player/player-location-interactor.ts';
import type { MenuChipsInteractor } from '../../domain/menu-chips-interactor.ts';

export interface MenuWalletState {
  readonly isExpanded: boolean;
  readonly currencies: PlayerCurrencies;
  readonly isActionInProgress: boolean;
}

export class MenuWalletCubit extends EventsBloc<MenuWalletState, 'openChipsInfo' | 'closeMenu'> {
  protected override readonly logSource = 'menu';

  constructor(
    private readonly money: PlayerCurrencyInteractor,
    private readonly chips: MenuChipsInteractor,
    location: PlayerLocationInteractor,
  ) {
    // The current balances seed the state, so the bar has figures before the stream's first value.
    super({ isExpanded: false, currencies: money.current, isActionInProgress: false });
    this.listen('currenciesStream', money.currenciesStream, (currencies) =>
      this.change({ currencies }),
    );
    this.listen('chipsNavigationPopupStream', chips.navigationPopupStream, () =>
      this.addEvent('openChipsInfo'),
    );
    void money.refreshClientCurrencies();
    void location.request();
  }

  toggleExpanded(): void {
    this.change({ isExpanded: !this.state.isExpanded });
    // Gems and dust, which only the open panel shows, are the back end's.
    if (this.state.isExpanded) void this.money.refreshServerCurrencies();
  }

  collapse(): void {
    this.change({ isExpanded: false });
  }

  async onChipsInfoGoToCasino(): Promise<void> {
    if (this.state.isActionInProgress) return;
    // Set before the await, so that a second call during the navigation returns at once.
    this.change({ isActionInProgress: true });
    await this.chips.navigateToCasino();
    this.addEvent('closeMenu');
  }
}
