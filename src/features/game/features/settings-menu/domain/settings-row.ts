/** The client's settings, each at the place of the code that it knows it by. */
export const settingsRows = [
  'touchLayout',
  'touchSteering',
  'invertLook',
  'analogBikeSteering',
  'analogSensitivity',
  'autoClimb',
  'targetingMode',
  'vehicleCameraHeight',
  'frameLimitValue',
  'brightness',
  'visualEffects',
  'resolution',
  'drawDistance',
  'shadows',
  'carReflections',
  'sfxVolume',
  'musicVolume',
] as const;

export type SettingsRowEnum = (typeof settingsRows)[number];

/**
 * The code is the position in the list, so inserting or moving a row changes what the client is
 * told for those after it. `brightness` is 9.
 */
export const codeOf = (row: SettingsRowEnum) => settingsRows.indexOf(row);

/**
 * The end of a slice is excluded: 9 to 15 gives `brightness` (9) up to `carReflections` (14). The
 * bounds have to move with the list.
 */
export const rowsOfSection = {
  controls: settingsRows.slice(0, 6),
  game: settingsRows.slice(6, 9),
  display: settingsRows.slice(9, 15),
  audio: settingsRows.slice(15),
  account: [],
} satisfies Record<string, SettingsRowEnum[]>;

export type SettingsSectionEnum = keyof typeof rowsOfSection;
