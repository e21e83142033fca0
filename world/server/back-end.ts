/*
 * Finds the route that fits a request, runs it and turns the outcome into an answer. The table of
 * routes is built once, on import, and shared, while each `BackEnd` has a state of its own, so a
 * new instance starts from fresh seeds. A `Refusal` becomes an ordinary answer; other errors are
 * logged and go on to the caller.
 */
import { createHash } from 'node:crypto';
import { newState } from '../state.ts';
import { featureFiles } from './feature-files.ts';
import { type Answer, type Call, Refusal, type Routes } from './route.ts';
import { bytesOf } from './send.ts';

type Request = Pick<Call, 'method' | 'url' | 'headers' | 'body'>;

const routes = await loadRoutes();

/** The routes of all features over one state. */
export class BackEnd {
  readonly #state = newState();

  async answer(request: Request): Promise<Answer> {
    const answer = await this.#route(request).catch((error: unknown) => {
      if (error instanceof Refusal) return error.answer;
      console.error(error);
      throw error;
    });
    if (!['GET', 'HEAD'].includes(request.method) || answer.status !== 200) return answer;

    const etag =
      answer.headers?.etag ?? `"${createHash('sha1').update(bytesOf(answer.body)).digest('hex')}"`;
    // Compared as one whole string, so a list of tags or `*` still gets the full answer.
    const known = request.headers['if-none-match'] === etag;
    return { ...(known ? { status: 304 } : answer), headers: { ...answer.headers, etag } };
  }

  async #route(request: Request): Promise<Answer> {
    const { method, url, body } = request;
    const asked = `${method === 'HEAD' ? 'GET' : method} //${url.host.split('.')[0]}${url.pathname}`;
    for (const { pattern, route } of routes) {
      const match = pattern.exec(asked);
      if (!match) continue;
      return route({
        ...request,
        json: readJson(body),
        query: url.searchParams,
        param: (name) => decodeURIComponent(match.groups?.[name] ?? ''),
        state: this.#state,
      });
    }
    throw new Refusal(404, 'NOT_FOUND', `No route ${method} ${url.pathname}`);
  }
}

async function loadRoutes() {
  const all: Routes = {};
  for (const file of featureFiles('back-end.ts')) {
    const feature: { routes: Routes } = await import(/* @vite-ignore */ file);
    const taken = Object.keys(feature.routes).find((key) => key in all);
    if (taken) throw new Error(`${file}: another feature answers ${taken}`);
    Object.assign(all, feature.routes);
  }
  // The route that leaves least open comes first.
  const openness = (key: string) => key.split('/:').length + (key.includes('/*') ? 100 : 0);
  return Object.entries(all)
    .sort(([a], [b]) => openness(a) - openness(b))
    .map(([key, route]) => ({ pattern: patternOf(key), route }));
}

function patternOf(key: string): RegExp {
  // Dots are escaped first, because the later steps put in dots that must stay wild. `GET
  // /items/:id` ends as `GET //[^/]+/items/(?<id>[^/]+)`.
  const source = key
    .replaceAll('.', '\\.')
    .replace(/ \/(?!\/)/, ' //[^/]+/')
    .replace(/\/:(\w+)/g, '/(?<$1>[^/]+)')
    .replace(/\/\*(\w+)/, '/(?<$1>.+)');
  return new RegExp(`^${source}$`);
}

function readJson(body: string | null): Record<string, unknown> {
  try {
    return { ...JSON.parse(body ?? '') };
  } catch {
    return {};
  }
}
