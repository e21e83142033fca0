import { FileWorker } from '../../src/platform/files/file-worker.ts';
import type { FileVerifyRequest } from './file-tools-native.ts';
import type { HashOperations } from './hash.worker.ts';
import type { UnpackOperations } from './unpack.worker.ts';

/** Opening a file takes longer than hashing a small one, so a worker opens many at once. */
const filesPerCall = 16;
const callsPerWorker = 2;
/** Less is hashed sooner than another worker starts. */
const bytesPerWorker = 4 << 20;

const hashers = Array.from(
  { length: 4 },
  () =>
    new FileWorker<HashOperations>(
      () => new Worker(new URL('./hash.worker.ts', import.meta.url), { type: 'module' }),
    ),
);
const unpacker = new FileWorker<UnpackOperations>(
  () => new Worker(new URL('./unpack.worker.ts', import.meta.url), { type: 'module' }),
);

export async function verifyFiles(
  files: FileVerifyRequest[],
  onProgress?: (verified: number) => void,
): Promise<boolean[]> {
  const verdicts = files.map(() => false);
  const bytes = files.reduce((sum, file) => sum + file.expectedSize, 0);
  const workers = hashers.slice(0, Math.max(1, Math.ceil(bytes / bytesPerWorker)));
  let taken = 0;
  let verified = 0;
  onProgress?.(0);
  const work = (worker: FileWorker<HashOperations>) =>
    worker.use(async (call) => {
      while (taken < files.length) {
        const start = taken;
        taken += filesPerCall;
        const answers = await call('verify', files.slice(start, taken));
        verdicts.splice(start, answers.length, ...answers);
        verified += answers.length;
        onProgress?.(verified);
      }
    });
  await Promise.all(Array.from({ length: callsPerWorker }, () => workers.map(work)).flat());
  return verdicts;
}

export const unpackZipFiles = (paths: string[]) => unpacker.use((call) => call('unzip', paths));

export const unpackAssetTarZst = (asset: string, directory: string) =>
  unpacker.use((call) => call('untar', new URL(`/${asset}`, location.href).href, directory));
