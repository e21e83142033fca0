import type { ClientFeature } from '../../page/client/game.ts';

export const client: ClientFeature = (game) => ({
  answers: {
    'storage:validateItemMove': (id: number, quantity: number) =>
      game.tell('storage:isValidItemMove', [id, quantity, true]),
  },
});
