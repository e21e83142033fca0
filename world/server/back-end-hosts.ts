import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { text } from 'node:stream/consumers';
import { setTimeout as pause } from 'node:timers/promises';
import { type Answer, BackEnd } from './back-end.ts';
import { BadRequest } from './bad-request.ts';

const domain = 'tavermo.example';

/**
 * What one host redirects to another comes back under a path of its own: a browser takes the
 * credentials out of such a request, but can't tell the hosts apart when all share one port.
 */
const hostPath = /^\/world\/(host|redirected)\/([\w-]+)([/?].*)?$/;

interface RecordedRequest {
  method: string;
  url: string;
  headers: IncomingMessage['headers'];
  body: string | null;
  at: number;
}

interface ScriptedAnswer extends Answer {
  method: string;
  path: string;
  delayMs: number;
  times: number;
  close: boolean;
}

/** The hosts of the back end: every request is written down, then answered. */
export class BackEndHosts {
  requests: RecordedRequest[] = [];
  #scripted: ScriptedAnswer[] = [];
  #backEnd = new BackEnd();

  owns(path: string): boolean {
    return hostPath.test(path);
  }

  reset(): void {
    this.requests = [];
    this.#scripted = [];
    this.#backEnd = new BackEnd();
  }

  script(values: Record<string, unknown>): void {
    const { method, path, status = 200, headers = {}, body, ...rest } = values;
    const { delayMs = 0, times = Number.POSITIVE_INFINITY, close = false, ...unknown } = rest;
    if (
      typeof method !== 'string' ||
      typeof path !== 'string' ||
      typeof status !== 'number' ||
      typeof headers !== 'object' ||
      typeof delayMs !== 'number' ||
      typeof times !== 'number' ||
      typeof close !== 'boolean' ||
      Object.keys(unknown).length > 0
    ) {
      throw new BadRequest(`Not an answer: ${JSON.stringify(values)}`);
    }
    this.#scripted.push({
      method: method.toUpperCase(),
      // Spaces and letters beyond ASCII arrive escaped.
      path: new URL(path.replace(/^\/?/, `https://${domain}/`)).pathname,
      status,
      headers: { ...headers },
      body,
      delayMs,
      times,
      close,
    });
  }

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = 'GET', headers } = request;
    const [, prefix, host, rest = ''] = hostPath.exec(request.url ?? '') ?? [];
    const url = new URL(`https://${host}.${domain}${rest}`);
    const redirected = prefix === 'redirected';
    if (redirected) delete headers.authorization;
    headers.host = url.host;

    const body = (await text(request)) || null;
    this.requests.push({ method, url: url.href, headers, body, at: Date.now() });

    const scripted = this.#takeScripted(method, url.pathname);
    if (scripted) await pause(scripted.delayMs);
    if (scripted?.close) {
      drop(request.socket);
      return;
    }
    const answer = scripted ?? this.#backEnd.answer({ method, url, headers, body });
    response.statusCode = answer.status;
    for (const [name, value] of Object.entries(answer.headers ?? {})) {
      const routed = name.toLowerCase() === 'location' ? route(value, url, redirected) : value;
      response.setHeader(name, routed);
    }
    send(answer.body, response);
  }

  /** Answers for a number of times come first, in their order; then the latest one for ever. */
  #takeScripted(method: string, path: string): ScriptedAnswer | undefined {
    const fitting = this.#scripted.filter(
      (answer) => answer.method === method && answer.path === path && answer.times > 0,
    );
    const taken = fitting.find((answer) => Number.isFinite(answer.times)) ?? fitting.at(-1);
    if (taken) taken.times -= 1;
    return taken;
  }
}

/**
 * A browser silently sends a request again when a connection that it used before closes without a
 * word. Two lengths that contradict each other are a lost answer to it, once and for all.
 */
function drop(socket: Socket): void {
  socket.write('HTTP/1.1 200 OK\r\ncontent-length: 1\r\ncontent-length: 2\r\n\r\n');
  socket.destroySoon();
}

/** Where the page finds the target of a redirect. */
function route(location: string, from: URL, redirected: boolean): string {
  const target = new URL(location, from);
  if (!target.host.endsWith(`.${domain}`)) return target.href;
  const prefix = redirected || target.host !== from.host ? 'redirected' : 'host';
  const host = target.host.slice(0, -domain.length - 1);
  return `/world/${prefix}/${host}${target.pathname}${target.search}${target.hash}`;
}

function send(body: unknown, response: ServerResponse): void {
  if (body === undefined) {
    response.end();
    return;
  }
  const type = typeof body === 'string' ? 'text/plain; charset=utf-8' : 'application/json';
  if (!response.hasHeader('content-type')) response.setHeader('content-type', type);
  response.end(typeof body === 'string' ? body : JSON.stringify(body));
}
