/*
 * Holds the state of the two exchange screens, buying and selling chips. The shared base class
 * joins a balance with the client's info into limits, follows waiting orders, and sends and
 * closes; the subclasses supply the balance and the limit function.
 */
import { combineLatest, type Observable } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { ShopAddressParams } from '#game/core/catalogue/shop-address-params.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { PlayerInfoInteractor } from '#game/core/player/player-info-interactor.ts';
import type { CasinoChipsInteractor } from '../../core/domain/casino-chips-interactor.ts';
import type {
  ChipsExchangeInfo,
  ChipsExchangeInteractor,
  ChipsExchangeKind,
  ChipsExchangeOutcome,
} from '../domain/chips-exchange-interactor.ts';

interface Limits {
  /** The most chips that may be entered. */
  readonly limit: number;
  /** What MAX puts in. */
  readonly maxButtonChips: number;
}

export interface ChipsExchangeState extends Limits {
  /** What the player pays with: reals for a purchase, chips for a sale. */
  readonly balance: number;
  readonly info: ChipsExchangeInfo | undefined;
  readonly enteredChips: number;
  readonly isLoading: boolean;
}

/**
 * The floor of 1 rules out an empty order even where the client's minimum is 0. With noLimits the
 * range is empty, so no amount passes.
 */
export const canContinue = ({ info, enteredChips, limit, isLoading }: ChipsExchangeState) =>
  info !== undefined &&
  !isLoading &&
  enteredChips >= Math.max(info.minChips, 1) &&
  enteredChips <= limit;

const noLimits: Limits = { limit: 0, maxButtonChips: 0 };

const screens = { buy: 'casinoChipsBuy', sell: 'casinoChipsSell' } as const;

export abstract class ChipsExchangeCubit extends BaseBloc<ChipsExchangeState> {
  protected override readonly logSource = 'casinoChips';

  constructor(
    readonly kind: ChipsExchangeKind,
    balances: Observable<number>,
    limitsOf: (balance: number, info: ChipsExchangeInfo) => Limits,
    private readonly exchange: ChipsExchangeInteractor,
    protected readonly navigation: GameNavigationInteractor,
  ) {
    super({ ...noLimits, balance: 0, info: undefined, enteredChips: 0, isLoading: false });
    // Until info arrives, limitsOf is not called and spreading undefined leaves the former limits,
    // at first zero.
    this.listen(
      'chipsExchangeInfo',
      combineLatest([balances, exchange.infoStream]),
      ([balance, info]) => this.change({ balance, info, ...(info && limitsOf(balance, info)) }),
    );
    this.listen('order', exchange.isWaitingStream(kind), (isLoading) => this.change({ isLoading }));
    // The info is asked for when the screen's address appears, unless that address carries
    // withInfo.
    this.listen('address', navigation.addressOf(screens[kind]), (address) => {
      if (address && !address.flag('withInfo')) exchange.requestInfo(kind);
    });
  }

  setChips(chips: number): void {
    this.change({ enteredChips: Math.max(chips, 0) });
  }

  /** Sends the order. The screen closes when it is done, and stays as it is when not. */
  async submit(): Promise<ChipsExchangeOutcome | undefined> {
    // Loading also covers an order left by an earlier cubit of this kind, since the interactor
    // keeps the waiting list.
    if (this.isClosed || this.state.isLoading || !this.state.info) return undefined;
    const outcome = await this.exchange.order(this.kind, this.state.enteredChips);
    if (outcome === 'done') this.hide();
    return outcome;
  }

  hide(): void {
    const screenId = screens[this.kind];
    // A closed cubit must not dismiss a newer screen with the same id. Once the screen has gone, a
    // repeated hide does not notify the client again.
    if (this.isClosed || !this.navigation.stack.addressOf(screenId)) return;
    this.exchange.notifyClosed(this.kind);
    this.navigation.dismissScreen(screenId);
  }
}

/** The client counts reals in 32 bits. */
const mostReals = 2 ** 31 - 1;

/**
 * The client's own maximum wins over rate and balance. Otherwise the limit keeps the price within
 * mostReals, and a rate below 1 is turned away before the division. With 5 reals at 10 each, the
 * limit is 214,748,364 and MAX gives at least 1 chip, although 5 / 10 truncates to 0.
 */
function purchaseLimits(
  reals: number,
  { realsPerChip, minChips, maxChips }: ChipsExchangeInfo,
): Limits {
  if (maxChips >= 1) return { limit: maxChips, maxButtonChips: maxChips };
  if (realsPerChip < 1) return noLimits;
  return {
    limit: Math.trunc(mostReals / realsPerChip),
    maxButtonChips: Math.max(Math.trunc(reals / realsPerChip), minChips, 1),
  };
}

export class ChipsPurchaseCubit extends ChipsExchangeCubit {
  constructor(
    player: PlayerInfoInteractor,
    exchange: ChipsExchangeInteractor,
    navigation: GameNavigationInteractor,
  ) {
    super('buy', player.softBalanceStream, purchaseLimits, exchange, navigation);
  }

  goToRealsTopUp(): void {
    // The shop goes on the stack first; hide then names the exchange screen by its id, not
    // whatever is on top.
    this.navigation.pushAddress(ShopAddressParams.toAddress(ShopAddressParams.currencies('rs')));
    this.hide();
  }
}

/**
 * A sale cannot exceed the chips owned: with a maximum of 5,000 and 1,000 chips, both values are
 * 1,000.
 */
function saleLimits(chips: number, { maxChips }: ChipsExchangeInfo): Limits {
  const limit = maxChips >= 1 ? Math.min(maxChips, chips) : chips;
  return { limit, maxButtonChips: limit };
}

export class ChipsSellCubit extends ChipsExchangeCubit {
  constructor(
    { chipsStream }: CasinoChipsInteractor,
    exchange: ChipsExchangeInteractor,
    navigation: GameNavigationInteractor,
  ) {
    super('sell', chipsStream, saleLimits, exchange, navigation);
  }
}
