import { useEffect } from 'react';
import { useBackGesture, usePage } from '#core/routing/router-hooks.ts';
import { casinoModalRoutes } from '../../casino-modal-routes.ts';

const { exitConfirm } = casinoModalRoutes;

/** The way out of a table, for its cross and for the back gesture: it asks while a bet runs. */
export function useCasinoExit(hasActiveBet: boolean, onExit: () => void): () => void {
  const page = usePage();
  const { router } = page;
  const leave = async () => {
    if (hasActiveBet && !(await router.push(exitConfirm))) return;
    onExit();
    page.pop();
  };
  const exit = () => void leave();
  useBackGesture(exit);
  // The question ends with the bet that it is about.
  useEffect(() => {
    if (!hasActiveBet && router.top?.name === exitConfirm.name) router.pop();
  }, [hasActiveBet, router]);
  return exit;
}
