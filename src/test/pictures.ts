/*
 * Draws small pictures in the browser and replaces `fetch`, so that a test decides what hosts
 * ending in ".example" answer.
 */
import { vi } from 'vitest';

export function drawPicture(width = 40, height = 20): Promise<Blob> {
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')?.fillRect(0, 0, width, height);
  return canvas.convertToBlob();
}

type Answer = Blob | ((request: Request) => Response | Promise<Response>);

/** Plays the hosts that end in ".example", by path; the rest is a 404. Gives their requests. */
export function servePictures(answers: Record<string, Answer>): Request[] {
  const requests: Request[] = [];
  const browserFetch = window.fetch;
  vi.stubGlobal('fetch', async (input: RequestInfo, init?: RequestInit) => {
    // Made into a `Request` first, so a plain address and one with options reach the answer in the
    // same form.
    const request = new Request(input, init);
    const { host, pathname } = new URL(request.url);
    if (!host.endsWith('.example')) return browserFetch(request);
    requests.push(request);
    const answer = answers[pathname];
    if (!answer) return new Response(null, { status: 404 });
    return answer instanceof Blob ? new Response(answer) : answer(request);
  });
  // The array goes on filling after it is returned, so a test can read it later.
  return requests;
}
