/*
 * Describes one phone, the same on each call. The fingerprint repeats the brand, product, device,
 * release, id, type and tags, so a change to one of them belongs there too.
 */
import type { Methods } from './methods.ts';

export const deviceInfo: Methods = {
  getAndroidDeviceInfo: () => ({
    board: 'orion',
    brand: 'Lumen',
    device: 'lumen7',
    display: 'LM7.240801.012',
    fingerprint: 'Lumen/lumen7/lumen7:14/LM7.240801.012/1180242:user/release-keys',
    hardware: 'orion',
    host: 'build-07',
    id: 'LM7.240801.012',
    isPhysicalDevice: true,
    manufacturer: 'Lumen',
    model: 'Lumen 7',
    product: 'lumen7',
    release: '14',
    sdkInt: 34,
    supportedAbis: ['arm64-v8a', 'armeabi-v7a'],
    tags: 'release-keys',
    type: 'user',
  }),
};
