/*
 * Asks the host for the free bytes over a message channel, and falls back to the browser's storage
 * estimate when no plugin answers. Other errors go on to the caller.
 */
import { valueOfReply } from '../../src/platform/channels/message-reply.ts';
import { MethodChannel } from '../../src/platform/channels/method-channel.ts';
import {
  MissingPluginException,
  PlatformException,
} from '../../src/platform/channels/platform-exception.ts';

const channel = 'brenlow.messages.storage_space_native.StorageSpaceNativeApi.freeBytes';

/** The browser's half, for a host that has none. */
async function estimate(): Promise<unknown> {
  const { quota, usage = 0 } = await navigator.storage.estimate();
  // A list, since it goes through valueOfReply like the host's reply. With a quota of 100 and 120
  // used it holds 0, not -20.
  return [quota === undefined ? null : Math.max(0, quota - usage)];
}

export class StorageSpaceNativeApi {
  /** What the application can still write where the game's files lie. */
  async freeBytes(): Promise<number> {
    const reply = await new MethodChannel(channel).invoke('send').catch((error: unknown) => {
      if (error instanceof MissingPluginException) return estimate();
      throw error;
    });
    const bytes = valueOfReply(channel, reply);
    if (typeof bytes === 'number') return bytes;
    throw new PlatformException(
      'null-error',
      'Host platform returned null value for non-null return value.',
    );
  }
}
