/**
 * Describes the four kinds of report that the telemetry list holds, told apart by `type`; check it
 * before reading fields that belong to one kind.
 */
type TelemetryEntry =
  | { type: 'event'; name: string; parameters: unknown }
  | {
      type: 'crash';
      fatal: boolean;
      reason: unknown;
      error: unknown;
      stack: unknown;
      log: string[];
    }
  | { type: 'key'; key: string; value: unknown }
  | {
      type: 'trace';
      name: string;
      attributes: Record<string, string>;
      metrics: Record<string, number>;
      durationMs: number;
    };

/** What the application reported about itself, in order. */
export type Telemetry = TelemetryEntry[];
