/*
 * Plays a rating through a started app with faked device calls and remote config, then compares
 * what reached the client, analytics and the device.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { RateUsBannerCubit } from './presentation/rate-us-banner-cubit.ts';

const minRating = 'rate_us_native_review_min_rating';

// A minimum of 0 or 9 is out of range and becomes 5: 3 stars then open nothing, and 5 stars open
// the store, as the native review is switched off.
test.each<[number, Record<string, string>, string[]]>([
  [4, {}, []],
  [5, {}, ['review']],
  [3, { [minRating]: '3' }, ['review']],
  [3, { [minRating]: '0' }, []],
  [5, { [minRating]: '9', rate_us_native_review_enabled: 'false' }, ['store']],
])('%i stars with %o open %o', async (rating, remoteConfig, expected) => {
  const opened: string[] = [];
  const app = await startApp({
    remoteConfig,
    device: {
      'in_app_review isAvailable': () => true,
      'in_app_review requestReview': () => opened.push('review'),
      'in_app_review openStoreListing': () => opened.push('store'),
    },
  });
  await app.call('rateUs:show');
  const cubit = getIt.get(RateUsBannerCubit);
  cubit.onSelectStar(rating);
  // The second call starts before the first is done and must add neither a message nor a review.
  await Promise.all([cubit.onClickRate(), cubit.onClickRate()]);
  expect(app.sent.filter((it) => it.startsWith('rateUs'))).toEqual([
    `rateUs:onClickRate [${rating}]`,
  ]);
  expect(app.events).toContainEqual(['RateUsRate', { source: 'ScreenRateUs', rating }]);
  expect(opened).toEqual(expected);
});
