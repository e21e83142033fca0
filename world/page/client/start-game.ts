import type { GameClient } from './game-client.ts';

/** What the client wants to know before it connects to the game's server. */
const startData = [
  'getServerIp',
  'getServerPort',
  'getServerId',
  'getRegionServerId',
  'getServerRegion',
  'getNickname',
  'getAccountKey',
  'getLanguage',
  'getGender',
  'getDeviceId',
  'getInstallId',
  'getAppVersionCode',
];

/** What the client does by itself when its game is started. */
export async function startGame(client: GameClient): Promise<void> {
  const answers = startData.map((method) => client.ask(`launcher:${method}`));
  // An application that fails to answer does not keep the client from starting.
  await Promise.race([Promise.allSettled(answers), pause(1000)]);
  client.tell('loadGameScreen:toggle', [true]);
  client.tell('player:hp', '[100.0]');
  await pause(800);
  client.tell('loadGameScreen:toggle', [false]);
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
