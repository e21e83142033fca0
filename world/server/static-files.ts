/*
 * Serves one file of a folder, or a 404 when the path leads to no regular file inside it. HTML is
 * read whole, edited and never stored by the browser; other files are streamed, with an etag, a
 * cache rule and support for ranges. The order of the steps matters, as the range check reads the
 * etag already set on the response.
 */
import { createReadStream } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { selectRange } from './range.ts';

export const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.m4a': 'audio/mp4',
  '.mjs': 'text/javascript; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.ogg': 'audio/ogg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

export async function serveFile(
  folder: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
  editPage: (html: string) => string,
): Promise<void> {
  const pages: Record<string, string> = { '/': '/index.html', '/kit': '/kit.html' };
  const file = locate(folder, pages[path] ?? path);
  const found = file === null ? null : await stat(file).catch(() => null);
  if (file === null || !found?.isFile()) {
    response.statusCode = 404;
    response.end(path === '/' ? `There is no application in ${folder}: build it first` : undefined);
    return;
  }
  response.setHeader('content-type', contentTypes[extname(file)] ?? 'application/octet-stream');
  if (extname(file) === '.html') {
    response.setHeader('cache-control', 'no-store');
    response.end(editPage(await readFile(file, 'utf8')));
    return;
  }
  // Made of size and time of change, so the content needn't be read for it.
  const etag = `"${found.size}-${found.mtimeMs}"`;
  response.setHeader('etag', etag);
  response.setHeader(
    'cache-control',
    // The build names what it puts there after its content.
    path.startsWith('/app/') ? 'public, max-age=31536000, immutable' : 'no-cache',
  );
  // Must come before `selectRange`, which could set 206 or 416 and a length.
  if (request.headers['if-none-match'] === etag) {
    response.statusCode = 304;
    response.end();
    return;
  }
  const { start, end } = selectRange(found.size, request, response);
  // Both are equal for an empty file or a range that doesn't fit; the stream's `end` counts its
  // last byte, so an empty file would ask for -1.
  if (start === end) response.end();
  else await pipeline(createReadStream(file, { start, end: end - 1 }), response);
}

/** The file of a path, or nothing when the path is malformed or leads out of the folder. */
function locate(folder: string, path: string): string | null {
  try {
    const root = resolve(folder);
    // Decoded before joining, so that an escaped `..` is resolved too. A malformed escape throws
    // and ends as `null`.
    const file = join(root, decodeURIComponent(path));
    // The separator keeps a sibling out: `/srv/app2/x` starts with `/srv/app`, but not with
    // `/srv/app/`.
    return file.startsWith(root + sep) && !file.includes('\0') ? file : null;
  } catch {
    return null;
  }
}
