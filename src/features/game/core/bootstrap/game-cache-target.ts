import { ServerConstants } from '#core/server/server-constants.ts';

/** The game content that the client runs: a server's map, or the tutorial's own. */
export type GameCacheTarget =
  { kind: 'server'; gameMap: string | undefined } | { kind: 'hardTutorial' };

export const mapNameOf = (target: GameCacheTarget): string =>
  target.kind === 'hardTutorial' ? 'hard_tutorial' : ServerConstants.resolveGameMap(target.gameMap);
