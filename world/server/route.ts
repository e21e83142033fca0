import type { IncomingHttpHeaders } from 'node:http';
import type { State } from '../state.ts';

export interface Call {
  method: string;
  url: URL;
  headers: IncomingHttpHeaders;
  body: string | null;
  /** The members of a JSON body; none when the body is no JSON object. */
  json: Record<string, unknown>;
  query: URLSearchParams;
  /** What stood in the path for `:name` or `*name`. */
  param(name: string): string;
  state: State;
}

/** Bytes and texts go out as they are, anything else as JSON. */
export interface Answer {
  status: number;
  headers?: Record<string, string>;
  body?: unknown;
}

/**
 * What a feature's `back-end.ts` exports as `routes`. A key is "GET /items/:id" on every host, or
 * "GET //files/*path" on one; `*path` takes the rest.
 */
export type Routes = Record<string, (call: Call) => Answer | Promise<Answer>>;

export const ok = (body: unknown, headers?: Answer['headers']): Answer => ({
  status: 200,
  headers,
  body,
});

/** Ends a route, from however deep, with the back end's form of an error. */
export class Refusal extends Error {
  readonly answer: Answer;

  constructor(status: number, code: string, message: string) {
    super(message);
    this.answer = { status, body: { error: { code, message } } };
  }
}
