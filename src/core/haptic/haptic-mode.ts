/** The kinds of vibration; the game client names one by its place in this list. */
const modes = [
  'success',
  'error',
  'warning',
  'selection',
  'rigid',
  'soft',
  'heavy',
  'medium',
  'light',
] as const;

export type HapticMode = (typeof modes)[number];

export const hapticModeOfTypeId = (typeId: number): HapticMode => modes[typeId] ?? 'light';
