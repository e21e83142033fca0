/*
 * Holds the table of tutorial steps: the number the client uses for each, what ends it, what it
 * points at and how a tap on the target is treated. The step type is derived from the table's
 * keys, so a new row is at once a valid step. Lookups go from a step to its rules and from a
 * number to its step, and a number without a row becomes unknown.
 */
import type { FtueAnchor } from './ftue-anchor.ts';

/** What ends a step. `launcherEvent` is an action in a screen, which that screen reports. */
export type FtueAdvance =
  'tapTarget' | 'pressDown' | 'tapAnywhere' | 'clientSignal' | 'videoCompleted' | 'launcherEvent';

/** Whether the overlay keeps a tap on the target, or only reports it on its way there. */
export type FtueTargetTap = 'capture' | 'passthrough';

export interface FtueStepRules {
  /** The client's name for the step. */
  readonly systemId: number;
  /**
   * FtueInteractor.onTap closes a step only for tapAnywhere, tapTarget and pressDown; with the
   * other values a tap is reported and the step stays.
   */
  readonly advance: FtueAdvance;
  readonly targetTap: FtueTargetTap;
  /**
   * Without an anchor the step asks the client for no rectangle, and a pressDown step counts as
   * the launcher's own press.
   */
  readonly anchor?: FtueAnchor;
  readonly video?: 'outro';
}

/** No step: the client shows it when the tutorial is over. It keeps the steps above it itself. */
export const completionMarker = 1000;

/**
 * The anchor comes before the target tap, so most rows can leave the last argument out. Rows that
 * point at one of the client's buttons all keep the default, capture.
 */
const step = (
  systemId: number,
  advance: FtueAdvance,
  anchor?: FtueAnchor,
  targetTap: FtueTargetTap = 'capture',
): FtueStepRules => ({ systemId, advance, anchor, targetTap });

/**
 * Ids must be unique, because fromSystemId takes the first match, and none may equal
 * completionMarker, which the interactor handles as the end of the tutorial. The satisfies clause
 * checks each row's shape while keeping the exact keys for the type below.
 */
const steps = {
  unknown: step(0, 'tapAnywhere'),
  spotlight: step(1, 'tapTarget', 'menuButton'),
  movement: step(2, 'pressDown'),
  highlightOval: step(3, 'tapAnywhere'),
  cameraRotation: step(4, 'pressDown'),
  tipCard: step(5, 'tapAnywhere'),
  jumpAndRun: step(6, 'tapAnywhere'),
  runAndJump: step(7, 'tapTarget', 'clientRunJumpButton'),
  popup: step(8, 'tapAnywhere'),
  manuWelcomeCall: step(9, 'tapAnywhere'),
  gestureRightStick: step(10, 'tapAnywhere'),
  pointThreeInteraction: step(11, 'tapTarget', 'hudActionButton', 'passthrough'),
  scooterBrake: step(14, 'pressDown', 'clientVehicleBrakeButton'),
  scooterAcceleration: step(15, 'pressDown', 'clientVehicleAccelerationButton'),
  pointFiveVehicleExit: step(16, 'tapTarget', 'clientVehicleExitButton'),
  pointFiveInteraction: step(18, 'tapTarget', 'hudActionButton', 'passthrough'),
  satietyBar: step(22, 'tapAnywhere', 'satietyBar'),
  inventoryOpen: step(23, 'tapTarget', 'hudInventoryButton', 'passthrough'),
  inventoryItemSelect: step(24, 'tapTarget', 'clientInventoryItem'),
  inventoryItemUse: step(25, 'tapTarget', 'clientInventoryUseButton'),
  buildingExit: step(29, 'tapTarget', 'hudActionButton', 'passthrough'),
  vehicleCall: step(32, 'tapTarget', 'hudActionButton', 'passthrough'),
  vehicleUnlock: step(34, 'tapTarget', 'clientVehicleLockButton'),
  vehicleBoard: step(35, 'tapTarget', 'clientVehicleEnterButton'),
  phoneNavigator: step(36, 'tapTarget', 'hudPhoneButton', 'passthrough'),
  vehicleExit: step(43, 'tapTarget', 'clientVehicleExitButton'),
  vehicleRepair: step(49, 'tapTarget', 'clientVehicleServiceButton'),
  healthBar: step(53, 'tapAnywhere', 'healthBar'),
  vehicleEnter: step(61, 'tapTarget', 'clientVehicleEnterButton'),
  employerTalk: step(67, 'tapTarget', 'hudActionButton', 'passthrough'),
  mineEnter: step(70, 'tapTarget', 'hudActionButton', 'passthrough'),
  mineExit: step(76, 'tapTarget', 'hudActionButton', 'passthrough'),
  employerShiftEnd: step(78, 'tapTarget', 'hudActionButton', 'passthrough'),
  carDealerSelect: step(89, 'tapTarget', 'carDealerList', 'passthrough'),
  carDealerColor: step(91, 'tapTarget', 'carDealerColorButton', 'passthrough'),
  carDealerBuy: step(93, 'tapTarget', 'carDealerBuyButton', 'passthrough'),
  navigatorRoute: step(112, 'tapTarget', 'menuNavigatorTile', 'passthrough'),
  outroVideo: { ...step(114, 'videoCompleted'), video: 'outro' },
  vehicleUnlockAfterRepairKit: step(120, 'tapTarget', 'clientVehicleLockButton'),
  vehicleBoardAfterRepairKit: step(121, 'tapTarget', 'clientVehicleEnterButton'),
  vehicleExitAtShop: step(122, 'tapTarget', 'clientVehicleExitButton'),
  caseRewardReceived: step(1001, 'launcherEvent'),
  shopOpen: step(1002, 'tapTarget', 'hudShopButton', 'passthrough'),
  casesSection: step(1003, 'tapTarget', 'shopCasesTab', 'passthrough'),
  casesHelpNext: step(1004, 'launcherEvent', 'casesHelpNextButton'),
  caseOpen: step(1005, 'tapTarget', 'caseOpenButton', 'passthrough'),
  caseOpenConfirm: step(1006, 'launcherEvent'),
  caseStorage: step(1007, 'tapTarget', 'shopStorageTab', 'passthrough'),
  freeCaseShopOpen: step(1009, 'tapTarget', 'hudShopButton', 'passthrough'),
  crouch: step(1094, 'tapTarget', 'clientCrouchButton'),
  greenZone: step(1104, 'tapAnywhere', 'greenZoneBadge'),
  chat: step(1108, 'tapTarget', 'chatPanel', 'passthrough'),
  chatInput: step(1110, 'clientSignal', 'chatInput', 'passthrough'),
  voiceChat: step(1111, 'tapTarget', 'clientVoiceChatButton'),
} satisfies Record<string, FtueStepRules>;

/**
 * The type shares its name with the object below, so one import brings both.
 */
export type FtueStep = keyof typeof steps;

export const FtueStep = {
  rulesOf: (step: FtueStep): FtueStepRules => steps[step],
  // Searches the rows by number: 43 gives vehicleExit, and 999 gives unknown. Since 0 is the
  // number of unknown itself, the result does not tell 0 from a number without a row.
  fromSystemId: (id: number): FtueStep =>
    (Object.keys(steps) as FtueStep[]).find((step) => steps[step].systemId === id) ?? 'unknown',
  // Compares numbers, not the order of rows, with both ends included: 1001 to 1009 are inside,
  // while 1000 and 1094 are outside. A new step numbered in that range would join the cases
  // tutorial, and a tap would then no longer close it. No step gives false.
  isCasesTutorial: (step: FtueStep | undefined): boolean =>
    !!step &&
    steps[step].systemId >= steps.caseRewardReceived.systemId &&
    steps[step].systemId <= steps.freeCaseShopOpen.systemId,
};
