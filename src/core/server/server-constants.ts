const defaultMap = 'velno_novo';

export const ServerConstants = {
  /** A server's map folder; a name that leads elsewhere gives the default one. */
  resolveGameMap: (name: string | undefined): string =>
    !name || /[\\/]/.test(name) || name === '.' || name === '..' ? defaultMap : name,
};
