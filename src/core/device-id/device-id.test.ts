import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { fakeHost } from '#test/fake-host.ts';
import { DeviceFingerprintService } from './device-fingerprint-service.ts';
import { DeviceIdInteractor } from './device-id-interactor.ts';
import { InstallIdService } from './install-id-service.ts';

const info = {
  board: 'orion-7',
  brand: 'Lumen',
  device: 'lum7',
  fingerprint: 'Lumen/lum7eu/lum7:14',
  hardware: 'qcom',
  host: 'build-07',
  id: 'LM7.240801.012',
  isPhysicalDevice: true,
  manufacturer: 'LumenX',
  model: 'Lumen 7',
  product: 'lum7eu',
  release: '14',
  sdkInt: 34,
  supportedAbis: ['x86', 'armeabi-v7a'],
  tags: 'release-keys',
  type: 'user',
};

/** A device that answers these channels; others fail. Gives what counts the calls. */
function device(answers: Record<string, unknown>) {
  const invoke = vi.fn(async (channel: string) => {
    if (channel in answers) return answers[channel];
    throw { code: 'missing_plugin' };
  });
  fakeHost(invoke);
  return invoke;
}

const androidId = '9774d56d682e549c';
const pureId = 'cf95dc53-f383-39a8-b6fd-749f3ef439cd';
const pseudoId = '00000000-1ba1-6c07-0000-0000063ff393';
const pseudoIdWithoutAbi = '00000000-31e6-30d0-0000-0000063ff393';
const timeId = '0000018b-cfe5-6800-0000-00001a9bf8c8';

test.each([
  // what the device tells, device id, pure device id
  [{ android_id: androidId, device_info: info }, '9bee9838-d88c-3f2b-b000-b22dde9ad508', pureId],
  [{ android_id: androidId }, pureId, pureId],
  [{ android_id: '', device_info: info }, pseudoId, pseudoId],
  [{ device_info: { ...info, supportedAbis: [] } }, pseudoIdWithoutAbi, pseudoIdWithoutAbi],
  [{}, timeId, timeId],
])('a device that tells %o', async (answers, deviceId, pureDeviceId) => {
  device(answers);
  vi.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const interactor = new DeviceIdInteractor();
  expect(() => interactor.getDeviceId()).toThrow('DeviceId not initialized');
  await interactor.init();
  expect(interactor.getDeviceId()).toBe(deviceId);
  expect(interactor.getPureDeviceId()).toBe(pureDeviceId);
});

test('an install id is created on need and outlives the process', async () => {
  await new SharedPrefsService(localStorage).save('install_id', '');
  const service = new InstallIdService(new SharedPrefsService(localStorage));
  expect(service.getSyncInstallId()).toBe('');
  const id = await service.getInstallId();
  expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  const later = new InstallIdService(new SharedPrefsService(localStorage));
  expect([later.getSyncInstallId(), await later.getInstallId()]).toEqual([id, id]);
});

test('without secure random numbers the install id comes from the time', async () => {
  vi.spyOn(crypto, 'randomUUID').mockImplementation(() => {
    throw new Error('no entropy');
  });
  vi.spyOn(Date, 'now').mockReturnValue(1_700_000_000_000);
  const service = new InstallIdService(new SharedPrefsService(localStorage));
  expect(await service.getInstallId()).toBe('d30e0f31-07af-5494-aeb0-65e817ea0704');
  expect(getIt.get(Talker).history.map(({ message }) => message)).toEqual([
    '[installId] Failed to generate UUID v4 with CryptoRNG',
  ]);
});

test('the fingerprint is read once, and again only after a failure', async () => {
  const service = new DeviceFingerprintService();
  device({});
  expect(await service.getDeviceFingerprint()).toEqual({
    platform: 'android',
    error: expect.stringContaining('device_info'),
  });

  const calls = device({ device_info: info });
  const [fingerprint] = await Promise.all([
    service.getDeviceFingerprint(),
    service.getDeviceFingerprint(),
  ]);
  await service.getDeviceFingerprint();
  expect(calls).toHaveBeenCalledTimes(1);
  const { id, release, ...properties } = info;
  expect(fingerprint).toEqual({
    ...properties,
    platform: 'android',
    androidId: id,
    systemVersion: release,
  });
});
