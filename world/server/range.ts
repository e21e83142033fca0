import type { IncomingMessage, ServerResponse } from 'node:http';

/** Which bytes of a whole were asked for, `end` not among them. Sets status and headers for them. */
export function selectRange(size: number, request: IncomingMessage, response: ServerResponse) {
  const { range = '', 'if-range': version } = request.headers;
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  let [start, end] = [0, size];
  if ((first || last) && (!version || version === response.getHeader('etag'))) {
    start = first ? Number(first) : Math.max(0, size - Number(last));
    if (first && last) end = Math.min(size, Number(last) + 1);
    const fits = start < end;
    response.statusCode = fits ? 206 : 416;
    response.setHeader('content-range', `bytes ${fits ? `${start}-${end - 1}` : '*'}/${size}`);
    if (!fits) start = end;
  }
  response.setHeader('accept-ranges', 'bytes');
  response.setHeader('content-length', end - start);
  return { start, end };
}
