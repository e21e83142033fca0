import { map, type Observable } from 'rxjs';
import * as v from 'valibot';
import { EventChannel } from '../channels/event-channel.ts';
import { MethodChannel } from '../channels/method-channel.ts';

const webViewEvent = v.variant('type', [
  v.object({ type: v.literal('navigationRequest'), id: v.number(), url: v.string() }),
  v.object({ type: v.picklist(['pageStarted', 'pageFinished']), url: v.string() }),
  v.object({ type: v.literal('resourceError'), description: v.string() }),
]);

export type WebViewEvent = v.InferOutput<typeof webViewEvent>;

/**
 * A view of the device's host for foreign pages, laid over the application. A frame would not do:
 * it hides its address. Its pages reach neither the application nor a channel.
 */
export class WebView {
  readonly #channel = new MethodChannel('web_view');

  /** A navigation that a page asks for waits for `decide`. */
  readonly events: Observable<WebViewEvent> = new EventChannel('web_view/events')
    .events()
    .pipe(map((event) => v.parse(webViewEvent, event)));

  create = () => this.#channel.invoke('create', { javaScript: true, background: '#ffffff' });
  load = (url: string) => this.#channel.invoke('load', { url });
  decide = (id: number, allow: boolean) => this.#channel.invoke('decide', { id, allow });
  reload = () => this.#channel.invoke('reload');
  goBack = () => this.#channel.invoke('goBack');
  canGoBack = async () => (await this.#channel.invoke('canGoBack')) === true;
  currentUrl = async () => String((await this.#channel.invoke('currentUrl')) ?? '');
  close = () => this.#channel.invoke('close');

  /** In pixels of the window. */
  place({ left, top, width, height }: DOMRectReadOnly, isVisible: boolean) {
    return this.#channel.invoke('place', { left, top, width, height, isVisible });
  }
}
