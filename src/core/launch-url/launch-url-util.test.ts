/*
 * Runs the link opener against a stubbed launcher and stubbed analytics, and checks that each
 * outcome leaves exactly one event and that only a failure leaves a report.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { LaunchUrlUtil } from './launch-url-util.ts';

// The last address makes `new URL` throw, so it fails although the stubbed launcher would have
// answered true.
test.each([
  ['https://tavermo.example/terms', true, 'UrlRedirect'],
  ['https://tavermo.example/terms', false, 'UrlRedirectFailed'],
  ['no address', true, 'UrlRedirectFailed'],
])('%s, opened: %s', async (url, isOpened, event) => {
  const events: unknown[] = [];
  const analytics = {
    logEvent: (name: string, parameters: object) => {
      events.push([name, parameters]);
    },
  } as never;
  await new LaunchUrlUtil(analytics, {
    launch: async () => isOpened,
  } as never).safeLaunchUrlInBrowserByUrl(url);

  expect(events).toEqual([[event, expect.objectContaining({ url })]]);
  const [report] = getIt.get(Talker).history;
  if (event === 'UrlRedirect') expect(report).toBeUndefined();
  else expect(String(report?.exception)).toMatch(`NonFatalException: Failed to launch ${url}: `);
});
