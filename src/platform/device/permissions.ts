import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

const permissionStatus = v.picklist([
  'granted',
  'limited',
  'provisional',
  'denied',
  'permanentlyDenied',
  'restricted',
]);

export type PermissionStatus = v.InferOutput<typeof permissionStatus>;
type Permission = 'microphone' | 'notification';

export const isGrantedLike = (status: PermissionStatus) =>
  status === 'granted' || status === 'limited' || status === 'provisional';

const channel = new MethodChannel('permissions');

const ask = (method: string) => async (permission: Permission) =>
  v.parse(permissionStatus, await channel.invoke(method, { permission }));

/** What the system allows the application, which is not what the browser allows the page. */
export const permissions = {
  status: ask('status'),
  request: ask('request'),
  openAppSettings: () => channel.invoke('openAppSettings'),
};
