import { NonFatalException } from '#core/log/non-fatal.ts';

/** The back end has closed the shop for a while. */
export class ShopUnavailableException extends Error {
  override readonly name = 'ShopUnavailableException';
}

/** The base of what the shop, the cases and the storage report. */
export abstract class ShopNonFatalException extends NonFatalException {
  constructor(readonly original: unknown) {
    super({ original });
  }
}

export class ShopLoadNonFatalException extends ShopNonFatalException {}
export class ShopAccountInfoLoadNonFatalException extends ShopNonFatalException {}
export class ShopTestDriveNonFatalException extends ShopNonFatalException {}
export class StorageLoadNonFatalException extends ShopNonFatalException {}
export class StorageMoveToInventoryNonFatalException extends ShopNonFatalException {}
export class StorageDustItemNonFatalException extends ShopNonFatalException {}
export class StorageValidationNonFatalException extends ShopNonFatalException {}
export class CasesLoadNonFatalException extends ShopNonFatalException {}
export class CasesOpenNonFatalException extends ShopNonFatalException {}
export class CasesSpecialGrantNonFatalException extends ShopNonFatalException {}
