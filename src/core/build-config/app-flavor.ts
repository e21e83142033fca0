/**
 * Turns a text into a flavor by exact match, or else into 'unknown'.
 */
const flavors = ['direct', 'market', 'dev', 'devMarket'] as const;

export type AppFlavor = (typeof flavors)[number] | 'unknown';

export const AppFlavor = {
  fromString: (text: string): AppFlavor => flavors.find((flavor) => flavor === text) ?? 'unknown',
};
