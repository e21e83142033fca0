type CasesTabExit = 'back' | 'shop' | 'storage';

let pending: CasesTabExit | undefined;

/** Which way the player leaves the cases: the tabs know it, the page reports it when it ends. */
export const pendingCasesTabExit = {
  set(exit: CasesTabExit): void {
    pending = exit;
  },

  take(): CasesTabExit {
    const exit = pending ?? 'back';
    pending = undefined;
    return exit;
  },
};
