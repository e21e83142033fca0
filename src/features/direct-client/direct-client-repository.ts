import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { deviceFiles, supportDirectory } from '#platform/files/device-files.ts';
import { FileWriter } from '#platform/files/file-writer.ts';
import {
  type DirectClientFile,
  DirectClientIntegrityNonFatalException,
  directClientFile,
  isValid,
} from './direct-client-file.ts';

const downloadLimitMs = 45_000;

/** The device's host knows no SHA-256, so the browser's half of the file tools is asked directly. */
async function matches(path: string, { sha256Hash, fileSize }: DirectClientFile): Promise<boolean> {
  const { verifyFiles } = await import('#plugins/file-tools-native/browser-half.ts');
  const [isMatch = false] = await verifyFiles([
    { path, expectedHash: sha256Hash, expectedSize: fileSize, algorithm: 'SHA256' },
  ]);
  return isMatch;
}

/** Newer client libraries, kept by their hashes. */
export class DirectClientRepository {
  constructor(
    private readonly api: Dio,
    private readonly baseUrl: string,
    private readonly downloads: Dio,
  ) {}

  /** The path of a verified copy, from an earlier run or fetched now. */
  async getLibrary(family: string): Promise<string> {
    const { data } = await this.api.request({
      baseUrl: this.baseUrl,
      path: `/api/v1/client/direct-files/${family}`,
    });
    const file = v.parse(directClientFile, data);
    if (!isValid(file)) throw new DirectClientIntegrityNonFatalException();
    const path = `${supportDirectory}/direct-client/${family}/${file.sha256Hash.toLowerCase()}/${file.fileName}`;
    if (!(await matches(path, file))) await this.#download(file, path);
    return path;
  }

  async #download(file: DirectClientFile, path: string): Promise<void> {
    const partPath = `${path}.part`;
    const limit = new AbortController();
    const timer = setTimeout(
      () => limit.abort('Direct client download timed out'),
      downloadLimitMs,
    );
    try {
      const { status, data } = await this.downloads.request({
        path: file.fileUrl,
        responseType: 'stream',
        redirect: 'error',
        signal: limit.signal,
      });
      if (status !== 200 || !(data instanceof ReadableStream)) throw new Error(`HTTP ${status}`);
      await FileWriter.use(partPath, async (part) => {
        await part.clear();
        await part.append(data, (size) => size <= file.fileSize);
      });
      if (!(await matches(partPath, file))) throw new DirectClientIntegrityNonFatalException();
      await (await deviceFiles.fileHandle(partPath)).move(file.fileName);
    } finally {
      clearTimeout(timer);
      limit.abort();
      await deviceFiles.remove(partPath);
    }
  }
}
