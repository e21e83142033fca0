import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

const androidDeviceInfo = v.object({
  board: v.string(),
  brand: v.string(),
  device: v.string(),
  fingerprint: v.string(),
  hardware: v.string(),
  host: v.string(),
  /** Of the system's build, the same on every device that runs it. */
  id: v.string(),
  isPhysicalDevice: v.boolean(),
  manufacturer: v.string(),
  model: v.string(),
  product: v.string(),
  release: v.string(),
  sdkInt: v.number(),
  supportedAbis: v.array(v.string()),
  tags: v.string(),
  type: v.string(),
});

/** The properties of the device and of the system's build on it. */
export type AndroidDeviceInfo = v.InferOutput<typeof androidDeviceInfo>;

export async function loadAndroidDeviceInfo(): Promise<AndroidDeviceInfo> {
  const answer = await new MethodChannel('device_info').invoke('getAndroidDeviceInfo');
  return v.parse(androidDeviceInfo, answer);
}
