/*
 * Fetches a file over HTTP into a .part file and turns what happens into an outcome. download
 * repeats an attempt while its failure is retryable; each attempt asks for the bytes after those
 * already in the part file, appends them, checks the length and only then moves the file to its
 * path. The attempts share one writer, so a later one goes on where an earlier one broke off.
 * failureKindOf sorts errors both for the retry decision here and for callers.
 */
import { firstValueFrom, timer } from 'rxjs';
import type { Dio, HttpResponse } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { isDiskFull } from '#platform/files/device-files.ts';
import { FileWriter } from '#platform/files/file-writer.ts';
import type { DownloadFailureKind, FileForDownload } from './download-state.ts';

const maxAttempts = 3;
const firstBackOffMs = 300;

export type DownloadOutcome =
  { kind: 'success' | 'cancelled' } | { kind: 'failure'; retryable: boolean; error: unknown };

type OnProgress = (receivedBytes: number, totalBytes: number) => void;

/**
 * Without a response the status counts as 0 and ends as 'unknown'.
 */
export function failureKindOf(error: unknown): DownloadFailureKind {
  if (isDiskFull(error)) return 'insufficientStorage';
  if (!(error instanceof DioException)) return 'unknown';
  if (error.kind.endsWith('Timeout')) return 'timedOut';
  if (error.kind === 'connectionError') return 'network';
  const status = error.response?.status ?? 0;
  if (status === 404) return 'notFound';
  return status >= 500 || status === 408 || status === 429 ? 'server' : 'unknown';
}

const retry = (error: string): DownloadOutcome => ({ kind: 'failure', retryable: true, error });

/** Downloads one file beside its place, resuming what lies there, and moves it in when it is whole. */
export class DioFileDownloadDataSource {
  /** The client's receive time-out is the limit for a stall. */
  constructor(private readonly dio: Dio) {}

  /** A failure of the disk is thrown; one of the network is an outcome. */
  download(
    file: FileForDownload,
    signal: AbortSignal,
    onProgress: OnProgress,
  ): Promise<DownloadOutcome> {
    return FileWriter.use(`${file.path}.part`, async (part) => {
      for (let attempt = 1; ; attempt++) {
        // Errors of the client become outcomes; others are thrown on and end the loop.
        const outcome = await this.#attempt(file, part, signal, onProgress).catch(outcomeOf);
        if (outcome.kind !== 'failure' || !outcome.retryable || attempt === maxAttempts)
          return outcome;
        // Waits 300 ms after the first attempt and 600 ms after the second; the third is final.
        await firstValueFrom(timer(firstBackOffMs * 2 ** (attempt - 1)));
      }
    });
  }

  async #attempt(
    { url, path, size }: FileForDownload,
    part: FileWriter,
    signal: AbortSignal,
    onProgress: OnProgress,
  ): Promise<DownloadOutcome> {
    const { status, headers, data } = await this.#get(url, part.size, signal);
    const body = data instanceof ReadableStream ? data : undefined;
    const range = headers.get('content-range');
    let received = 0;
    if (status === 200 || status === 206) {
      // A 200 carries the file from its first byte, even if a range was asked for; appended to the
      // old bytes it would corrupt the file.
      if (status === 200 && part.size > 0) await part.clear();
      // For "bytes 500-999/1000" the first number is 500, which must equal the length already
      // stored, or the pieces would not join.
      if (status === 206 && range && Number(/\d+/.exec(range)) !== part.size) {
        await body?.cancel();
        await part.clear();
        return retry(`another range than was asked for: ${range}`);
      }
      const rest = Number(headers.get('content-length'));
      // Prefers the number after the slash, 1000 in "bytes 500-999/1000". An unknown total, "*",
      // gives NaN and falls through to stored plus remaining bytes, then to the expected size.
      const total = Number(range?.split('/').at(-1)) || (rest > 0 ? part.size + rest : size);
      const accepts = (length: number) => {
        received = length;
        if (size > 0 && length > size) return false;
        onProgress(length, total);
        return true;
      };
      if (body) await part.append(body, accepts);
    } else if (status !== 416) {
      await body?.cancel();
      return { kind: 'failure', retryable: false, error: `HTTP ${status}` };
    }
    // The received length also covers a piece that accepts refused, which the part file need not
    // contain.
    const length = Math.max(part.size, received);
    // A size of 0 accepts any length. A part that is too short is kept, so the next attempt
    // resumes it; a 416 for a part of exactly the expected size passes as success.
    if (size > 0 && length !== size) {
      // No later answer could make it right.
      if (status === 416 || length > size) await part.clear();
      return retry(`size mismatch: ${length} != ${size}`);
    }
    await part.closeAs(path);
    return { kind: 'success' };
  }

  /** 416 is an answer here: there is nothing beyond what has been fetched. */
  #get(path: string, offset: number, signal: AbortSignal): Promise<HttpResponse> {
    const headers: Record<string, string> = offset > 0 ? { range: `bytes=${offset}-` } : {};
    return this.dio
      .request({ path, headers, signal, responseType: 'stream' })
      .catch((error: unknown) => {
        if (error instanceof DioException && error.response?.status === 416) return error.response;
        throw error;
      });
  }
}

function outcomeOf(error: unknown): DownloadOutcome {
  // Anything that is not from the client, such as a disk error, must reach the caller as a
  // rejection.
  if (!(error instanceof DioException)) throw error;
  if (error.kind === 'cancel') return { kind: 'cancelled' };
  // A 503 is tried again, a 404 is not.
  const retryable = ['timedOut', 'network', 'server'].includes(failureKindOf(error));
  return { kind: 'failure', retryable, error };
}
