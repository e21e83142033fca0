import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { onTestFinished } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { KitStage } from './kit-stage.tsx';
import { registerKit } from './register-kit.ts';

const setActEnvironment = (isOn: boolean) =>
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: isOn });

/**
 * Shows components as the application would, until the test has finished. Presses are real ones
 * and repaints come when they come: a test waits for what it wants to see, and needs no `act`.
 */
export async function render(node: ReactNode): Promise<void> {
  await getIt.build(registerKit);
  const host = document.createElement('div');
  document.body.append(host);
  const root = createRoot(host);
  setActEnvironment(false);
  onTestFinished(() => {
    root.unmount();
    host.remove();
    setActEnvironment(true);
  });
  flushSync(() => root.render(<KitStage>{node}</KitStage>));
}
