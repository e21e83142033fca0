/*
 * Answers the phone's menu from a fixed table: a click on a section opens a list dialog, and
 * selecting in it shows that section's outcome. `open` carries the section from the click to the
 * response. The remaining answers give the ping, take the player to the casino and react to two
 * commands, while the scenes raise the unread mark or lead up to the chips popup.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { showLabel } from '../action-label/client.ts';
import { player } from '../player/client.ts';

/**
 * The outcome is the same whichever line is selected.
 */
type Section = [title: string, lines: string[], outcome: string];

const messages = 3;

/** By their codes. The server shows each as a list. */
const sections: Record<number, Section> = {
  2: ['Where to?', ['City hall', 'Hospital', 'Car dealer', 'Beach'], 'The route is on your map'],
  [messages]: [
    'Inbox',
    ['Rafa_Lima: race at the port tonight?', 'Bank: your pay has come'],
    'Marked as read',
  ],
  4: ['Phone book', ['Rafa_Lima', 'Bia_Costa', 'Taxi'], 'Nobody picks up'],
  5: ['Families', ['Os Corvos', 'Maré Alta'], 'You have asked to join'],
  6: ['Open posts', ['Police', 'Hospital', 'City news'], 'You have applied'],
  7: ['Freight', ['Timber to the port', 'Fuel to the airfield'], 'The load waits at the depot'],
  8: ['Wanted cars', ['A red coupe', 'A black van'], 'It was last seen at the beach'],
  9: ['Promo codes', ['WELCOME'], 'You have used this code already'],
  10: ['Help desk', ['Ask a question', 'Report a fault'], 'A helper will write to you'],
};

export const client: ClientFeature = (game) => {
  let open: Section | undefined;
  return {
    answers: {
      'ping:get': () => game.tell('ping:update', [48]),
      'playerMenu:onSectionClick'(code: number) {
        // An unknown code also clears the section opened before, so a later response shows
        // nothing.
        open = sections[code];
        if (!open) return;
        if (code === messages) game.tell('playerMenu:setHasUnreadMessages', [false]);
        const [title, lines] = open;
        // Labels and their numbers, in the same order: `Select` has 1, which is the response that
        // counts below.
        const buttons = [
          ['Select', 'Back', ''],
          [1, 0, -1],
        ];
        // The lines travel as one string with line breaks; code 4 opens `phone_4` with three of
        // them.
        game.tell('dialog:show', [`phone_${code}`, 2, title, lines.join('\n'), ...buttons, '', 0]);
      },
      'dialog:response'(response: number) {
        if (open && response === 1) showLabel(game, 'notification', open[2]);
        // Cleared after either button, so a repeated response has no effect.
        open = undefined;
      },
      'playerMenu:navigateToCasino'() {
        // The state is shared with the player's feature, which answers later questions about the
        // location from it.
        game.state(player).location = 1;
        game.tell('player:sendLocation', [1]);
        showLabel(game, 'notification', 'Welcome to the Fortuna');
      },
      'command:call'(name: string) {
        if (name === 'aghanimclick')
          showLabel(game, 'info', 'Your daily reward waits in the web shop');
        if (name === 'report') showLabel(game, 'info', 'An administrator will be with you soon');
      },
    },
    scenes: {
      message: () => game.tell('playerMenu:setHasUnreadMessages', [true]),
      'chips-info'(scene) {
        // The wallet asks this as soon as it listens.
        scene.on('player:getLocation', () => {
          scene.end();
          // The game times this, not the scene, which has already ended.
          game.after(500, () => game.tell('playerMenu:showChipsNavigationPopup'));
        });
        // The phone is closed and opened again only after the listener above is in place, so the
        // wallet's question isn't missed.
        game.tell('navigation:close', ['/phone']);
        scene.after(100, () => game.tell('navigation:push', ['/phone']));
      },
    },
  };
};
