import type { ScreenAddress } from './screen-address.ts';
import { type ScreenId, screenIds } from './screen-id.ts';

const routeNames: Readonly<Record<ScreenId, string>> = {
  hud: 'MainHudRoute',
  shop: 'ShopRootRouteWrapper',
  casinoWheel: 'CasinoWheelFlowRouteWrapper',
  casinoDice: 'CasinoDiceFlowRouteWrapper',
  casinoBlackjack: 'CasinoBlackjackFlowRouteWrapper',
  casinoSlots: 'SlotsFlowRouteWrapper',
  casinoChipsBuy: 'ChipsPurchaseModalRoute',
  casinoChipsSell: 'ChipsSellModalRoute',
  styling: 'StylingCenterRouteWrapper',
  tire: 'TireServiceRouteWrapper',
  dealer: 'CarDealerRouteWrapper',
  spawnSelect: 'SpawnSelectRoute',
  camera: 'CameraEditorRoute',
  map: 'MapOverlayRoute',
  velnoPass: 'VelnoPassRootRouteWrapper',
  velnoPassSubscriptions: 'VelnoPassSubscriptionsStandaloneRouteWrapper',
  halloweenHub: 'HalloweenHubRootRouteWrapper',
  halloweenShop: 'HalloweenShopRootRouteWrapper',
  players: 'PlayerListModalRoute',
  actions: 'ActionsMenuRoute',
  phone: 'MenuPhoneRoute',
  binder: 'BinderModalRoute',
};

/** A screen reads its address from the navigation, so its route is no more than a name. */
export const ScreenRouteMapper = {
  toRoute: ({ screenId }: ScreenAddress) => ({ name: routeNames[screenId] }),

  screenIdOfRouteName: (name: string): ScreenId | undefined =>
    screenIds.find((id) => routeNames[id] === name),
};
