import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import {
  type AndroidDeviceInfo,
  loadAndroidDeviceInfo,
} from '#platform/device/android-device-info.ts';
import { loadAndroidId } from '#platform/device/android-id.ts';

export interface DeviceIds {
  deviceId: string;
  /** Depends on the Android ID alone, so it outlives an update of the system. */
  pureDeviceId: string;
}

/**
 * The ids by which the back end knows this device. Nothing stores them: they stay the same only as
 * long as every step here does.
 */
export async function deriveDeviceIds(): Promise<DeviceIds> {
  const [androidId, info] = await Promise.all([
    loadAndroidId().catch(() => null),
    loadAndroidDeviceInfo().catch(() => undefined),
  ]);
  if (!androidId) {
    const id = info ? pseudoId(info) : timeId(Date.now());
    return { deviceId: id, pureDeviceId: id };
  }
  const properties = info
    ? [
        info.board,
        info.brand,
        info.device,
        info.hardware,
        info.product,
        info.model,
        info.manufacturer,
      ]
    : [];
  return {
    deviceId: nameBasedUuid([androidId, ...properties].join('')),
    pureDeviceId: nameBasedUuid(androidId),
  };
}

function pseudoId(info: AndroidDeviceInfo): string {
  const properties = [
    info.board,
    info.brand,
    info.supportedAbis[0] ?? '',
    info.device,
    info.manufacturer,
    info.model,
    info.product,
  ];
  const digits = properties.map((property) => property.length % 10);
  return uuidOfNumbers(textHash(`27${digits.join('')}`), textHash('serial'));
}

/** The last resort: another one at every launch. */
const timeId = (now: number) => uuidOfNumbers(BigInt(now), integerHash(BigInt(now)));

/** Version 3 in its layout, but over the name alone, without a namespace. */
function nameBasedUuid(name: string): string {
  const bytes = md5(new TextEncoder().encode(name));
  const view = new DataView(bytes.buffer, bytes.byteOffset);
  view.setUint8(6, (view.getUint8(6) & 0x0f) | 0x30);
  view.setUint8(8, (view.getUint8(8) & 0x3f) | 0x80);
  return formatUuid(bytesToHex(bytes));
}

const uuidOfNumbers = (high: bigint, low: bigint) =>
  formatUuid(((high << 64n) | low).toString(16).padStart(32, '0'));

const formatUuid = (hex: string) =>
  hex.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');

/** Jenkins's one-at-a-time hash of an ASCII text: 30 bits, never 0. */
function textHash(text: string): bigint {
  let hash = 0;
  for (let i = 0; i < text.length; i++) {
    hash = (hash + text.charCodeAt(i)) | 0;
    hash = (hash + (hash << 10)) | 0;
    hash ^= hash >>> 6;
  }
  hash = (hash + (hash << 3)) | 0;
  hash ^= hash >>> 11;
  hash = (hash + (hash << 15)) | 0;
  return BigInt(hash & 0x3fffffff || 1);
}

function integerHash(value: bigint): bigint {
  const product = value * 11_601n;
  const folded = BigInt.asUintN(64, product) ^ (product >> 64n);
  return (folded ^ (folded >> 32n)) & 0x3fffffffn;
}
