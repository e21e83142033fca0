import { PlatformException } from './platform-exception.ts';

/** The value in a message channel's reply: a list of one element. A longer list is a failure. */
export function valueOfReply(channel: string, reply: unknown): unknown {
  if (!Array.isArray(reply)) {
    const message = `Unable to establish connection on channel: "${channel}".`;
    throw new PlatformException('channel-error', message);
  }
  const [first, message, details]: unknown[] = reply;
  if (reply.length > 1) throw new PlatformException(String(first), String(message ?? ''), details);
  return first;
}
