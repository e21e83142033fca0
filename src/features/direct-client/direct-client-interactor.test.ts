import { sha256 } from 'hash-wasm';
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { startApp } from '#test/start-app.ts';
import { DirectClientInteractor } from './direct-client-interactor.ts';

const hash = await sha256('library');
const path = `support/direct-client/arm64-v8a/${hash}/libvelno.so`;

test.each([
  ['a good library', {}, 'library', undefined, 1, true],
  ['a copy from an earlier run', {}, 'library', 'library', 0, true],
  ['a copy that has changed', {}, 'library', 'changed', 1, true],
  ['other bytes', {}, 'LIBRARY', undefined, 1, false],
  ['more bytes', {}, 'library!', undefined, 1, false],
  [
    'a login in the address',
    { fileUrl: 'https://me@cdn.example/lib' },
    'library',
    undefined,
    0,
    false,
  ],
  ['another name', { fileName: '../libvelno.so' }, 'library', undefined, 0, false],
])('%s', async (_, change, sent, cached, downloads, isLoaded) => {
  if (cached) await deviceFiles.write(path, cached);
  const file = {
    fileName: 'libvelno.so',
    fileUrl: 'https://cdn.example/lib',
    fileSize: 7,
    sha256Hash: hash.toUpperCase(),
  };
  const first = (args: unknown) => Object(args)[0];
  const app = await startApp({
    server: null,
    remoteConfig: { direct_client_update_enabled: 'true' },
    device: {
      'client game:directClientPlatform': () => 'arm64-v8a',
      'client game:loadDirectClient': first,
      'client game:loadDirectClientInBackground': first,
    },
    backEnd: {
      'GET /api/v1/client/direct-files/arm64-v8a': () => ({ ...file, ...change }),
      'GET /lib': () => new Response(sent),
    },
  });
  const client = getIt.get(DirectClientInteractor);
  const loaded = isLoaded ? path : undefined;
  expect(await Promise.all([client.prepare(), client.prepare()])).toEqual([loaded, loaded]);
  expect(app.requests.filter(({ url }) => url.endsWith('/lib'))).toHaveLength(downloads);
  expect(await deviceFiles.walk('support/direct-client')).toEqual(isLoaded ? [path] : []);
});
