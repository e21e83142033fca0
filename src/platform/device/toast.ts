import { MethodChannel } from '#platform/channels/method-channel.ts';

const channel = new MethodChannel('toast');

/** A short message of the system, over whatever is shown. */
export const showToast = (text: string) => channel.invoke('show', { text }).catch(() => undefined);
