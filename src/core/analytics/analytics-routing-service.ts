/*
 * Decides, for an event's name and an install id, whether the event goes to Firebase, to the back
 * end or to both. The rules come as JSON from the remote configuration and replace the held ones
 * at each update; resolving a channel only reads them, together with the bucket of the install id.
 * Firebase is the answer when the id is empty, no rule matches or the bucket lies outside the
 * rule's percentage. The constructor loads nothing, so the default rule holds until an update
 * runs.
 */
import { concatMap, type Subscription } from 'rxjs';
import * as v from 'valibot';
import { isJsonObject } from '#core/json/json-object.ts';
import { Loggable } from '#core/log/loggable.ts';
import { percentileOf } from '#core/number/percentile-of.ts';
import type { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import { AnalyticsNonFatalException } from './analytics-exceptions.ts';

const channels = ['firebase', 'backend', 'both'] as const;

export type AnalyticsChannel = (typeof channels)[number];

/**
 * Some faults are mended and others fail the whole document. An `event_types` that is no list
 * becomes an empty one, which matches nothing, and an unknown channel name becomes 'firebase'; a
 * channel that is a number, or a percentage that is a text, makes the parse throw. Percentages are
 * cut to whole numbers and clamped: 75.9 becomes 75 and 140 becomes 100.
 */
const rule = v.object({
  event_types: v.fallback(v.array(v.unknown()), []),
  channel: v.pipe(
    v.nullish(v.string(), 'firebase'),
    v.transform((name) => channels.find((channel) => channel === name) ?? 'firebase'),
  ),
  percentage: v.pipe(
    v.nullish(v.number(), 100),
    v.transform(Math.trunc),
    v.toMinValue(0),
    v.toMaxValue(100),
  ),
});

const defaultRules: v.InferOutput<typeof rule>[] = [
  { event_types: ['*'], channel: 'firebase', percentage: 100 },
];

/**
 * List items that aren't objects are dropped before `rule` sees them. Absent or null `rules` give
 * the default, while an empty list stays empty and matches no event.
 */
const document = v.pipe(
  v.custom<object>(isJsonObject),
  v.object({
    rules: v.nullish(
      v.pipe(v.array(v.unknown()), v.filterItems(isJsonObject), v.array(rule)),
      defaultRules,
    ),
  }),
);

/** Where each event goes, by the rules of the remote configuration. */
export class AnalyticsRoutingService extends Loggable {
  #rules = defaultRules;
  #changes: Subscription | undefined;
  /**
   * Spares computing the bucket again as long as the install id stays the same.
   */
  #last: { installId: string; bucket: number } | undefined;

  constructor(private readonly remoteConfig: FirebaseRemoteConfigCustom) {
    super();
  }

  updateFromRemoteConfig(): void {
    try {
      this.#rules = v.parse(
        document,
        JSON.parse(this.remoteConfig.getString('analytics_routing', '{}')),
      ).rules;
    } catch (error) {
      this.logHandle(
        new AnalyticsNonFatalException(error),
        'Failed to parse analytics_routing JSON, using default',
      );
      // Rules from an earlier successful update are given up too, not kept.
      this.#rules = defaultRules;
    }
    this.logDebug(`Analytics routing updated: ${this.#rules.length} rules loaded`);
  }

  startListening(): void {
    // Ends an earlier subscription, so that a second call doesn't leave two listeners.
    this.dispose();
    // `concatMap` runs the activations one at a time, and the rules are read again only after an
    // activation has given its result.
    this.#changes = this.remoteConfig.changes
      .pipe(concatMap(() => this.remoteConfig.activate()))
      .subscribe(() => this.updateFromRemoteConfig());
  }

  resolveChannel(wireName: string, installId: string): AnalyticsChannel {
    const to = (channel: AnalyticsChannel, reason: string) => {
      this.logDebug(`Routing "${wireName}" → ${channel} (${reason})`);
      return channel;
    };
    if (!installId) return to('firebase', 'no installId yet');
    if (this.#last?.installId !== installId)
      this.#last = { installId, bucket: percentileOf(`analytics_routing:${installId}`) };
    const { bucket } = this.#last;
    // A rule that names the event beats a wildcard rule wherever it stands in the list; within
    // each kind the first match wins. A rule that lists both '*' and the name counts as a
    // wildcard.
    const found =
      this.#rules.find(
        ({ event_types }) => !event_types.includes('*') && event_types.includes(wireName),
      ) ?? this.#rules.find(({ event_types }) => event_types.includes('*'));
    if (!found) return to('firebase', 'no matching rule');
    const { event_types, channel, percentage } = found;
    // Bucket 75 passes at 76 percent but not at 75. Whoever falls outside gets 'firebase', even if
    // the rule's channel is 'backend'.
    if (bucket >= percentage) return to('firebase', `bucket ${bucket} >= ${percentage}%`);
    const text = `AnalyticsRoutingRule(eventTypes: [${event_types.join(', ')}], channel: AnalyticsChannel.${channel}, percentage: ${percentage})`;
    return to(channel, `rule: ${text}, bucket: ${bucket}/${percentage}`);
  }

  dispose(): void {
    this.#changes?.unsubscribe();
  }
}
