/** The game content that the client runs: a server's map, or the tutorial's own. */
export type GameCacheTarget =
  { kind: 'server'; gameMap: string | undefined } | { kind: 'hardTutorial' };

const defaultMap = 'velno_novo';

/** A server's map folder; a name that leads elsewhere gives the default one. */
export const resolveGameMap = (name: string | undefined): string =>
  !name || /[\\/]/.test(name) || name === '.' || name === '..' ? defaultMap : name;

export const mapNameOf = (target: GameCacheTarget): string =>
  target.kind === 'hardTutorial' ? 'hard_tutorial' : resolveGameMap(target.gameMap);
