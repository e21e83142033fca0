import type { Device } from './device.ts';

const backEnd = /^https:\/\/([\w-]+)\.tavermo\.example(?=\/|$)/;
const servedHere = /^.*?\/world\/(?:host|redirected)\/([\w-]+)/;

/** Sends what the page asks of the back end's hosts to the server that this script came from. */
export function routeFetch(device: Pick<Device, 'online' | 'connection'>): void {
  const browserFetch = window.fetch;
  const { src } = document.currentScript as HTMLScriptElement;
  const hosts = new URL('/world/host/', src).href;

  const browserTimes = performance.getEntriesByName.bind(performance);
  performance.getEntriesByName = (name, type) =>
    browserTimes(name.replace(backEnd, `${hosts}$1`), type);

  window.fetch = async (input, init) => {
    const url = new URL(input instanceof Request ? input.url : input, document.baseURI).href;
    if (!backEnd.test(url)) return browserFetch(input, init);

    const request = new Request(input, init);
    if (!device.online) throw new TypeError('Failed to fetch');
    const response = await browserFetch(url.replace(backEnd, `${hosts}$1`), {
      method: request.method,
      headers: request.headers,
      // As one piece: a browser streams an upload only over a newer protocol than the world speaks.
      body: request.body && (await request.blob()),
      redirect: request.redirect,
      cache: request.cache,
      keepalive: request.keepalive,
      signal: AbortSignal.any([request.signal, device.connection]),
    });
    const realUrl = response.url.replace(servedHere, 'https://$1.tavermo.example');
    return Object.defineProperty(response, 'url', { value: realUrl });
  };
}
