/*
 * Feeds the chat: it greets the player at the opening, echoes what they send and plays a scripted
 * talk as a scene. All three put their lines on the page through say, with colour marks such as
 * {FFFFFF} inside the text.
 */
import type { ClientFeature } from '../../page/client/game.ts';

const talk = [
  '{FFFFFF}Rafa_Lima: anyone driving to the harbour?',
  '{C2A2DA}* Bia_Costa waves from across the street',
  '{FFD24D}[Ad] {FFFFFF}Selling a red coupe, barely dented. Call {7FDCFF}555-0142',
  '{6BABFF}[Police] Dispatch: {FFFFFF}all units, a race on the coast road',
  '{FFFFFF}Omar_Nasser: مرحبا بالجميع',
  '{84D674}[Job] {FFFFFF}The depot is looking for drivers. Pay: {84D674}R$ 450',
  '{FF6B5E}[Admin] {FFFFFF}Please keep the hospital entrance clear',
];

export const client: ClientFeature = (game) => {
  const say = (line: string) => game.tell('chat:addMessage', [line]);

  async function echo(text: string) {
    const name = (await game.resultOf<string>('launcher:getNickname')) || 'You';
    // "/try open the door" gives the command "try" and the rest "open the door". Text without a
    // leading slash doesn't match, which leaves command undefined; a lone slash gives an empty
    // command and ends as an unknown one.
    const [, command, rest] = /^\/(\S*)\s*(.*)/.exec(text) ?? [];
    // A function, so that a random number is drawn for /try alone.
    const luck = () => (game.random.int(0, 1) ? '{84D674}success' : '{FF6B5E}failure');
    if (command === undefined) say(`{FFFFFF}${name}: ${text}`);
    else if (command === 'me') say(`{C2A2DA}* ${name} ${rest}`);
    else if (command === 'do') say(`{C2A2DA}* ${rest} (${name})`);
    else if (command === 'try') say(`{C2A2DA}* ${name} tries to ${rest}: ${luck()}`);
    else say(`{CDD7EC}Unknown command: /${command}`);
  }

  return {
    opening() {
      game.tell('chat:show');
      say('{FFD24D}Welcome to the city! {FFFFFF}Tap here to write.');
    },
    answers: { 'chat:sendMessage': echo },
    scenes: {
      async chat(scene) {
        game.tell('chat:show');
        game.tell('chat:setExpanded', [true]);
        for (const line of talk) {
          say(line);
          await scene.wait(game.random.int(400, 1200));
        }
        scene.end();
      },
    },
  };
};
