import { useBackGesture, usePage } from '#core/routing/router-hooks.ts';
import { casinoModalRoutes } from '../../casino-modal-routes.ts';

/** The way out of a table, for its cross and for the back gesture: it asks while a bet runs. */
export function useCasinoExit(hasActiveBet: () => boolean, onExit: () => void): () => void {
  const page = usePage();
  const leave = async () => {
    if (hasActiveBet() && !(await page.router.push(casinoModalRoutes.exitConfirm))) return;
    onExit();
    page.pop();
  };
  const exit = () => void leave();
  useBackGesture(exit);
  return exit;
}
