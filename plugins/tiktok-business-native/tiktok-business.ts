/*
 * Passes calls for TikTok's business events to the host, each over a channel named after its
 * method. Hosts answer with a reply that is checked for errors by valueOfReply, and the value
 * itself is dropped.
 */
import { valueOfReply } from '../../src/platform/channels/message-reply.ts';
import { MethodChannel } from '../../src/platform/channels/method-channel.ts';
import { MissingPluginException } from '../../src/platform/channels/platform-exception.ts';

/** A request is its type code and its fields, in order. */
const initRequest = 129;
const purchaseRequest = 130;

/** One message channel for each method. */
async function send(method: string, message: unknown[] | null): Promise<void> {
  const name = `tiktok_business_native.TikTokBusinessHostApi.${method}`;
  const reply = await new MethodChannel(name).invoke('send', message).catch((error: unknown) => {
    // A host without this plugin is no failure here: the reply is then undefined. Other errors
    // reach the caller.
    if (!(error instanceof MissingPluginException)) throw error;
  });
  valueOfReply(name, reply);
}

export const TikTokBusiness = {
  initialize: (appId: string, tiktokAppId: string, appSecret: string) =>
    send('initialize', [[initRequest, [appId, tiktokAppId, appSecret, false]]]),

  trackRegistration: () => send('trackRegistration', null),

  trackPurchase: (value: number, currency: string, eventId: string) =>
    send('trackPurchase', [[purchaseRequest, [value, currency, eventId]]]),
};
