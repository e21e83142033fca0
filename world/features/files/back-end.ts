/*
 * Plays the server from which the game's files, the application's package and the client library
 * are downloaded. One group of routes describes a download by size, hash and URL, and the routes
 * under //files deliver it. The two agree because noise gives the same bytes for the same name and
 * size, so packages and libraries are made anew for each request, while the maps are kept in
 * state.
 */
import { createHash } from 'node:crypto';
import { crc32 } from 'hash-wasm';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { type HostedFile, makeGame } from './game.ts';
import { noise } from './noise.ts';

const host = 'https://files.tavermo.example';
const installedBuild = 100;

/** Each map is made when it is first asked for. */
const games = () => new Map<string, Promise<Map<string, HostedFile>>>();

/**
 * Unknown names are refused before anything is built or kept for them.
 */
function gameOf(call: Call, map: string) {
  if (map !== 'velno_novo' && map !== 'velno_classic')
    throw new Refusal(404, 'NOT_FOUND', `No map ${map}`);
  // The promise is stored, not its result, and nothing is awaited in between, so requests that
  // arrive during the building share one game.
  const game = call.state(games).get(map) ?? makeGame(map);
  call.state(games).set(map, game);
  return game;
}

/**
 * Lists either the archives or the other files, by path. Each value is hash, size and URL, with a
 * fourth entry, true, for important files alone: handling.cfg gives [hash, 3000, URL, true].
 */
async function manifest(call: Call, map: string, ofArchives: boolean) {
  const entries = [...(await gameOf(call, map))]
    .filter(([path]) => path.endsWith('.zip') === ofArchives)
    .map(([path, { hash, bytes, isImportant }]) => [
      path,
      [hash, bytes.length, `${host}/game/${path}`, ...(isImportant ? [true] : [])],
    ]);
  return ok(Object.fromEntries(entries));
}

/** The first line is what the phone's package manager reads. */
const packageOf = (build: number) =>
  Buffer.concat([
    Buffer.from(`versionCode=${build}\n`),
    noise('package', build > installedBuild ? 2_000_000 : 2000),
  ]);

/**
 * Build 101 becomes version 1.0.1. Size and checksum are taken from the whole package, its
 * versionCode line included, as the download route sends it.
 */
async function packageInfo(build: number) {
  const bytes = packageOf(build);
  const fileName = `tavermo_b${build}.apk`;
  // While unset, rollout stays undefined. The salt is the file name, so it differs from build to
  // build.
  const percentage = process.env.APK_ROLLOUT;
  return {
    versionName: `1.0.${build - installedBuild}`,
    versionCode: build,
    fileName,
    fileSize: bytes.length,
    fileUrl: `${host}/packages/${fileName}`,
    crc32Hash: await crc32(bytes),
    rollout: percentage && { enabled: true, percentage: Number(percentage), salt: fileName },
  };
}

/** The phone has 100: `APK_BUILD=101 ./start` publishes a newer one, `APK_ROLLOUT=30` to some only. */
const latestBuild = () => Number(process.env.APK_BUILD ?? installedBuild);
const latestPackage = async () => ok(await packageInfo(latestBuild()));

/**
 * The family alone decides the bytes, so the size and hash in the description match the later
 * download.
 */
const libraryOf = (call: Call) => noise(call.param('family'), 300_000);

export const routes: Routes = {
  'GET /api/v1/servers/files_hashes': (call) =>
    manifest(call, String(call.headers['x-game-map']), call.query.get('kind') === 'zip'),
  'GET /branches/:branch/info/:map/:name': (call) =>
    manifest(call, call.param('map'), call.param('name').startsWith('zip_')),

  'GET //files/game/*path': async (call) => {
    const path = call.param('path');
    // The map is read from the start of the path: velno_classic/game.set belongs to velno_classic.
    // The client libraries have no such start and are looked up in velno_novo; both maps hold them
    // with the same bytes.
    const file = (await gameOf(call, /^velno_\w+/.exec(path)?.[0] ?? 'velno_novo')).get(path);
    if (!file) throw new Refusal(404, 'NOT_FOUND', `No file ${path}`);
    // The same hash as in the manifest, in the quotes that an ETag requires.
    return ok(file.bytes, { etag: `"${file.hash}"` });
  },

  'GET /api/v1/servers/apk_info': latestPackage,
  'GET /api/v1/servers/apk_info/:utm': latestPackage,
  'GET /api/v1/servers/apk_builds': async () =>
    ok({
      builds: await Promise.all([2, 1, 0].map((newer) => packageInfo(installedBuild + newer))),
    }),
  'GET //files/packages/:name': (call) => ok(packageOf(Number(/\d+/.exec(call.param('name'))))),

  'GET /api/v1/client/direct-files/:family': (call) =>
    ok({
      fileName: 'libvelno.so',
      fileUrl: `${host}/client/${call.param('family')}/libvelno.so`,
      fileSize: libraryOf(call).length,
      sha256Hash: createHash('sha256').update(libraryOf(call)).digest('hex'),
    }),
  'GET //files/client/:family/libvelno.so': (call) => ok(libraryOf(call)),
};
