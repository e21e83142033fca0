import { expect, test } from 'vitest';
import { startApp } from '#test/start-app.ts';

test('the real wiring holds: the client opens a screen, and its reset takes it away', async () => {
  const app = await startApp();
  app.call('gameMap:open');
  app.call('launcher:setOverlayToDefault');
  expect(app.sent.filter((text) => text.startsWith('navigation:'))).toEqual([
    'navigation:onStackChanged [["/hud","/map"]]',
    'navigation:onStackChanged [["/hud"]]',
  ]);
  expect(app.reports).toEqual([]);
});
