/*
 * Tests the routing rules, the two forms of an event and the store of refused events. The first
 * two tests need no running application: the routing service gets a stub for its configuration,
 * and the forms are plain functions. The last one starts the application with a fake back end that
 * can be switched from refusing to accepting, and looks into the database table between the steps.
 */
import * as v from 'valibot';
import { expect, test } from 'vitest';
import { AppDatabase } from '#core/database/app-database.ts';
import { getIt } from '#core/di/get-it.ts';
import { startApp } from '#test/start-app.ts';
import { toApiForm, toFirebaseForm } from './analytics-event.ts';
import { AnalyticsRepository } from './analytics-repository.ts';
import { AnalyticsRoutingService } from './analytics-routing-service.ts';

/**
 * Takes `unknown` so that broken entries, such as the bare 7 below, can be put into the list.
 */
const rules = (...list: unknown[]) => JSON.stringify({ rules: list });
/**
 * Has no percentage, so it counts as 100 unless a case adds one.
 */
const all = { event_types: ['*'], channel: 'both' };

// The install id "abc" lies in bucket 75.
test.each([
  [rules({ ...all, percentage: 76 }), 'abc', 'both'],
  [rules({ ...all, percentage: 75.9 }), 'abc', 'firebase'],
  [rules(all), '', 'firebase'],
  [rules(7, all, { event_types: ['ShopEnter'], channel: 'backend' }), 'abc', 'backend'],
  [rules(all, { event_types: ['*', 'ShopEnter'], channel: 'backend' }), 'abc', 'both'],
  [rules({ channel: 'backend' }, { ...all, channel: 'mail' }), 'abc', 'firebase'],
  [rules(all, { channel: 1 }), 'abc', 'firebase'],
  ['{', 'abc', 'firebase'],
])('the rules %s send an event of "%s" to %s', (text, installId, channel) => {
  // An update calls only `getString`, so a stub with that one method will do.
  const routing = new AnalyticsRoutingService({ getString: () => text } as never);
  routing.updateFromRemoteConfig();
  expect(routing.resolveChannel('ShopEnter', installId)).toBe(channel);
});

test('each receiver gets an event in its own form', () => {
  const data = {
    session_id: 's',
    utm: 541,
    server_id: '7',
    char_id: 'x',
    event_name: 'shop',
    ok: true,
    gone: null,
  };
  const event = { type: 'ShopEnter', timestamp: 5, data };
  // `session_id` and the null value are left out, and `true` turns into the text 'true'; the other
  // values keep their types.
  expect(toFirebaseForm(event)).toEqual({
    name: 'ShopEnter',
    parameters: {
      timestamp: 5,
      utm: 541,
      server_id: '7',
      char_id: 'x',
      event_name: 'shop',
      ok: 'true',
    },
  });
  // Here `utm` 541 becomes the text '541' and `server_id` '7' the number 7, while 'x' is no number
  // and gives null. The event's own name 'shop' stays in `event`, since `meta` has 'launcher'
  // under the same key.
  const { meta, event: own } = toApiForm(event).data;
  expect(Object.keys(meta)).toHaveLength(14);
  expect(meta).toMatchObject({
    event_name: 'launcher',
    utm: '541',
    server_id: 7,
    char_id: null,
    session_id: 's',
    flavor: null,
  });
  expect(own).toEqual({ event_name: 'shop', ok: true, gone: null });
});

test('refused events wait, the oldest gives way at the limit, and overlapping re-sends post each once', async () => {
  // Read at each request, so switching it later changes the answers of the back end that already
  // runs.
  let isUp = false;
  const taken: string[] = [];
  await startApp({
    backEnd: {
      'POST /api/v1/analytics/events': async (request) =>
        isUp ? taken.push((await request.json()).type) : new Response(null, { status: 400 }),
    },
  });
  const [repository, database] = [getIt.get(AnalyticsRepository), getIt.get(AppDatabase)];
  const send = (type: string) => repository.sendToApi({ type, timestamp: 1, data: {} });
  const count = () =>
    database.select(
      v.object({ n: v.number() }),
      'SELECT COUNT(*) AS n FROM analytics_events_cache',
    );
  await send('first');
  await send('second');
  // Fills the table to the limit: 998 rows join the two real ones. The huge `created_at` sorts
  // them behind the real rows, so 'first' is the oldest when 'third' comes, and '[]' is no event,
  // so a sync can't post them.
  await database.run(`WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 998)
    INSERT INTO analytics_events_cache (source_type, event_json, created_at) SELECT 'api', '[]', 9e15 FROM n`);
  await send('third');
  expect(await count()).toEqual([{ n: 1000 }]);

  // Leaves 'second', 'third' and a single filler, the one with id 3.
  await database.run('DELETE FROM analytics_events_cache WHERE created_at = 9e15 AND id > 3');
  isUp = true;
  // Both calls start before either ends; if the second didn't join the first, `taken` would hold
  // names twice.
  await Promise.all([repository.syncCachedApiEvents(), repository.syncCachedApiEvents()]);
  expect(taken).toEqual(['second', 'third']);
  // The filler remains, because a row that can't be parsed is reported and not deleted.
  expect(await count()).toEqual([{ n: 1 }]);
});
