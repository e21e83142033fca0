import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright';
import { beforeAll, beforeEach, expect, onTestFinished, test } from 'vitest';
import { Player } from './player.ts';

/** An application that does nothing but open the client's library and answer its calls. */
const application = {
  'index.html': `<!doctype html>
    <html>
      <head><link rel="icon" href="data:," /><script type="module" src="/app.js"></script></head>
      <body></body>
    </html>`,
  'app.js': `
    window.calls = [];
    window.openBridge = (path, texts = []) => {
      const { url, process } = platformHost.openLibrary(path);
      const inbound = new MessageChannel();
      inbound.port1.onmessage = ({ data: [replyPort, callId, json] }) => {
        calls.push(json);
        replyPort?.postMessage([callId, '{"result":true}']);
      };
      const worker = new Worker('/worker.js', { type: 'module' });
      worker.postMessage({ url, process, port: inbound.port2, texts }, [process, inbound.port2]);
      return new Promise((resolve) => {
        worker.onmessage = ({ data }) => resolve(data);
      });
    };`,
  'worker.js': `
    onmessage = async ({ data: { url, process, port, texts } }) => {
      const library = await import(url).catch(() => null);
      if (!library) return postMessage('not opened');
      library.attach(process);
      const result = library.InitializeApiDLAndPort(port);
      for (const text of texts) library.RunClientMethod(new TextEncoder().encode(text + '\\0'));
      postMessage(result);
    };`,
  'kit.html': '',
  'app/chunk.js': '',
};

let appDir: string;
let page: Page;
let player: Player;

beforeAll(async () => {
  appDir = await mkdtemp(join(tmpdir(), 'world-'));
  await mkdir(join(appDir, 'app'));
  for (const [name, text] of Object.entries(application)) await writeFile(join(appDir, name), text);
  return () => rm(appDir, { recursive: true });
});

beforeEach(async () => {
  player = await Player.open({ appDir });
  page = player.page;
  return () => player.close();
});

async function door(method: string, name: string, body?: unknown) {
  const response = await fetch(`${player.address}/world/${name}`, {
    method,
    body: JSON.stringify(body),
  });
  expect(response.ok).toBe(true);
  return response.status === 204 ? undefined : response.json();
}

function invoke(channel: string, method: string, args: unknown = null): Promise<unknown> {
  return page.evaluate(
    ([channel, method, args]) =>
      window.platformHost?.invoke(channel, method, args).catch((error) => `failed: ${error.code}`),
    [channel, method, args] as const,
  );
}

test('writes down requests and gives scripted answers before its own', async () => {
  const flags = { method: 'GET', path: 'api/v1/ff' };
  await door('POST', 'answers', { ...flags, status: 503, body: { error: {} }, times: 1 });
  await door('POST', 'answers', { ...flags, close: true, times: 1 });

  const outcomes = await page.evaluate(async () => {
    const load = () =>
      fetch('https://api.tavermo.example/api/v1/ff?lang=pt', { cache: 'no-store' });
    const outcomes = [];
    for (let attempt = 0; attempt < 3; attempt++) {
      outcomes.push(await load().then(({ status, url }) => ({ status, url }), String));
    }
    const order = new Request('https://dev-shop.tavermo.example/api/v1/orders', {
      method: 'POST',
      headers: { 'X-Client': 'android' },
      body: '{"price": 5.0}',
    });
    outcomes.push((await fetch(order)).status);
    return outcomes;
  });

  const url = 'https://api.tavermo.example/api/v1/ff?lang=pt';
  expect(outcomes).toEqual([
    { status: 503, url },
    'TypeError: Failed to fetch',
    { status: 200, url },
    401,
  ]);
  expect(await door('GET', 'requests')).toMatchObject([
    { method: 'GET', url, body: null },
    { method: 'GET', url },
    { method: 'GET', url },
    {
      method: 'POST',
      url: 'https://dev-shop.tavermo.example/api/v1/orders',
      headers: { 'x-client': 'android', host: 'dev-shop.tavermo.example' },
      body: '{"price": 5.0}',
      at: expect.any(Number),
    },
  ]);
});

test('refuses an answer that it would not give as asked', async () => {
  const body = JSON.stringify({ method: 'GET', path: '/a', delay: 50 });
  const { status } = await fetch(`${player.address}/world/answers`, { method: 'POST', body });
  expect(status).toBe(400);
});

test('a request can be given up or lost with the connection; a reset forgets its answer', async () => {
  await door('POST', 'answers', { method: 'GET', path: '/slow', delayMs: 5000 });
  await door('POST', 'answers', { method: 'get', path: '/até já' });
  const outcomes = await page.evaluate(async () => {
    const load = (path: string, signal: AbortSignal | null = null) =>
      fetch(`https://api.tavermo.example${path}`, { signal }).then(
        ({ status }) => status,
        ({ name }) => name,
      );
    const givenUp = await load('/slow', AbortSignal.timeout(500));
    const lost = load('/até já');
    window.world.device.set({ online: false });
    window.world.device.set({ online: true });
    return [givenUp, await lost, await load('/até já')];
  });
  expect(outcomes).toEqual(['TimeoutError', 'TypeError', 200]);

  await door('POST', 'reset');
  const status = () => fetch('https://api.tavermo.example/até já').then(({ status }) => status);
  expect(await page.evaluate(status)).toBe(404);
});

test('says when an answer is still the same', async () => {
  const statuses = await page.evaluate(async () => {
    const load = (etag: string | null) =>
      fetch('https://api.tavermo.example/api/v1/ff', { headers: { 'if-none-match': `${etag}` } });
    const first = await load('"old"');
    return [first.status, (await load(first.headers.get('etag'))).status];
  });
  expect(statuses).toEqual([200, 304]);
});

test('is the back end of a page that comes from elsewhere', async () => {
  const html = `<script src="${player.address}/world/back-end.js"></script>`;
  const elsewhere = createServer((_, response) => response.end(html)).listen(0, '127.0.0.1');
  await once(elsewhere, 'listening');
  onTestFinished(() => void elsewhere.close());
  await page.goto(`http://127.0.0.1:${(elsewhere.address() as AddressInfo).port}/`);

  const answers = await page.evaluate(async () => {
    const load = async (path: string, method: string, headers: HeadersInit) => {
      const { status, headers: answered } = await fetch(
        `https://api.tavermo.example/api/v1/${path}`,
        { method, headers },
      );
      return [status, answered.has('etag')];
    };
    const authorization = 'Bearer veteran-access-token';
    return [
      await load('ff', 'GET', { 'if-none-match': '"old"' }),
      await load('accounts/me', 'PATCH', { authorization, 'x-client': 'android' }),
    ];
  });
  expect(answers).toEqual([
    [200, true],
    [200, false],
  ]);
});

test('redirects like a browser: another host never sees the credentials', async () => {
  const location = 'https://files.tavermo.example/moved';
  await door('POST', 'answers', { method: 'POST', path: '/a', status: 303, headers: { location } });
  await door('POST', 'answers', { method: 'GET', path: '/moved', body: 'not yet' });
  await door('POST', 'answers', { method: 'GET', path: '/moved', body: 'here' });

  const outcome = await page.evaluate(async () => {
    const send = (redirect: RequestRedirect) =>
      fetch('https://api.tavermo.example/a', {
        method: 'POST',
        headers: { authorization: 'Bearer secret' },
        redirect,
      });
    const followed = await send('follow');
    return [followed.url, followed.redirected, await followed.text(), (await send('manual')).type];
  });

  expect(outcome).toEqual([location, true, 'here', 'opaqueredirect']);
  const [first, second] = await door('GET', 'requests');
  expect(first.headers.authorization).toBe('Bearer secret');
  expect(second).toMatchObject({ method: 'GET', url: location });
  expect(second.headers.authorization).toBeUndefined();
});

test('does the work before its answer is lost, replaced or late', async () => {
  const flags = { method: 'POST', path: '/api/v1/authenticate/refresh', times: 1, afterWork: true };
  for (const loss of [{ close: true }, { status: 504 }, { delayMs: 100 }]) {
    await door('POST', 'reset');
    await door('POST', 'answers', { ...flags, ...loss });
    const outcomes = await page.evaluate(async () => {
      const refresh = () =>
        fetch('https://api.tavermo.example/api/v1/authenticate/refresh', {
          method: 'POST',
          body: JSON.stringify({ refresh_token: 'veteran-refresh-token' }),
        }).then(
          ({ status }) => status,
          () => 'lost',
        );
      return [await refresh(), await refresh()];
    });
    // The token is used up.
    expect(outcomes).toEqual([loss.close ? 'lost' : (loss.status ?? 200), 401]);
  }
});

test('renews a session once for each refresh token', async () => {
  const renew = () =>
    page.evaluate(async () => {
      const refresh = (token: string) =>
        fetch('https://api.tavermo.example/api/v1/authenticate/refresh', {
          method: 'POST',
          body: JSON.stringify({ refresh_token: token }),
        });
      const first = await refresh('veteran-refresh-token');
      const { refresh_token } = await first.json();
      const rest = [await refresh('veteran-refresh-token'), await refresh(refresh_token)];
      return [first, ...rest].map(({ status }) => status);
    });
  expect(await renew()).toEqual([200, 401, 200]);
  await door('POST', 'reset');
  expect(await renew()).toEqual([200, 401, 200]);
});

test('keeps remote values as text from one run of the application to the next', async () => {
  await door('PUT', 'remote-config', { on: true, count: 5, text: 'plain', map: { a: [1] } });
  const values = { on: 'true', count: '5', text: 'plain', map: '{"a":[1]}' };

  const fetchValues = () => invoke('firebase/remote_config', 'fetchAndActivate');
  expect(await fetchValues()).toEqual({ activated: true, values });
  expect(await fetchValues()).toEqual({ activated: false, values });
  await page.reload();
  expect(await invoke('firebase/core', 'initializeApp')).toEqual({ remoteConfig: values });
  await door('POST', 'reset');
  expect(await fetchValues()).toEqual({ activated: true, values: {} });
});

/** As browsers have it; TypeScript doesn't know it. */
type BatteryNavigator = Navigator & {
  getBattery(): Promise<EventTarget & { level: number; charging: boolean }>;
};

test('plays the device through what a browser tells a page', async () => {
  const look = () =>
    page.evaluate(async () => {
      const { level, charging } = await (navigator as BatteryNavigator).getBattery();
      const online = await fetch('https://api.tavermo.example/').then(
        () => true,
        () => false,
      );
      return {
        look: [document.visibilityState, document.hasFocus(), navigator.onLine, online],
        battery: [level, charging],
        locale: navigator.language,
      };
    });
  const untouched = await look();
  expect(untouched).toMatchObject({ look: ['visible', true, true, true], battery: [1, true] });

  const heard = await page.evaluate(async () => {
    const heard: string[] = [];
    for (const name of ['blur', 'focus', 'visibilitychange', 'languagechange', 'offline']) {
      window.addEventListener(name, () => heard.push(name));
    }
    const listen = (channel: string) =>
      window.platformHost?.listen(
        channel,
        null,
        (event) => heard.push(`${channel} ${JSON.stringify(event)}`),
        () => heard.push(`no ${channel}`),
      );
    for (const channel of ['navigation/back', 'firebase/remote_config/updates', 'unknown']) {
      listen(channel);
    }
    const battery = await (navigator as BatteryNavigator).getBattery();
    battery.addEventListener('levelchange', () => heard.push(`battery ${battery.level}`));
    const { device } = window.world;
    device.set({ battery: { charging: false }, permissions: { camera: 'denied' } });
    device.set({ lifecycle: 'paused' });
    device.set({ lifecycle: 'resumed', back: true, remoteConfigUpdated: ['on'] });
    device.set({ lifecycle: 'inactive' });
    device.set({ locales: ['pt-BR', 'pt'], online: false, battery: { level: 0.2 } });
    return heard;
  });
  expect(heard).toEqual([
    'no unknown',
    'blur',
    'visibilitychange',
    'visibilitychange',
    'focus',
    'navigation/back null',
    'firebase/remote_config/updates {"updatedKeys":["on"]}',
    'blur',
    'languagechange',
    'battery 0.2',
    'offline',
  ]);
  expect(await invoke('firebase/remote_config', 'fetchAndActivate')).toBe('failed: unavailable');
  const ask = (method: string, permission: string) => invoke('permissions', method, { permission });
  expect(await ask('request', 'microphone')).toBe('granted');
  expect(await ask('request', 'camera')).toBe('denied');
  expect(await ask('status', 'microphone')).toBe('granted');

  const set = { battery: [0.2, false], locale: 'pt-BR' };
  expect(await look()).toEqual({ ...set, look: ['visible', false, false, false] });
  await page.reload();
  expect(await look()).toEqual({ ...set, look: ['visible', true, false, false] });
  await door('POST', 'reset');
  await page.reload();
  expect(await look()).toEqual(untouched);
});

test('joins the client to a library that the application runs in a worker', async () => {
  const texts = ['{"method":"chat:sendMessage","args":["Olá \\u0007 🚗"]}', '\uFEFF', ''];
  // Before there is a port, the client's calls wait for it.
  const outcome = await page.evaluate(async (texts) => {
    const { client, device } = window.world;
    client.mute(true);
    const early = client.call('hud:isActive', [3], { reply: true });
    const app = window as unknown as {
      calls: string[];
      openBridge(path: string, texts?: string[]): Promise<unknown>;
    };
    const unknown = await app.openBridge('/elsewhere/libvelno.so');
    device.answer('libvelno.so', 'InitializeApiDLAndPort', 3);
    const refused = await app.openBridge('libvelno.so');
    const opened = await app.openBridge('libvelno.so', texts);

    for (let speed = 0; speed < 5000; speed++) client.call('speedometer:updateSpeed', [speed]);
    client.call('player:hp', '[40.0]');
    const answers = [await early, await client.call('ping:update', [1], { reply: true })];
    return { unknown, refused, opened, answers, calls: app.calls, received: client.received() };
  }, texts);

  expect(outcome).toMatchObject({
    unknown: 'not opened',
    refused: 3,
    opened: 0,
    answers: ['{"result":true}', '{"result":true}'],
    received: texts,
  });
  const speeds = Array.from(
    { length: 5000 },
    (_, speed) => `{"method":"speedometer:updateSpeed","args":[${speed}]}`,
  );
  expect(outcome.calls).toEqual([
    '{"method":"hud:isActive","args":[3]}',
    ...speeds,
    '{"method":"player:hp","args":[40.0]}',
    '{"method":"ping:update","args":[1]}',
  ]);
});

test('starts the game: start data, loading screen, player values', async () => {
  await page.evaluate("openBridge('libvelno.so')");
  await invoke('client', 'game:initGame', ['velno_novo']);
  const loaded = '{"method":"loadGameScreen:toggle","args":[false]}';
  await page.waitForFunction(`calls.includes('${loaded}')`);

  const calls: string[] = await page.evaluate('calls');
  const order = [
    'launcher:getServerIp',
    'loadGameScreen:toggle","args":[true]',
    'player:hp',
    loaded,
  ];
  const places = order.map((text) => calls.findIndex((call) => call.includes(text)));
  expect(places).toEqual(places.toSorted((a, b) => a - b));
  expect(places).not.toContain(-1);
  expect(await page.locator('canvas').isVisible()).toBe(true);
});

test('answers channels as scripted, then by itself, and keeps the telemetry', async () => {
  await page.evaluate(() => {
    window.world.device.answer('package_info', 'get', { error: { code: 'broken' } });
    window.world.device.answer('package_info', 'get', { version: '2.0.0' });
  });
  expect(await invoke('package_info', 'get')).toBe('failed: broken');
  expect(await invoke('package_info', 'get')).toEqual({ version: '2.0.0' });
  expect(await invoke('package_info', 'get')).toMatchObject({ version: '1.0.0' });
  expect(await invoke('package_info', 'put', [1])).toBe('failed: missing_plugin');

  const crash = { fatal: false, reason: 'NON_FATAL', error: 'Broken', stack: 'at x' };
  await invoke('firebase/analytics', 'logEvent', { name: 'Open', parameters: { a: 1 } });
  await invoke('firebase/crashlytics', 'log', { message: 'one' });
  await invoke('firebase/crashlytics', 'recordError', crash);
  await invoke('firebase/crashlytics', 'recordError', crash);
  await invoke('firebase/crashlytics', 'setUserIdentifier', { identifier: 'u1' });
  const id = await invoke('firebase/performance', 'newTrace', { name: 'app_start' });
  await invoke('firebase/performance', 'start', { id });
  await invoke('firebase/performance', 'incrementMetric', { id, name: 'tries', value: 2 });
  await invoke('firebase/performance', 'stop', { id });

  const { calls, telemetry } = await page.evaluate(() => ({
    calls: window.world.device.calls(),
    telemetry: window.world.telemetry(),
  }));
  expect(calls[3]).toEqual({ channel: 'package_info', method: 'put', args: [1] });
  expect(telemetry).toEqual([
    { type: 'event', name: 'Open', parameters: { a: 1 } },
    { type: 'crash', ...crash, log: ['one'] },
    { type: 'crash', ...crash, log: [] },
    { type: 'key', key: 'userId', value: 'u1' },
    {
      type: 'trace',
      name: 'app_start',
      attributes: {},
      metrics: { tries: 2 },
      durationMs: expect.any(Number),
    },
  ]);
});

test('serves the application: hashed files for ever, its page never, nothing outside', async () => {
  const served = async (path: string) => {
    const response = await fetch(player.address + path, { headers: { 'if-none-match': '"old"' } });
    return [path, response.status, response.headers.get('cache-control')];
  };
  const expected = [
    ['/', 200, 'no-store'],
    ['/kit', 200, 'no-store'],
    ['/app.js', 200, 'no-cache'],
    ['/app/chunk.js', 200, 'public, max-age=31536000, immutable'],
    ['/%2e%2e%2f%2e%2e%2fetc/passwd', 404, null],
    ['/%', 404, null],
  ] as const;
  expect(await Promise.all(expected.map(([path]) => served(path)))).toEqual(expected);
});

test('gives pieces of files and of binary answers, and cuts an answer when told to', async () => {
  const picture = `${player.address}/world/host/cdn/samples/coin.webp`;
  for (const url of [`${player.address}/app.js`, picture]) {
    const whole = Buffer.from(await (await fetch(url)).arrayBuffer());
    for (const [headers, status, bytes] of [
      [{ range: 'bytes=2-5' }, 206, whole.subarray(2, 6)],
      [{ range: 'bytes=9-' }, 206, whole.subarray(9)],
      [{ range: 'bytes=-3' }, 206, whole.subarray(-3)],
      [{ range: `bytes=${whole.length}-` }, 416, Buffer.of()],
      [{ range: 'bytes=2-5', 'if-range': '"old"' }, 200, whole],
    ] as const) {
      const response = await fetch(url, { headers });
      expect([response.status, Buffer.from(await response.arrayBuffer())]).toEqual([status, bytes]);
    }
  }
  const line = { cutAfterBytes: 20, bytesPerSecond: 200 };
  await player.backEnd.answer({ method: 'GET', path: '/samples/coin.webp', ...line });
  const cut = await fetch(picture);
  expect(cut.headers.get('content-type')).toBe('image/webp');
  await expect(cut.arrayBuffer()).rejects.toThrow();
});
