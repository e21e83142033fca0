import { ApiError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import { isRefusal } from '#core/http/outcome.ts';

export type GrantDestination = 'inventory' | 'storage';
export type PurchaseProvider = 'aghanim' | 'google' | 'apple' | 'unknown';

export type PurchaseResult =
  | {
      readonly kind: 'PurchaseSuccess';
      /** Empty unless it was sold for game currency. */
      readonly operationId: string;
      readonly grantDestination?: GrantDestination;
      /** Only of a store's purchase. */
      readonly provider?: PurchaseProvider;
    }
  /**
   * The player has left the payment before it was over, or it is pending: it may be paid for, or be
   * so tomorrow. Nobody is asked to try again; whoever shows figures loads them anew.
   */
  | { readonly kind: 'PurchaseOpen'; readonly provider?: PurchaseProvider }
  /** The player has left before anything could be paid. Nobody hears of it. */
  | { readonly kind: 'PurchaseLeft' }
  /** The message is a `PurchaseErrorKey` or a free text. */
  | { readonly kind: 'PurchaseError'; readonly message: string }
  | { readonly kind: 'PurchaseUnavailable' };

const errorKeys = [
  'network',
  'generic',
  'cancelled',
  'slotsMax',
  'purchaseInProgress',
  'nicknameInvalid',
  'familyNameInvalid',
  'cantChangeFamilyName',
  'simCardInvalid',
  'skuNotFound',
  'insufficientFunds',
] as const;

export type PurchaseErrorKey = (typeof errorKeys)[number];

const keysByApiCode: Partial<Record<string, PurchaseErrorKey>> = {
  SKU_NOT_FOUND: 'skuNotFound',
  INSUFFICIENT_FUNDS: 'insufficientFunds',
};

export const PurchaseErrorKey = {
  fromString: (text: string) => errorKeys.find((key) => key === text),

  /** Why nothing was sold; `network` when nobody has said whether it was. */
  fromError(error: unknown): PurchaseErrorKey | undefined {
    const appError = toAppError(error);
    const key = appError instanceof ApiError ? keysByApiCode[appError.type.code] : undefined;
    return key ?? (isRefusal(error) ? undefined : 'network');
  },
};

export interface PurchaseSuccessEvent {
  /** The store item id, whichever code its provider sold. */
  readonly productId: string;
  readonly flowId: string;
}

/** What goes with a purchase for game currency. */
export interface PurchaseExtra {
  /** Absent when nobody has checked, or the client gave no answer. */
  readonly hasInventorySlots?: boolean;
  readonly nickname?: string;
  readonly familyName?: string;
  readonly simNumber?: string;
}
