/*
 * Times the traces that the application opens and reports each one to the telemetry when it is
 * stopped. `newTrace` gives out the id by which the other methods find the trace again. A trace
 * has to be started before it can be stopped, and an id that is unknown or already stopped fails
 * with `unknown_trace`.
 */
import { argument, failure, type Methods } from '../../page/methods.ts';
import type { Telemetry } from '../../page/telemetry.ts';

/** Traces are numbered from 0; one that was stopped is reported and gone. */
export const firebasePerformance = (telemetry: Telemetry): Methods => {
  const traces = new Map<number, Trace>();
  let count = 0;

  function find(args: unknown): Trace {
    const id = argument(args, 'id', 'number');
    const trace = traces.get(id);
    if (!trace) throw failure('unknown_trace', `There is no trace ${id}`);
    return trace;
  }

  return {
    newTrace(args) {
      // The name is read before `count` goes up, so a call that fails on it uses up no number.
      traces.set(count, { name: argument(args, 'name', 'string'), attributes: {}, metrics: {} });
      return count++;
    },
    start(args) {
      find(args).startedAt = performance.now();
      return null;
    },
    stop(args) {
      const { startedAt, ...trace } = find(args);
      // Thrown before the trace is deleted, so it can still be started and stopped properly.
      if (startedAt === undefined) throw failure('not_started', `${trace.name} was not started`);
      telemetry.push({ type: 'trace', ...trace, durationMs: performance.now() - startedAt });
      traces.delete(argument(args, 'id', 'number'));
      return null;
    },
    putAttribute(args) {
      find(args).attributes[argument(args, 'name', 'string')] = argument(args, 'value', 'string');
      return null;
    },
    setMetric(args) {
      find(args).metrics[argument(args, 'name', 'string')] = argument(args, 'value', 'number');
      return null;
    },
    incrementMetric(args) {
      const { metrics } = find(args);
      const name = argument(args, 'name', 'string');
      // A metric that was not set counts from 0: adding 3 and then 2 gives 5.
      metrics[name] = (metrics[name] ?? 0) + argument(args, 'value', 'number');
      return null;
    },
  };
};

interface Trace {
  name: string;
  startedAt?: number;
  attributes: Record<string, string>;
  metrics: Record<string, number>;
}
