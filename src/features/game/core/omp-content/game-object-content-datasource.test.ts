/*
 * Checks what the datasource sends and how it reads the answers, through a real `Dio` with `fetch`
 * replaced. Each test takes from `contentOf` a datasource and the list in which its requests are
 * recorded.
 */
import { expect, test, vi } from 'vitest';
import { Dio } from '#core/http/dio.ts';
import { GameObjectContentDatasource } from './game-object-content-datasource.ts';

/** A back end that gives every request one answer. */
function contentOf(answer: string) {
  const requests: string[] = [];
  vi.stubGlobal('fetch', async (url: string, { method, body }: RequestInit) => {
    // `join` turns a missing body into an empty string, and `trim` drops the space that this
    // leaves at the end.
    requests.push([method, url, body].join(' ').trim());
    return new Response(answer, { headers: { 'Content-Type': 'application/json' } });
  });
  const dio = new Dio({ headers: {}, connectTimeout: 0, receiveTimeout: 0 });
  return { requests, content: new GameObjectContentDatasource(dio, 'https://shop.test/') };
}

// A list repeats its key, as with 12 and 15, and a filter that isn't given is left out of the
// query. The answer stays a string although its content type is JSON.
test('lists are asked for by what is given, and come as text', async () => {
  const { requests, content } = contentOf('[{"id":"a"}]');
  expect(await content.getGameObjects(1, 'en', { ids: [12, 15] })).toBe('[{"id":"a"}]');
  await content.getGameObjects(2, 'en', { id: 7 });
  await content.getContentEntries(4, 'en', { ids: ['5'] });
  const base = 'GET https://shop.test/api/v1/content';
  expect(requests).toEqual([
    `${base}/game_objects?content_object_type=1&zez_ededuv_ads=12&zez_ededuv_ads=15&lang=en`,
    `${base}/game_objects?content_object_type=2&zez_ededuv_ad=7&lang=en`,
    `${base}/entries?type=4&ids=5&lang=en`,
  ]);
});

// The order is that of the answer, not of the question, and 5.2 comes back as 5.
test('ids come back sorted, as whole numbers', async () => {
  const { requests, content } = contentOf('{"zezEdeduvAds":[9.0,5.2]}');
  expect(await content.sortGameObjectIds([5, 9], 1)).toEqual([9, 5]);
  expect(requests).toEqual([
    'POST https://shop.test/api/v1/content/game_objects/sort_ids ' +
      '{"zezEdeduvAds":[5,9],"contentObjectType":1}',
  ]);
});

// Both ways of reading must reject: the list as text and the ids as an object.
test('an answer without a body is a failure', async () => {
  const { content } = contentOf('');
  await expect(content.getGameObjects(1, 'en', { id: 7 })).rejects.toThrow();
  await expect(content.sortGameObjectIds([5], 1)).rejects.toThrow();
});
