import { useRef } from 'react';
import { usePage } from './router-hooks.ts';

/** For a page whose buttons start several steps with waits between them. */
export function usePageSteps() {
  const page = usePage();
  const isBusy = useRef(false);
  return {
    router: page.router,
    /** To be asked after every wait. */
    isShown: () => page.phase !== 'leaving',
    /** A tap while steps are running starts none. */
    run(steps: () => Promise<void>): void {
      if (isBusy.current) return;
      isBusy.current = true;
      void steps().finally(() => {
        isBusy.current = false;
      });
    },
  };
}
