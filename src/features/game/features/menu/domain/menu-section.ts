/**
 * Defines the phone menu's sections and what a tap on each of them leads to. One table holds the
 * rules, and the section type, the grid order and the icon names are all derived from it, so a new
 * entry there reaches all three. A section may open a screen of the application, be passed to the
 * client by number, or do neither, as freeDailyRewards does.
 */
export type MenuSectionDestination =
  'shop' | 'velnoPass' | 'settings' | 'vehicles' | 'inventory' | 'playersList';

interface SectionRules {
  readonly colorGroup: 1 | 2 | 3 | 4;
  readonly destination?: MenuSectionDestination;
  /** The client draws this section itself, and knows it by this number. */
  readonly clientCode?: number;
  /**
   * Absent means that the phone stays open behind what the tap opens.
   */
  readonly closesPhone?: boolean;
}

/**
 * The order of the keys is the order of the grid. Inventory has both a destination and a
 * clientCode; a tap on it opens the destination, as the tests show.
 */
const sections = {
  freeDailyRewards: { colorGroup: 1, closesPhone: true },
  shop: { colorGroup: 1, destination: 'shop', closesPhone: true },
  velnoPass: { colorGroup: 1, destination: 'velnoPass', closesPhone: true },
  vehicles: { colorGroup: 2, destination: 'vehicles' },
  contacts: { colorGroup: 3, clientCode: 4 },
  messages: { colorGroup: 3, clientCode: 3 },
  inventory: { colorGroup: 3, destination: 'inventory', clientCode: 1, closesPhone: true },
  navigator: { colorGroup: 3, clientCode: 2 },
  family: { colorGroup: 3, clientCode: 5 },
  organization: { colorGroup: 3, clientCode: 6 },
  truckerOrders: { colorGroup: 3, clientCode: 7 },
  carTheft: { colorGroup: 3, clientCode: 8 },
  playersList: { colorGroup: 3, destination: 'playersList' },
  promo: { colorGroup: 3, clientCode: 9 },
  support: { colorGroup: 4, clientCode: 10 },
  settings: { colorGroup: 4, destination: 'settings', closesPhone: true },
} satisfies Record<string, SectionRules>;

export type MenuSection = keyof typeof sections;

/** In the order of the grid. */
export const menuSections = Object.keys(sections) as MenuSection[];

/**
 * Widened to SectionRules so that the optional fields can be read for any section.
 */
export const rulesOf = (section: MenuSection): SectionRules => sections[section];

/**
 * Turns camel case into snake case: velnoPass becomes velno_pass.
 */
export const iconNameOf = (section: MenuSection) =>
  section.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
