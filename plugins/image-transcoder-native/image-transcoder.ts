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

const quality = 85;
const idleLifetimeMs = 10_000;

/** Writes smaller copies of picture files. Each running call has a thread; callers limit them. */
export class ImageTranscoder {
  /** With the timers that end them. */
  readonly #idle = new Map<Worker, ReturnType<typeof setTimeout>>();

  /** Never enlarges a picture. */
  async transcode(request: Omit<TranscodeRequest, 'quality'>): Promise<TranscodeResult> {
    if (request.maxLongestSide <= 0)
      throw new RangeError('maxLongestSide: должен быть больше нуля');
    const worker = this.#takeWorker();
    const reply = await new Promise<TranscodeReply>((resolve) => {
      worker.onmessage = ({ data }) => {
        this.#rest(worker);
        resolve(data);
      };
      worker.onerror = (event) => {
        event.preventDefault();
        worker.terminate();
        resolve({ kind: 'unknown', detail: event.message ?? '' });
      };
      worker.postMessage({ ...request, quality } satisfies TranscodeRequest);
    });
    if (!('kind' in reply)) return reply;
    throw new ImageTranscodeException(reply.kind, reply.detail, request.sourcePath);
  }

  #takeWorker(): Worker {
    for (const [worker, timer] of this.#idle) {
      clearTimeout(timer);
      this.#idle.delete(worker);
      return worker;
    }
    return new Worker(new URL('./transcoder.worker.ts', import.meta.url), { type: 'module' });
  }

  #rest(worker: Worker): void {
    const end = () => {
      this.#idle.delete(worker);
      worker.terminate();
    };
    this.#idle.set(worker, setTimeout(end, idleLifetimeMs));
  }
}
