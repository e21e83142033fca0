/*
 * Compares the formatters on one shared list of durations, so that their differences show side by
 * side. Separate tests cover hundredths, VIP slots given in hours, date-times and the month names
 * of several languages.
 */
import { expect, test } from 'vitest';
import { localDateTime, TimeFormatter } from './time-formatter.ts';

const s = 1000;
const min = 60 * s;
const h = 60 * min;
const d = 24 * h;

/**
 * The texts in the table below follow this order. The values sit at the edges: below zero, zero,
 * just under a minute, and exactly an hour and a day, where the smaller parts are 0.
 */
const durations = [
  -1,
  0,
  59.9 * s,
  7 * min + 5 * s,
  h,
  3 * h + 7 * min,
  d,
  2 * d + 5 * h + 30 * min,
];

test.each([
  ['formatCountdown', '0:00 | 0:00 | 0:59 | 7:05 | 0:00 | 7:00 | 0:00 | 30:00'],
  ['formatCountdownPadded', '00:00 | 00:00 | 00:59 | 07:05 | 00:00 | 07:00 | 00:00 | 30:00'],
  [
    'formatQuestCountdown',
    '00:00 | 00:00 | 00:59 | 07:05 | 01:00:00 | 03:07:00 | 01:00:00:00 | 02:05:30:00',
  ],
  [
    'formatStopwatch',
    '00:00.00 | 00:00.00 | 00:59.90 | 07:05.00 | 60:00.00 | 187:00.00 | 1440:00.00 | 3210:00.00',
  ],
  ['formatOfferRemaining', '< 1 min | < 1 min | < 1 min | 7m | 1h 00m | 3h 07m | 1d 00h | 2d 05h'],
  [
    'formatVipRemaining',
    '< 1 min | < 1 min | < 1 min | 7min | 1h 00min | 3h 07min | 1d 00h | 2d 05h',
  ],
  ['formatEventRemaining', '0m 00s | 0m 00s | 0m 59s | 7m 05s | 1h 00m | 3h 07m | 1d 00h | 2d 05h'],
  ['formatProductBadge', '< 1 MIN | < 1 MIN | < 1 MIN | 7M | 1H 00M | 3H 07M | 1D 00H | 2D 05H'],
  ['formatProductCompact', '< 1 min | < 1 min | < 1 min | 7m | 1h 0m | 3h 7m | 1d | 2d'],
  ['formatShelfLife', '< 1 min | < 1 min | < 1 min | 7m | 1h | 3h | 1d | 2d'],
  ['formatVipDuration', '0s | 0s | < 1 min | 7m | 1h | 3h 7m | 1d | 2d 5h 30m'],
  [
    'formatDhm',
    '0d 0h 0m | 0d 0h 0m | 0d 0h 0m | 0d 0h 7m | 0d 1h 0m | 0d 3h 7m | 1d 0h 0m | 2d 5h 30m',
  ],
] as const)('%s', (name, texts) => {
  expect(durations.map(TimeFormatter[name]).join(' | ')).toBe(texts);
});

test('a stopwatch cuts its hundredths', () => {
  expect(TimeFormatter.formatStopwatch(9999)).toBe('00:09.99');
  // 5,067 ms leaves 67 ms past the second, which is 6.7 hundredths and is cut to 06, not rounded
  // to 07.
  expect(TimeFormatter.formatStopwatch(2 * min + 5067)).toBe('02:05.06');
});

test('formatVipSlotDuration counts whole days from 24 hours on', () => {
  expect([23, 24, 47, 48].map(TimeFormatter.formatVipSlotDuration)).toEqual([
    '23h',
    '1d',
    '1d',
    '2d',
  ]);
});

// The formatters read the UTC fields. The first date holds 00:07 there already; the second is
// 00:07 on the device and has to be shifted by localDateTime, or it would show another hour
// wherever the device is not on UTC.
test.each([
  ['is written as it comes', new Date('2025-03-05T00:07Z')],
  ['of the device is its local time', localDateTime(new Date(2025, 2, 5, 0, 7))],
])('a date-time %s', (_, dateTime) => {
  expect(TimeFormatter.formatClockTime(dateTime)).toBe('00:07');
  expect(TimeFormatter.formatDateTime(dateTime)).toBe('05.03.2025, 00:07');
});

// A point is added only when the last month has none of its own: Russian May gets one, while
// Portuguese brings it along. Turkish needs upper case by its own rules, which make İ of i.
test.each([
  ['en', '5 APR - 12 MAY. 18:00'],
  ['ru', '5 АПР. - 12 МАЯ. 18:00'],
  ['pt-BR', '5 ABR. - 12 MAI. 18:00'],
  ['tr', '5 NİS - 12 MAY. 18:00'],
])('formatCaseAvailability in %s', (locale, text) => {
  // Months count from 0, so 3 is April and 4 is May.
  const start = new Date(2025, 3, 5);
  const end = new Date(2025, 4, 12, 18);
  expect(TimeFormatter.formatCaseAvailability(start, end, locale)).toBe(text);
});
