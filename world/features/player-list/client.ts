/*
 * Fills the player list with invented players whenever it is opened and greets the one that is
 * clicked. Ids count up from `firstId`, so subtracting it gives the index of the name.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { showLabel } from '../action-label/client.ts';

const firstNames = ['Bruno', 'Carla', 'Diego', 'Elisa', 'Felipe', 'Gabi', 'Hugo', 'Iara'];
const lastNames = ['Lima', 'Rocha', 'Moura', 'Prado', 'Teles', 'Viana', 'Nunes'];
/** RGBA, as signed numbers. */
const colours = [0xffffffff, 0x4a8cf0ff, 0xe8453fff, 0x5fc25aff, 0xffc94dff].map((it) => it | 0);

/**
 * 8 and 7 share no factor, so all 56 pairs differ: entry 8 is Bruno again, but with Rocha.
 */
const names = Array.from({ length: 56 }, (_, n) => `${firstNames[n % 8]}_${lastNames[n % 7]}`);
/** 42 is the player's own. */
const firstId = 43;

export const client: ClientFeature = (game) => ({
  answers: {
    'playerList:onOpen'() {
      game.tell('playerList:clear');
      for (const [n, name] of names.entries()) {
        // The level depends on the index and stays between 1 and 40, entry 3 having 12; the ping
        // is drawn anew at each opening.
        const [level, ping] = [1 + ((n * 17) % 40), game.random.int(18, 140)];
        game.tell('playerList:add', [firstId + n, colours[n % 5] ?? 0, name, level, ping]);
      }
    },
    'playerList:onClick': (id: number) =>
      showLabel(game, 'info', `You wave to ${names[id - firstId]}`),
  },
  scenes: { players: () => game.tell('navigation:push', ['/players']) },
});
