import { MethodChannel } from '#platform/channels/method-channel.ts';

const channel = new MethodChannel('in_app_review');

/** The store's review sheet and its page of the application. Failures reach the caller. */
export const AppReviewService = {
  /** Whether the sheet could be asked for; where not, the store's page opens. */
  async requestReviewInApp(): Promise<boolean> {
    const isAvailable = (await channel.invoke('isAvailable')) === true;
    await (isAvailable ? channel.invoke('requestReview') : AppReviewService.openStore());
    return isAvailable;
  },

  async openStore(): Promise<void> {
    await channel.invoke('openStoreListing');
  },
};
