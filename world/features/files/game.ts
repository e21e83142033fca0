import { zipSync } from 'fflate';
import { xxhash32 } from 'hash-wasm';
import { Random } from '../../random.ts';
import { noise } from './noise.ts';

export interface HostedFile {
  bytes: Uint8Array;
  hash: string;
  isImportant: boolean;
}

const folders = ['MODELS', 'texdb', 'audio/sfx', 'anim', 'data/maps'];

/**
 * A map's files and the archives of some of them, by their paths. Without `WORLD_GAME_MB` there is
 * only a handful; `WORLD_GAME_FILES` says into how many the megabytes are cut.
 */
export async function makeGame(map: string): Promise<Map<string, HostedFile>> {
  const megabytes = Number(process.env.WORLD_GAME_MB ?? 0);
  const count = megabytes && Number(process.env.WORLD_GAME_FILES ?? 300);
  const random = new Random(map.length);
  // Many small files and a few large ones.
  const weights = Array.from({ length: count }, () => 0.02 + random.next() ** 4);
  const share = (megabytes * 2 ** 20) / weights.reduce((sum, weight) => sum + weight, 0);
  const sizes: [path: string, size: number, isZipped?: boolean][] = [
    [`${map}/data/handling.cfg`, 3000],
    [`${map}/MODELS/city.img`, 20_000, true],
    [`${map}/game.set`, 200],
    ['clientlibs_64/arm64-v8a/libmultiplayer.so', 9000],
    ['clientlibs/armeabi-v7a/libmultiplayer.so', 7000],
    ...weights.map((weight, index): [string, number, boolean] => [
      `${map}/${folders[index % folders.length]}/block_${index}.dat`,
      Math.ceil(weight * share),
      index % 12 === 0,
    ]),
  ];

  const files = new Map<string, HostedFile>();
  const add = async (path: string, bytes: Uint8Array) =>
    files.set(path, { bytes, hash: await xxhash32(bytes), isImportant: path.endsWith('.cfg') });
  for (const [path, size, isZipped] of sizes) {
    const bytes = noise(path, size);
    await add(path, bytes);
    const name = path.slice(path.lastIndexOf('/') + 1);
    if (isZipped)
      await add(`${path}.zip`, zipSync({ [name]: bytes }, { level: 1, mtime: '2020-01-02' }));
  }
  return files;
}
