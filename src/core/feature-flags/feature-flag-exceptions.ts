/*
 * Distinct classes let reports tell failed refreshes from failed evaluations.
 */
import { NonFatalException } from '#core/log/non-fatal.ts';

export class FeatureFlagsRefreshNonFatalException extends NonFatalException {}
export class FeatureFlagEvaluationNonFatalException extends NonFatalException {}
