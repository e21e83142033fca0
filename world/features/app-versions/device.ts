/*
 * Answers the device's in-app review channel: a review request does nothing, while opening the
 * store listing shows a sheet.
 */
import type { DeviceFeature } from '../../page/device.ts';
import { showSheet } from '../../page/sheet.ts';

export const device: DeviceFeature = () => ({
  channels: {
    in_app_review: {
      isAvailable: () => true,
      requestReview: () => null,
      openStoreListing() {
        void showSheet('Store', ['back'], 'The page of Tavermo in the store.');
        return null;
      },
    },
  },
});
