/*
 * Checks the text that a failed request turns into for reports. Each row builds a transport
 * failure, converts it with `HttpException.fromDioException` and compares the three lines of its
 * string form.
 */
import { expect, test } from 'vitest';
import type { HttpRequest } from './dio.ts';
import { DioException } from './dio-exception.ts';
import { HttpException } from './http-exception.ts';

/**
 * Without a status it gives a time-out that has no response. The query is on every request, so
 * each expected address also shows that it is dropped.
 */
const failure = (path: string, status?: number) => {
  const request: HttpRequest = {
    method: 'GET',
    baseUrl: '',
    path,
    query: { sku: 7 },
    headers: new Headers(),
    responseType: 'json',
    extra: {},
  };
  if (!status) return new DioException('receiveTimeout', request, 'late');
  const answer = { statusMessage: '', headers: new Headers(), bytes: new Uint8Array() };
  const response = { request, status, data: { a: 1 }, ...answer };
  return new DioException('badResponse', request, 'refused', { response });
};

// The rows cover a removed user, fragment and usual port, a kept port 8080 with the unlisted
// status 418, withheld sign-in data, and a missing response.
test.each([
  [
    failure('https://me:pw@api.test:443/shop#top', 503),
    'HTTP 503: Server error [GET https://api.test/shop]',
    '[Response data: {"a":1}]',
  ],
  [
    failure('http://api.test:8080/shop', 418),
    'HTTP 418: Client error [GET http://api.test:8080/shop]',
    '[Response data: {"a":1}]',
  ],
  [
    failure('https://api.test/api/v1/authenticate', 401),
    'HTTP 401: Unauthorized [GET https://api.test/api/v1/authenticate]',
    '[Response data: ]',
  ],
  [
    failure('https://api.test/shop'),
    'HTTP Error: Receive timeout [GET https://api.test/shop]',
    '[Response data: ]',
  ],
])('%s is described', (thrown, head, data) => {
  const text = String(HttpException.fromDioException(thrown));
  expect(text.split('\n')).toEqual([head, data, `[Original exception: ${thrown}]`]);
});
