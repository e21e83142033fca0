/*
 * Plays the way from the first screen into the running game three times: as a newcomer, as a
 * veteran whose first requests fail, and on a slow line. Each test opens its own player, scripts
 * the back end where it needs trouble, moves on by taps and waits, and at the end asks the client
 * what it was told.
 */
import type { Locator } from 'playwright';
import { expect, test } from 'vitest';
import { openPlayer } from './open-player.ts';
import type { Player } from './player.ts';

/** What the client is told when it asks. */
async function whoPlays({ client }: Player) {
  const questions = ['getNickname', 'getGender', 'getServerPort', 'getAccountKey'];
  // Promise.all keeps the order of the questions, so the expected arrays read nickname, gender,
  // port, key, whichever answer comes first.
  const answers = await Promise.all(questions.map((it) => client.ask(`launcher:${it}`)));
  return answers.map((it) => JSON.parse(String(it)).result);
}

/** As many phone keyboards do: a word grows under the player's finger, and is put in when it is finished. */
async function compose(field: Locator, word: string) {
  const keyboard = await field.page().context().newCDPSession(field.page());
  await field.fill('');
  for (let end = 1; end <= word.length; end++) {
    const text = word.slice(0, end);
    // A composition replaces the one before it, so the whole prefix is sent each time: l, lu, luc
    // and so on for "lucia", with the caret at its end.
    await keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: end,
      selectionEnd: end,
    });
  }
  // Puts the finished word in the composition's place; without this the field would be left in the
  // middle of composing.
  await keyboard.send('Input.insertText', { text: word });
}

test('a newcomer chooses a server, creates a character, and the client is told of both', async () => {
  const player = await openPlayer({ device: { account: 'newcomer' } });
  await player.signIn();
  await player.tap(player.page.getByTestId('server'));
  await player.tap(/Brazil/);
  await player.tap(/United States/);
  await player.tap(/Golden Coast/);
  await player.see("You haven't created a character on this server yet");
  await player.tap('Choose server');
  await player.seeNo('Choose the server');
  // Measured before the tap, as Play may be gone once the next screen comes.
  const { x = 0, y = 0 } = (await player.find('Play').boundingBox()) ?? {};
  await player.tap('Play');

  // Who taps on while it loads has not seen that Create comes there.
  const [first, last] = [player.find('Enter name'), player.find('Enter surname')];
  // Gives an empty text when the name field does not come within 100 ms, so the poll goes on
  // tapping this spot until the field holds a name.
  const impatient = async () => {
    await player.tapAt(x + 20, y + 20);
    return first.inputValue({ timeout: 100 }).catch(() => '');
  };
  await expect.poll(impatient).not.toBe('');
  await player.tap('female_2');
  await first.fill('l 2u');
  await last.fill('Ferraz');
  await player.tap('Create');
  await player.see('From 3 to 18 characters;');
  await compose(first, 'lucia');
  await player.tap('Create');
  // The veteran has this name.
  await player.tap('Ok');
  // The apostrophe is dropped and both parts get a capital: lucia and pra'do become Lucia_Prado
  // below.
  await compose(last, "pra'do");
  await player.tap('Create');
  await player.passGameStart();

  expect(await whoPlays(player)).toEqual(['Lucia_Prado', 0, 7775, 'key-of-51001']);
});

test('a veteran gets past a failed start and a closed door, and keeps the chosen server', async () => {
  const failing = (path: string) => ({ method: 'GET', path, status: 400, times: 1 });
  const player = await openPlayer({
    answers: [
      failing('/api/v1/servers'),
      failing('/api/v1/servers/recommended'),
      { method: 'POST', path: '/api/v1/access/check', body: { allowed: false }, times: 1 },
    ],
  });
  await player.signIn();
  await player.see('Retry');
  await player.back();
  await player.tap('Retry');
  await player.tap('Play');
  await player.see('Entry is temporarily unavailable');
  await player.tap('Ok');

  await player.tap(/Sunset Bay/);
  await player.tap(/Lucia_Ferraz/);
  await player.tap('Choose server');
  await player.seeNo('Choose the server');
  // After the reload enterGame presses Play without choosing again, so the nickname can come only
  // from a choice that was kept.
  await player.restart();
  await player.enterGame();
  expect(await player.client.ask('launcher:getNickname')).toContain('Lucia_Ferraz');
});

test('on a slow line the main screen waits for a chosen server, and takes one Play', async () => {
  const late = { delayMs: 2000, bytesPerSecond: 1e6 };
  const choices = '/api/v1/servers/b83e7a40-19cd-4f62-a7d8-5c2b6e901002';
  const player = await openPlayer({
    answers: [
      { method: 'POST', path: choices, ...late },
      { method: 'GET', path: '/api/v1/accounts/me', ...late },
    ],
  });
  await player.signIn();
  await player.tap(/Sunset Bay/);
  await player.tap(/Golden Coast/);
  await player.tap('Choose server');
  await player.back();
  await player.launchGame();
  // Presses again as soon as it can.
  player.launchGame().catch(() => {});
  await player.waitForGame();
  expect(await whoPlays(player)).toEqual(['Lucia_Ferraz', 0, 7775, 'key-of-5001']);
  // Play was pressed twice, but access was asked for once.
  expect(await player.backEnd.requests('/api/v1/access/check')).toHaveLength(1);
});
