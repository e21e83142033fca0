import { useEffect, useState } from 'react';

/** For what the first cards need not wait for: it runs once they are on the screen, or soon anyway. */
export const whenIdle = (task: () => void) => requestIdleCallback(task, { timeout: 300 });

/** Turns true at the first idle moment of a component. */
export function useIsSettled(): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => void whenIdle(() => setIsSettled(true)), []);
  return isSettled;
}
