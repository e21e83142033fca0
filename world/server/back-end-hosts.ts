import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Socket } from 'node:net';
import { text } from 'node:stream/consumers';
import { setTimeout as pause } from 'node:timers/promises';
import * as v from 'valibot';
import { BackEnd } from './back-end.ts';
import { BadRequest } from './bad-request.ts';
import type { Answer } from './route.ts';
import { type Line, send } from './send.ts';

const domain = 'tavermo.example';

/**
 * What one host redirects to another comes back under a path of its own: a browser takes the
 * credentials out of such a request, but can't tell the hosts apart when all share one port.
 */
const hostPath = /^\/world\/(host|redirected)\/([\w-]+)([/?].*)?$/;

/** For a page of another origin: no more than it needs of any back end. */
const crossOrigin = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'PATCH',
  'access-control-allow-headers':
    'Authorization, Content-Type, If-Modified-Since, If-None-Match, Range, Server-Number, ' +
    'V-Adi-Dazevu, X-Client, X-Client-Device-Id, X-Client-Env, X-Client-Flavor, ' +
    'X-Client-Pure-Device-Id, X-Client-Version, X-Game-Map, X-Refresh, X-Request-Id, X-Trace-Id',
  'access-control-expose-headers': 'Content-Range, ETag',
  'access-control-max-age': '600',
};

const scriptedAnswer = v.strictObject({
  method: v.string(),
  path: v.string(),
  status: v.optional(v.number()),
  headers: v.optional(v.record(v.string(), v.pipe(v.unknown(), v.transform(String)))),
  body: v.optional(v.unknown()),
  delayMs: v.optional(v.number(), 0),
  afterWork: v.optional(v.boolean(), false),
  times: v.optional(v.number(), Number.POSITIVE_INFINITY),
  close: v.optional(v.boolean(), false),
  cutAfterBytes: v.optional(v.pipe(v.number(), v.integer(), v.minValue(0))),
  bytesPerSecond: v.optional(v.pipe(v.number(), v.minValue(1))),
});

export type AnswerScript = v.InferInput<typeof scriptedAnswer>;

export interface RecordedRequest {
  method: string;
  url: string;
  headers: IncomingMessage['headers'];
  body: string | null;
  at: number;
}

interface ScriptedAnswer extends Line {
  /** Without one, the back end gives its own. */
  answer: Answer | undefined;
  method: string;
  path: string;
  delayMs: number;
  /** The back end does what was asked before any of this happens to its answer. */
  afterWork: boolean;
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
    const parsed = v.safeParse(scriptedAnswer, values);
    if (!parsed.success) throw new BadRequest(`Not an answer: ${JSON.stringify(values)}`);
    const { method, path, status, headers, body, ...rest } = parsed.output;
    const isBuiltIn =
      status === undefined &&
      body === undefined &&
      (rest.afterWork || (rest.cutAfterBytes ?? rest.bytesPerSecond) !== undefined);
    this.#scripted.push({
      ...rest,
      method: method.toUpperCase(),
      // Spaces and letters beyond ASCII arrive escaped.
      path: new URL(path.replace(/^\/?/, `https://${domain}/`)).pathname,
      answer: isBuiltIn ? undefined : { status: status ?? 200, headers, body },
    });
  }

  async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { method = 'GET', headers } = request;
    for (const [name, value] of Object.entries(crossOrigin)) response.setHeader(name, value);
    if (method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    const [, prefix, host, rest = ''] = hostPath.exec(request.url ?? '') ?? [];
    const url = new URL(`https://${host}.${domain}${rest}`);
    const redirected = prefix === 'redirected';
    if (redirected) delete headers.authorization;
    headers.host = url.host;

    const body = (await text(request)) || null;
    // There the world's own parts speak: the game's server, the store, the payment provider.
    if (host !== 'outside') {
      this.requests.push({ method, url: url.href, headers, body, at: Date.now() });
    }

    const scripted = this.#takeScripted(method, url.pathname);
    const work = () => this.#backEnd.answer({ method, url, headers, body });
    // A copy: the back end may go on changing what it answered while this is on its way.
    const done = scripted?.afterWork ? structuredClone(await work()) : undefined;
    if (scripted) await pause(scripted.delayMs);
    if (scripted?.close) {
      drop(request.socket);
      return;
    }
    const answer = scripted?.answer ?? done ?? (await work());
    response.statusCode = answer.status;
    for (const [name, value] of Object.entries(answer.headers ?? {})) {
      const routed = name.toLowerCase() === 'location' ? route(value, url, redirected) : value;
      response.setHeader(name, routed);
    }
    await send(answer.body, request, response, scripted);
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
