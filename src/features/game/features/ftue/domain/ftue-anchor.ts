/** The buttons that the client draws, with its ids. It is asked where they are. */
const clientIds = {
  clientActionButton: 1,
  clientRunJumpButton: 2,
  clientVehicleAccelerationButton: 3,
  clientVehicleBrakeButton: 4,
  clientCrouchButton: 7,
  clientVoiceChatButton: 8,
  clientVehicleExitButton: 9,
  clientVehicleServiceButton: 10,
  clientVehicleEnterButton: 11,
  clientVehicleLockButton: 12,
  clientInventoryItem: 13,
  clientInventoryUseButton: 14,
};

type ClientAnchor = keyof typeof clientIds;

/** A place that a step points at. Our own are components in a `TutorialAnchorTarget` of that name. */
export type FtueAnchor =
  | ClientAnchor
  | 'menuButton'
  | 'hudPhoneButton'
  | 'hudShopButton'
  | 'hudInventoryButton'
  | 'hudActionButton'
  | 'menuNavigatorTile'
  | 'healthBar'
  | 'satietyBar'
  | 'greenZoneBadge'
  | 'carDealerList'
  | 'carDealerColorButton'
  | 'carDealerBuyButton'
  | 'chatPanel'
  | 'chatInput'
  | 'shopCasesTab'
  | 'shopStorageTab'
  | 'caseOpenButton'
  | 'casesHelpNextButton';

const ids: Partial<Record<FtueAnchor, number>> = clientIds;

export const FtueAnchor = {
  clientIdOf: (anchor: FtueAnchor | undefined) => anchor && ids[anchor],
  fromClientId: (id: number) =>
    (Object.keys(clientIds) as ClientAnchor[]).find((anchor) => clientIds[anchor] === id),
};

export interface FtueRect {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
}

export type FtueAnchorRects = Readonly<Partial<Record<FtueAnchor, FtueRect>>>;

/** A rectangle without width or height counts as none. */
export const isNonEmpty = (rect: FtueRect | undefined): rect is FtueRect =>
  !!rect && rect.right > rect.left && rect.bottom > rect.top;
