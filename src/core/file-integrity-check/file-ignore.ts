import { fileKeyOf } from '#core/files/app-files-service.ts';

export const mapFolders = ['velno_novo', 'velno_classic'];

/** What the client derives from a map's files; it is wrong once they change. */
export const derivedCaches = ['CINFO.BIN', 'MODELS/MINFO.BIN'];

const inEachMap = (names: string[]): ReadonlySet<string> =>
  new Set(mapFolders.flatMap((map) => names.map((name) => fileKeyOf(`${map}/${name}`))));

/** The exceptions of the check, by the keys of files. */
export const FileIgnore = {
  /** The game writes these itself: fetched when they are missing, never verified, never deleted. */
  ignoredKeys: inEachMap([
    'game.set',
    'log.txt',
    'crash_log.txt',
    'last_crash_log.txt',
    'MP/server_config.json',
    'MP/settings.ini',
    'Adjustable.cfg',
    'telemetry.set',
  ]),

  /** Never stale, though no manifest lists them. */
  ignoredKeysForRemoving: inEachMap([...derivedCaches, 'binder.dat']),

  /** The tutorial's folder, and the other map's while one of the two is played. */
  isProtected(key: string, gameMap: string): boolean {
    const others = mapFolders.includes(gameMap) ? mapFolders.filter((map) => map !== gameMap) : [];
    return ['hard_tutorial', ...others].some((folder) => key.startsWith(`${folder}/`));
  },
};
