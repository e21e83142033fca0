/*
 * Holds what each tutorial step draws and joins it in `placeStep` with the step's rules and the
 * live rectangle of its anchor. The table is fixed data, while the rectangle comes from the
 * cubit's state, so marks follow a target that moves. The overlay tests touches and the step layer
 * draws from the same function, which keeps the hole that is seen and the area that answers alike.
 */
import type { AppLocalizations } from '#i18n/app-localizations.ts';
import type { Alignment } from '#shared/widgets/tutorial/tutorial-placement.tsx';
import type { FtueRect } from '../domain/ftue-anchor.ts';
import { FtueStep } from '../domain/ftue-step.ts';
import type { FtueState } from './ftue-cubit.ts';

/**
 * The meaning depends on the place: a width and height for a size, x and y for a point.
 */
type Pair = readonly [number, number];
/**
 * Distances for the four sides, in the same order as the fields of `FtueRect`; they are not
 * coordinates.
 */
type Edges = readonly [left: number, top: number, right: number, bottom: number];
/**
 * Limits tips to existing localization keys that start with `ftue` and have one of these endings.
 * A text with another ending doesn't compile in the table until the ending is added here.
 */
type Text = keyof AppLocalizations & `ftue${string}${'Hint' | 'Spotlight' | 'Oval' | 'TipCard'}`;

/** What a step draws, in canvas pixels. What has no place of its own goes to the target's middle. */
export interface FtueStepLayout {
  /** The dim has a hole at the target; where it is `lit`, the target is drawn above it instead. */
  readonly dim?: 'rectangle' | 'circle' | 'lit';
  /**
   * Added to all four sides of the hole, zero when absent. It also widens the area that answers a
   * touch, as taps and presses are tested against the hole.
   */
  readonly holeInflate?: number;
  /**
   * Without `at` the mark is centred on the target. `highlightOval` gives 1280, 640 and so stays
   * at that point of the canvas wherever its target is.
   */
  readonly mark?: readonly [shape: 'oval' | 'circle' | 'circleArrowUp', ...size: Pair, at?: Pair];
  readonly isMarkMirrored?: boolean;
  /** A frame around the target, this far from it. */
  readonly frame?: Edges;
  /** With an alignment the point is counted from the target, else from the screen's corner. */
  readonly tips?: readonly (readonly [
    Text,
    width: number,
    ...point: Pair,
    alignment?: Alignment,
  ])[];
  /**
   * Besides drawing the hint, a gesture sets the press zone, so adding one to a step also changes
   * which touches complete it.
   */
  readonly gesture?: readonly [motion: keyof typeof gestureZones, ...center: Pair];
  /** Where the guide's call comes up. */
  readonly character?: Pair;
  readonly window?: 'demoPopup' | 'jumpAndRunNotice' | 'dailyCaseReward';
}

/**
 * Width and height of the area that takes the swipe, by motion. The keys are also the motions that
 * a layout may name.
 */
const gestureZones = { circular: [832, 640], horizontal: [640, 320] } as const;

/**
 * This and the next two layouts are shared by several steps, so a changed size shows in all of
 * them. A step that needs a tip or a dim gets an entry of its own.
 */
const interaction: FtueStepLayout = { mark: ['oval', 640, 524] };
const vehicleButton: FtueStepLayout = { mark: ['oval', 352, 288] };
const vehicleExit: FtueStepLayout = { mark: ['oval', 470, 384] };

/**
 * A step may be absent: it then draws nothing from here, but `placeStep` still returns its rules,
 * target and hole, so its touches keep working.
 */
const layouts: Partial<Record<FtueStep, FtueStepLayout>> = {
  spotlight: { dim: 'rectangle', holeInflate: 16, tips: [['ftueDemoSpotlight', 680, 940, 420]] },
  movement: {
    dim: 'rectangle',
    tips: [['ftueMovementHint', 562, 149, 544]],
    gesture: ['circular', 416, 922],
  },
  highlightOval: {
    dim: 'rectangle',
    mark: ['oval', 472, 394, [1280, 640]],
    tips: [['ftueDemoHighlightOval', 680, 940, 280]],
  },
  cameraRotation: {
    dim: 'rectangle',
    tips: [['ftueCameraRotationHint', 562, 1543, 264]],
    gesture: ['horizontal', 1824, 642],
  },
  tipCard: {
    dim: 'rectangle',
    tips: [
      ['ftueDemoTipCard', 680, 460, 560],
      ['ftueDemoSpotlight', 552, 1320, 620],
      ['ftueQuestWidgetHint', 696, 568, 368],
    ],
  },
  jumpAndRun: { window: 'jumpAndRunNotice' },
  runAndJump: {
    mark: ['oval', 472, 386],
    tips: [['ftueRunAndJumpHint', 696, -210, -149, 'centerRight']],
  },
  popup: { dim: 'rectangle', window: 'demoPopup' },
  manuWelcomeCall: { character: [820, 720] },
  gestureRightStick: { dim: 'rectangle', gesture: ['horizontal', 2000, 800] },
  pointThreeInteraction: interaction,
  scooterBrake: {
    mark: ['circle', 260, 218],
    tips: [['ftueScooterBrakeHint', 696, -111, -68, 'bottomRight']],
  },
  scooterAcceleration: {
    mark: ['circle', 324, 272],
    tips: [['ftueScooterAccelerationHint', 696, -129, -105, 'bottomRight']],
  },
  pointFiveVehicleExit: {
    dim: 'circle',
    mark: ['circle', 288, 242],
    tips: [['ftueVehicleExitHint', 696, -137, -58, 'bottomRight']],
  },
  pointFiveInteraction: interaction,
  satietyBar: {
    dim: 'lit',
    mark: ['oval', 456, 372],
    tips: [['ftueSatietyBarHint', 696, 23, -240, 'bottomCenter']],
  },
  inventoryOpen: {
    dim: 'lit',
    mark: ['circleArrowUp', 276, 232],
    tips: [['ftueInventoryOpenHint', 562, -124, 79, 'topRight']],
  },
  inventoryItemSelect: {
    dim: 'rectangle',
    mark: ['circleArrowUp', 388, 335],
    isMarkMirrored: true,
    tips: [['ftueInventoryItemSelectHint', 562, 176, 105, 'topLeft']],
  },
  inventoryItemUse: {
    dim: 'rectangle',
    mark: ['circle', 524, 440],
    tips: [['ftueInventoryItemUseHint', 562, -282, -175, 'bottomRight']],
  },
  buildingExit: interaction,
  vehicleCall: interaction,
  vehicleUnlock: vehicleButton,
  vehicleBoard: vehicleButton,
  phoneNavigator: {
    dim: 'lit',
    mark: ['circleArrowUp', 276, 238],
    tips: [['ftuePhoneNavigatorHint', 562, -152, 42, 'topRight']],
  },
  vehicleExit,
  vehicleRepair: {
    dim: 'circle',
    holeInflate: 16,
    mark: ['circle', 288, 242],
    tips: [['ftueVehicleRepairHint', 696, -138, -55, 'bottomRight']],
  },
  healthBar: {
    dim: 'lit',
    mark: ['oval', 456, 372],
    tips: [['ftueHealthBarHint', 696, 24, -223, 'bottomCenter']],
  },
  vehicleEnter: vehicleButton,
  employerTalk: interaction,
  mineEnter: interaction,
  mineExit: interaction,
  employerShiftEnd: interaction,
  carDealerSelect: {
    dim: 'rectangle',
    frame: [24, 8, 24, 8],
    tips: [['ftueCarDealerSelectHint', 696, 385, -474, 'topLeft']],
  },
  carDealerColor: {
    dim: 'rectangle',
    mark: ['oval', 420, 344],
    tips: [['ftueCarDealerColorHint', 562, -75, -166, 'bottomCenter']],
  },
  carDealerBuy: {
    dim: 'rectangle',
    mark: ['oval', 420, 344],
    tips: [['ftueCarDealerBuyHint', 562, -112, -168, 'bottomCenter']],
  },
  navigatorRoute: {
    dim: 'lit',
    mark: ['circle', 457, 413],
    tips: [['ftueNavigatorRouteHint', 562, -158, -135, 'bottomRight']],
  },
  vehicleUnlockAfterRepairKit: vehicleButton,
  vehicleBoardAfterRepairKit: vehicleButton,
  vehicleExitAtShop: vehicleExit,
  caseRewardReceived: { window: 'dailyCaseReward' },
  shopOpen: {
    dim: 'lit',
    mark: ['circleArrowUp', 276, 238],
    tips: [['ftueShopOpenHint', 562, -128, 71, 'topRight']],
  },
  casesSection: {
    dim: 'lit',
    mark: ['circle', 288, 242],
    tips: [['ftueCasesSectionHint', 696, -116, -77, 'bottomRight']],
  },
  casesHelpNext: { mark: ['oval', 410, 336] },
  caseOpen: {
    dim: 'lit',
    mark: ['circle', 288, 242],
    tips: [['ftueCaseOpenHint', 696, -121, -78, 'bottomRight']],
  },
  caseStorage: {
    dim: 'lit',
    mark: ['circle', 288, 242],
    tips: [['ftueCaseStorageHint', 696, -116, -77, 'bottomRight']],
  },
  freeCaseShopOpen: {
    dim: 'lit',
    mark: ['circleArrowUp', 276, 238],
    tips: [['ftueFreeCaseShopOpenHint', 562, -128, 71, 'topRight']],
  },
  crouch: { mark: ['oval', 456, 372], tips: [['ftueCrouchHint', 580, -61, -159, 'bottomCenter']] },
  greenZone: {
    mark: ['oval', 288, 236],
    tips: [['ftueGreenZoneHint', 696, 139, 46, 'centerLeft']],
  },
  chat: { frame: [16, 8, 8, 8], tips: [['ftueChatHint', 660, 240, 184, 'topLeft']] },
  chatInput: { frame: [8, 8, 8, 8] },
  voiceChat: { mark: ['oval', 456, 372], tips: [['ftueVoiceChatHint', 505, -201, 6, 'topRight']] },
};

/**
 * Positive edges push outwards. The `carDealerSelect` frame of 24, 8, 24, 8 around 100, 200, 300,
 * 260 gives 76, 192, 324, 268.
 */
export const grown = (rect: FtueRect, [left, top, right, bottom]: Edges): FtueRect => ({
  left: rect.left - left,
  top: rect.top - top,
  right: rect.right + right,
  bottom: rect.bottom + bottom,
});

/** The shown step with its places on the screen; nothing while it waits for its target. */
export function placeStep({ currentStep, anchorRect }: FtueState) {
  if (!currentStep) return undefined;
  const rules = FtueStep.rulesOf(currentStep);
  // Only a step whose rules name an anchor has to wait. One without an anchor goes on with neither
  // target nor hole, and relies on the fixed points of its layout.
  if (rules.anchor && !anchorRect) return undefined;
  const layout = layouts[currentStep] ?? {};
  const { holeInflate: by = 0, gesture } = layout;
  // With the 16 of `vehicleRepair`, a target of 500, 300, 600, 400 gets a hole of 484, 284, 616,
  // 416. The target itself stays as it is, so marks and frames are not affected.
  const hole = anchorRect && grown(anchorRect, [by, by, by, by]);
  // A finger that swipes makes no tap, so it counts from where it comes down.
  const pressZone = gesture ? zoneOf(gesture) : rules.advance === 'pressDown' ? hole : undefined;
  // The layout is spread after the rules and would win if both had a field of the same name; the
  // computed places come last.
  return { ...rules, ...layout, target: anchorRect, hole, pressZone };
}

/**
 * The point is the centre of the zone. For `movement`, 832 by 640 around 416, 922 gives left 0,
 * top 602, right 832 and bottom 1242.
 */
function zoneOf([motion, x, y]: NonNullable<FtueStepLayout['gesture']>): FtueRect {
  const [width, height] = gestureZones[motion];
  return { left: x - width / 2, top: y - height / 2, right: x + width / 2, bottom: y + height / 2 };
}
