/*
 * Plays the game's part for the shop page: it checks new names and SIM numbers, runs a test drive
 * and opens the shop in its scenes. Each check of a name or number sends the value back with the
 * verdict. The scenes and the answers share leadsFamily.
 */
import type { ClientFeature } from '../../page/client/game.ts';

/** What other players have already. */
const takenNames = /^(taken|admin)/i;
/**
 * Compared strictly, so the page has to send a number: "777" as a text would count as free.
 */
const takenNumbers = [777, 7777, 123456];

export const client: ClientFeature = (game) => {
  let leadsFamily = true;
  return {
    answers: {
      'newShop:validateChangeNickname': (name: string) =>
        game.tell('newShop:isValidChangeNickname', [name, !takenNames.test(name)]),
      'newShop:validateChangeFamilyName': (name: string) =>
        game.tell('newShop:isValidChangeFamilyName', [name, !takenNames.test(name)]),
      'newShop:validateChangeSimCard': (number: number) =>
        game.tell('newShop:isValidChangeSimCard', [number, !takenNumbers.includes(number)]),
      'newShop:validateCanChangeFamilyName': () =>
        game.tell('newShop:isCanChangeFamilyName', [leadsFamily]),
      'newShop:testDriveTransport': (id: number) => {
        // Out on the road for a moment, then back at the same vehicle.
        game.tell('navigation:close', ['/shop']);
        // Five seconds later the shop opens again with the id it was given.
        game.after(5000, () => game.tell('navigation:push', [`/shop?vehicle=${id}`]));
      },
    },
    scenes: {
      shop: () => game.tell('navigation:push', ['/shop?category=transport&sub=Car_Premium']),
      'shop-no-family'(scene) {
        // Set before the page opens, so that its question about the family name is already
        // answered with false.
        leadsFamily = false;
        // Puts the flag back, or later scenes would still be refused.
        scene.onEnd(() => {
          leadsFamily = true;
        });
        game.tell('navigation:push', ['/shop?category=services&product=change_family_name']);
      },
    },
  };
};
