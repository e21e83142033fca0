/*
 * Drives the whole pipeline against pictures served by a test server and files on the device
 * storage. Each start makes a new pipeline over the same disk, so a second start within a test
 * plays a restart of the application. The tests look at the size of what is shown, the requests
 * made, the calls to the transcoder and the files left behind. Age rules are tested by moving the
 * system time forward, and races by gates and polling.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import { ImageTranscoder } from '#plugins/image-transcoder-native/image-transcoder.ts';
import { drawPicture, servePictures } from '#test/pictures.ts';
import { imageSizeBucket } from '../image-size-bucket.ts';
import {
  blobFileName,
  indexDirectory,
  resourceDirectory,
  schemaMarker,
  sourceDirectory,
  urlHashOf,
} from './image-cache-layout.ts';
import { ImagePipeline } from './image-pipeline.ts';

const day = 24 * 3600_000;
const [wide, tall] = await Promise.all([drawPicture(600, 300), drawPicture(150, 300)]);

/**
 * Answers as a server with validators does: a request that carries the current ETag gets an empty
 * 304, any other gets the body.
 */
const answer =
  (body: Blob, etag = '"v1"') =>
  ({ headers }: Request) =>
    headers.get('if-none-match') === etag
      ? new Response(null, { status: 304 })
      : new Response(body, { headers: { etag, 'content-length': `${body.size}` } });

const sources = () => deviceFiles.list(sourceDirectory);
const resources = () => deviceFiles.list(resourceDirectory);
/**
 * Collects the exceptions logged as errors; warnings are left out.
 */
const reports = () =>
  getIt.get(Talker).history.flatMap((it) => (it.level === 'error' ? String(it.exception) : []));
/**
 * Moves relative to the present mocked time, so repeated calls add up.
 */
const passTime = (ms: number) => vi.setSystemTime(Date.now() + ms);

/** One run of the application, on the disk that the runs before it have left. */
function start(settings: Record<string, number> = {}) {
  const transcoder = new ImageTranscoder();
  const transcode = vi.spyOn(transcoder, 'transcode');
  const invalidated: string[] = [];
  // A setting that the test does not give reads as 0.
  const tuning = new ImageCacheTuning({ getInt: (key) => settings[key] ?? 0 });
  const pipeline = new ImagePipeline(tuning, { next: (url) => invalidated.push(url) }, transcoder);
  onTestFinished(() => pipeline.dispose());
  /** Gives the size of what is shown. */
  async function show(path: string, bucket?: number, signal = new AbortController().signal) {
    const url = new URL(path, 'https://cdn.example').href;
    const image = await pipeline.decode({ url, bucket, priority: 'normal' }, signal);
    const { naturalWidth, naturalHeight } = Object.assign(new Image(), { src: image.url });
    return `${naturalWidth}x${naturalHeight}`;
  }
  return { pipeline, transcode, invalidated, show };
}

// Sides are rounded up to a bucket and limited by the screen: 97 becomes 128, and 5000 on a screen
// of 2400 becomes 2400. With a screen of 0 the limit is 4096.
test.each([
  [4096, 96, 96],
  [4096, 97, 128],
  [2400, 2100, 2400],
  [2400, 5000, 2400],
  [0, 5000, 4096],
])('on a screen of %d a side of %d has the bucket %d', (cap, side, bucket) => {
  expect(imageSizeBucket(cap, side)).toBe(bucket);
});

// Quotes are dropped and other characters become a dash with the hex of each UTF-8 byte, so "é"
// gives "-C3-A9". The tag part is cut to 96 characters, and the size follows it. A weak tag, a tag
// of "._" and a size of 0 give no name.
test.each([
  ['"abc-123"', 5120, 'abc-2D123_5120'],
  ['"../é"', 1, '..-2F-C3-A9_1'],
  ['x'.repeat(120), 1, `${'x'.repeat(96)}_1`],
  ['W/"abc"', 5120, undefined],
  ['"._"', 5120, undefined],
  ['"abc"', 0, undefined],
])('the ETag %s of %d bytes names the blob %s', (etag, size, name) => {
  expect(blobFileName(size, etag)).toBe(name);
});

test('one download serves every size, also after a restart', async () => {
  const asked = servePictures({ '/a': answer(wide) });
  const first = start();
  const shown = await Promise.all([256, 256, 1024].map((bucket) => first.show('/a', bucket)));
  expect(shown).toEqual(['256x128', '256x128', '600x300']);
  // The two requests for 256 share one transcode, and 1024 takes the other.
  expect(first.transcode).toHaveBeenCalledTimes(2);
  await first.pipeline.dispose();

  const second = start();
  expect(await second.show('/a', 256)).toBe('256x128');
  // The original's longest side is 600, so the wanted 2048 shrinks to 600. The derivative made for
  // 1024 covers that, and no transcode is needed.
  expect(await second.show('/a', 2048)).toBe('600x300');
  expect(second.transcode).not.toHaveBeenCalled();
  expect(await second.show('/a', 128)).toBe('128x64');
  // The 128 is made from the derivative of 256, not from the original.
  expect(second.transcode.mock.lastCall?.[0].sourcePath).toMatch(/resource.*_256$/);
  expect(asked).toHaveLength(1);
  expect(await sources()).toEqual([`v1_${wide.size}`]);
});

test('an ETag shares files within its host only', async () => {
  // The size is part of the blob name, so the pictures are padded to equal length. Then all three
  // answers have the same tag and size, and only the host can tell them apart.
  const size = Math.max(wide.size, tall.size);
  const padded = (picture: Blob) => answer(new Blob([picture, ' '.repeat(size - picture.size)]));
  servePictures({ '/a': padded(wide), '/b': padded(wide), '/c': padded(tall) });
  const first = start();
  await first.show('/a', 96);
  expect(await first.show('/b', 96)).toBe('96x48');
  // The second address finds the first one's derivative, so the transcoder is not called again.
  expect(first.transcode).toHaveBeenCalledOnce();
  await first.pipeline.dispose();

  expect(await start().show('https://other.example/c', 96)).toBe('48x96');
  // The name made of tag and size belongs to the first host, so the picture of the other host is
  // stored under the hash of its address.
  expect(await sources()).toEqual([urlHashOf('https://other.example/c'), `v1_${size}`].sort());
});

// Three answers of 5xx use up the first load, and the second load makes the fourth request. A 403
// is not retried but may be asked again by the next load, while a 410 marks the address dead, so
// the second load fails without a request.
test.each([
  [[503, 503, 200], 3, true],
  [[503, 500, 503], 4, true],
  [[403], 2, true],
  [[410], 1, false],
])('answers of %j cost %d requests for two loads', async (statuses, requests, isShown) => {
  const left = [...statuses];
  // When the list has run out, the server answers 200.
  const asked = servePictures({ '/a': () => new Response(wide, { status: left.shift() ?? 200 }) });
  const { show } = start();
  await show('/a', 96).catch(() => {});
  expect(await show('/a', 96).then(Boolean, () => false)).toBe(isShown);
  expect(asked).toHaveLength(requests);
  // One second more than the 300 seconds for which an address stays dead.
  passTime(301_000);
  expect(await show('/a', 96)).toBe('96x48');
});

test('a download ends with its last viewer, silently, and the next one begins anew', async () => {
  const answers: Parameters<typeof servePictures>[0] = {
    '/a': ({ signal }) => new Promise((_, fail) => signal.addEventListener('abort', fail)),
  };
  const asked = servePictures(answers);
  const { show } = start();
  const viewers = [new AbortController(), new AbortController()];
  const loads = Promise.allSettled(viewers.map(({ signal }) => show('/a', 96, signal)));
  await expect.poll(() => asked).toHaveLength(1);
  // The state of the request is read right after each viewer leaves: it must survive the first and
  // end with the second.
  const aborted = viewers.map((viewer) => {
    viewer.abort();
    return asked[0]?.signal.aborted;
  });
  expect(aborted).toEqual([false, true]);
  await loads;
  answers['/a'] = wide;
  expect(await show('/a', 96)).toBe('96x48');
  // Leaving is no failure, so the cancelled download must not show up among the errors.
  expect(reports()).toEqual([]);
});

test.each([
  ['confirmed', answer(wide), '96x48', []],
  ['changed', answer(tall, '"v2"'), '48x96', ['https://cdn.example/a']],
])('an old picture that is %s is asked about once', async (_, later, size, invalidated) => {
  const answers = { '/a': answer(wide) };
  const asked = servePictures(answers);
  const first = start();
  await first.show('/a', 96);
  await first.pipeline.dispose();
  // Long enough for the original to count as stale. No clean-up runs here, so it is still on the
  // disk.
  passTime(8 * day);
  answers['/a'] = later;

  const second = start();
  // This resolves with the old picture; the question to the server goes on in the background.
  await second.pipeline.resolve({ url: 'https://cdn.example/a', bucket: 96, priority: 'low' });
  const index = async () =>
    (await deviceFiles.open(`${indexDirectory}/image_cache_sources`))?.text();
  // Waits until the index on the disk carries the present time, the sign that the background
  // answer has been recorded.
  await expect.poll(index).toContain(`8,${Date.now()},`);
  await expect.poll(() => second.invalidated).toEqual(invalidated);
  expect(await second.show('/a', 96)).toBe(size);
  // The first request has no validator and the second carries the stored tag. The last show adds
  // none, because an address is checked once a run.
  expect(asked.map(({ headers }) => headers.get('if-none-match'))).toEqual([null, '"v1"']);
  // One original and one derivative, also after a change: the files of the old version must be
  // gone.
  expect([await sources(), await resources()].flat()).toHaveLength(2);
});

test('a picture that changed after its original had gone is renewed at every size', async () => {
  const answers = { '/a': wide };
  servePictures(answers);
  const { pipeline, invalidated, show } = start();
  await show('/a', 96);
  passTime(4 * day);
  // After four days this removes the original but keeps the derivative, so there is no source
  // entry left to validate against.
  await pipeline.eviction.collectGarbage();
  answers['/a'] = tall;
  // The old derivative is shown first, while the missing original is downloaded in the background.
  expect(await show('/a', 96)).toBe('96x48');
  await expect.poll(() => invalidated).toEqual(['https://cdn.example/a']);
  expect(await show('/a', 96)).toBe('48x96');
});

test.each([
  ['raster', 96, wide],
  [
    'vector',
    undefined,
    new Blob(['<svg xmlns="http://www.w3.org/2000/svg" width="96" height="48"/>']),
  ],
])('a login page in place of a %s picture is not kept', async (_, bucket, picture) => {
  // The byte order mark and the line break in front must not hide the page from the check for
  // HTML.
  const answers = { '/a': new Blob(['\uFEFF\n<!DOCTYPE html>']) };
  servePictures(answers);
  const { show } = start();
  await expect(show('/a', bucket)).rejects.toThrow(/path: cache\/images\/source/);
  answers['/a'] = picture;
  // The first failure has discarded the stored page, so this load asks the server again.
  expect(await show('/a', bucket)).toBe('96x48');
  expect(reports()).toHaveLength(1);
});

test('a login page that was only prefetched does not stay on the disk', async () => {
  servePictures({ '/a': answer(new Blob(['<html>'])) });
  const request = { url: 'https://cdn.example/a', bucket: 96, priority: 'low' } as const;
  // The transcode fails and leaves a cap for decoding, which makes the prefetch go on to a decode.
  // That decode fails too, and discards the file.
  await expect(start().pipeline.prefetch(request)).rejects.toThrow();
  expect(await sources()).toEqual([]);
});

test('a picture without an end is not read for ever', async () => {
  const megabyte = new Uint8Array(1_000_000);
  // Each pull hands over another megabyte and the stream never closes, so only a limit on the size
  // can end the download.
  const endless = () => new ReadableStream({ pull: (it) => it.enqueue(megabyte) });
  const asked = servePictures({ '/a': () => new Response(endless()) });
  await expect(start().show('/a', 96)).rejects.toThrow(/more than/);
  // A body that is too long is not worth a retry.
  expect(asked).toHaveLength(1);
});

test('without a disk a picture comes from the network, at its size', async () => {
  servePictures({ '/a': answer(wide) });
  // The bytes can't be stored, so they are handed on in memory and scaled down when they are
  // decoded.
  vi.spyOn(deviceFiles, 'write').mockRejectedValue(new Error('full'));
  expect(await start().show('/a', 128)).toBe('128x64');
});

test.each([
  [schemaMarker, '1'],
  [`${indexDirectory}/image_cache_resources`, '[1,8,0,null]'],
])('a cache whose %s holds %s is begun anew', async (path, content) => {
  servePictures({ '/a': answer(wide), '/b': answer(tall, 'b') });
  const first = start();
  await first.show('/a', 96);
  await first.pipeline.dispose();
  await deviceFiles.write(path, content);
  // Only the second address is asked for, so a surviving file of the first could come from nothing
  // but the old cache.
  await start().show('/b', 96);
  expect(await sources()).toEqual([`b_${tall.size}`]);
});

test('over the budget, the longest unused original goes', async () => {
  const heavy = (name: string) => answer(new Blob([new Uint8Array(400_000)]), name);
  servePictures({ '/a': heavy('a'), '/b': heavy('b'), '/c': heavy('c') });
  const { pipeline } = start({ image_cache_source_budget_mb: 1 });
  // Three originals of 400,000 bytes exceed the budget of one megabyte, and two fit. The second
  // use of "a" makes "b" the one unused for longest.
  for (const name of 'abac') {
    passTime(1000);
    await pipeline.resolve({
      url: `https://cdn.example/${name}`,
      bucket: undefined,
      priority: 'low',
    });
  }
  await expect.poll(sources).toEqual(['a_400000', 'c_400000']);
});

test('an original that waits to be transcoded outlasts the budget, and goes afterwards', async () => {
  // The added bytes make the two originals together exceed one megabyte, while either one alone
  // fits.
  const heavy = (name: string) => answer(new Blob([wide, new Uint8Array(600_000)]), name);
  servePictures({ '/a': heavy('a'), '/b': heavy('b') });
  const { pipeline, transcode, show } = start({ image_cache_source_budget_mb: 1 });
  const gate = Promise.withResolvers<void>();
  // Calls a new transcoder after the gate, since the spied one would only run this mock again.
  transcode.mockImplementation((it) =>
    gate.promise.then(() => new ImageTranscoder().transcode(it)),
  );
  const passes = vi.spyOn(pipeline.eviction, 'enforceBudgets');
  const shown = Promise.all([show('/a', 96), show('/b', 96)]);
  // Both budget calls, one for each download, have to settle while the gate is shut; otherwise the
  // originals would not have been put to the test.
  await expect
    .poll(() => passes.mock.settledResults.map(({ type }) => type))
    .toEqual(['fulfilled', 'fulfilled']);
  gate.resolve();
  expect(await shown).toEqual(['96x48', '96x48']);
  await expect.poll(sources).toHaveLength(1);
});

test('the clean-up takes what has expired or is left over, and spares the young', async () => {
  servePictures({ '/a': answer(wide) });
  const first = start();
  await first.show('/a', 96);
  for (const name of ['orphan_96', 'killed_96.1.tmp', 'foreign']) {
    await deviceFiles.write(`${resourceDirectory}/${name}`, 'x');
  }
  const counts = async () => {
    await first.pipeline.eviction.collectGarbage();
    return [(await sources()).length, (await resources()).length];
  };
  // Four files: the derivative and the three strays, all too young to be touched.
  expect(await counts()).toEqual([1, 4]);
  passTime(2 * day);
  // The orphan and the temporary file are gone. The derivative and the foreign file stay, and the
  // original has not expired yet.
  expect(await counts()).toEqual([1, 2]);
  passTime(2 * day);
  // Four days in all, past the age of an unused original but not that of a derivative.
  expect(await counts()).toEqual([0, 2]);
  passTime(27 * day);
  await counts();
  // After 31 days the derivative has expired as well. A name that the cache does not recognise is
  // never removed.
  expect(await resources()).toEqual(['foreign']);
});
