import * as v from 'valibot';
import { isJsonObject, type JsonObject } from '#core/json/json-object.ts';
import { integer } from '#core/json/schemas.ts';

/** The types of flags, by the names that the back end gives them. */
export interface FlagValues {
  boolean: boolean;
  int: number;
  float: number;
  enum: string;
  json: JsonObject;
}

export type FlagType = keyof FlagValues;

// Every object here may lack all of its keys, and an array would pass for such an object.
const jsonObject = v.custom<JsonObject>(isJsonObject, 'Expected a JSON object');

const ruleCondition = v.pipe(
  jsonObject,
  v.object({
    platform: v.nullish(v.string(), null),
    appVersion: v.nullish(v.string(), null),
    countryIn: v.nullish(v.array(v.string()), null),
    segmentIn: v.nullish(v.array(v.string()), null),
    userPercentile: v.nullish(v.array(integer), null),
  }),
);

export type RuleCondition = v.InferOutput<typeof ruleCondition>;

export interface FlagRule<T extends FlagType = FlagType> {
  /** Null holds for everybody. */
  if: RuleCondition | null;
  /** Null is the flag's default. */
  value: FlagValues[T] | null;
  /** The share of clients that the rule reaches, in percent; counts only together with a salt. */
  rollout: number | null;
  salt: string | null;
}

export interface FeatureFlag<T extends FlagType = FlagType> {
  type: T;
  default: FlagValues[T] | null;
  variants: readonly string[] | null;
  /** The rules count only while this is on. */
  killSwitch: boolean;
  experimentKey: string | null;
  rules: readonly FlagRule<T>[];
}

const flagOf = <const T extends FlagType>(type: T, value: v.GenericSchema<FlagValues[T]>) =>
  v.object({
    type: v.literal(type),
    default: v.nullish(value, null),
    variants: v.nullish(v.array(v.string()), null),
    killSwitch: v.boolean(),
    experimentKey: v.nullish(v.string(), null),
    rules: v.array(
      v.pipe(
        jsonObject,
        v.object({
          if: v.nullish(ruleCondition, null),
          value: v.nullish(value, null),
          rollout: v.nullish(integer, null),
          salt: v.nullish(v.string(), null),
        }),
      ),
    ),
  });

const featureFlag = v.variant('type', [
  flagOf('boolean', v.boolean()),
  flagOf('int', v.pipe(v.number(), v.integer())),
  flagOf('float', v.number()),
  flagOf('enum', v.string()),
  flagOf('json', jsonObject),
]);

/** What the back end publishes; written as JSON it reads back the same. */
export const featureFlagsDocument = v.object({
  schema: integer,
  version: v.string(),
  generatedAt: v.pipe(
    v.string(),
    v.regex(/^\d{4}-\d\d-\d\d/),
    v.transform((text) => new Date(text)),
    v.date(),
  ),
  ttlSeconds: integer,
  flags: v.pipe(jsonObject, v.record(v.string(), featureFlag)),
  sign: v.nullish(v.string(), null),
});

export type FeatureFlagsDocument = v.InferOutput<typeof featureFlagsDocument>;

const emptyValues: FlagValues = { boolean: false, int: 0, float: 0, enum: '', json: {} };

export const defaultOf = <T extends FlagType>(flag: FeatureFlag<T>): FlagValues[T] =>
  flag.default ?? emptyValues[flag.type];
