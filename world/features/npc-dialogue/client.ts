/*
 * Plays a short talk with one character, where `step` counts the taps and picks the line of
 * `speech` to show.
 */
import type { ClientFeature } from '../../page/client/game.ts';

const [fullscreen, call] = [0, 1];

const speech: [text: string, picture: number][] = [
  ['There you are! I was beginning to think the bus had lost you.', 1],
  ['Short of money? The depot by the harbour pays by the crate, and asks no questions.', 4],
];

export const client: ClientFeature = (game) => ({
  scenes: {
    /** He speaks a line for each tap, and rings once he has gone. */
    npc(scene) {
      let step = 0;
      function speak() {
        const line = speech[step];
        // While there is a line it is shown in full screen. After the second one the index runs
        // out, and the call below follows.
        if (line) return game.tell('npcDialogue:show', ['manu', fullscreen, ...line, 3000]);
        game.tell('npcDialogue:show', [
          'manu',
          call,
          'One more thing: wear a helmet out there!',
          3,
        ]);
        scene.after(6000, () => scene.end());
      }
      scene.on('npcDialogue:onTap', () => {
        step++;
        speak();
      });
      // Hides him however the scene ends, even halfway through a line.
      scene.onEnd(() => game.tell('npcDialogue:hide', ['manu']));
      speak();
    },
  },
});
