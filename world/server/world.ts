/*
 * Starts one local HTTP server and sends each request to the first taker: the back end's hosts,
 * the bundled scripts, the doors, then the built application or Vite. Doors let a caller read the
 * recorded requests, script answers, set the remote config and reset the world. An error on the
 * way ends in one place, which picks the status.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { BackEndHosts } from './back-end-hosts.ts';
import { BadRequest } from './bad-request.ts';
import { bundlePageScripts } from './page-scripts.ts';
import { serveSources } from './sources.ts';
import { serveFile } from './static-files.ts';

type Door = (body: string) => unknown;

interface Options {
  /** The built application. Without one, the sources are served, and an edit shows at once. */
  appDir?: string;
  /**
   * With 0 the system picks a free port; the returned address names the real one.
   */
  port?: number;
}

/** One server for the application, the doors of the world and the back end's hosts. */
export async function startWorld({ appDir, port = 0 }: Options) {
  let scripts = await bundlePageScripts();
  const hosts = new BackEndHosts();
  let remoteConfig: unknown = {};
  // When this changes, pages forget what their device was set to; a new server is a reset too.
  let reset = Date.now();

  const doors: Record<string, Door> = {
    'GET /world/requests': () => hosts.requests,
    'POST /world/answers': (body) => hosts.script(readObject(body)),
    'GET /world/remote-config': () => remoteConfig,
    'PUT /world/remote-config': (body) => {
      // `readObject` throws before the assignment, so a bad body leaves the old config in place.
      remoteConfig = readObject(body);
    },
    'POST /world/reset': () => {
      hosts.reset();
      remoteConfig = {};
      // The number reaches pages through `addWorld`, which reads it anew for each page.
      reset += 1;
    },
  };

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const [path = '/'] = (request.url ?? '/').split('?');
    if (hosts.owns(path)) return hosts.answer(request, response);

    // Over the sources, a load of the page's script rebuilds the whole set, so the other scripts
    // are renewed with it.
    if (!appDir && path === '/world/page.js') scripts = await bundlePageScripts();
    const script = scripts.get(path);
    if (script) {
      response.setHeader('content-type', 'text/javascript; charset=utf-8');
      response.setHeader('cache-control', 'no-cache');
      response.end(script);
      return;
    }
    const door = doors[`${request.method} ${path}`];
    if (door) {
      const result = door(await text(request));
      // A door that returns nothing answers 204; an empty object or list is still a 200 with JSON.
      response.statusCode = result === undefined ? 204 : 200;
      response.setHeader('content-type', 'application/json');
      response.end(result === undefined ? undefined : JSON.stringify(result));
      return;
    }
    if (appDir) await serveFile(appDir, path, request, response, addWorld);
    else sources?.middlewares(request, response);
  }

  // Only the first `<script` is replaced, which puts the world's script ahead of the page's own.
  // HTML without one stays as it is.
  const addWorld = (html: string) =>
    html.replace('<script', `<script src="/world/page.js" data-reset="${reset}"></script><script`);

  const server = createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      // The status is already out, so breaking the connection is the one way left to show the
      // failure.
      if (response.headersSent) return response.destroy();
      response.statusCode = error instanceof BadRequest ? 400 : 500;
      response.end(String(error));
    });
  });
  const sources = appDir ? undefined : await serveSources(server, addWorld);
  // Listening comes last: the handler uses `sources`, which has no value before the line above is
  // done. A port already taken rejects here.
  await once(server.listen(port, '127.0.0.1'), 'listening');

  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close() {
      await sources?.close();
      // Connections kept open would otherwise hold back the `close` event awaited next.
      server.closeAllConnections();
      await once(server.close(), 'close');
    },
  };
}

function readObject(body: string): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(body);
  } catch (error) {
    throw new BadRequest(String(error));
  }
  // `typeof` says `object` for `null` and lists as well, so both are ruled out by name.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new BadRequest('Expected a JSON object');
  }
  return { ...value };
}
