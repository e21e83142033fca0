import { isJsonObject, type JsonObject } from '#core/json/json-object.ts';
import { type Invoker, invokersOf, type WrapperClass } from './client-callable.ts';
import { ClientJson, type ClientValue } from './client-json.ts';
import { MethodCallException } from './exceptions.ts';
import type { InboundClientCall } from './inbound/inbound-client-call.ts';
import type { InboundClientBatch } from './inbound/inbound-client-receiver.ts';

/** Is told of every inbound call; times are in microseconds. */
export interface CallRecorder {
  recordCall(call: {
    /** Nothing when the client sent no "namespace:method". */
    method: string | undefined;
    duration: number;
    endTime: number;
    failed: boolean;
    payloadLength: number;
  }): void;
  /** Calls come in batches, through a thread of their own. */
  useInboundWorker(): void;
  recordInboundBatch(batch: InboundClientBatch): void;
  recordInboundCall(call: InboundClientCall, queueWait: number): void;
}

/** The process's monotonic clock; every thread reads the same. */
export const traceClock = () => Math.round((performance.timeOrigin + performance.now()) * 1000);

/** A real number of the client's is an object too, but no JSON object. */
export const isObject = (value: unknown): value is JsonObject =>
  isJsonObject(value) && !(value instanceof Number);

/** "namespace:method" with both parts and a single colon. */
export const isMethodName = (method: unknown): method is string =>
  typeof method === 'string' && /^[^:]+:[^:]+$/.test(method);

/** Carries out the client's calls on the wrappers of its namespaces. */
export class MethodInvoker {
  static readonly instance = new MethodInvoker();

  readonly #namespaces = new Set<string>();
  /** By "namespace:method": thousands of calls a second look here. */
  readonly #methods = new Map<string, Invoker>();
  /** Linked by the start-up when bridge metrics are collected. */
  recorder: CallRecorder | undefined;

  /** A wrapper that can't be made leaves its methods unknown; the others are registered. */
  registerAll(wrappers: readonly WrapperClass[]): void {
    for (const { namespace, type } of wrappers) {
      try {
        for (const [name, invoker] of invokersOf(new type())) {
          this.#methods.set(`${namespace}:${name}`, invoker);
        }
        this.#namespaces.add(namespace);
        console.debug(`Successful init wrapper: ${type.name}`);
      } catch (error) {
        console.error(`Failed init wrapper: ${type.name} | ${error}`);
      }
    }
  }

  /** Gives the text of the answer; whatever fails is thrown. */
  callMethod(json: string): string {
    return this.#call(() => ClientJson.parse(json), json.length);
  }

  callParsedMethod(payload: unknown, payloadLength: number): string {
    return this.#call(() => payload, payloadLength);
  }

  #call(read: () => unknown, payloadLength: number): string {
    const { recorder } = this;
    if (!recorder) return this.#carryOut(read());

    const start = traceClock();
    let payload: unknown;
    let failed = true;
    try {
      payload = read();
      const answer = this.#carryOut(payload);
      failed = false;
      return answer;
    } finally {
      const endTime = traceClock();
      const method = isObject(payload) && isMethodName(payload.method) ? payload.method : undefined;
      recorder.recordCall({ method, duration: endTime - start, endTime, failed, payloadLength });
    }
  }

  #carryOut(payload: unknown): string {
    if (!isObject(payload)) throw new TypeError('Expected JSON object');
    const { method, args } = payload;
    if (typeof method !== 'string') throw new TypeError('Expected method string');
    const invoker = this.#methods.get(method);
    if (!invoker) throw this.#unknown(method);
    if (args !== undefined && args !== null && !Array.isArray(args)) {
      throw new TypeError('Expected args list or null');
    }
    const result = invoker(args ?? []);
    // What a wrapper gives back is plain data.
    return result === undefined || result === null
      ? ''
      : ClientJson.stringify({ result: result as ClientValue });
  }

  #unknown(method: string): MethodCallException {
    const [namespace = '', name, ...rest] = method.split(':');
    if (name === undefined || rest.length > 0) {
      return new MethodCallException(
        `Invalid method format (${method}). Expected "namespace:method"`,
      );
    }
    return new MethodCallException(
      this.#namespaces.has(namespace)
        ? `No method ${name} in namespace ${namespace}`
        : `No registered class for namespace: ${namespace}`,
    );
  }
}
