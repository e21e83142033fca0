/*
 * Turns links from push data or direct calls into router paths and emits them on a stream. Until
 * markRouterReady is called, links are stored raw; after that each one is normalized and emitted
 * at once. The subject replays nothing, so a listener must subscribe before the router is marked
 * ready or it misses the queued links.
 */
import { Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

const linkKeys = ['deeplink', 'deepLink', 'deep_link', 'link', 'url'];
const uri = /^(?:([a-z][a-z\d+.-]*):)?(?:\/\/([^/?#]*))?([^?#]*)(.*)$/is;
const line = (text: string) => `[PushNotificationDeepLinkDomainService] ${text}`;

/** "tavermo://shop?x" and "https://host/shop?x" are both "/shop?x". */
export function normalizeDeepLink(raw: string): string | undefined {
  const link = raw.trim();
  if (link.startsWith('/')) return link;
  const [, scheme, host, path, rest] = uri.exec(link) ?? [];
  const result = path || (scheme && host && `/${host.toLowerCase()}`);
  return result ? result + rest : undefined;
}

/** The screens that pushes and links name. They wait, in order, until the splash has passed. */
export class PushNotificationDeepLinkDomainService extends Loggable {
  protected override readonly logSource = 'pushNotifications';
  readonly #links = new Subject<string>();
  #pending: string[] | undefined = [];

  readonly deepLinkStream = this.#links.asObservable();

  handleMessage(data: Readonly<Record<string, unknown>>): void {
    // The order of linkKeys decides when several keys hold text, and blank values are passed over.
    const link = linkKeys.map((key) => String(data[key] ?? '').trim()).find(Boolean);
    if (link) this.handleDeepLink(link);
    else this.logDebug(line('skip push message: deeplink is empty'));
  }

  handleDeepLink(link: string): void {
    if (this.#pending) {
      this.#pending.push(link);
      return void this.logDebug(line(`queued deeplink: ${link}`));
    }
    const path = normalizeDeepLink(link);
    if (!path) return void this.logWarning(line(`skip deeplink: invalid value=${link}`));
    this.#links.next(path);
    this.logInfo(line(`emitted deeplink: ${path}`));
  }

  markRouterReady(): void {
    const links = this.#pending ?? [];
    // The queue must be cleared before the loop. Otherwise handleDeepLink would push each link
    // back onto the array being walked, and the loop would not end.
    this.#pending = undefined;
    for (const link of links) this.handleDeepLink(link);
  }

  dispose(): void {
    this.#links.complete();
  }
}
