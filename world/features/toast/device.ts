/*
 * Shows the application's short messages at the bottom of the page for two seconds each; those
 * that overlap in time lie on top of each other.
 */
import type { DeviceFeature } from '../../page/device.ts';
import { argument } from '../../page/methods.ts';

export const device: DeviceFeature = () => ({
  channels: {
    toast: {
      show(args) {
        const toast = document.createElement('output');
        // Set as text, so markup in a message is shown as written.
        toast.textContent = argument(args, 'text', 'string');
        toast.style.cssText = `position:fixed;z-index:9999;bottom:24px;left:50%;translate:-50%;
          padding:10px 18px;border-radius:20px;font:14px system-ui;color:#1c1d22;background:#fafafc;
          pointer-events:none`;
        document.body.append(toast);
        setTimeout(() => toast.remove(), 2000);
        return null;
      },
    },
  },
});
