import type { DeviceFeature } from '../../page/device.ts';
import { deviceStore, purchasesChannel, type StoreChoice, type StorePurchase } from './store.ts';
import { webView } from './web-view.ts';

declare module '../../page/device.ts' {
  interface DeviceSettings {
    /** What the player does on the store's sheet from now on; it also settles pending payments. */
    store: StoreChoice;
    /** The store tells every record twice. */
    storeEchoes: boolean;
    /** The store's own memory. */
    storeChoice: StoreChoice;
    storePurchases: StorePurchase[];
  }
}

export const device: DeviceFeature = (phone) => {
  const store = deviceStore(phone);
  return {
    channels: { in_app_purchase: store.methods, web_view: webView(phone) },
    events: [purchasesChannel, 'web_view/events'],
    onListen(channel) {
      if (channel === purchasesChannel) store.tellKept();
    },
    moments: {
      store(choice) {
        phone.set({ storeChoice: choice });
        store.settlePending(choice);
      },
    },
  };
};
