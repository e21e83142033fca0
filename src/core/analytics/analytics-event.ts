/*
 * Defines the stored form of an event and turns it into the two forms that are sent. The Firebase
 * form is one flat list of texts and numbers, while the API form splits the same data into a fixed
 * block of meta fields and the event's remaining parameters. Both conversions build new objects
 * and leave the event as it was.
 */
import * as v from 'valibot';
import { isJsonObject } from '#core/json/json-object.ts';
import { integer } from '#core/json/schemas.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import { StringFirebaseExtension } from './string-firebase-extension.ts';

export type AnalyticsParameters = Readonly<Record<string, unknown>>;

/** Reads an event that was stored for a retry. */
export const analyticsEvent = v.object({
  type: v.string(),
  /** In Unix seconds: when it was logged, not when it is delivered. */
  timestamp: v.nullish(integer),
  data: v.custom<AnalyticsParameters>(isJsonObject),
});

export type AnalyticsEvent = v.InferOutput<typeof analyticsEvent>;

const isAbsent = (value: unknown) => value === undefined || value === null;
/**
 * A null would become the text 'null', so callers sort out absent values first.
 */
const textOf = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

/** The service refuses longer names and texts, and knows nothing but texts and numbers. */
export function toFirebaseForm(event: AnalyticsEvent) {
  const { toFirebaseParamName, toFirebaseParamValue } = StringFirebaseExtension;
  // The data comes last, so a type or timestamp among the parameters replaces the event's own.
  const all: AnalyticsParameters = { type: event.type, timestamp: event.timestamp, ...event.data };
  const { type, session_id: _, ...rest } = all;
  // Numbers stay numbers; other values become text, so true is sent as 'true' and an object as its
  // JSON.
  const parameters: Record<string, string | number> = Object.fromEntries(
    Object.entries(rest)
      .filter(([, value]) => !isAbsent(value))
      .map(([name, value]) => [
        toFirebaseParamName(name),
        typeof value === 'number' ? value : toFirebaseParamValue(textOf(value)),
      ]),
  );
  return { name: typeof type === 'string' ? type : 'default_event', parameters };
}

const text = (value: unknown) => (isAbsent(value) ? null : textOf(value));
const object = (value: unknown) => (isJsonObject(value) ? value : null);

/**
 * Fractions are cut towards zero: 12.9 gives 12 and -1.5 gives -1.
 */
function wholeNumber(value: unknown): number | null {
  if (typeof value === 'number') return Math.trunc(value);
  return (typeof value === 'string' ? parseInteger(value) : null) ?? null;
}

/** What the back end wants apart from the event's own parameters, in its order. */
const metaFields = {
  account_uid: text,
  server_id: wholeNumber,
  install_id: text,
  appsflyer_id: text,
  flavor: text,
  device_id: text,
  char_id: wholeNumber,
  utm: text,
  auth_type: text,
  product_id: text,
  offer_id: text,
  fingerprint: object,
  session_id: text,
};

/**
 * Each meta key is present, with null where the data has none. For { server_id: '7', amount: 5 }
 * the meta block has server_id 7 and account_uid null, and the event block holds just amount. An
 * event_name among the parameters lands in the event block and leaves 'launcher' untouched.
 */
export function toApiForm({ type, timestamp = null, data }: AnalyticsEvent) {
  const meta = Object.entries(metaFields).map(([key, read]) => [key, read(data[key])]);
  const event = Object.entries(data).filter(([key]) => !Object.hasOwn(metaFields, key));
  return {
    type,
    timestamp,
    data: {
      meta: { event_name: 'launcher', ...Object.fromEntries(meta) },
      event: Object.fromEntries(event),
    },
  };
}
