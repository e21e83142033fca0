/*
 * Checks which pages `GameRouteStackBuilder` puts over the game, and in what order, for given
 * screens and overlays. The table compares page names only; separate tests cover the arguments,
 * the HUD being covered and the link between screens and pages. Stacks are built with the real
 * `ScreenStack`, so its own rules apply here too.
 */
import { expect, test } from 'vitest';
import { GameRouteStackBuilder } from './game-route-stack-builder.ts';
import { ScreenAddress } from './screen-address.ts';
import { type ScreenId, screenIds } from './screen-id.ts';
import { ScreenRouteMapper, withEveryScreen } from './screen-route-mapper.ts';
import { ScreenStack } from './screen-stack.ts';

/**
 * Starts from the root, so the HUD is there without being named. A refused push would leave the
 * stack as it was, not fail.
 */
const stackOf = (...screenIds: ScreenId[]) =>
  screenIds.reduce((stack, id) => stack.push(new ScreenAddress(id)) ?? stack, ScreenStack.root);

const dialog = { importance: 'normal' } as const;
const systemDialog = { importance: 'system' } as const;
const queuedBanner = { banner: { kind: 'offer' } } as const;
const death = { kind: 'unconscious' } as const;
/**
 * Leaves out the dialog and the cinematic, so that each row can add its own.
 */
const everything = {
  queuedBanner,
  rewards: [],
  death,
  isDeathInfoVisible: true,
  isInsufficientFundsVisible: true,
  isFileCheckFailed: true,
};

type Overlays = Parameters<typeof GameRouteStackBuilder.build>[1];

// Each row gives the screens above the HUD, the overlays, and the expected names from bottom to
// top. In the `map`, `phone` row the map covers the HUD, so the death page is held back too.
// Blackjack holds rewards back while the wheel lets them through, because only the first counts as
// playing. The row with `queuedBanner: {}` shows that a banner still loading already blocks the
// daily reward, though it has no page yet.
test.each<[ScreenId[], Overlays, string]>([
  [[], {}, 'MainHud'],
  [['shop', 'casinoChipsBuy'], {}, 'ShopRoot ChipsPurchaseModal'],
  [['phone'], { death }, 'MainHud MenuPhone DeathUnconscious'],
  [['map', 'phone'], { death }, 'MapOverlay MenuPhone'],
  [
    ['spawnSelect'],
    { rewards: [], death: { kind: 'ambulanceCalled' } },
    'MainHud GameRewardsReceived SpawnSelect DeathScreen',
  ],
  [['casinoBlackjack'], { rewards: [] }, 'CasinoBlackjackFlow'],
  [['casinoWheel'], { rewards: [] }, 'CasinoWheelFlow GameRewardsReceived'],
  [[], { rewards: [], isRaceShown: true }, 'MainHud'],
  [[], { dialog, queuedBanner }, 'MainHud OmpDialog OfferBannerModal'],
  [[], { dialog, queuedBanner, death }, 'MainHud OfferBannerModal DeathUnconscious OmpDialog'],
  [[], { queuedBanner, isRateUsVisible: true }, 'MainHud RateUsBannerModal'],
  [[], { isDailyRewardPending: true }, 'MainHud VelnoDawnRewardModal'],
  [[], { isDailyRewardPending: true, queuedBanner: {} }, 'MainHud'],
  [[], { isDailyRewardPending: true, dialog: systemDialog }, 'MainHud OmpDialog'],
  [['casinoChipsSell'], { isDailyRewardPending: true }, 'MainHud ChipsSellModal'],
  [
    [],
    { ...everything, dialog },
    'MainHud OfferBannerModal GameRewardsReceived DeathUnconscious DeathInfoPopup ' +
      'DeathInsufficientFunds OmpDialog FileIntegrityErrorModal',
  ],
  [
    [],
    { isCinematicActive: true, dialog, isRateUsVisible: true, isDailyRewardPending: true },
    'MainHud Cinematic',
  ],
  [
    ['spawnSelect'],
    { ...everything, dialog: systemDialog, isCinematicActive: true },
    'MainHud SpawnSelect DeathUnconscious DeathInfoPopup DeathInsufficientFunds Cinematic ' +
      'OmpDialog FileIntegrityErrorModal',
  ],
])('%j under %j: %s', (screenIds, overlays, names) => {
  const routes = GameRouteStackBuilder.build(stackOf(...screenIds), overlays);
  // The suffix is cut to keep the table short: `MenuPhoneRoute` is compared as `MenuPhone`.
  expect(routes.map(({ name }) => name.replace(/Route(Wrapper)?$/, '')).join(' ')).toBe(names);
});

test('overlays are handed to their pages', () => {
  const routes = GameRouteStackBuilder.build(stackOf(), { dialog, queuedBanner, rewards: [1] });
  // In stacking order: the HUD has no arguments, then come the dialog, the banner and the rewards.
  // The banner is unwrapped from its queue entry.
  expect(routes.map(({ args }) => args)).toEqual([
    undefined,
    { dialog },
    { banner: queuedBanner.banner },
    { rewards: [1] },
  ]);
});

test('the HUD is covered by a fullscreen screen, but not by spawn selection', () => {
  const covered = (...ids: ScreenId[]) => GameRouteStackBuilder.isHudCovered(stackOf(...ids));
  // In the last case the shop is fullscreen and becomes the lowest visible screen, with the phone
  // above it.
  expect([covered(), covered('phone'), covered('spawnSelect'), covered('shop', 'phone')]).toEqual([
    false,
    false,
    false,
    true,
  ]);
});

test('every screen has its page, whose name leads back to it', () => {
  // Collects the known page names, so a screen added without a page shows up by its id in the
  // failing list.
  const pages = new Set(withEveryScreen([]).map(({ name }) => name));
  const { toRoute } = ScreenRouteMapper;
  expect(screenIds.filter((id) => !pages.has(toRoute(new ScreenAddress(id)).name))).toEqual([]);
  expect(ScreenRouteMapper.screenIdOfRouteName('MenuPhoneRoute')).toBe('phone');
  // The dialog is an overlay without a screen, so its page name leads to none.
  expect(ScreenRouteMapper.screenIdOfRouteName('OmpDialogRoute')).toBeUndefined();
});
