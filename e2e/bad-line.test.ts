import { expect, test } from 'vitest';
import type { Book } from '../world/features/ledger/ledger.ts';
import { openPlayer } from './open-player.ts';

const connectionIssues = 'Connection issues';

test('on a line that loses answers, ledger and screen agree, and nobody pays for somebody else', async () => {
  const player = await openPlayer();
  const { backEnd, page } = player;
  const bookOf = async (account = 'veteran'): Promise<Book> =>
    (await fetch(`${player.address}/world/host/outside/ledger/${account}`)).json();
  const posts = async (path: string) => (await backEnd.requests(path)).length;
  /** The back end does what it is asked, and nobody hears of it. */
  const lose = (path: string, times = 1) =>
    backEnd.answer({ method: 'POST', path, times, afterWork: true, close: true });
  const tapIn = (route: string, name: string) =>
    player.tap(player.route(route).getByRole('button', { name }).last());
  await player.enterGame();

  // A purchase whose every answer is lost, another one in between, and the first again.
  await player.client.call('navigation:push', ['/shop?category=transport&sub=Car_Mid']);
  await lose('/api/v1/purchase', 4);
  await player.tap('350');
  await tapIn('ProductDetailsModalRoute', '350');
  await player.see(connectionIssues);
  await player.see('150');
  await tapIn('ProductDetailsModalRoute', '350');
  await player.see(/You successfully purchased/);
  expect((await bookOf()).sales).toHaveLength(1);

  // An opening: the case is gone, its reward lies in the storage, and the next press only shows it.
  const opening = '/api/v1/cases/case-vehicle/open';
  await player.scene('cases');
  await player.see('CASES HELP');
  await player.back();
  await player.tap('Garage case');
  await lose(opening);
  await player.tap('OPEN ×1');
  await tapIn('PurchaseConfirmationRoute', 'OPEN');
  await player.see(connectionIssues);
  await player.see('x2');
  await player.seeNo(connectionIssues);
  await player.tap('OPEN ×1');
  await player.see(connectionIssues);
  expect(await posts(opening)).toBe(1);

  // A take goes on by itself, because only its answer brings the goods into the game.
  const taking = '/api/v1/storage/stacked/inventory';
  await player.scene('storage');
  await player.tap(/First-aid kit/);
  await player.tap('TAKE');
  await page.getByRole('dialog').getByRole('textbox').fill('5');
  await lose(taking, 4);
  await player.tap('TAKE');
  await player.see('An error occurred');
  await player.see('Item(s) added to inventory');
  expect(await player.client.received('storage:itemMoved')).toHaveLength(1);
  const inventory = (await bookOf()).goods.filter(({ place }) => place === 'inventory');
  expect(inventory.map(({ code, quantity }) => [code, quantity])).toEqual([
    ['sedan', 1],
    ['medkit', 5],
  ]);

  // The session ends while a purchase is on its way, and somebody else signs in before its answer.
  const refused = { status: 401, times: 1 };
  await player.client.call('navigation:push', [
    '/shop?category=services&product=unique_sim_card_number_4',
  ]);
  await backEnd.answer({ method: 'POST', path: '/api/v1/purchase', ...refused, delayMs: 8000 });
  await player.tap('150');
  await page.getByRole('textbox').last().fill('1234');
  await tapIn('ProductDetailsModalRoute', '150');
  await tapIn('PurchaseConfirmationRoute', '150');
  await expect.poll(() => posts('/api/v1/purchase')).toBe(6);
  await backEnd.answer({ method: 'POST', path: '/api/v1/authenticate/refresh', ...refused });
  await backEnd.answer({ method: 'GET', path: '/api/v1/cases', ...refused });
  await player.client.call('navigation:push', ['/shop?section=cases']);
  await player.route('AuthenticatedFlowRouteWrapper').waitFor({ state: 'detached' });
  const isAnswered = page.waitForResponse('**/api/v1/purchase');
  await player.signIn('newcomer');
  await isAnswered;
  // The next player's way into the game is free.
  await player.enterGame();
  expect(await posts('/api/v1/purchase')).toBe(6);
  expect(await posts('/api/v1/authenticate/refresh')).toBe(1);
  const { sales, balances } = await bookOf('newcomer');
  expect([sales, balances.vc]).toEqual([[], 500]);
});
