import type { Device } from '../device.ts';
import { argument, type Methods } from './methods.ts';

/** The player allows whatever the application asks for, unless the device was set otherwise. */
export const permissions = (device: Device): Methods => ({
  status: (args) => device.state.permissions?.[argument(args, 'permission', 'string')] ?? 'denied',
  request(args) {
    const permission = argument(args, 'permission', 'string');
    const status = device.state.permissions?.[permission] ?? 'granted';
    device.set({ permissions: { [permission]: status } });
    return status;
  },
});
