/** What a parser worker is asked: the text of an answer and the shape that it must have. */
export interface ParserTask {
  text: string;
  shape: 'object' | 'array';
}

export type ParserAnswer = { value: unknown } | { error: unknown };

/**
 * Decodes a large answer off the main thread. The worker is a module that calls `serveParser` with
 * the reader of that answer; each call has a worker of its own.
 */
export const parseMapInBackground = <T>(text: string, startWorker: () => Worker): Promise<T> =>
  parse<T>({ text, shape: 'object' }, startWorker);

/** The same for an answer that is a list; the reader is given each element. */
export const parseListInBackground = <T>(text: string, startWorker: () => Worker): Promise<T[]> =>
  parse<T[]>({ text, shape: 'array' }, startWorker);

async function parse<T>(task: ParserTask, startWorker: () => Worker): Promise<T> {
  const worker = startWorker();
  try {
    return await new Promise<T>((resolve, reject) => {
      worker.onmessage = ({ data }: MessageEvent<ParserAnswer>) => {
        if ('error' in data) reject(data.error);
        // The worker is our own, and its reader has checked the value.
        else resolve(data.value as T);
      };
      worker.onerror = (event) => reject(new Error(event.message));
      worker.postMessage(task);
    });
  } finally {
    worker.terminate();
    // Taking a large value over is a long task by itself: its reader gets another.
    await scheduler.yield();
  }
}
