import { catchError, EMPTY, filter, merge, type Observable, Subject, share } from 'rxjs';
import * as v from 'valibot';
import { EventChannel } from '../../src/platform/channels/event-channel.ts';
import { MethodChannel } from '../../src/platform/channels/method-channel.ts';
import {
  MissingPluginException,
  PlatformException,
} from '../../src/platform/channels/platform-exception.ts';

export interface FileVerifyRequest {
  path: string;
  /** Hexadecimal; xxHash32 has the seed 0. */
  expectedHash: string;
  expectedSize: number;
  algorithm: 'CRC32' | 'XXHASH32' | 'SHA256';
}

const progressEvent = v.object({ verified: v.number(), total: v.number() });
export type VerifyProgressEvent = v.InferOutput<typeof progressEvent>;

export class FileToolsNativeException extends Error {
  override readonly name = 'FileToolsNativeException';

  constructor(
    message: string,
    readonly code: string,
  ) {
    super(message);
  }

  override toString(): string {
    return `${this.name}: ${this.message} (${this.code})`;
  }
}

export const tutorialArchiveAsset = 'assets/game_cache/hard_tutorial.tar.zst';

const failureTexts = {
  verifyFiles: 'Failed to verify files',
  unpackZipFiles: 'Failed to unpack zip files',
  unpackAssetTarZst: 'Failed to unpack asset tar.zst',
  restrictFileAccess: 'Failed to restrict file access',
};

type BrowserHalf = typeof import('./browser-half.ts');

const flags = (answer: unknown) => (Array.isArray(answer) ? answer.map((it) => it === true) : []);

/** The heavy work on files. What the device's host doesn't answer, the browser's half does in workers. */
export class FileToolsNative {
  readonly #channel = new MethodChannel('file_tools_native');
  readonly #progress = new Subject<VerifyProgressEvent>();

  /** Of whichever verification runs: the events of two mix. */
  readonly verifyProgressStream: Observable<VerifyProgressEvent> = merge(
    this.#progress,
    new EventChannel('file_tools_native/verify_progress').events().pipe(
      filter((event) => v.is(progressEvent, event)),
      catchError(() => EMPTY),
    ),
  ).pipe(share());

  async verifyFiles(files: FileVerifyRequest[]): Promise<boolean[]> {
    const onProgress = (verified: number) => this.#progress.next({ verified, total: files.length });
    return flags(
      await this.#invoke('verifyFiles', { files }, (half) => half.verifyFiles(files, onProgress)),
    );
  }

  /** Each into the folder that holds it; the archives stay. */
  async unpackZipFiles(files: string[]): Promise<boolean[]> {
    return flags(
      await this.#invoke('unpackZipFiles', { files }, (half) => half.unpackZipFiles(files)),
    );
  }

  async unpackAssetTarZst(destinationDir: string): Promise<void> {
    await this.#invoke(
      'unpackAssetTarZst',
      { assetKey: tutorialArchiveAsset, destinationDir },
      (half) => half.unpackAssetTarZst(tutorialArchiveAsset, destinationDir),
    );
  }

  async restrictFileAccess(path: string): Promise<boolean> {
    // In a browser, nobody else can reach the application's files.
    return (await this.#invoke('restrictFileAccess', { path }, async () => true)) === true;
  }

  async #invoke(
    method: keyof typeof failureTexts,
    args: object,
    inBrowser: (half: BrowserHalf) => Promise<unknown>,
  ): Promise<unknown> {
    try {
      return await this.#channel.invoke(method, args);
    } catch (error) {
      if (!(error instanceof PlatformException)) throw error;
      if (!(error instanceof MissingPluginException)) {
        throw new FileToolsNativeException(error.message || failureTexts[method], error.code);
      }
    }
    const half = await import('./browser-half.ts').catch(() => {
      const message = 'file_tools_native is not available on this platform';
      throw new FileToolsNativeException(message, 'UNAVAILABLE');
    });
    return inBrowser(half).catch((error: unknown) => {
      const { message, name } = error instanceof Error ? error : new Error();
      throw new FileToolsNativeException(message || failureTexts[method], name);
    });
  }
}
