/*
 * Runs the installation in a started app with an old pack on disk, and checks the events, the
 * files left behind and the error that callers get. The free space is scripted, so a test decides
 * what each check of the disk finds.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { StorageSpaceNativeApi } from '#plugins/storage-space-native/storage-space-native.ts';
import { startApp } from '#test/start-app.ts';
import { TutorialCacheInteractor } from './tutorial-cache-interactor.ts';

const oldFile = 'external/hard_tutorial/old.dat';

async function start(freeBytes: number[], device = {}) {
  await deviceFiles.write(oldFile, 'old');
  // Each query takes the next number from the list.
  const space = { freeBytes: async () => freeBytes.shift() };
  const app = await startApp({ server: null, device, standIns: [[StorageSpaceNativeApi, space]] });
  // Events from the start of the app would otherwise mix with those of the installation.
  app.events.length = 0;
  return {
    pack: getIt.get(TutorialCacheInteractor),
    events: () => app.events.map(([type]) => type),
  };
}

test('callers share one installation, which takes the old pack’s place and is not repeated', async () => {
  const { pack, events } = await start([1e9]);
  await Promise.all([pack.ensureReady(), pack.ensureReady()]);
  await pack.ensureReady();
  // Three calls give one pair: the first two share a run, and the third finds the version
  // installed.
  expect(events()).toEqual(['HardTutorialCacheUnpackStart', 'HardTutorialCacheUnpackSuccess']);
  expect(await deviceFiles.exists(oldFile)).toBe(false);
  const map = await deviceFiles.open('external/hard_tutorial/data/maps/harbour.ipl');
  expect(await map?.text()).toContain('taxi_stand');
});

// With 0 bytes the first check fails before anything is removed, so the old file stays. In the
// other cases the unpack itself fails after the removal, and the second number decides whether
// lack of space is named as the reason.
test.each([
  [[0], 'TutorialCacheStorageNonFatalException', true],
  [[1e9, 0], 'TutorialCacheStorageNonFatalException', false],
  [[1e9, 1e9], 'TutorialCacheUnpackNonFatalException', false],
])('an unpack that would fail, with %j bytes free, is a %s', async (free, name, keepsOld) => {
  const device = { 'file_tools_native unpackAssetTarZst': () => Promise.reject({ code: 'IO' }) };
  const { pack, events } = await start(free, device);
  await expect(pack.ensureReady()).rejects.toMatchObject({ name });
  expect(events().at(-1)).toBe('HardTutorialCacheUnpackFail');
  expect(await deviceFiles.walk('external/hard_tutorial')).toEqual(keepsOld ? [oldFile] : []);
});
