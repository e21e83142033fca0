/*
 * Hands pictures to worker threads that shrink and re-encode them, and turns their replies into a
 * result or an exception. A call takes an idle worker or makes a new one, and gives it back when
 * the reply is there. Failures come as plain data from the worker and become an
 * ImageTranscodeException on this side, with the source path added.
 */
import { FileWorker } from '../../src/platform/files/file-worker.ts';
import type { TranscoderOperations } from './transcoder.worker.ts';

export type TranscodeFailureKind =
  | 'sourceUnreadable'
  | 'decodeFailed'
  | 'encodeFailed'
  | 'destinationUnwritable'
  | 'unsupportedFormat'
  | 'unknown';

export interface TranscodeRequest {
  sourcePath: string;
  destinationPath: string;
  maxLongestSide: number;
  quality: number;
}

/** Of the written file. */
export interface TranscodeResult {
  width: number;
  height: number;
  byteSize: number;
}

export type TranscodeReply = TranscodeResult | { kind: TranscodeFailureKind; detail: string };

export class ImageTranscodeException extends Error {
  override readonly name = 'ImageTranscodeException';

  constructor(
    readonly kind: TranscodeFailureKind,
    readonly detail: string,
    readonly source: string,
  ) {
    super(`kind: ${kind}, source: ${source}, detail: ${detail}`);
  }

  override toString(): string {
    return `${this.name}(${this.message})`;
  }
}

/**
 * In percent: the worker divides it by 100, so the encoder gets 0.85.
 */
const quality = 85;
const startWorker = () =>
  new Worker(new URL('./transcoder.worker.ts', import.meta.url), { type: 'module' });

/** Writes smaller copies of picture files. Each running call has a thread; callers limit them. */
export class ImageTranscoder {
  /**
   * A worker is out of this list while it works, so two calls can't get the same one.
   */
  readonly #idle: FileWorker<TranscoderOperations>[] = [];

  /** Never enlarges a picture. */
  async transcode(request: Omit<TranscodeRequest, 'quality'>): Promise<TranscodeResult> {
    if (request.maxLongestSide <= 0)
      throw new RangeError('maxLongestSide: должен быть больше нуля');
    const worker = this.#idle.pop() ?? new FileWorker<TranscoderOperations>(startWorker);
    // A rejected call becomes a reply of the kind 'unknown', so the worker goes back to the list
    // after a failure too.
    const reply = await worker
      .use((call) => call('transcode', { ...request, quality }))
      .catch((error: unknown): TranscodeReply => ({ kind: 'unknown', detail: String(error) }));
    this.#idle.push(worker);
    if (!('kind' in reply)) return reply;
    throw new ImageTranscodeException(reply.kind, reply.detail, request.sourcePath);
  }
}
