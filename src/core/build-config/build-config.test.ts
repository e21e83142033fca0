/*
 * Checks how definition texts become settings, including unreadable ones, and how the version
 * label is put together.
 */
import { expect, test } from 'vitest';
import { DevBuildConfig, DevMarketBuildConfig, DirectBuildConfig } from './build-config.ts';

const info = { appName: '', packageName: '', version: '1.4.2', buildNumber: '120' };

test.each([
  ['RETRY_DELAYS_MS', ' 500, x, 1500 ', 'retryDelaysMs', [500, 1500]],
  ['RETRY_DELAYS_MS', 'x', 'retryDelaysMs', [1000, 2000, 4000]],
  ['CONNECTION_TIMEOUT', 'soon', 'connectionTimeout', 0],
  ['IS_PLAY', 'TRUE', 'isPlay', false],
  ['IS_PLAY', 'true', 'isPlay', true],
  ['UTM', '', 'utm', ''],
] as const)('%s="%s"', (key, text, field, value) => {
  // An unreadable list leaves the default delays, while an unreadable number becomes 0 and an
  // empty text is kept as given.
  expect(new DirectBuildConfig(info, { [key]: text }).settings[field]).toEqual(value);
});

test('the version as players report it', () => {
  expect(new DirectBuildConfig(info).diagnosticLabel).toBe('A_DIR_R_1.4.2_120_64');
  // One letter makes the whole build number unusable, and 1 stands in for it.
  expect(new DirectBuildConfig({ ...info, buildNumber: '12a' }).versionCode).toBe(1);
  expect(new DevBuildConfig(info).diagnosticLabel).toBe('A_DIR_D_1.4.2_40936_64');
  expect(new DevMarketBuildConfig(info).diagnosticLabel).toMatch(/^A_MAR_D_/);
});
