/*
 * Tests the chat through the started app: calls come in as the client would make them, and the
 * tests compare what is sent back, stored, logged or reported. The blocs are taken from the
 * container, so the real services and repositories run behind them. Several tests depend on the
 * order of their calls, since expansion, history and the phrase queue carry state from one step to
 * the next.
 */
import { expect, test, vi } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { beginLaunch } from '#test/begin-launch.ts';
import { startApp } from '#test/start-app.ts';
import { BinderCubit } from './presentation/binder/binder-cubit.ts';
import { ChatBloc } from './presentation/chat-bloc.ts';

async function start() {
  const app = await startApp();
  const chat = getIt.get(ChatBloc);
  // Types and sends in one step, as the player would.
  function send(text: string) {
    chat.changeInput(text);
    chat.sendMessage();
  }
  return { app, chat, send, prefs: getIt.get(SharedPrefsService) };
}

const lines = ({ state }: ChatBloc) => state.messages.map(({ text }) => text);

test('the last 40 lines are kept; a second game has a chat of its own', async () => {
  const { app, chat } = await start();
  for (let line = 1; line <= 41; line++) await app.call('chat:addMessage', `${line}`);
  const last40 = Array.from({ length: 40 }, (_, index) => `${index + 2}`);
  expect([lines(chat), lines(getIt.get(ChatBloc))]).toEqual([last40, last40]);

  await chat.close();
  await beginLaunch();
  const second = getIt.get(ChatBloc);
  // After the new launch the old lines are gone. The blank line leaves no entry and the other one
  // arrives trimmed.
  await app.call('chat:addMessage', '  ');
  await app.call('chat:addMessage', ' hi ');
  expect(lines(second)).toEqual(['hi']);
});

test('what is sent goes out clean, is remembered as typed, and is never logged', async () => {
  const { app, chat, send, prefs } = await start();
  const log = vi.spyOn(getIt.get(Talker), 'log');
  // Blank input has no counterpart in the expected calls below.
  send('   ');
  send(' {FF0000}secret caf&eacute; ');
  send('{FF0000}secret caf&eacute;');
  // The first tap selects the button and sends its code 2, the second deselects it and sends -1.
  // The try button then sends 1 and puts its prefix before the next message.
  chat.selectButton('doButton');
  chat.selectButton('doButton');
  chat.selectButton('tryButton');
  send('a secret door');
  await app.call('chat:addMessage', 'secret');
  expect(app.sent).toEqual([
    'chat:sendMessage ["secret café"]',
    'chat:sendMessage ["secret café"]',
    'chat:sendChatButton [2]',
    'chat:sendChatButton [-1]',
    'chat:sendChatButton [1]',
    'chat:sendMessage ["/try a secret door"]',
    'chat:sendChatButton [1]',
  ]);
  expect(chat.state).toMatchObject({ inputText: '', selectedButton: 'none' });
  // Two entries for three messages: the second equals the newest entry and is not stored again.
  // Tags and entities stay as typed, unlike in what was sent.
  expect(prefs.get('command_history', Array)).toEqual([
    '{FF0000}secret caf&eacute;',
    '/try a secret door',
  ]);
  // Proves that something was logged at all, without which the next check would pass on an empty
  // log.
  expect(JSON.stringify(log.mock.calls)).toMatch(/Message received/);
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/secret/);
});

test('the arrows walk the last 15 entries and stop at both ends', async () => {
  const { chat, send } = await start();
  // Sixteen letters for fifteen places, so "a" is dropped.
  for (const letter of 'abcdefghijklmnop') send(letter);
  // The history is saved asynchronously, so the walk has to wait for the last letter.
  await expect.poll(() => chat.state.commandHistory.at(-1)).toBe('p');
  const walk = (direction: 'up' | 'down') =>
    Array.from({ length: 16 }, () => {
      chat.navigateHistory(direction);
      return chat.state.inputText || '-';
    }).join('');
  // Fifteen steps lead from p to b, and the sixteenth stays on b.
  expect(walk('up')).toBe('ponmlkjihgfedcbb');
  // Fourteen steps lead from c to p. The last two give empty input, shown as a dash.
  expect(walk('down')).toBe('cdefghijklmnop--');
});

test('the client hears of each change of the expansion, and when it asks', async () => {
  const { app, chat } = await start();
  // The chat starts expanded, so this changes nothing and sends nothing. The toggle, the request
  // and the last call account for the three states expected below.
  await app.call('chat:setExpanded', true);
  chat.toggleExpanded();
  await app.call('chat:requestExpandedState');
  await app.call('chat:setExpanded', true);
  expect(app.sent).toEqual([false, false, true].map((it) => `chat:onExpandedStateChanged [${it}]`));
  expect(app.events).toEqual([
    ['OpenChatPressButton', { source: 'ScreenLauncher', action: 'collapse' }],
  ]);
});

test('the messages of phrases are never less than 3 seconds apart, also after the binder closed', async () => {
  const { app } = await start();
  vi.useFakeTimers();
  const binder = getIt.get(BinderCubit);
  // Moves the fake clock on and joins the one-letter messages sent so far.
  const after = (ms: number) => {
    vi.advanceTimersByTime(ms);
    return app.sent
      .join()
      .match(/(?<=")\w(?=")/g)
      ?.join('');
  };
  binder.sendItem({ id: '1', text: 'a; ;b ;', color: 0 });
  // The calls run from left to right on one clock: "a" goes at 0 ms, "b" at 3000, and the last
  // look is at 4000. The empty pieces take no turn.
  expect([after(0), after(2999), after(1), after(1000)]).toEqual(['a', 'a', 'ab', 'ab']);
  // Queued at 4000 ms, while the pause after "b" lasts until 6000. Hence "c" is still missing at
  // 5999.
  binder.sendItem({ id: '2', text: 'c', color: 0 });
  await binder.close();
  expect([after(1999), after(1)]).toEqual(['ab', 'abc']);
});

test('phrases outlive a damaged neighbour, and one that could not be written is taken back', async () => {
  const { app, prefs } = await start();
  // The fraction is cut to 7, and the entry without text and colour is dropped.
  await prefs.save('binder_messages', '[{"id":"1","text":"hi","color":7.9},{"id":2}]');
  const binder = getIt.get(BinderCubit);
  binder.addItem('  ', 1);
  // An unknown id changes nothing.
  binder.updateItemColor({ id: 'gone', text: 'x', color: 1 }, 2);
  binder.addItem(' yo ', 0xff000000);
  const saved = [
    { id: '1', text: 'hi', color: 7 },
    { id: expect.any(String), text: ' yo ', color: 0xff000000 },
  ];
  expect(JSON.parse(prefs.get('binder_messages', String, ''))).toEqual(saved);

  // Makes each write to the browser storage fail from here on, so the next phrase has to be rolled
  // back and reported once.
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  binder.addItem('lost', 1);
  await expect.poll(() => app.reports).toHaveLength(1);
  await expect.poll(() => binder.state).toEqual(saved);
});
