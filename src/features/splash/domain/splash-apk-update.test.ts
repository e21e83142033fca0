/*
 * Runs the real update service against a faked back end, package manager and installer. The helper
 * starts the app with a valid package description that a test can alter, and records the content
 * of whatever reaches the installer. The tests cover refused packages, the gradual rollout and a
 * file altered after its download.
 */
import { crc32, sha256 } from 'hash-wasm';
import { expect, test } from 'vitest';
import { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { startApp } from '#test/start-app.ts';
import { SplashApkUpdateDomainService } from './splash-apk-update-domain-service.ts';

/**
 * Size and checksum fit the served body, the seven bytes of "package", so an unaltered description
 * passes.
 */
const build = {
  versionName: '2.0.0',
  versionCode: 7,
  fileName: 'app_b121.apk',
  fileSize: 7,
  fileUrl: 'https://cdn.example/app',
  crc32Hash: await crc32('package'),
};

/**
 * A Response replaces the whole answer, while other objects override single fields. The merge
 * happens per request, so a nested object altered later shows in the next answer.
 */
async function start(change: object = {}) {
  const installed: unknown[] = [];
  await startApp({
    server: null,
    backEnd: {
      'GET /api/v1/servers/apk_info': () =>
        change instanceof Response ? change : { ...build, ...change },
      'GET /app': () => new Response('package'),
    },
    device: {
      'package_manager getPackageArchiveInfo': () => ({ versionCode: 7 }),
      'package_installer installApk': async (args) =>
        installed.push(await (await deviceFiles.open(Object(args).path))?.text()),
    },
  });
  const service = getIt.get(SplashApkUpdateDomainService);
  return {
    service,
    installed,
    update: async () => (await service.updateGame({ forceCheck: false })).kind,
  };
}

// The first row's high versionCode doesn't lead to an install by itself. The row with 8 disagrees
// with the 7 that the faked package manager reads from the archive.
test.each([
  [{ fileName: 'app_b120.apk', versionCode: 999 }, 'openMain'],
  [{ fileName: '../app_b121.apk' }, 'errorValidateApk'],
  [{ fileUrl: 'http://cdn.example/app' }, 'errorValidateApk'],
  [{ crc32Hash: '00000000' }, 'errorValidateApk'],
  [{ versionCode: 8 }, 'errorValidateApk'],
  [{ fileSize: 1e15 }, 'insufficientStorage'],
  [new Response('', { status: 404 }), 'error'],
])('a package with %j is not installed: %s', async (change, kind) => {
  const { update, installed } = await start(change);
  expect(await update()).toBe(kind);
  // One comparison covers both: nothing was installed and no file stayed in the downloads.
  expect([...installed, ...(await deviceFiles.walk('external/downloads'))]).toEqual([]);
});

test('a device gets the package once the rollout has passed its bucket, and never a changed copy', async () => {
  const rollout = { enabled: true, salt: 'spring', percentage: 0 };
  const { service, update, installed } = await start({ rollout });
  const digest = await sha256(`spring:${getIt.get(DeviceIdInteractor).getPureDeviceId()}`);
  // Computes the device's bucket from 0 to 99. With bucket 42, a percentage of 42 still leaves the
  // device out and 43 lets it in.
  rollout.percentage = Number.parseInt(digest.slice(0, 8), 16) % 100;
  expect(await update()).toBe('openMain');
  rollout.percentage++;
  expect(await update()).toBe('apkInstallStarted');

  const path = 'external/downloads/app_b121.apk';
  // As long as the original, so the size alone can't give the change away.
  await deviceFiles.write(path, 'malware');
  await service.retryInstall(path);
  // The second "package" shows that the retry fetched a fresh copy instead of installing the
  // altered one.
  expect(installed).toEqual(['package', 'package']);
});
