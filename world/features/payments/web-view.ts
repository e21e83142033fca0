/*
 * Shows web pages for the application in a frame over it and reports their progress as events. The
 * last entry of `history` is the current page; the methods that navigate change that list and then
 * let `show` load it. A click on a link in the frame only becomes a request, which loads once
 * `decide` allows it. `create` has to come first, for without a frame nothing is shown.
 */
import type { Device } from '../../page/device.ts';
import { argument, type Methods } from '../../page/methods.ts';

const provider = 'https://pay.aghanim.example/';

/** A frame keeps its navigations to itself, so its page hands them over. */
const linkWatcher = `<script>addEventListener('click', (event) => {
  const link = event.target.closest('a');
  if (link) { event.preventDefault(); parent.postMessage({ navigateTo: link.href }, '*'); }
})</script>`;

/** The host's web view: a frame without an origin, over the application. */
export function webView(phone: Device): Methods {
  let frame: HTMLIFrameElement | undefined;
  let history: string[] = [];
  // The index is the request's id. The list never shrinks, so an id stays valid even after a new
  // `create`.
  const asked: string[] = [];
  const tell = (event: object) => phone.emit('web_view/events', event);

  async function show() {
    // Both are remembered to notice, after the waiting, whether the frame or the page has changed.
    const [view, url] = [frame, history.at(-1)];
    if (!view || !url) return;
    tell({ type: 'pageStarted', url });
    let text = '<h3>This page could not be loaded.</h3>';
    try {
      // Any address outside the provider fails as an unknown host would: an event, and the error
      // text in the frame.
      if (!url.startsWith(provider)) throw new Error('net::ERR_NAME_NOT_RESOLVED');
      const answer = await fetch(url.replace(provider, 'https://outside.tavermo.example/'));
      if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
      text = await answer.text();
      // This goes out as soon as the page has been fetched, even if the player has moved on and it
      // is never shown.
      if (url.endsWith('/pay')) dispatchEvent(new Event('worldpayment'));
    } catch (error) {
      tell({ type: 'resourceError', description: String(error) });
    }
    // A late answer must not overwrite a newer page or write into a frame that was closed.
    if (view !== frame || url !== history.at(-1)) return;
    // Set before the content, so that its load isn't missed. The error text also ends in
    // `pageFinished`.
    view.onload = () => tell({ type: 'pageFinished', url });
    view.srcdoc = text + linkWatcher;
  }

  function go(change: () => unknown) {
    change();
    void show();
    return null;
  }

  addEventListener('message', ({ source, data }) => {
    // A frame without an origin can't be told by its origin, so the sending window is compared
    // instead.
    if (!frame || source !== frame.contentWindow) return;
    const url = String(data.navigateTo);
    // `push` gives the new length, so the first request gets id 0.
    tell({ type: 'navigationRequest', id: asked.push(url) - 1, url });
  });

  return {
    create() {
      frame?.remove();
      frame = document.createElement('iframe');
      frame.title = 'Web view';
      // Scripts have to run, or the link watcher could not report clicks.
      frame.sandbox.add('allow-scripts');
      frame.style.cssText = 'position:fixed;z-index:9;border:0;background:#fff;visibility:hidden';
      document.body.append(frame);
      history = [];
      return null;
    },
    place(args) {
      for (const side of ['left', 'top', 'width', 'height']) {
        frame?.style.setProperty(side, `${argument(args, side, 'number')}px`);
      }
      const isVisible = argument(args, 'isVisible', 'boolean');
      frame?.style.setProperty('visibility', isVisible ? 'visible' : 'hidden');
      return null;
    },
    load: (args) => go(() => history.push(argument(args, 'url', 'string'))),
    decide(args) {
      const url = asked[argument(args, 'id', 'number')];
      // An unknown id or a refusal leaves the current page as it is.
      return url && argument(args, 'allow', 'boolean') ? go(() => history.push(url)) : null;
    },
    reload: () => go(() => {}),
    goBack: () => go(() => history.pop()),
    canGoBack: () => history.length > 1,
    currentUrl: () => history.at(-1) ?? null,
    close() {
      frame?.remove();
      // Clearing it also makes a `show` that is still waiting give up.
      frame = undefined;
      return null;
    },
  };
}
