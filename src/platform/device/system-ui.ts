import { MethodChannel } from '../channels/method-channel.ts';

const channel = new MethodChannel('system_ui');

/** A device without these has nothing to hide or to remove. */
const ask = (method: string, args?: unknown) => channel.invoke(method, args).catch(() => undefined);

/** The bars and the launch splash that the system draws around the application. */
export const systemUi = {
  /** Hides the system's bars; a swipe from the edge shows them for a moment. */
  setImmersiveSticky: () => ask('setImmersiveSticky'),
  removeSplash: () => ask('removeSplash'),
  setPreferredOrientations: (orientations: readonly string[]) =>
    ask('setPreferredOrientations', { orientations }),
  /** Ends the application. */
  exit: (code = 0) => ask('exit', { code }),
};
