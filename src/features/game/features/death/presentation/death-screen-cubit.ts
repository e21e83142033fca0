/*
 * Joins the death phase, the player's reals and the tutorial flag into one state for the death
 * pages, and turns their taps into calls on `DeathInteractor`, the navigation or the command
 * service. Whether the insufficient funds popup is open is known only here, while the phase and
 * the tutorial flag are owned by the interactor. A tap on the locked hospital becomes an event
 * instead of state, so that each tap can be announced anew.
 */
import { combineLatest } from 'rxjs';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import { ShopAddressParams } from '#game/core/catalogue/shop-address-params.ts';
import type { CommandService } from '#game/core/command/command-service.ts';
import type { PlayerCurrencyInteractor } from '#game/core/currency/player-currency-interactor.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { DeathInteractor } from '../domain/death-interactor.ts';
import { type DeathPhase, woundedOf } from '../domain/death-phase.ts';

export interface DeathScreenState {
  readonly phase?: DeathPhase;
  /**
   * `undefined` when the player is not wounded, as there is no price to compare with.
   */
  readonly canAffordHospital?: boolean;
  readonly isTutorialVisible?: boolean;
  readonly isInsufficientFundsVisible?: boolean;
}

/** The locked hospital was tapped, `remaining` milliseconds too early. */
interface DeathHospitalLockedEvent {
  readonly remaining: number;
}

/** Shared by all death pages. */
export class DeathScreenCubit extends EventsBloc<DeathScreenState, DeathHospitalLockedEvent> {
  protected override readonly logSource = 'deathScreen';

  constructor(
    private readonly death: DeathInteractor,
    currencies: PlayerCurrencyInteractor,
    private readonly navigation: GameNavigationInteractor,
    private readonly commands: CommandService,
  ) {
    super({});
    const sources = [death.phaseStream, currencies.watch(), death.tutorialVisibleStream] as const;
    // `combineLatest` waits until every source has emitted once, so the state stays empty until
    // then. Afterwards a change in any one of them rebuilds the whole state.
    this.listen('death', combineLatest(sources), ([phase, reals, isTutorialVisible]) => {
      const wounded = woundedOf(phase);
      // The popup flag is carried over by hand, as the sources do not know it. It survives a
      // change of reals or price while wounded and is dropped with the wounded phase. With a price
      // of 500, 500 reals are enough and 499 are not.
      this.safeEmit({
        phase,
        canAffordHospital: wounded && reals >= wounded.hospitalPrice,
        isTutorialVisible,
        isInsufficientFundsVisible: wounded && this.state.isInsufficientFundsVisible,
      });
    });
  }

  onHospitalTap(): void {
    const wounded = woundedOf(this.state.phase);
    if (!wounded) return;
    const result = this.death.requestHospitalRespawn();
    if (result === 'insufficientFunds') {
      this.logDebug('DeathScreenCubit: not enough reals for the hospital price');
      // The popup opens through the state, which `registrations.ts` maps to the game status.
      this.change({ isInsufficientFundsVisible: true });
    } else if (result === 'locked') {
      // A missing or passed unlock time gives 0, never a negative rest. An unlock 12,500 ms ahead
      // sends 12500 in the event and logs 12s.
      const remaining = Math.max((wounded.hospitalUnlockAt?.getTime() ?? 0) - Date.now(), 0);
      this.logDebug(
        `DeathScreenCubit: hospital locked, remaining=${Math.floor(remaining / 1000)}s`,
      );
      this.addEvent({ remaining });
    }
  }

  onAmbulanceTap(): void {
    void this.death.callAmbulance();
  }

  onTutorialClosed(): void {
    this.death.closeTutorial();
  }

  onHospitalUnlockCountdownFinished(): void {
    this.death.onHospitalUnlockCountdownFinished();
  }

  openSupport(): void {
    this.logDebug('DeathScreenCubit: sending support report command');
    void this.commands.call('report');
  }

  onRealsTopUpTap(): void {
    // Closes the popup first, so that it does not remain open in the state when the player comes
    // back from the shop.
    this.onInsufficientFundsClose();
    this.logDebug('DeathScreenCubit: opening shop reals top-up');
    this.navigation.pushAddress(ShopAddressParams.toAddress(ShopAddressParams.currencies('rs')));
  }

  onInsufficientFundsClose(): void {
    this.change({ isInsufficientFundsVisible: false });
  }
}
