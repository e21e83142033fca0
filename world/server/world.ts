import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { text } from 'node:stream/consumers';
import { BackEndHosts } from './back-end-hosts.ts';
import { BadRequest } from './bad-request.ts';
import { bundlePageScripts } from './page-scripts.ts';
import { serveFile } from './static-files.ts';

type Door = (body: string) => unknown;

/** One server for the built application, the doors of the world and the back end's hosts. */
export function createWorld({ appDir }: { appDir: string }): Server {
  const scripts = bundlePageScripts();
  const hosts = new BackEndHosts();
  let remoteConfig: unknown = {};
  // When this changes, pages forget what their device was set to; a new server is a reset too.
  let reset = Date.now();

  const doors: Record<string, Door> = {
    'GET /world/requests': () => hosts.requests,
    'POST /world/answers': (body) => hosts.script(readObject(body)),
    'GET /world/remote-config': () => remoteConfig,
    'PUT /world/remote-config': (body) => {
      remoteConfig = readObject(body);
    },
    'POST /world/reset': () => {
      hosts.reset();
      remoteConfig = {};
      reset += 1;
    },
  };

  async function answer(request: IncomingMessage, response: ServerResponse) {
    const [path = '/'] = (request.url ?? '/').split('?');
    if (hosts.owns(path)) return hosts.answer(request, response);

    const script = (await scripts).get(path);
    if (script) {
      response.setHeader('content-type', 'text/javascript; charset=utf-8');
      response.setHeader('cache-control', 'no-cache');
      response.end(script);
      return;
    }
    const door = doors[`${request.method} ${path}`];
    if (door) {
      const result = door(await text(request));
      response.statusCode = result === undefined ? 204 : 200;
      response.setHeader('content-type', 'application/json');
      response.end(result === undefined ? undefined : JSON.stringify(result));
      return;
    }
    await serveFile(appDir, path, request, response, (html) =>
      html.replace(
        '<script',
        `<script src="/world/page.js" data-reset="${reset}"></script><script`,
      ),
    );
  }

  return createServer((request, response) => {
    answer(request, response).catch((error: unknown) => {
      if (response.headersSent) return response.destroy();
      response.statusCode = error instanceof BadRequest ? 400 : 500;
      response.end(String(error));
    });
  });
}

function readObject(body: string): Record<string, unknown> {
  let value: unknown;
  try {
    value = JSON.parse(body);
  } catch (error) {
    throw new BadRequest(String(error));
  }
  if (typeof value !== 'object' || value === null || Array.isArray(value)) {
    throw new BadRequest('Expected a JSON object');
  }
  return { ...value };
}
