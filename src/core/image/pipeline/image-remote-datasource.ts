/*
 * Downloads a picture over HTTP into a Blob and spares the body where it can. The stored
 * original's validators may earn a 304, and once the headers are in, `canReuse` may settle for the
 * declared size and etag. The request is streamed so that both are decided before the body is
 * read, and a body that grows too large is dropped midway. A failure that carries a response is
 * thrown as a `badResponse` exception.
 */
import { Dio, type HttpResponse } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';

export interface ImageValidators {
  etag: string | null;
  lastModified: string | null;
}

export interface ImageDownloadResult extends ImageValidators {
  /** Absent when the cache has this very body already. */
  bytes: Blob | undefined;
  byteSize: number;
  contentType: string | null;
}

interface DownloadOptions {
  signal: AbortSignal;
  /** Of the stored original. */
  validators?: ImageValidators;
  canReuse(byteSize: number, etag: string | null): Promise<boolean>;
}

/** Far more than any picture of the game has. */
const maxBytes = 32 * 1024 * 1024;

/** Picture hosts are strangers: they get neither the back end's headers nor its token. */
const dio = new Dio({ headers: {}, connectTimeout: 10_000, receiveTimeout: 20_000 });

const badResponse = (response: HttpResponse, message = `HTTP ${response.status}`) =>
  new DioException('badResponse', response.request, message, { response });

export async function downloadImage(
  url: string,
  { signal, validators, canReuse }: DownloadOptions,
): Promise<ImageDownloadResult | 'notModified'> {
  const headers = {
    ...(validators?.etag && { 'if-none-match': validators.etag }),
    ...(validators?.lastModified && { 'if-modified-since': validators.lastModified }),
  };
  const response = await dio
    .request({ path: url, headers, signal, responseType: 'stream' })
    .catch((error: unknown) => {
      throw error instanceof DioException && error.response ? badResponse(error.response) : error;
    });
  const body = response.data instanceof ReadableStream ? response.data : null;
  // A streamed body that nobody reads must be cancelled, or it may hold its connection. A failed
  // cancel changes nothing, so it is swallowed.
  const discard = () => void body?.cancel().catch(() => {});
  if (response.status !== 200) {
    discard();
    if (response.status === 304) return 'notModified';
    throw badResponse(response);
  }

  const head = {
    etag: response.headers.get('etag'),
    lastModified: response.headers.get('last-modified'),
    contentType: response.headers.get('content-type'),
  };
  // A missing header gives `Number(null)`, which is 0, and an unreadable one gives NaN. Both fail
  // the test below, so `canReuse` isn't asked.
  const declaredSize = Number(response.headers.get('content-length'));
  if (declaredSize > 0 && (await canReuse(declaredSize, head.etag))) {
    discard();
    return { ...head, bytes: undefined, byteSize: declaredSize };
  }
  const chunks: Uint8Array<ArrayBuffer>[] = [];
  let length = 0;
  for await (const chunk of body ?? []) {
    length += chunk.length;
    // A declared 40 MiB fails at the first chunk, an undeclared one when the sum passes 32 MiB.
    // Throwing out of `for await` also cancels the stream.
    if (length > maxBytes || declaredSize > maxBytes)
      throw badResponse(response, `more than ${maxBytes} bytes`);
    chunks.push(chunk);
  }
  const bytes = new Blob(chunks);
  if (bytes.size === 0) throw badResponse(response, 'empty body');
  return { ...head, bytes, byteSize: bytes.size };
}
