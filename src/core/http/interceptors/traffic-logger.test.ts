/*
 * Checks the exact text of the log records, with and without remote values. `recordsOf` leads one
 * request through the three hooks of the logger and reads the messages back from the `Talker` that
 * the logger writes to. The tests compare the whole history, so it must be empty when each of them
 * starts.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { FirebaseRemoteConfig } from '#platform/firebase/firebase-remote-config.ts';
import type { HttpRequest, HttpResponse } from '../dio.ts';
import { DioException } from '../dio-exception.ts';
import { TalkerDioLoggerRemoteConfigService } from '../talker-dio-logger-remote-config-service.ts';
import { TrafficLogger } from './traffic-logger.ts';

const requestTo = (path: string): HttpRequest => ({
  method: 'POST',
  baseUrl: 'https://host/',
  path,
  query: {},
  headers: new Headers({ Authorization: 'Bearer a.b' }),
  data: { level: 3 },
  responseType: 'json',
  extra: {},
});

/** The records of one request, its answer and its failure. */
async function recordsOf(path: string, remoteValues: Record<string, string>, extra = {}) {
  // The settings come from the real service, so its default values are under test as well.
  const remoteConfig = new FirebaseRemoteConfigCustom(new FirebaseRemoteConfig(remoteValues));
  const logger = new TrafficLogger(
    new TalkerDioLoggerRemoteConfigService(remoteConfig).createSettings(),
  );
  const request = { ...requestTo(path), extra };
  const response = {
    request,
    status: 400,
    statusMessage: 'Bad',
    headers: new Headers({ 'X-A': '1' }),
    data: { code: 7 },
  } as unknown as HttpResponse;
  // This has to come first: it notes the time of sending in the `extra` that the answer and the
  // failure share. Without it their records would say `NaN ms`, which the replacement below does
  // not match.
  logger.onRequest(request);
  logger.onResponse(response);
  await logger.onError(new DioException('badResponse', request, 'Status 400', { response }));
  const { history } = getIt.get(Talker);
  return history.map(({ message }) => message.replace(/\d+ ms/, 'n ms'));
}

// The body of the answer is missing from the second record, as it is off by default, while the
// failure shows the same body. `Headers` gives the names in lower case.
test('the records of the traffic as they are without remote values', async () => {
  expect(await recordsOf('shop', {})).toEqual([
    '[http-request] [POST] https://host/shop\nData: {\n  "level": 3\n}\n' +
      'Headers: {\n  "authorization": "*****"\n}',
    '[http-response] [POST] https://host/shop\nStatus: 400\nTime: n ms\nMessage: Bad\n' +
      'Headers: {\n  "x-a": "1"\n}',
    '[http-error] [POST] https://host/shop\nStatus: 400\nTime: n ms\nMessage: Status 400\n' +
      'Data: {\n  "code": 7\n}\nHeaders: {\n  "x-a": "1"\n}',
  ]);
});

// The bodies are switched on here, those of the request and the failure by default, so it is the
// address alone that keeps them out. Both patterns end right after the message, where `Data` would
// follow.
test('remote values choose the parts, but never show the bodies of a sign-in', async () => {
  const remoteValues = {
    dio_log_print_request_headers: 'false',
    dio_log_print_response_headers: 'false',
    dio_log_print_response_data: 'true',
    dio_log_print_error_headers: 'false',
  };
  expect(await recordsOf('api/v1/authenticate/refresh', remoteValues)).toEqual([
    '[http-request] [POST] https://host/api/v1/authenticate/refresh',
    expect.stringMatching(/\nMessage: Bad$/),
    expect.stringMatching(/\nMessage: Status 400$/),
  ]);
});

// This address is not one of a sign-in, so the key in `extra` alone has to hide the body.
test('the parameters of an analytics event stay out of the log, wherever it is sent', async () => {
  const [request] = await recordsOf('elsewhere', {}, { configurableEndpointKey: 'analytics' });
  expect(request).not.toContain('level');
});
