import { MethodChannel } from '../../src/platform/channels/method-channel.ts';
import {
  MissingPluginException,
  PlatformException,
} from '../../src/platform/channels/platform-exception.ts';

/** A request is its type code and its fields, in order. */
const initRequest = 129;
const purchaseRequest = 130;

/** One message channel for each method. A reply of more than one element is a failure. */
async function send(method: string, message: unknown[] | null): Promise<void> {
  const name = `tiktok_business_native.TikTokBusinessHostApi.${method}`;
  const reply = await new MethodChannel(name).invoke('send', message).catch((error: unknown) => {
    if (!(error instanceof MissingPluginException)) throw error;
  });
  if (!Array.isArray(reply)) {
    throw new PlatformException(
      'channel-error',
      `Unable to establish connection on channel: "${name}".`,
    );
  }
  if (reply.length > 1) throw new PlatformException(String(reply[0]), String(reply[1]), reply[2]);
}

export const TikTokBusiness = {
  initialize: (appId: string, tiktokAppId: string, appSecret: string) =>
    send('initialize', [[initRequest, [appId, tiktokAppId, appSecret, false]]]),

  trackRegistration: () => send('trackRegistration', null),

  trackPurchase: (value: number, currency: string, eventId: string) =>
    send('trackPurchase', [[purchaseRequest, [value, currency, eventId]]]),
};
