export interface ScreenSpec {
  readonly path: string;
  /** Who may close the screen: the player too, or the client alone. */
  readonly closePolicy: 'launcher' | 'game';
  /** Nothing below it is drawn. */
  readonly isFullscreen: boolean;
  /** Its path is enough to open it; the others need a payload. */
  readonly isRestorable: boolean;
  /** The client hides its own controls while the screen is open. */
  readonly hidesGameWidgets: boolean;
}

const screen = (path: string, others: Partial<ScreenSpec> = {}): ScreenSpec => ({
  path,
  closePolicy: 'launcher',
  isFullscreen: true,
  isRestorable: true,
  hidesGameWidgets: false,
  ...others,
});

export const screenSpecs = {
  hud: screen('/hud'),
  shop: screen('/shop'),
  casinoWheel: screen('/casino/wheel'),
  casinoDice: screen('/casino/dice', { closePolicy: 'game' }),
  casinoBlackjack: screen('/casino/blackjack', { closePolicy: 'game' }),
  casinoSlots: screen('/casino/slots'),
  casinoChipsBuy: screen('/casino/chips/buy', { isFullscreen: false }),
  casinoChipsSell: screen('/casino/chips/sell', { isFullscreen: false }),
  styling: screen('/styling'),
  tire: screen('/tire'),
  dealer: screen('/dealer', { isRestorable: false, hidesGameWidgets: true }),
  spawnSelect: screen('/spawn-select', { closePolicy: 'game', isRestorable: false }),
  camera: screen('/camera'),
  map: screen('/map'),
  velnoPass: screen('/velnopass'),
  velnoPassSubscriptions: screen('/velnopass/subscriptions'),
  halloweenHub: screen('/halloween'),
  halloweenShop: screen('/halloween/shop'),
  players: screen('/players', { isFullscreen: false, hidesGameWidgets: true }),
  actions: screen('/actions', { hidesGameWidgets: true }),
  phone: screen('/phone', { isFullscreen: false }),
  binder: screen('/binder', { isFullscreen: false }),
};

/** A screen over the running game. */
export type ScreenId = keyof typeof screenSpecs;

export const screenIds = Object.keys(screenSpecs) as ScreenId[];

export const screenIdOfPath = (path: string): ScreenId | undefined =>
  screenIds.find((id) => screenSpecs[id].path === path);
