import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

const channel = new MethodChannel('firebase/performance');

/** A measurement that the device's performance monitor takes. */
export class Trace {
  /** The monitor gives the number; calls in the meantime queue up behind it. */
  readonly #id: Promise<number>;

  constructor(name: string) {
    this.#id = channel.invoke('newTrace', { name }).then((id) => v.parse(v.number(), id));
    // Whoever uses the trace hears of the failure.
    this.#id.catch(() => undefined);
  }

  start(): Promise<void> {
    return this.#call('start');
  }

  stop(): Promise<void> {
    return this.#call('stop');
  }

  putAttribute(name: string, value: string): Promise<void> {
    return this.#call('putAttribute', { name, value });
  }

  setMetric(name: string, value: number): Promise<void> {
    return this.#call('setMetric', { name, value });
  }

  incrementMetric(name: string, value: number): Promise<void> {
    return this.#call('incrementMetric', { name, value });
  }

  async #call(method: string, args: Record<string, unknown> = {}): Promise<void> {
    await channel.invoke(method, { id: await this.#id, ...args });
  }
}

export class FirebasePerformance {
  newTrace(name: string): Trace {
    return new Trace(name);
  }
}
