/*
 * Computes a flag's value for one client without keeping any state. The rules are tried in order
 * and the first that reaches the client decides; its condition is tested before its rollout share.
 */
import satisfies from 'semver/functions/satisfies';
import { percentileOf } from '#core/number/percentile-of.ts';
import {
  defaultOf,
  type FeatureFlag,
  type FlagRule,
  type FlagType,
  type FlagValues,
  type RuleCondition,
} from './feature-flags-document.ts';

/** What the rules of the flags know of this client. */
export interface ClientContext {
  /** Puts the client into the same percentile at every launch. */
  stableId: string;
  platform: string;
  appVersion: string;
  country: string;
  segments: readonly string[];
}

/** Decides which value a flag has for a client. */
export class FeatureFlagsEvaluatorManager {
  evaluateFlag<T extends FlagType>(flag: FeatureFlag<T>, context: ClientContext): FlagValues[T] {
    // A matching rule whose value is null ends the search too: the flag's default applies and
    // later rules are not tried.
    const rule = flag.killSwitch
      ? flag.rules.find((candidate) => isReached(candidate, context))
      : undefined;
    return rule?.value ?? defaultOf(flag);
  }
}

function isReached({ if: condition, rollout, salt }: FlagRule, context: ClientContext): boolean {
  if (condition && !matches(condition, context)) return false;
  if (rollout === null || salt === null) return true;
  // The salt gives each rollout its own spread of clients. With a rollout of 25, percentile 24 is
  // reached and 25 is not.
  return percentileOf(`${salt}:${context.stableId}`) < rollout;
}

/**
 * Every part that is not null must hold; an empty list matches nobody.
 */
function matches(condition: RuleCondition, context: ClientContext): boolean {
  const { platform, appVersion, countryIn, segmentIn, userPercentile } = condition;
  return (
    (platform === null || platform === context.platform) &&
    (appVersion === null ||
      satisfies(context.appVersion, appVersion, { includePrerelease: true })) &&
    (countryIn === null || countryIn.includes(context.country)) &&
    (segmentIn === null || segmentIn.some((segment) => context.segments.includes(segment))) &&
    (userPercentile === null || isWithin(userPercentile, percentileOf(context.stableId)))
  );
}

function isWithin(range: readonly number[], percentile: number): boolean {
  const [from, below] = range;
  // Anything but exactly two numbers matches nobody. The upper end is excluded: `[0, 10]` takes in
  // 9 but not 10.
  if (from === undefined || below === undefined || range.length > 2) return false;
  return from <= percentile && percentile < below;
}
