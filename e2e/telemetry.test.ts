/*
 * Checks where analytics events end up and where pushes and links lead. The routing rules come
 * from the remote configuration, so an event may reach the telemetry, the back end or both. One
 * refusal is queued before the start to see that the event is kept and sent again. In the second
 * test a push or link sets off navigation, and the stack reported to the client shows which
 * screens were let through.
 */
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';

const events = '/api/v1/analytics/events';

test('events go where the rules say, and refused ones after the next start', async () => {
  const player = await openPlayer({
    remoteConfig: {
      jank_stats_enabled: true,
      analytics_routing: {
        rules: [{ event_types: ['FirstOpenLauncher', 'GameRunning'], channel: 'both' }],
      },
    },
    answers: [{ method: 'POST', path: events, status: 400, times: 1 }],
  });
  // Reduces each posted body to its event type, in order of arrival, so that repeats stay visible.
  const posted = async () =>
    (await player.backEnd.requests(events)).map(({ body }) => JSON.parse(body ?? '').type);
  // The sign-in re-sends too. While the database opens, it would only join the splash's re-sending.
  await expect
    .poll(async () => JSON.stringify(await player.device.calls()))
    .toContain('Cached analytics event for retry');
  await player.enterGame();
  // The first entry is the refused post, the second the same event sent again, and the third comes
  // from entering the game.
  await expect.poll(posted).toEqual(['FirstOpenLauncher', 'FirstOpenLauncher', 'GameRunning']);
  // Order and further records do not matter here, unlike in the exact list above.
  await expect.poll(player.telemetry).toEqual(
    expect.arrayContaining([
      {
        type: 'event',
        name: 'GameRunning',
        parameters: expect.objectContaining({
          auth_type: 'google',
          utm: 541,
          environment: 'prod',
          account_uid: expect.any(String),
          server_id: expect.any(Number),
          char_id: expect.any(Number),
        }),
      },
      { type: 'key', key: 'uid', value: expect.stringMatching(/./) },
      expect.objectContaining({
        name: 'jank_stats_AuthRoute',
        attributes: { name: 'AuthRoute' },
      }),
    ]),
  );
  // A second launch is no longer a first one, so it reports under another name. The rules do not
  // list that name, so it is looked for in the telemetry.
  await player.restart();
  await expect
    .poll(player.telemetry)
    .toContainEqual(expect.objectContaining({ name: 'OpenLauncher' }));
});

test('a push and a link open the screens that the player may open', async () => {
  const player = await openPlayer();
  // Gives the arguments of the latest call, hence the extra brackets around the expected stack.
  const stack = async () => (await player.client.received('navigation:onStackChanged')).at(-1);
  await player.enterGame();
  await expect.poll(() => player.backEnd.requests('/v1/devices/register')).toHaveLength(1);

  // This push counts as already opened, yet its screen must not appear: the next stack holds only
  // the HUD and the tire screen. The second push has to be tapped by its title first.
  await player.device.set({ push: { opened: true, data: { link: '/casino/dice' } } });
  await player.device.set({
    push: { title: 'Look', data: { deeplink: 'tavermo://tire', campaign_id: 'c1' } },
  });
  await player.tap('Look');
  await expect.poll(stack).toEqual([['/hud', '/tire']]);
  await expect.poll(player.telemetry).toContainEqual({
    type: 'event',
    name: 'push_opened',
    parameters: expect.objectContaining({ campaign_id: 'c1' }),
  });
  await player.device.set({ link: 'tavermo://styling' });
  await expect.poll(stack).toEqual([['/hud', '/tire', '/styling']]);
});
