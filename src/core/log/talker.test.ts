/*
 * Follows records from the Talker through the filter to the crash reporter, with the real filter
 * and observer and a fake only at the far end. Covered are the choice between a report and a plain
 * line, the text of a record, the limit of the history and the filter modes that remote
 * configuration can set. Expected values are whole lists, so a record that is reported twice or
 * lands in the wrong place fails too.
 */
import { ValiError } from 'valibot';
import { expect, test, vi } from 'vitest';
import { DioException } from '#core/http/dio-exception.ts';
import { HttpException, HttpRequestNonFatalException } from '#core/http/http-exception.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { type CrashReport, FirebaseCrashlytics } from '#platform/firebase/firebase-crashlytics.ts';
import { FirebaseRemoteConfig } from '#platform/firebase/firebase-remote-config.ts';
import { fakeHost } from '#test/fake-host.ts';
import { ClassSourceTalkerFilter } from './class-source-talker-filter.ts';
import { CrashlyticsTalkerObserver } from './crashlytics-talker-observer.ts';
import { LogFilterRemoteConfigService } from './log-filter-remote-config-service.ts';
import { NonFatalException } from './non-fatal.ts';
import { recordText, Talker } from './talker.ts';

class SaveNonFatalException extends NonFatalException {}

/**
 * Stands in for Crashlytics with just the two methods used here. A missing stack is stored as an
 * empty string, so that `stacks` and `reports` keep the same indexes.
 */
function crashReporter() {
  const reports: [reason: string | undefined, fatal: boolean, error: string][] = [];
  const stacks: string[] = [];
  const lines: string[] = [];
  const observer = new CrashlyticsTalkerObserver({
    log: async (line: string) => lines.push(line),
    recordError: async ({ reason, fatal, error, stack = '' }: CrashReport) => {
      reports.push([reason, fatal, error]);
      stacks.push(stack);
    },
  } as never);
  return { observer, reports, stacks, lines };
}

test('what was handled becomes a report by its kind, everything else a line', () => {
  const { observer, reports, stacks, lines } = crashReporter();
  const talker = new Talker(new ClassSourceTalkerFilter([]), observer);
  // The values given to a non-fatal exception become part of the reported text, and its kind
  // becomes the tag.
  talker.handle(new SaveNonFatalException({ id: 7, original: new Error('full') }), '[shop] a');
  // A plain Error is the one case here that counts as fatal. Talker masks only the message, so the
  // masked token in the exception's own text shows that the observer masks as well.
  talker.handle(new Error('token: abc'), '[shop] b');
  // A TypeError is a fault by `isFault`, so it takes the `onError` path: tagged ERROR and not
  // fatal.
  talker.handle(new TypeError('x is undefined'), '[shop] c');
  // ValiError takes its message from the first issue, so an issue with nothing but a message is
  // enough.
  talker.handle(new ValiError([{ message: 'no number' } as never]), '[shop] data');
  // What is no Error goes through `log` instead: the text itself becomes the message, and '[shop]
  // d' is dropped.
  talker.handle('a text', '[shop] d');
  const request = { method: 'GET', baseUrl: 'https://host/', path: 'a?b=1', query: {} } as never;
  // A request that got no answer is not fatal, whether it is handled bare or found as the cause of
  // another error.
  const unanswered = new DioException('connectionError', request, 'gone');
  talker.handle(unanswered, '[shop] bare');
  talker.handle(new Error('no update', { cause: unanswered }), '[splash] wrapped');
  const failure = HttpException.fromDioException(unanswered);
  // Without a status the reason shows a question mark, and the query is cut: 'a?b=1' is reported
  // as 'a'.
  talker.handle(new HttpRequestNonFatalException(failure), '[network] e');
  expect(reports).toEqual([
    ['[NON_FATAL] [shop] a', false, 'SaveNonFatalException(id: 7, original: Error: full)'],
    ['[EXCEPTION] [shop] b', true, 'Error: token: *****'],
    ['[ERROR] [shop] c', false, 'TypeError: x is undefined'],
    ['[ERROR] [shop] data', false, 'ValiError: no number'],
    ['[EXCEPTION] [shop] bare', false, 'DioException [connectionError]: gone'],
    ['[EXCEPTION] [splash] wrapped', false, 'Error: no update'],
    ['[HTTP ?] GET https://host/a - [network] e', false, expect.any(String)],
  ]);
  // That of the wrapped failure, not of its wrapper.
  expect(stacks[0]).toMatch(/^Error: full/);
  // The failure was turned into an HttpException and then put into a non-fatal one, yet the stack
  // starts with the DioException.
  expect(stacks.at(-1)).toMatch(/^DioException: gone/);
  // `cause` serves as well as `original` for finding the stack.
  talker.handle(new SaveNonFatalException({ cause: new Error('late') }), '[ftue] f');
  expect(stacks.at(-1)).toMatch(/^Error: late/);
  // One line only: a record that became a report is not written as a line too.
  expect(lines).toEqual([expect.stringMatching(/^\[error\] \| .*ms \| a text$/)]);
});

test.each([
  ['fails tells the console each time', 'gone', ['gone', 'gone']],
  ['is missing tells it once', 'missing_plugin', [expect.stringContaining('No implementation')]],
])('a crash reporter that %s, and is no crash of the application', async (_, code, told) => {
  const onConsole = vi.spyOn(console, 'error').mockImplementation(() => {});
  // Every call to the host is rejected, both the line from `warning` and the report from `handle`;
  // hence two failures in the first case.
  fakeHost(() => Promise.reject({ code, message: code }));
  const observer = new CrashlyticsTalkerObserver(new FirebaseCrashlytics());
  const talker = new Talker(new ClassSourceTalkerFilter([]), observer);
  talker.warning('a');
  talker.handle(new Error('b'), '[shop] b');
  // The rejections arrive after the talker has returned, so the console has to be polled.
  await expect.poll(() => onConsole.mock.calls.map(([error]) => error.message)).toEqual(told);
});

test('a record as a line', () => {
  // Built from local parts, since `recordText` reads local hours; the result is the same in every
  // time zone. Minutes and seconds are padded to two digits, hours and milliseconds are not.
  const time = new Date(2026, 0, 1, 9, 5, 3, 87);
  const record = { title: 'hud', level: 'info', message: 'hi', time } as const;
  expect(recordText(record)).toBe('[hud] | 9:05:03 87ms | hi');
  expect(recordText({ ...record, exception: new Error('x'), stack: 'at y' })).toBe(
    '[hud] | 9:05:03 87ms | hi\nError: x\nStackTrace: at y',
  );
});

test('the history keeps the last thousand', () => {
  const talker = new Talker(new ClassSourceTalkerFilter([]), crashReporter().observer);
  // Runs 1001 times, from '0' to '1000', so exactly the oldest record falls out and '1' comes
  // first.
  for (let i = 0; i <= 1000; i++) talker.log({ level: 'debug', message: String(i) });
  expect([talker.history.length, talker.history[0]?.message]).toEqual([1000, '1']);
});

// Remote rules replace the built-in list: under the blacklist 'hud' passes again. Blanks after
// commas are ignored. A mode in capitals is not recognized and lets everything through, like
// 'disabled', while a JSON list is read as plain text that matches no key.
test.each([
  ['built in', undefined, undefined, ['shop', 'exception', undefined]],
  ['disabled', 'disabled', '[]', ['hud', 'shop', 'exception', undefined]],
  ['whitelist', 'whitelist', 'shop, chat', ['shop', undefined]],
  ['blacklist', 'blacklist', 'exception', ['hud', 'shop', undefined]],
  ['in capitals', 'WHITELIST', 'shop', ['hud', 'shop', 'exception', undefined]],
  ['a JSON list', 'whitelist', '["shop"]', [undefined]],
])('filter %s lets through', (_, mode, sources, accepted) => {
  const filter = new ClassSourceTalkerFilter(['hud']);
  // The first case never runs the service, so the built-in list stays in force.
  if (mode && sources) {
    const values = { log_filter_mode: mode, log_filter_sources: sources };
    const remoteConfig = new FirebaseRemoteConfigCustom(new FirebaseRemoteConfig(values));
    new LogFilterRemoteConfigService(filter, remoteConfig).updateFromRemoteConfig();
  }
  // The undefined key stands for a record without a source, which passes in every mode.
  const keys = ['hud', 'shop', 'exception', undefined];
  expect(keys.filter((key) => filter.filter({ key }))).toEqual(accepted);
});
