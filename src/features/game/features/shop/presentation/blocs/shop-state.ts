import type { ShopAccountInfoEntity, ShopEntity } from '#game/core/catalogue/shop.ts';
import type { PlayerBalanceState } from '#game/core/currency/player-balance-cubit.ts';
import type { ShopNavigationSelectionEntity } from '../../domain/shop-selection.ts';

export interface ShopLoaded {
  readonly status: 'loaded';
  readonly isRefreshing: boolean;
  readonly navigation: ShopNavigationSelectionEntity;
  /** These three are the client's, and 0 until it has told them. */
  readonly softBalance: number;
  readonly velnoCoins: number;
  readonly vipSeconds: number;
  readonly selectedTransportGameObjectId: number | undefined;
  readonly selectedProductCode: string | undefined;
  readonly lastSelectedSubCategoryByCategory: ReadonlyMap<string, string>;
  readonly accountInfo: ShopAccountInfoEntity | undefined;
  readonly shop: ShopEntity;
}

export type ShopState =
  | { readonly status: 'loading' }
  | { readonly status: 'failure'; readonly message: string; readonly isUnavailable: boolean }
  | ShopLoaded;

/** The premium coins that the top bar shows; nothing while neither wallet nor client has told them. */
export const knownCoins = ({ balances }: PlayerBalanceState, shop: ShopLoaded | undefined) =>
  balances?.vc ?? (shop?.velnoCoins || undefined);

/** `useBlocState(ShopCubit, (state) => loadedOf(state)?.shop)` */
export const loadedOf = (state: ShopState): ShopLoaded | undefined =>
  state.status === 'loaded' ? state : undefined;
