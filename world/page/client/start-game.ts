import type { CallArguments, GameClient } from './game-client.ts';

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

const playerValues: [method: string, args: CallArguments][] = [
  ['player:hp', '[100.0]'],
  ['player:armour', '[50.0]'],
  ['player:satiety', [80]],
  ['player:realsAmount', [125_000]],
  ['player:velnoCoinsAmount', [300]],
  ['player:level', [7]],
  ['player:exp', [450, 1000]],
  ['player:weaponId', [24]],
  ['player:weaponAmmo', [84, 7]],
  ['player:weaponEquipped', [true]],
  ['player:wanted', [0]],
];

/** What the client does by itself when its game is started. */
export async function startGame(client: GameClient): Promise<void> {
  const answers = startData.map((method) => client.ask(`launcher:${method}`));
  // An application that fails to answer does not keep the client from starting.
  await Promise.race([Promise.allSettled(answers), pause(1000)]);
  client.tell('loadGameScreen:toggle', [true]);
  for (const [method, args] of playerValues) client.tell(method, args);
  await pause(800);
  client.tell('loadGameScreen:toggle', [false]);
}

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
