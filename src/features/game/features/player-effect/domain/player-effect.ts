/** By the client's icon ids: the picture, and the tone unless it is green. */
export const playerEffectIcons: readonly (readonly [picture: string, tone?: 'red' | 'blue'])[] = [
  ['income'],
  ['farm_income'],
  ['mine_income'],
  ['courier_income'],
  ['cleaner_income'],
  ['bus_income'],
  ['firefighter_income'],
  ['collector_income'],
  ['trucker_income'],
  ['satiety_slow'],
  // Hunger that comes faster has no picture of its own.
  ['satiety_slow', 'red'],
  ['satiety_free'],
  ['food_satiety'],
  ['damage_reduction'],
  ['damage_increase', 'red'],
  ['experience'],
  ['max_health'],
  ['stamina'],
  ['stamina_free'],
  ['regeneration'],
  ['drunk', 'red'],
  ['poison', 'red'],
  ['cow', 'blue'],
  ['chicken', 'blue'],
];

export interface PlayerEffect {
  readonly picture: string;
  readonly tone: 'green' | 'red' | 'blue';
  readonly title: string;
  /** May hold highlight markers. */
  readonly description: string;
  readonly deadline: Date;
}

/** Cuts a description at its markers. Where they don't pair up, nothing is highlighted. */
export function parseDescription(text: string): { text: string; highlighted: boolean }[] {
  const marker = /\{\/?highlight\}/g;
  const isSound = /^(\{highlight\}\{\/highlight\})*$/.test(text.match(marker)?.join('') ?? '');
  return (isSound ? text.split(marker) : [text.replace(marker, '')])
    .map((text, index) => ({ text, highlighted: index % 2 === 1 }))
    .filter(({ text }) => text !== '');
}
