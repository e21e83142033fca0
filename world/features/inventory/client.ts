/*
 * Opens the bag as a sheet over the game when the phone's section or a command asks for it, filled
 * with fixed provisions and the goods in `belongings`. Any page other than the HUD closes it.
 */
import { drawSheet } from '../../page/client/draw-sheet.ts';
import type { ClientFeature } from '../../page/client/game.ts';
import { belongings } from '../ledger/client.ts';
import type { Good } from '../ledger/ledger.ts';
import { drawBag, type Item } from './bag.ts';

export const provisions: Item[] = [
  { picture: 'items/burger.webp', quantity: 2 },
  { picture: 'items/energy_drink.webp', quantity: 1 },
  { picture: 'items/medkit.webp', quantity: 3 },
];

const phoneSection = 1;

/**
 * Keeps only the path of the icon's address, without its leading slash, as `drawBag` puts its own
 * host path before it.
 */
const itemOf = ({ details, quantity }: Good): Item => ({
  picture: new URL(Object(details?.icon).url).pathname.slice(1),
  quantity,
});

export const client: ClientFeature = (game) => {
  let sheet: HTMLElement | undefined;
  const close = () => sheet?.remove();
  function open() {
    // Removes an open sheet first, so there is never a second one underneath.
    close();
    const { goods } = game.state(belongings);
    // New goods are added at the end of the ledger, so reversing puts the latest first, right
    // after the provisions.
    sheet = drawSheet(drawBag([...provisions, ...goods.map(itemOf).reverse()]), true);
    sheet.querySelector('[role=button]')?.addEventListener('click', close);
  }
  game.onEnd(close);

  return {
    answers: {
      'playerMenu:onSectionClick': (code: number) => code === phoneSection && open(),
      'command:call': (name: string) => ['inventory', 'inv'].includes(name) && open(),
      'navigation:onStackChanged': (paths: string[]) =>
        paths.some((path) => path !== '/hud') && close(),
    },
  };
};
